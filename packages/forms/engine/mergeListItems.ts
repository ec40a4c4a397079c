import { changedBy, type Versions } from '@zelto/utils/merge'
import { isSame } from '@zelto/utils/values'
import { type ListItem } from './compareAnswers'

const hasSameContent = (first: ListItem | undefined, second: ListItem | undefined) =>
  isSame(first?.content, second?.content)
const hasSameName = (first: ListItem, second: ListItem) => first.name === second.name

/** One item in several versions of a list, in the order of the versions. Undefined where the list doesn't have the item. */
type ItemVersions = (ListItem | undefined)[]

/** Finds out which items of several versions of a list are the same item. */
const matchItems = (lists: readonly (readonly ListItem[])[]) => {
  const matches: ItemVersions[] = []
  for (const [listIndex, list] of lists.entries()) {
    const unmatched = new Set(list)
    // Items with the same content come first: a medicine may stand in the list twice, with two doses.
    for (const isMatch of [hasSameContent, hasSameName])
      for (const versions of matches) {
        if (versions[listIndex]) continue
        const item = [...unmatched].find(each => versions.some(other => other && isMatch(each, other)))
        if (!item) continue
        versions[listIndex] = item
        unmatched.delete(item)
      }
    for (const item of unmatched)
      matches.push(lists.map((_, index) => (index === listIndex ? item : undefined)))
  }
  return matches
}

/**
 * Merges a list item by item: first those that the server has (`theirs`), then those that only this device has (`mine`).
 *
 * An item is always taken as a whole. With the dose from here and the frequency from there, a medicine would have a prescription
 * that nobody has written.
 */
export const mergeListItems = ({ base, mine, theirs, sent = [] }: Versions<readonly ListItem[]>) =>
  matchItems([theirs, base, mine, ...sent]).flatMap(([theirItem, baseItem, myItem, ...sentItems]) => {
    const versions = { base: baseItem, mine: myItem, theirs: theirItem, sent: sentItems }
    const mergedItem = {
      // Both are the same, but the server's item may have an id.
      nobody: theirItem,
      me: myItem,
      them: theirItem,
      // If one side has changed the item and the other has removed it, the changed one stays.
      both: theirItem ?? myItem,
    }
    return mergedItem[changedBy(versions, hasSameContent)] ?? []
  })
