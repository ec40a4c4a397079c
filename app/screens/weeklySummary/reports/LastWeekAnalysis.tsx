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
import { type WeeklyBiomarkerSummary } from '../../../store/slices/weeklySummary'
import { isEmergency, type WeekReport } from './weekReports'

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
  /** Then the other days are counted, but nothing is praised. */
  hasEmergency: boolean
}

/** Counts the successful days of the week, and leads to an article about what affects them. */
export const LastWeekAnalysis = ({ report, analysis, days, hasEmergency }: Props) => {
  const { article, testIDs } = report
  const { successRange, successfulDays, noSuccessfulDays, highValue } = analysis
  const harmlessDays = days.filter(({ value }) => !isEmergency(report, value))
  const count = countSuccessfulDays(harmlessDays, ...successRange)
  const statement = <FormattedMessage {...successfulDays} values={{ ...boldText, count }} />
  const praise = count > 4 ? messages.manySuccessfulDays : messages.someSuccessfulDays
  return (
    <View style={styles.column}>
      {(count > 0 || !hasEmergency) && (
        <AppText testID={testIDs.statement}>
          {!count && <FormattedMessage {...noSuccessfulDays} />}
          {count > 0 && (hasEmergency ? statement : <FormattedMessage {...praise} values={{ statement }} />)}
        </AppText>
      )}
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
