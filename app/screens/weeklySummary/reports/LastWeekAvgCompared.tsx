import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize } from '@zelto/theme/fonts'
import { messages } from '@zelto/translations/messages'
import { roundToTenth } from '@zelto/utils/numbers'
import { StyleSheet, View } from 'react-native'
import { AverageChange } from './AverageChange'
import { type WeekReport } from './weekReports'

const styles = StyleSheet.create({
  average: { fontSize: FontSize[10], color: Colors.calciumBlue900 },
  unit: { fontSize: FontSize[4], color: Colors.carbonGray600 },
})

interface Props {
  report: WeekReport
  lastWeekAvg: number
  /** The average of the week before. Null, like `firstReading`, if there is none. */
  twoWeeksAgoAvg: number | null
  firstReading: number | null
  /** Whether a value was dangerously high or low. Then no change is shown as a good one. */
  hasEmergency: boolean
}

/** The average of the last week, compared with the week before and with the patient's first reading. */
export const LastWeekAvgCompared = ({
  report,
  lastWeekAvg,
  twoWeeksAgoAvg: previousWeekAvg,
  firstReading,
  hasEmergency,
}: Props) => {
  const unit = useMessageText(report.unit)
  const round = report.roundsAverages ? Math.round : roundToTenth
  const average = round(lastWeekAvg)
  const common = { report, hasEmergency, average }
  return (
    <View>
      <AppText message={messages.averageLastWeek} />
      <AppText style={styles.average}>
        {average} <AppText style={styles.unit}>{unit}</AppText>
      </AppText>
      {previousWeekAvg ? (
        <AverageChange {...common} comparedWith="previousWeek" previousValue={round(previousWeekAvg)} />
      ) : (
        <AppText message={messages.noDataFromTwoWeeksAgo} />
      )}
      {!!firstReading && report.comparesWithStart && (
        <AverageChange {...common} comparedWith="start" previousValue={round(firstReading)} />
      )}
    </View>
  )
}
