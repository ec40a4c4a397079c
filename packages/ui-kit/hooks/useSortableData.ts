import { useMemo, useState } from 'react'
import { type Comparators, type SortDirection } from './comparators'

export interface SortableData<Row> {
  data: readonly Row[]
  initialDirection?: SortDirection
  /** The field by which the rows are sorted at first. Without it they keep their order until `updateSort` is called. */
  initialSortedBy?: keyof Row
  /** How to compare the values, for each field by which the rows can be sorted. */
  sorts: { [Key in keyof Row]?: Comparators<Row[Key]> }
}

/** Sorts the rows of a table by one of their fields. Rows that are equal in it keep their order. */
export const useSortableData = <Row extends object>({
  data,
  initialDirection = 'asc',
  initialSortedBy,
  sorts,
}: SortableData<Row>) => {
  const [{ sortedBy, sortDirection }, setSort] = useState({
    sortedBy: initialSortedBy,
    sortDirection: initialDirection,
  })
  const compare = sortedBy === undefined ? undefined : sorts[sortedBy]?.[sortDirection]
  const sortedData = useMemo(
    () => (compare ? [...data].sort((one, other) => compare(one[sortedBy!], other[sortedBy!])) : data),
    [data, sortedBy, compare],
  )
  /** Sorts by a field: upwards at first, and when called again for the same field in the other direction. */
  const updateSort = (key: keyof Row) =>
    setSort(current => ({
      sortedBy: key,
      sortDirection: current.sortedBy === key && current.sortDirection === 'asc' ? 'desc' : 'asc',
    }))
  return { sortedData, sortedBy, sortDirection, updateSort }
}
