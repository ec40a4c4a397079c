import { TableCell } from '@zelto/components/content/Table'
import { color } from '@zelto/tokens/color'
import { StyleSheet, View } from 'react-native'
import { labResultsMessages } from '../labResultsMessages'
import { formatValue } from '../model/formatValue'
import { isZero } from '../model/isZero'
import { type AnalyteObservation, type ReferenceRange } from '../model/LabPanel'
import { isOutsideRefRange } from '../model/referenceRange'
import { useCellSizes } from './CellSizes'
import { SmallTableText, TableText } from './tableText'

/** Read out by screen readers, which don't notice the colours. */
const OUTSIDE = ' (outside the reference range)'

interface Props {
  observation?: Pick<AnalyteObservation, 'value' | 'unit'>
  range?: ReferenceRange
}

/**
 * The cell of one measured value, or "—" without a value. A value outside the reference range is red. One without a range is
 * in italics, since nobody can tell whether it's normal.
 */
export const ObservationValueTableCell = ({ observation: { value, unit } = {}, range }: Props) => {
  const { column } = useCellSizes()
  // An empty text and `false` count as no value, but a measured 0 has to be shown.
  const text = value || isZero(value) ? formatValue(value) : ''
  if (!text)
    return (
      <TableCell style={column} value={<TableText>{labResultsMessages.noResult.defaultMessage}</TableText>} />
    )

  const isOutside = isOutsideRefRange(value, range)
  return (
    <TableCell
      style={[column, isOutside && styles.outside]}
      value={
        <View>
          <TableText style={[isOutside && styles.outsideText, !range && styles.withoutRange]}>
            {text}
          </TableText>
          {!!unit && (
            <SmallTableText style={isOutside && styles.outsideUnit}>
              {unit === '%' ? 'percent' : unit}
            </SmallTableText>
          )}
          {isOutside && <TableText style={styles.visuallyHidden}>{OUTSIDE}</TableText>}
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  outside: { backgroundColor: color.ironRed100 },
  outsideText: { color: color.ironRed900 },
  outsideUnit: { color: color.carbonGray700 },
  withoutRange: { fontStyle: 'italic' },
  visuallyHidden: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
})
