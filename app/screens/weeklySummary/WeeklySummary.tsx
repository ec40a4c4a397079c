/*
 * Lays out the loaded weekly summary as one scrolling column. `WeeklySummary` reads the readings,
 * insights and care team from the store and hands them to the sections as props, while
 * `AnalysisSection` reads its own data. It loads nothing itself, so the summary must be in the
 * store before it is rendered.
 */
import { Card } from '@zelto/components/cards/Card'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { MONTH_AND_DAY_ORDINAL_FORMAT } from '@zelto/utils/dateFormats'
import { formatDate, parseISO } from '@zelto/utils/dates'
import { textLanguage } from '@zelto/utils/messages'
import { useIntl } from 'react-intl'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { useSelector } from '../../store/hooks'
import {
  getBloodGlucoseMorningFasting,
  getInsightsSummary,
  getKetones,
  getPermanentClinician,
  getPermanentCoach,
  getWeightLbs,
} from '../../store/slices/weeklySummary'
import { AnalysisSection } from './a1c/AnalysisSection'
import { CareTeam } from './CareTeam'
import { InsightsSummary } from './InsightsSummary'
import { BiomarkerReport } from './reports/BiomarkerReport'

/**
 * `page` centres the column in the scrolled content, and `column` sets the space between the
 * sections.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingVertical: Space[5] },
  column: { gap: Space[5] },
  heading: { gap: Space[4], paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
  dates: { padding: Space[4] },
  dateText: {
    ...FontWeight.semibold,
    fontSize: FontSize[5],
    color: Colors.calciumBlue700,
    textAlign: 'center',
  },
})

/** "Feb 23rd – Mar 1st", from the seven days of a week. */
const WeekDates = ({ days }: { days: { date: string | null }[] }) => {
  const language = textLanguage(useIntl())
  // Indexes 0 and 6 are the first and the last of seven days, so the list must be in order of
  // date. If it is shorter, `days[6]` is undefined and so is `last`.
  const [first, last] = [days[0], days[6]].map(
    day => day && formatDate(parseISO(day.date), MONTH_AND_DAY_ORDINAL_FORMAT, language),
  )
  // This hook has to stand above the early return, because React needs the same hooks in the same
  // order at each render. So it also runs when a date is missing, and its text is then not used.
  const text = useMessageText(messages.weeklySummaryDates, { first, last })
  // Half a range would mislead, so without either date the whole card is left out.
  if (!first || !last) return null
  return (
    <Card style={styles.dates}>
      <AppText style={styles.dateText}>{text}</AppText>
    </Card>
  )
}

/** What a patient has measured and achieved in the last week. */
export const WeeklySummary = ({ canSeeInsights }: { canSeeInsights: boolean }) => {
  // Each of these three summaries may be absent, which is why `summary?.` is used below.
  const glucose = useSelector(getBloodGlucoseMorningFasting)
  const ketones = useSelector(getKetones)
  const weight = useSelector(getWeightLbs)
  const insights = useSelector(getInsightsSummary)
  const coach = useSelector(getPermanentCoach)
  // `CareTeam` gets the clinician as its `physician`.
  const clinician = useSelector(getPermanentClinician)
  // Each value that has a summary lists all seven days of the week, also those without a reading.
  const days = [glucose, ketones, weight]
    .map(summary => summary?.lastWeekDaily ?? [])
    .find(({ length }) => length > 0)
  // The dates come from the first summary that lists any days: without glucose days, those of the
  // ketones are used, then those of the weight. If none has days, `days` is undefined and only the
  // reminder stands in the heading.
  return (
    // With `tabIndex`, people can scroll the page by keyboard.
    <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
      <ScreenWidth style={styles.column}>
        <View style={styles.heading}>
          {days && <WeekDates days={days} />}
          <AppText size={4} color="carbonGray700" message={messages.weeklySummaryReminder} />
        </View>
        {canSeeInsights && <InsightsSummary insights={insights} />}
        <AnalysisSection />
        <BiomarkerReport glucose={glucose} ketones={ketones} weight={weight} />
        <CareTeam coach={coach} physician={clinician} />
      </ScreenWidth>
    </ScrollView>
  )
}
