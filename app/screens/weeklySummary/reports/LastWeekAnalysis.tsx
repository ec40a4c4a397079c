import { boldText } from '@zelto/components/text/boldText'
import { AppText } from '@zelto/theme/AppText'
import { FontIcon } from '@zelto/theme/FontIcon'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { FormattedMessage } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { navigateTo } from '../../../navigation/router'
import { countSuccessfulDays } from '../../../store/reducerHelpers'
import { type WeeklyBiomarkerSummary } from '../../../store/weeklySummaryAnswer'
import { isEmergency, roundDay, type WeekReport } from './weekReports'

const styles = StyleSheet.create({
  column: { gap: Space[4] },
  note: { paddingTop: Space[5] },
  link: { flexDirection: 'row', alignItems: 'center', gap: Space[2], minHeight: 44 },
  label: { flexShrink: 1 },
})

interface Props {
  report: WeekReport
  analysis: NonNullable<WeekReport['analysis']>
  days: WeeklyBiomarkerSummary['lastWeekDaily']
  /** Whether a value was dangerously high or low. Such a week gets no praise. */
  hasEmergency: boolean
}

interface StatementOptions {
  analysis: Props['analysis']
  /** How many days were successful. */
  count: number
  hasEmergency: boolean
}

/** From this number of successful days on, the patient gets more praise. */
const MANY_DAYS = 5

/**
 * Returns the text that says on how many days the value was in the success range, with some praise. After a week with an emergency, the
 * text has no praise, and if no day was successful either, there is no text at all.
 */
const renderStatement = ({ analysis, count, hasEmergency }: StatementOptions) => {
  const plainStatement = <FormattedMessage {...analysis.successfulDays} values={{ ...boldText, count }} />
  if (hasEmergency) return count > 0 ? plainStatement : null
  if (count === 0) return <FormattedMessage {...analysis.noSuccessfulDays} />
  const praise = count >= MANY_DAYS ? messages.manySuccessfulDays : messages.someSuccessfulDays
  return <FormattedMessage {...praise} values={{ statement: plainStatement }} />
}

/** Counts the successful days of the week, and links to an article about what affects the value. */
export const LastWeekAnalysis = ({ report, analysis, days, hasEmergency }: Props) => {
  const { article, testIDs } = report
  const { successRange, highValue } = analysis
  const daysWithoutEmergency = days.filter(({ value }) => !isEmergency(report, value))
  const roundedDays = daysWithoutEmergency.map(({ value }) => ({ value: roundDay(report, value) }))
  const count = countSuccessfulDays(roundedDays, ...successRange)
  const statement = renderStatement({ analysis, count, hasEmergency })
  return (
    <View style={styles.column}>
      {statement && <AppText testID={testIDs.statement}>{statement}</AppText>}
      {highValue && days.some(({ value }) => value !== null && value >= highValue.from) && (
        <AppText message={highValue.note} style={styles.note} />
      )}
      <PressTarget pressedOpacity={0.6} onPress={() => navigateTo({ id: article.path })} style={styles.link}>
        <AppText bold type="link" message={article.label} style={styles.label} />
        <View>
          <FontIcon name="chevron-right" size={15} color={Theme.linkColor} />
        </View>
      </PressTarget>
    </View>
  )
}
