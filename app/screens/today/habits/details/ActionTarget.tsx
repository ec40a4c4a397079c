import { AppText } from '@zelto/theme/AppText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { differenceInCalendarWeeks } from '@zelto/utils/days'
import { textLanguage } from '@zelto/utils/messages'
import { formatDistance } from '@zelto/utils/timeDistances'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import SectionHeader from '../../../../components/text/SectionHeader'
import { type PatientAction, getStartTime } from '../../../../store/patientAction'
import { getTarget, getThisWeek, isTargetReached } from './habitProgress'

type Part = [message: MessageDescriptor, values?: Record<string, string | number>]

/** "for 4 weeks" for a weekly habit, and "for 14 days" for a daily one. */
const describeDuration = (period: string, start: Date, end: Date, language: string): Part => {
  if (period === 'week')
    return [messages.habitForWeeks, { weeks: Math.max(1, differenceInCalendarWeeks(end, start)) }]
  const unit = period === 'day' ? 'day' : undefined
  return [messages.habitForTime, { time: formatDistance(start, end, { unit, language }) }]
}

/**
 * Returns the parts of the sentence that says how often a habit is to be done, and for how long: "Master this habit by completing
 * it", " at least 3x weekly" and " for 4 weeks". The texts of the last two begin with the space that joins them. Each of them is
 * missing if the back end doesn't say it.
 */
export const describeTarget = (action: PatientAction, language = 'en', today = Date.now()): Part[] => {
  const target = getTarget(action)
  const { period, perPeriod } = target
  const isReached = isTargetReached(getThisWeek(action.completions, today), target)

  const parts: Part[] = [[isReached ? messages.masterHabitFurther : messages.masterHabit]]
  // Any period but a week counts as a day. The back end is only known to send these two.
  if (period && perPeriod)
    parts.push([period === 'week' ? messages.habitPerWeek : messages.habitPerDay, { times: perPeriod }])
  if (period && action.endDateUtc)
    parts.push(
      describeDuration(period, new Date(getStartTime(action)), new Date(action.endDateUtc), language),
    )
  return parts
}

/** Says how often a habit is to be done, and praises patients who have done it often enough this week. */
export const ActionTarget = ({ action }: { action: PatientAction }) => {
  const intl = useIntl()
  const parts = describeTarget(action, textLanguage(intl), useToday())
  return (
    <View>
      <SectionHeader labelMessage={messages.habitTarget} showSeparator={false} bottomMargin={false} />
      <AppText>{parts.map(([message, values]) => intl.formatMessage(message, values)).join('')}</AppText>
    </View>
  )
}
