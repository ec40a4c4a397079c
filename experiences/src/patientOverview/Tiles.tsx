import { Divider } from '@zelto/components/layout/layout'
import { PriorityIndicator } from '@zelto/components/progress/PriorityIndicator'
import { useTheme } from '@zelto/components/styled'
import { Base, Label } from '@zelto/components/text/textFamily'
import { type PatientOverviewData } from '@zelto/wire/staffPatient'
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { getBaselineA1c, getEstimatedA1c, type TileContent } from './overviewFacts'
import { findLatest, formatTimeAgo, isWithinThreeDays } from './overviewTimes'

interface Tile extends TileContent {
  title: string
  /** Whether a red dot draws the attention of staff to the tile. */
  hasPriorityDot?: boolean
}

/** Measured values are in bold. Times, and the reasons why there is no value, are in regular letters. */
const getTiles = (patient: PatientOverviewData): Tile[] => {
  const latestScreener = findLatest((patient.screeners ?? []).map(({ completedOn }) => completedOn))
  return [
    { title: 'Estimated A1c', ...getEstimatedA1c(patient) },
    { title: 'Baseline A1c', ...getBaselineA1c(patient) },
    { title: 'Last Session', text: formatTimeAgo(patient.lastAppSession) },
    {
      title: 'Last Screener',
      text: formatTimeAgo(latestScreener),
      // A screener is a questionnaire about the patient's health. Staff may not have read a recent one yet.
      hasPriorityDot: isWithinThreeDays(latestScreener),
    },
  ]
}

interface Props {
  patient: PatientOverviewData
  /** Whether the window is narrow. The tiles are then in a row above the table, and otherwise in a column beside it. */
  isNarrow: boolean
}

/** Tiles with the patient's A1c, and with the times of their last session in the app and their last screener. */
export const Tiles = ({ patient, isNarrow }: Props) => {
  const { tableRowShadedColor, tableRowBorderColor } = useTheme()
  const column = [styles.column, { backgroundColor: tableRowShadedColor, borderColor: tableRowBorderColor }]
  return (
    <View style={isNarrow ? styles.row : column}>
      {getTiles(patient).map(({ title, boldText, text, hasPriorityDot }, index) => (
        <Fragment key={title}>
          {index > 0 && !isNarrow && <Divider />}
          <View style={styles.tile}>
            <Label>{title}</Label>
            <Base>
              {hasPriorityDot && <PriorityIndicator />}
              {!!boldText && <Base style={styles.boldText}>{boldText}</Base>}
              {text}
            </Base>
          </View>
        </Fragment>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  boldText: { fontWeight: '700' },
  column: { maxWidth: 165, padding: 12, borderWidth: 1 },
  tile: { maxWidth: '100%' },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 12 },
})
