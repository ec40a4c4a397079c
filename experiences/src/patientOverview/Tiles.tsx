import { Divider } from '@zelto/components/layout/layout'
import { PriorityIndicator } from '@zelto/components/progress/PriorityIndicator'
import { useTheme } from '@zelto/components/styled'
import { Base, Label } from '@zelto/components/text/textFamily'
import { type PatientOverviewData } from '@zelto/wire/staffPatient'
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { baselineA1c, estimatedA1c, type TileText } from './overviewFacts'
import { distanceText, isRecent, latestOf } from './overviewTimes'

const styles = StyleSheet.create({
  value: { fontWeight: '700' },
  column: { maxWidth: 165, padding: 12, borderWidth: 1 },
  tile: { maxWidth: '100%' },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 12 },
})

interface Tile extends TileText {
  title: string
  isMarked?: boolean
}

const tilesOf = (patient: PatientOverviewData): Tile[] => {
  const latestScreener = latestOf((patient.screeners ?? []).map(({ completedOn }) => completedOn))
  return [
    { title: 'Estimated A1c', ...estimatedA1c(patient) },
    { title: 'Baseline A1c', ...baselineA1c(patient) },
    { title: 'Last Session', text: distanceText(patient.lastAppSession) },
    { title: 'Last Screener', text: distanceText(latestScreener), isMarked: isRecent(latestScreener) },
  ]
}

interface Props {
  patient: PatientOverviewData
  isNarrow: boolean
}

/** What is to be seen at a glance. */
export const Tiles = ({ patient, isNarrow }: Props) => {
  const { tableRowShadedColor, tableRowBorderColor } = useTheme()
  return (
    <View
      style={
        isNarrow
          ? styles.row
          : [styles.column, { backgroundColor: tableRowShadedColor, borderColor: tableRowBorderColor }]
      }
    >
      {tilesOf(patient).map(({ title, value, text, isMarked }, index) => (
        <Fragment key={title}>
          {index > 0 && !isNarrow && <Divider />}
          <View style={styles.tile}>
            <Label>{title}</Label>
            <Base>
              {isMarked && <PriorityIndicator />}
              {!!value && <Base style={styles.value}>{value}</Base>}
              {text}
            </Base>
          </View>
        </Fragment>
      ))}
    </View>
  )
}
