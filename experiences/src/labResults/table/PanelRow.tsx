/*
 * Draws one analyte across the visible columns of a panel. The reference range is chosen once for
 * the row, then shown below the name and passed to each value cell, so the printed range is also
 * the one by which the values are judged.
 */
import { TableCell, TableRow } from '@zelto/components/content/Table'
import { useTheme } from '@zelto/components/styled'
import { View } from 'react-native'
import { type ObservationCodeSpec, type PanelResult } from '../model/LabPanel'
import { determineRefRangeToUse } from '../model/referenceRange'
import { useCellSizes } from './CellSizes'
import { ObservationValueTableCell } from './ObservationValueTableCell'
import { SmallTableText, TableText } from './tableText'

interface Props {
  spec: ObservationCodeSpec
  isShaded: boolean
  columns: PanelResult[]
  /** "Male" or "Female", which decides about some reference ranges. Undefined until it is loaded. */
  sex?: string
}

/** The row of one analyte: its name, its reference range, and its value in each column. */
export const PanelRow = ({
  spec: { observationName, codes, referenceRange, specificReferenceRanges },
  isShaded,
  columns,
  sex,
}: Props) => {
  const { tableRowShadedColor } = useTheme()
  // While `sex` is still undefined, the choice is made without it, so the range may change in a
  // later rendering. Without a range, the cells show their values in italics.
  const range = determineRefRangeToUse(referenceRange, specificReferenceRanges, sex)
  const rangeText = `(${range?.text ?? 'No reference range'})`
  return (
    <TableRow style={{ backgroundColor: isShaded ? tableRowShadedColor : 'white' }}>
      <TableCell
        role="rowheader"
        style={useCellSizes().label}
        value={
          <View style={{ maxWidth: '100%' }}>
            <TableText>{observationName}</TableText>
            <SmallTableText>{rangeText}</SmallTableText>
          </View>
        }
      />
      {columns.map(({ observations }, index) => {
        // An analyte can have several codes, and their order decides. With codes A and B, a column
        // that has both shows A, and one that has only B shows B. With neither, the cell gets no
        // observation and shows "—".
        const code = codes.find(each => observations[each])
        return (
          <ObservationValueTableCell
            key={index}
            observation={code ? observations[code] : undefined}
            range={range}
          />
        )
      })}
    </TableRow>
  )
}
