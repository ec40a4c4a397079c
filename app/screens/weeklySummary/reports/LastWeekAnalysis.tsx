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
import { type WeekReport } from './weekReports'

const styles = StyleSheet.create({
  column: { gap: Space[4] },
  note: { paddingTop: Space[5] },
  link: { flexDirection: 'row', alignItems: 'center', gap: Space[2], minHeight: 44 },
  label: { flexShrink: 1 },
})

interface Props {
  analysis: NonNullable<WeekReport['analysis']>
  article: WeekReport['article']
  days: WeeklyBiomarkerSummary['lastWeekDaily']
  testID?: string
}

/** Counts the successful days of the week, and leads to an article about what affects them. */
export const LastWeekAnalysis = ({ analysis, article, days, testID }: Props) => {
  const { successRange, successfulDays, noSuccessfulDays, highValue } = analysis
  const count = countSuccessfulDays(days, ...successRange)
  const statement = <FormattedMessage {...successfulDays} values={{ ...boldText, count }} />
  return (
    <View style={styles.column}>
      <AppText testID={testID}>
        {count ? (
          <FormattedMessage
            {...(count > 4 ? messages.manySuccessfulDays : messages.someSuccessfulDays)}
            values={{ statement }}
          />
        ) : (
          <FormattedMessage {...noSuccessfulDays} />
        )}
      </AppText>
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
