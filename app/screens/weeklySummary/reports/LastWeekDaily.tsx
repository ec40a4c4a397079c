import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { formatDate } from '@zelto/utils/dates'
import { textLanguage } from '@zelto/utils/messages'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { type WeeklyBiomarkerSummary } from '../../../store/weeklySummaryAnswer'
import { roundDay, type WeekReport } from './weekReports'

const styles = StyleSheet.create({
  week: { flexDirection: 'row', justifyContent: 'space-between' },
  day: { alignItems: 'center', minWidth: Space[7] },
  label: { ...FontWeight.semibold, color: Colors.carbonGray600, marginBottom: Space[4] },
  value: { fontSize: FontSize[6] },
  successful: { ...FontWeight.semibold, color: Colors.hydrogenGreen700 },
})

interface DayProps {
  label: string
  /** The full name of the weekday, for screen readers. */
  name: string
  value: number | null | undefined
  isSuccess: boolean
}

/**
 * A day with this weekday: 0 is Monday, as January 1, 2024 was. The date is made anew each time, because in a time zone further west an
 * earlier one would be on the day before.
 */
const anyDayWithIndex = (index: number) => new Date(2024, 0, 1 + index)

const descriptionOf = ({ value, isSuccess }: DayProps) => {
  if (!value) return messages.weekdayWithoutReading
  return isSuccess ? messages.weekdayMilestone : messages.weekdayReading
}

const Day = (props: DayProps) => {
  const { label, name, value, isSuccess } = props
  const description = useMessageText(descriptionOf(props), { day: name, value })
  return (
    <View accessible role="img" aria-label={description} style={styles.day}>
      <AppText maxFontSizeMultiplier={1.2} style={styles.label}>
        {label}
      </AppText>
      <AppText maxFontSizeMultiplier={1.2} style={[styles.value, isSuccess && styles.successful]}>
        {value || '-'}
      </AppText>
      {isSuccess && <FontIcon name="checkmark" size={16} color={Colors.hydrogenGreen700} />}
    </View>
  )
}

interface Props {
  report: WeekReport
  /** From Monday to Sunday. */
  days: WeeklyBiomarkerSummary['lastWeekDaily']
  /** Whether a value is marked as successful. */
  isSuccess: (value: number | null) => boolean
}

/** One value for each day of the week, or "-" for a day without a reading. */
export const LastWeekDaily = ({ report, days, isSuccess }: Props) => {
  const language = textLanguage(useIntl())
  // One text contains the short names of all weekdays: "M T W Th F S Su".
  const labels = useMessageText(messages.shortWeekdays).trim().split(/\s+/)
  return (
    <View style={styles.week}>
      {labels.map((label, index) => {
        const value = days[index]?.value ?? null
        return (
          <Day
            key={index}
            label={label}
            name={formatDate(anyDayWithIndex(index), 'EEEE', language)}
            value={roundDay(report, value)}
            isSuccess={isSuccess(value)}
          />
        )
      })}
    </View>
  )
}
