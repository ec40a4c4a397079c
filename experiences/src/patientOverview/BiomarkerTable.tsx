import { TableCell, TableRow } from '@zelto/components/content/Table'
import { Base, HelperText } from '@zelto/components/text/textFamily'
import { getAvgBiomarkerObservationValue, getMostRecentBiomarker } from '@zelto/utils/biomarkers'
import { formatDate } from '@zelto/utils/dates'
import { type PatientOverviewData } from '@zelto/wire/staffPatient'
import { StyleSheet, View } from 'react-native'
import { BIOMARKER_ROWS, type BiomarkerRow, readingsIn, splitWeeks } from './biomarkerRows'
import { ChangeSinceLastPeriod } from './ChangeSinceLastPeriod'
import { roundTo } from './overviewFacts'
import { ValueWithUnit } from './ValueWithUnit'

/** The name of the table. */
export const BIOMARKERS = 'Biomarkers'

const COLUMNS = {
  name: { title: 'Biomarker', style: { minWidth: 75 } },
  latest: { title: 'Last Reading', style: { minWidth: 150 } },
  mean: { title: '7 Day Avg', style: { minWidth: 100 } },
  change: { title: 'Change From Last Week', style: { minWidth: 150 } },
}

const styles = StyleSheet.create({ label: { fontWeight: '700' }, last: { borderBottomWidth: 0 } })

interface RowProps {
  patient: PatientOverviewData
  row: BiomarkerRow
  isLast: boolean
}

const Row = ({ patient, row: { label, field, unit, decimals, isRiseGood }, isLast }: RowProps) => {
  const readings = readingsIn(patient, field)
  const { current, previous } = splitWeeks(readings)
  const latest = getMostRecentBiomarker(readings)
  const value = Number(latest?.value.value)
  const mean = current.length ? getAvgBiomarkerObservationValue(current) : undefined
  const count = `${current.length} Reading${current.length === 1 ? '' : 's'}`
  return (
    <TableRow style={isLast && styles.last}>
      <TableCell
        role="rowheader"
        style={COLUMNS.name.style}
        value={<Base style={styles.label}>{label}</Base>}
      />
      <TableCell
        style={COLUMNS.latest.style}
        value={
          <View>
            <ValueWithUnit value={value ? roundTo(value, decimals) : undefined} unit={unit} />
            {!!value && <HelperText>{formatDate(new Date(latest!.effective), 'M/d/yy hh:mm aa')}</HelperText>}
          </View>
        }
      />
      <TableCell
        style={COLUMNS.mean.style}
        value={
          <View>
            <ValueWithUnit value={mean === undefined ? undefined : roundTo(mean, decimals)} unit={unit} />
            {mean !== undefined && <HelperText>{count}</HelperText>}
          </View>
        }
      />
      <TableCell
        style={COLUMNS.change.style}
        value={
          <ChangeSinceLastPeriod
            previousPeriod={previous}
            currentPeriod={current}
            period="week"
            unit={unit}
            isRiseGood={isRiseGood}
            round={change => roundTo(change, decimals + 1)}
          />
        }
      />
    </TableRow>
  )
}

/** How the readings of this week compare with those of the week before. */
export const BiomarkerTable = ({ patient }: { patient: PatientOverviewData }) => (
  <View role="table" aria-label={BIOMARKERS}>
    <TableRow>
      {Object.values(COLUMNS).map(({ title, style }) => (
        <TableCell key={title} role="columnheader" style={style} value={<HelperText>{title}</HelperText>} />
      ))}
    </TableRow>
    {BIOMARKER_ROWS.map((row, index) => (
      <Row key={row.label} {...{ patient, row }} isLast={index === BIOMARKER_ROWS.length - 1} />
    ))}
  </View>
)
