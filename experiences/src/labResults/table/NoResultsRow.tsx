import { TableCell, TableRow } from '@zelto/components/content/Table'
import { useTheme } from '@zelto/components/styled'
import { labResultsMessages } from '../labResultsMessages'
import { cellSizes } from './cellSizes'
import { ObservationValueTableCell } from './ObservationValueTableCell'
import { TableText } from './tableText'

/** Takes the place of a panel's rows while it has no columns. */
export const NoResultsRow = () => (
  <TableRow style={{ backgroundColor: useTheme().tableRowShadedColor }}>
    <TableCell
      role="rowheader"
      style={cellSizes.label}
      value={<TableText>{labResultsMessages.noResultsForPanel.defaultMessage}</TableText>}
    />
    <ObservationValueTableCell />
  </TableRow>
)
