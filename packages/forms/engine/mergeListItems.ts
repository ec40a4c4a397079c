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
    // A list may have a medicine twice, with two doses. So the same doses find each other first, and names only decide about
    // the rest.
    for (const isMatch of [hasSameContent, hasSameName])
      for (const itemVersions of matches) {
        if (itemVersions[listIndex]) continue
        const match = [...unmatched].find(item => itemVersions.some(other => other && isMatch(item, other)))
        if (!match) continue
        itemVersions[listIndex] = match
        unmatched.delete(match)
      }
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
 */
export const mergeListItems = ({ base, mine, theirs, sent = [] }: Versions<readonly ListItem[]>) =>
  matchItems([theirs, base, mine, ...sent]).flatMap(([theirItem, baseItem, myItem, ...sentItems]) => {
    const versions = { base: baseItem, mine: myItem, theirs: theirItem, sent: sentItems }
    const itemByChanger = {
      // Both are the same, but only the server's item may have an id.
      nobody: theirItem,
      me: myItem,
      them: theirItem,
      // If one side has changed the item and the other one has removed it, the change counts.
      both: theirItem ?? myItem,
    }
    return itemByChanger[changedBy(versions, hasSameContent)] ?? []
  })
