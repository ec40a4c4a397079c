import { changedBy, type Versions } from '@zelto/utils/merge'
import { isDeepEqual } from '@zelto/utils/values'
import { type Row } from './isSameAnswer'

const isSameRow = (first: Row | undefined, second: Row | undefined) =>
  isDeepEqual(first?.content, second?.content)
const hasSameName = (first: Row, second: Row) => first.name === second.name

/**
 * Finds out which rows of several lists belong together. Each group has a place for each of the lists, in their order,
 * which stays empty if the list has no such row.
 */
const groupRows = (lists: readonly (readonly Row[])[]) => {
  const groups: (Row | undefined)[][] = []
  for (const [place, rows] of lists.entries()) {
    const left = new Set(rows)
    // A medicine may be listed in two doses. So equal rows find each other first, and then those with the same name.
    for (const belongTogether of [isSameRow, hasSameName])
      for (const group of groups.filter(each => !each[place])) {
        const found = [...left].find(row => group.some(other => other && belongTogether(row, other)))
        if (!found) continue
        group[place] = found
        left.delete(found)
      }
    for (const row of left) groups.push(lists.map((_, index) => (index === place ? row : undefined)))
  }
  return groups
}

/**
 * Merges lists row by row: first come the rows that the server has, then those that only this device has. No row is made of
 * two: the dose from here and the frequency from there would be a third prescription.
 */
export const mergeRows = ({ base, mine, theirs, sent = [] }: Versions<readonly Row[]>) =>
  groupRows([theirs, base, mine, ...sent]).flatMap(([theirRow, baseRow, myRow, ...sentRows]) => {
    const versions = { base: baseRow, mine: myRow, theirs: theirRow, sent: sentRows }
    const merged = {
      // The server has given its row an id.
      nobody: theirRow,
      me: myRow,
      them: theirRow,
      // If one has changed the row and the other has removed it, the change counts. Of two changes theirs does.
      both: theirRow ?? myRow,
    }
    return merged[changedBy(versions, isSameRow)] ?? []
  })
