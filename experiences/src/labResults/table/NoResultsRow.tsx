import { TableCell, TableRow } from '@zelto/components/content/Table'
import { useTheme } from '@zelto/components/styled'
import { labResultsMessages } from '../labResultsMessages'
import { ObservationValueTableCell } from './ObservationValueTableCell'
import { TableText } from './tableText'
import { useCellSizes } from './useCellSizes'

/** Takes the place of a panel's rows while it has no columns. */
export const NoResultsRow = () => (
  <TableRow style={{ backgroundColor: useTheme().tableRowShadedColor }}>
    <TableCell
      role="rowheader"
      style={useCellSizes().label}
      value={<TableText>{labResultsMessages.noResultsForPanel.defaultMessage}</TableText>}
    />
    <ObservationValueTableCell />
  </TableRow>
)
