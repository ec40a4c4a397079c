import { boldText } from '@zelto/components/text/boldText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { FormattedMessage } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { ChangeArrow } from '../ChangeArrow'
import { changeBetween } from './changeBetween'
import { type WeekReport } from './weekReports'

const styles = StyleSheet.create({
  change: { flexDirection: 'row', gap: Space[2] },
  text: { flexShrink: 1 },
  good: { color: Colors.hydrogenGreen700 },
  bad: { color: Colors.ironRed700 },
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

interface Props {
  report: WeekReport
  /** Whether a value was dangerously high or low. Then no change is shown as a good one. */
  hasEmergency: boolean
  comparedWith: keyof typeof COMPARISONS
  previousValue: number
  average: number
}

/** Says how much an average has changed since the previous week or since the first reading, with an arrow in green or red. */
export const AverageChange = ({ report, hasEmergency, comparedWith, previousValue, average }: Props) => {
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
