import { changedBy, type Versions } from '@zelto/utils/merge'
import { isDeepEqual } from '@zelto/utils/values'
import { type ListItem } from './compareAnswers'

/** What each version of a list has of the same item, by the index of the version. Undefined if a version doesn't have the item. */
type ItemVersions = (ListItem | undefined)[]

const hasSameContent = (first: ListItem | undefined, second: ListItem | undefined) =>
  isDeepEqual(first?.content, second?.content)

/** Rows without a name never match, since they may be about different things: one of them would replace the other. */
const hasSameName = (first: ListItem, second: ListItem) => first.name !== '' && first.name === second.name

/** Finds the items that several versions of a list have in common. */
const matchItems = (lists: readonly (readonly ListItem[])[]) => {
  const matches: ItemVersions[] = []

  for (const [listIndex, list] of lists.entries()) {
    const unmatched = [...list]
    const matchBy = (isSameItem: (first: ListItem, second: ListItem) => boolean) => {
      for (const versions of matches) {
        if (versions[listIndex]) continue
        const index = unmatched.findIndex(item => versions.some(other => other && isSameItem(item, other)))
        if (index >= 0) [versions[listIndex]] = unmatched.splice(index, 1)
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

/** Returns the version of an item that counts, depending on who has changed it. Undefined if that version was removed. */
const mergeItem = (versions: Versions<ListItem | undefined>) => {
  const { mine, theirs } = versions
  switch (changedBy(versions, hasSameContent)) {
    case 'me':
      return mine
    case 'them':
      return theirs
    case 'both':
      // Theirs is saved already, and the person sees it before anything of the visible page is sent. But if they have removed an
      // item that I have changed, it stays.
      return theirs ?? mine
    case 'nobody':
      // Both have the same content, but only theirs may have an id as well.
      return theirs
  }
}

/**
 * Merges two lists item by item: first come the items of the server (`theirs`), then those that only this device has (`mine`).
 *
 * Each item is taken as a whole from one side. With the dose from here and the frequency from there, a medicine would get a
 * prescription that nobody has entered.
 *
 * `sent` has lists that this device has sent without getting a response. If the server has an item as it was sent then, this
 * device has changed it, and no other one.
 */
export const mergeListItems = ({ base, mine, theirs, sent = [] }: Versions<readonly ListItem[]>) =>
  matchItems([theirs, base, mine, ...sent])
    .map(([theirItem, baseItem, myItem, ...sentItems]) =>
      mergeItem({ base: baseItem, mine: myItem, theirs: theirItem, sent: sentItems }),
    )
    .filter(item => item !== undefined)
