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
import { type PatientAction, startOf } from '../../../../store/patientAction'
import { getTarget, isTargetReached, parseThisWeek } from './habitProgress'

type Part = [message: MessageDescriptor, values?: Record<string, string | number>]

const durationOf = (period: string, start: Date, end: Date, language: string): Part =>
  period === 'week'
    ? [messages.habitForWeeks, { weeks: Math.max(1, differenceInCalendarWeeks(end, start)) }]
    : [
        messages.habitForTime,
        { time: formatDistance(start, end, { unit: period === 'day' ? 'day' : undefined, language }) },
      ]

/** The parts of the sentence that says how to master a habit. */
export const describeTarget = (action: PatientAction, language = 'en', today = Date.now()): Part[] => {
  const target = getTarget(action)
  const { period, perPeriod } = target
  const isReached = isTargetReached(parseThisWeek(action.completions, today), target)
  const parts: Part[] = [[isReached ? messages.masterHabitFurther : messages.masterHabit]]
  if (period && perPeriod)
    parts.push([period === 'week' ? messages.habitPerWeek : messages.habitPerDay, { times: perPeriod }])
  if (period && action.endDateUtc)
    parts.push(durationOf(period, new Date(startOf(action)), new Date(action.endDateUtc), language))
  return parts
}

/** How often the habit is to be done, with praise if that was reached this week. */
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
