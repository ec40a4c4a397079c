import { boldText } from '@zelto/components/text/boldText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { FormattedMessage } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { ChangeArrow } from '../ChangeArrow'
import { changeBetween } from './changeBetween'
import { type WeekReport } from './weekReports'

const styles = StyleSheet.create({
  average: { fontSize: FontSize[10], color: Colors.calciumBlue900 },
  unit: { fontSize: FontSize[4], color: Colors.carbonGray600 },
  change: { flexDirection: 'row', gap: Space[2] },
  text: { flexShrink: 1 },
  good: { color: Colors.hydrogenGreen500 },
  bad: { color: Colors.ironRed500 },
})

/** The texts for a comparison with the previous week, or with the first reading. */
const COMPARISONS = {
  previousWeek: {
    decrease: messages.decreaseFromPreviousWeek,
    increase: messages.increaseFromPreviousWeek,
    none: messages.noChangeFromPreviousWeek,
  },
  start: {
    decrease: messages.decreaseFromStart,
    increase: messages.increaseFromStart,
    none: messages.noChangeFromStart,
  },
}

interface ChangeProps {
  report: WeekReport
  hasEmergency: boolean
  comparedWith: keyof typeof COMPARISONS
  previousValue: number
  average: number
}

const Change = ({ report, hasEmergency, comparedWith, previousValue, average }: ChangeProps) => {
  const change = changeBetween(previousValue, average)
  const text = useMessageText(report.change, { change: change?.amount ?? 0 })
  if (!change) return <AppText message={COMPARISONS[comparedWith].none} />
  const goodDirection = report.isDownGood ? 'decrease' : 'increase'
  const isGood = change.direction === goodDirection && !hasEmergency
  return (
    <View style={styles.change}>
      <ChangeArrow direction={change.direction} style={isGood ? styles.good : styles.bad} />
      <AppText style={styles.text}>
        <FormattedMessage
          {...COMPARISONS[comparedWith][change.direction]}
          values={{ ...boldText, change: text }}
        />
      </AppText>
    </View>
  )
}

interface Props {
  report: WeekReport
  lastWeekAvg: number
  /** The average of the week before. Null, like `firstReading`, if there is none. */
  twoWeeksAgoAvg: number | null
  firstReading: number | null
  /** Whether a value was so high that the patient had to seek emergency care. Then no change is shown as a good one. */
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
  const round = (value: number) => (report.roundsAverages ? Math.round(value) : value)
  const average = round(lastWeekAvg)
  const common = { report, hasEmergency, average }
  return (
    <View>
      <AppText message={messages.averageLastWeek} />
      <AppText style={styles.average}>
        {average} <AppText style={styles.unit}>{unit}</AppText>
      </AppText>
      {previousWeekAvg ? (
        <Change {...common} comparedWith="previousWeek" previousValue={round(previousWeekAvg)} />
      ) : (
        <AppText message={messages.noDataFromTwoWeeksAgo} />
      )}
      {!!firstReading && report.comparesWithStart && (
        <Change {...common} comparedWith="start" previousValue={round(firstReading)} />
      )}
    </View>
  )
}
