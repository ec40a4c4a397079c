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
import { type PatientAction, startOf } from '../../../../store/patientAction'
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

const circleStyle = ({ date, completed }: HabitDay, startDay: Date, today: number): ViewStyle => {
  if (date < startDay) return { opacity: 0 }
  if (completed) return filled(Colors.chlorineGreen700)
  if (+date < today) return filled(Colors.carbonGray300)
  return { borderWidth: 2, borderColor: Colors.chlorineGreen700 }
}

/** "This Week", "Last Week", then the days: "Mar 4-10". */
const useWeekLabel = (days: HabitDay[], weeksAgo: number, startDay: Date) => {
  const language = textLanguage(useIntl())
  const recent = useMessageText([messages.thisWeek, messages.lastWeek][weeksAgo])
  const firstDay = days.find(({ date }) => date >= startDay)!.date
  return recent || formatDayRange(firstDay, days.at(-1)!.date, language)
}

interface WeekProps {
  days: HabitDay[]
  weeksAgo: number
  startDay: Date
  today: number
  isReached: boolean
}

const Week = ({ days, weeksAgo, startDay, today, isReached }: WeekProps) => {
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
      style={[styles.row, isReached && styles.reached]}
    >
      <View style={styles.label}>
        <AppText size={3} bold={!weeksAgo}>
          {week}
        </AppText>
      </View>
      {days.map(day => (
        <View key={+day.date} style={styles.cell}>
          <View style={[styles.circle, circleStyle(day, startDay, today)]} />
        </View>
      ))}
    </View>
  )
}

/** On which days the habit was done, week by week. */
export const ActionHistory = ({ action }: { action: PatientAction }) => {
  const language = textLanguage(useIntl())
  const today = useToday()
  // A link also opens a habit that begins later.
  const startDay = new Date(Math.min(+startOfDay(new Date(startOf(action))), today))
  const weeks = parseActionCompletionsByWeek(action.completions, startDay, new Date(today)).reverse()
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
          isReached={isTargetReached(days, target)}
        />
      ))}
    </View>
  )
}
