/*
 * Renders a table with one row per biomarker: the latest reading, this week's average and the
 * change from the week before. `Row` takes the readings of its biomarker from the patient and
 * splits them into two weeks, which the cells then share. The header follows the order of
 * `COLUMNS`, but `Row` writes its cells out by hand, so a new or moved column has to be changed in
 * both places.
 */
import { TableCell, TableRow } from '@zelto/components/content/Table'
import { Base, HelperText } from '@zelto/components/text/textFamily'
import {
  type BiomarkerObservation,
  getAvgBiomarkerObservationValue,
  getMostRecentBiomarker,
} from '@zelto/utils/biomarkers'
import { formatDate } from '@zelto/utils/dates'
import { type PatientOverviewData } from '@zelto/wire/staffPatient'
import { type ComponentProps } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { BIOMARKER_ROWS, type BiomarkerRow, getReadings, splitWeeks } from './biomarkerRows'
import { ChangeSinceLastPeriod } from './ChangeSinceLastPeriod'
import { roundTo } from './overviewFacts'
import { ValueWithUnit } from './ValueWithUnit'

/** The name of the table for screen readers. */
export const BIOMARKERS = 'Biomarkers'

/** The columns with their minimum widths. */
const COLUMNS = {
  // If it were narrower, "Ketones" would touch the value beside it.
  name: { title: 'Biomarker', width: 90 },
  latest: { title: 'Last Reading', width: 150 },
  average: { title: '7 Day Avg', width: 100 },
  change: { title: 'Change From Last Week', width: 150 },
}

type Column = keyof typeof COLUMNS

/** A cell as wide as its column, which grows with the size of the letters. */
const Cell = ({ column, ...cellProps }: { column: Column } & ComponentProps<typeof TableCell>) => {
  // With a font scale of 1.5, the name column's minimum of 90 becomes 135. The style comes after
  // the spread props, so a `style` given to a cell would be replaced by this one.
  const { fontScale } = useWindowDimensions()
  return <TableCell {...cellProps} style={{ minWidth: COLUMNS[column].width * fontScale }} />
}

/**
 * `readings` differs by cell: `LatestReading` gets all that were loaded, `Average` only those of
 * the current week.
 */
type ValueProps = Pick<BiomarkerRow, 'unit' | 'decimals'> & { readings: BiomarkerObservation[] }

const LatestReading = ({ readings, unit, decimals }: ValueProps) => {
  const latest = getMostRecentBiomarker(readings)
  // Without a reading this is `Number(undefined)`, which is NaN, and NaN counts as no value in the
  // check below.
  const value = Number(latest?.value.value)
  // A latest reading of 0 is shown like a missing one. The average beside it includes all readings, also those of 0.
  if (!latest || !value) return <ValueWithUnit unit={unit} />
  return (
    <>
      <ValueWithUnit value={roundTo(value, decimals)} unit={unit} />
      <HelperText>{formatDate(new Date(latest.effective), 'M/d/yy hh:mm aa')}</HelperText>
    </>
  )
}

const Average = ({ readings, unit, decimals }: ValueProps) => {
  // An empty week shows the unit without a value, and no count, so "0 Readings" never appears.
  if (!readings.length) return <ValueWithUnit unit={unit} />
  // Gives "1 Reading" for one and "3 Readings" for three.
  const count = `${readings.length} Reading${readings.length === 1 ? '' : 's'}`
  return (
    <>
      <ValueWithUnit value={roundTo(getAvgBiomarkerObservationValue(readings), decimals)} unit={unit} />
      <HelperText>{count}</HelperText>
    </>
  )
}

interface RowProps {
  patient: PatientOverviewData
  row: BiomarkerRow
  /**
   * The last row goes without its bottom border.
   */
  isLast: boolean
}

const Row = ({ patient, row: { label, field, unit, decimals, isRiseGood }, isLast }: RowProps) => {
  // The latest reading comes from this whole list, so it can still show a value when the current
  // week is empty and the average has none.
  const readings = getReadings(patient, field)
  const { current, previous } = splitWeeks(readings)
  // The change is rounded to one decimal more than the values: with `decimals` 0, a change of 0.4
  // stays 0.4, where the precision of the values would make it 0.
  return (
    <TableRow style={isLast && styles.lastRow}>
      <Cell role="rowheader" column="name" value={<Base style={styles.label}>{label}</Base>} />
      <Cell
        column="latest"
        value={
          <View>
            <LatestReading readings={readings} unit={unit} decimals={decimals} />
          </View>
        }
      />
      <Cell
        column="average"
        value={
          <View>
            <Average readings={current} unit={unit} decimals={decimals} />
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

/** A table that compares the patient's readings of this week with those of the week before. */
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

const styles = StyleSheet.create({ label: { fontWeight: '700' }, lastRow: { borderBottomWidth: 0 } })
