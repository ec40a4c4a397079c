import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { formatDate, formatDayRange } from '@zelto/utils/dates'
import { differenceInCalendarWeeks, startOfDay, WEEK_STARTS_ON_MONDAY } from '@zelto/utils/days'
import { textLanguage } from '@zelto/utils/messages'
import { useIntl } from 'react-intl'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import SectionHeader from '../../../../components/text/SectionHeader'
import { type PatientAction, getStartTime } from '../../../../store/patientAction'
import { getTarget, type HabitDay, isTargetReached, parseActionCompletionsByWeek } from './habitProgress'

const CIRCLE_SIZE = 20

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Space[3] },
  reached: { backgroundColor: 'rgba(220, 243, 239, 0.2)' },
  label: { width: 90, paddingLeft: Space[2] },
  cell: { flex: 1, alignItems: 'center' },
  circle: { width: CIRCLE_SIZE, height: CIRCLE_SIZE, borderRadius: CIRCLE_SIZE / 2, borderWidth: 3 },
})

const filled = (color: string): ViewStyle => ({ backgroundColor: color, borderColor: color })

/**
 * Days before the habit began are invisible. Completed ones are green, missed ones grey, and today and the days to come have only
 * an outline.
 */
const getCircleStyle = ({ date, completed }: HabitDay, startDay: number, today: number): ViewStyle => {
  if (+date < startDay) return { opacity: 0 }
  if (completed) return filled(Colors.chlorineGreen700)
  if (+date < today) return filled(Colors.carbonGray300)
  return { borderWidth: 2, borderColor: Colors.chlorineGreen700 }
}

/** "This Week", "Last Week", and for earlier ones "Mar 4-10". The label of the first week begins when the habit did. */
const useWeekLabel = (days: HabitDay[], weeksAgo: number, startDay: number) => {
  const language = textLanguage(useIntl())
  const recentLabel = useMessageText([messages.thisWeek, messages.lastWeek][weeksAgo])
  const firstDay = new Date(Math.max(+days[0]!.date, startDay))
  return recentLabel || formatDayRange(firstDay, days.at(-1)!.date, language)
}

interface WeekProps {
  /** From Monday to Sunday. */
  days: HabitDay[]
  weeksAgo: number
  // The times at which the first day of the habit began, and today.
  startDay: number
  today: number
  hasReachedTarget: boolean
}

const Week = ({ days, weeksAgo, startDay, today, hasReachedTarget }: WeekProps) => {
  const week = useWeekLabel(days, weeksAgo, startDay)
  const description = useMessageText(messages.weekWithDaysDone, {
    week,
    days: days.filter(({ completed }) => completed).length,
  })
  return (
    <View
      accessible
      role="img"
      aria-label={description}
      testID="habit-week"
      style={[styles.row, hasReachedTarget && styles.reached]}
    >
      <View style={styles.label}>
        <AppText size={3} bold={!weeksAgo}>
          {week}
        </AppText>
      </View>
      {days.map(day => (
        <View key={+day.date} style={styles.cell}>
          <View style={[styles.circle, getCircleStyle(day, startDay, today)]} />
        </View>
      ))}
    </View>
  )
}

/** Shows on which days a habit was done: a row with seven circles for each week, the current one first. */
export const ActionHistory = ({ action }: { action: PatientAction }) => {
  const language = textLanguage(useIntl())
  const today = useToday()
  // A link can open a habit that begins in the future. Its history then begins today.
  const startDay = Math.min(+startOfDay(new Date(getStartTime(action))), today)
  const weeks = parseActionCompletionsByWeek(
    action.completions,
    new Date(startDay),
    new Date(today),
  ).reverse()
  const target = getTarget(action)
  const summary = useMessageText(messages.habitWeekNumber, {
    week: differenceInCalendarWeeks(today, startDay, WEEK_STARTS_ON_MONDAY) + 1,
  })
  return (
    <View>
      <SectionHeader labelMessage={messages.habitHistory} showSeparator={false} bottomMargin={false} />
      <AppText>{summary}</AppText>
      <View aria-hidden style={styles.row}>
        <View style={styles.label} />
        {weeks[0]?.map(({ date }) => (
          <View key={+date} style={styles.cell}>
            <AppText size={3} bold={+date === today}>
              {formatDate(date, 'EEEEE', language).toUpperCase()}
            </AppText>
          </View>
        ))}
      </View>
      {weeks.map((days, weeksAgo) => (
        <Week
          key={+days[0]!.date}
          days={days}
          weeksAgo={weeksAgo}
          startDay={startDay}
          today={today}
          hasReachedTarget={isTargetReached(days, target)}
        />
      ))}
    </View>
  )
}
