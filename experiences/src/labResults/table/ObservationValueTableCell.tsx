import { TableCell } from '@zelto/components/content/Table'
import { StyleSheet, View } from 'react-native'
import { labResultsMessages } from '../labResultsMessages'
import { isZero } from '../model/isZero'
import { type AnalyteObservation, type ReferenceRange } from '../model/LabPanel'
import { isOutsideRefRange } from '../model/referenceRange'
import { valueText } from '../model/valueText'
import { useCellSizes } from './CellSizes'
import { SmallTableText, TableText } from './tableText'

const styles = StyleSheet.create({
  outside: { backgroundColor: '#fdd7dc' },
  outsideText: { color: '#86090b' },
  withoutRange: { fontStyle: 'italic' },
  spoken: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
})

const OUTSIDE = ' (outside the reference range)'

interface Props {
  observation?: Pick<AnalyteObservation, 'value' | 'unit'>
  range?: ReferenceRange
}

/** What was measured of one analyte. */
export const ObservationValueTableCell = ({ observation: { value, unit } = {}, range }: Props) => {
  const { column } = useCellSizes()
  const text = value || isZero(value) ? valueText(value!) : ''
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
          {!!unit && <SmallTableText>{unit === '%' ? 'percent' : unit}</SmallTableText>}
          {isOutside && <TableText style={styles.spoken}>{OUTSIDE}</TableText>}
        </View>
      }
    />
  )
}
