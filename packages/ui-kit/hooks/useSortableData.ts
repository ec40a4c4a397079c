import { useMemo, useState } from 'react'
import { type Comparators, type SortDirection } from './comparators'

export interface SortableData<Row> {
  data: readonly Row[]
  initialDirection?: SortDirection
  /** Without it the data keeps its own order until it is sorted. */
  initialSortedBy?: keyof Row
  /** How to compare the values of each field by which the data can be sorted. */
  sorts: { [Key in keyof Row]?: Comparators<Row[Key]> }
}

/** Sorts data by one of its fields. What is equal there keeps its order. */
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
  /** Sorts by another field upwards, and by the same one in the other direction. */
  const updateSort = (key: keyof Row) =>
    setSort(current => ({
      sortedBy: key,
      sortDirection: current.sortedBy === key && current.sortDirection === 'asc' ? 'desc' : 'asc',
    }))
  return { sortedData, sortedBy, sortDirection, updateSort }
}
