import { TableCell, TableRow } from '@zelto/components/content/Table'
import { Base, HelperText } from '@zelto/components/text/textFamily'
import { getAvgBiomarkerObservationValue, getMostRecentBiomarker } from '@zelto/utils/biomarkers'
import { formatDate } from '@zelto/utils/dates'
import { type PatientOverviewData } from '@zelto/wire/staffPatient'
import { type ComponentProps } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { BIOMARKER_ROWS, type BiomarkerRow, readingsIn, splitWeeks } from './biomarkerRows'
import { ChangeSinceLastPeriod } from './ChangeSinceLastPeriod'
import { roundTo } from './overviewFacts'
import { ValueWithUnit } from './ValueWithUnit'

/** The name of the table. */
export const BIOMARKERS = 'Biomarkers'

/** The widths are the least that a column takes. */
const COLUMNS = {
  // With less, "Ketones" touches its value.
  name: { title: 'Biomarker', width: 90 },
  latest: { title: 'Last Reading', width: 150 },
  mean: { title: '7 Day Avg', width: 100 },
  change: { title: 'Change From Last Week', width: 150 },
}

type Column = keyof typeof COLUMNS

/** As wide as its column, which has to hold larger texts, too. */
const Cell = ({ column, ...cell }: { column: Column } & ComponentProps<typeof TableCell>) => {
  const { fontScale } = useWindowDimensions()
  return <TableCell {...cell} style={{ minWidth: COLUMNS[column].width * fontScale }} />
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
      <Cell role="rowheader" column="name" value={<Base style={styles.label}>{label}</Base>} />
      <Cell
        column="latest"
        value={
          <View>
            <ValueWithUnit value={value ? roundTo(value, decimals) : undefined} unit={unit} />
            {!!value && <HelperText>{formatDate(new Date(latest!.effective), 'M/d/yy hh:mm aa')}</HelperText>}
          </View>
        }
      />
      <Cell
        column="mean"
        value={
          <View>
            <ValueWithUnit value={mean === undefined ? undefined : roundTo(mean, decimals)} unit={unit} />
            {mean !== undefined && <HelperText>{count}</HelperText>}
          </View>
        }
      />
      <Cell
        column="change"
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
      {Object.entries(COLUMNS).map(([column, { title }]) => (
        <Cell
          key={column}
          role="columnheader"
          column={column as Column}
          value={<HelperText>{title}</HelperText>}
        />
      ))}
    </TableRow>
    {BIOMARKER_ROWS.map((row, index) => (
      <Row key={row.label} {...{ patient, row }} isLast={index === BIOMARKER_ROWS.length - 1} />
    ))}
  </View>
)
