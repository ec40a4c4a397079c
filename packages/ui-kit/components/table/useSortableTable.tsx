import { useMemo } from 'react'
import { Box } from '../../core/layout'
import { type SortableData, useSortableData } from '../../hooks/useSortableData'
import { Icon } from '../../icons/Icon'

const ICONS = {
  asc: { name: 'arrow-up', accessibilityLabel: 'Ascending' },
  desc: { name: 'arrow-down', accessibilityLabel: 'Descending' },
} as const
const SIZE = { width: 12, height: 12 }

/**
 * Sorts the rows of a table. `SortIcon`, for the heading of each column, shows whether the rows are sorted by that
 * column.
 */
export const useSortableTable = <Row extends object>(table: SortableData<Row>) => {
  const { sortedData, sortedBy, sortDirection, updateSort } = useSortableData(table)
  const SortIcon = useMemo(
    () =>
      ({ sortKey }: { sortKey: keyof Row }) =>
        sortKey === sortedBy ? <Icon {...ICONS[sortDirection]} {...SIZE} /> : <Box {...SIZE} />,
    [sortedBy, sortDirection],
  )
  return { sortedData, updateSort, SortIcon }
}
