import { TableCell, TableRow } from '@zelto/components/content/Table'
import { useTheme } from '@zelto/components/styled'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { labResultsMessages } from '../labResultsMessages'
import { useCellSizes } from './CellSizes'
import { ObservationValueTableCell } from './ObservationValueTableCell'
import { TableText } from './tableText'

/** Replaces the rows of a panel that has no results. */
export const NoResultsRow = () => (
  <TableRow style={{ backgroundColor: useTheme().tableRowShadedColor }}>
    <TableCell
      role="rowheader"
      style={useCellSizes().label}
      value={<TableText>{useMessageText(labResultsMessages.noResultsForPanel)}</TableText>}
    />
    <ObservationValueTableCell />
  </TableRow>
)
