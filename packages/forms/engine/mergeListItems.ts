import { changedBy, type Versions } from '@zelto/utils/merge'
import { isDeepEqual } from '@zelto/utils/values'
import { type ListItem } from './compareAnswers'

/** Undefined stands for an item that a version of the list doesn't have. */
const hasSameContent = (first: ListItem | undefined, second: ListItem | undefined) =>
  isDeepEqual(first?.content, second?.content)

const hasSameName = (first: ListItem, second: ListItem) => first.name === second.name

/** What each version of a list has of the same item, in the order of the versions. */
type ItemVersions = (ListItem | undefined)[]

/** Finds the items that several versions of a list have in common. */
const matchItems = (lists: readonly (readonly ListItem[])[]) => {
  const matches: ItemVersions[] = []
  for (const [listIndex, list] of lists.entries()) {
    const unmatched = new Set(list)
    const matchBy = (isSameItem: (first: ListItem, second: ListItem) => boolean) => {
      for (const itemVersions of matches.filter(versions => !versions[listIndex])) {
        const match = [...unmatched].find(item =>
          itemVersions.some(other => other && isSameItem(item, other)),
        )
        if (!match) continue
        itemVersions[listIndex] = match
        unmatched.delete(match)
      }
    }
    // A list may have a medicine twice, with two doses. So the same doses find each other first, and names only decide about
    // the rest.
    matchBy(hasSameContent)
    matchBy(hasSameName)

    for (const item of unmatched)
      matches.push(lists.map((_, index) => (index === listIndex ? item : undefined)))
  }
  return matches
}

/**
 * Merges two lists item by item: first come the items of the server (`theirs`), then those that only this device has (`mine`).
 *
 * Each item is taken as a whole from one side. With the dose from here and the frequency from there, a medicine would get a
 * prescription that nobody has entered.
 *
 * `sent` has lists that this device has sent without getting a response. An item that the server has from there was changed by
 * me, and not by them.
 */
export const mergeListItems = ({ base, mine, theirs, sent = [] }: Versions<readonly ListItem[]>) =>
  matchItems([theirs, base, mine, ...sent]).flatMap(([theirItem, baseItem, myItem, ...sentItems]) => {
    const versions = { base: baseItem, mine: myItem, theirs: theirItem, sent: sentItems }
    const itemByChanger = {
      // Both have the same content, but the server's item may also have an id.
      nobody: theirItem,
      me: myItem,
      them: theirItem,
      // If one side has changed the item and the other one has removed it, the change counts.
      both: theirItem ?? myItem,
    }
    return itemByChanger[changedBy(versions, hasSameContent)] ?? []
  })
