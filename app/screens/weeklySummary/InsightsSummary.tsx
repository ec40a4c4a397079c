/*
 * Shows the patient's insights for the week in a section, with a heading for each day and a card
 * for each insight below it. `insightsByDay` does the grouping and returns the heading's text, and
 * the cards report their views under the location of the weekly summary.
 */
import { InsightsLightbulb } from '@zelto/icons/generatedSvgIcons'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { textLanguage } from '@zelto/utils/messages'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { WEEKLY_SUMMARY_SCREEN_ID } from '../../navigation/screenIds'
import { type WeeklySummaryInsight } from '../../store/weeklySummaryAnswer'
import { InsightCardWithActions } from '../today/insights/InsightCardWithActions'
import { insightsByDay } from './insightsByDay'
import { SummarySection } from './SummarySection'

/**
 * Sets the space within a day, between its heading and its cards. The space between the days comes
 * from the gap of the card in `SummarySection`.
 */
const styles = StyleSheet.create({ day: { gap: Space[5] } })

/** The back end's name for this part of the app, for the event that an insight was seen here. */
const LOCATION = 'insights.weeklysummary'

/** The latest insights of the week, grouped by day. */
export const InsightsSummary = ({ insights }: { insights: WeeklySummaryInsight[] }) => {
  const language = textLanguage(useIntl())
  // An empty list keeps the section and its title, and only the description changes to the message
  // that there are no insights. The text of a day is also its React key, so `insightsByDay` has to
  // return each day once.
  return (
    <SummarySection
      title={messages.insightsHeader}
      description={insights.length ? messages.insightsText : messages.noInsightsMessage}
      icon={<InsightsLightbulb />}
    >
      {insightsByDay(insights, language).map(({ day, insights: ofDay }) => (
        <View key={day} testID="insightContainer" style={styles.day}>
          <BodyText size="large" text={day} />
          {ofDay.map(insight => (
            <View key={insight.patientActionId} testID="insight">
              <InsightCardWithActions
                insight={insight}
                componentId={WEEKLY_SUMMARY_SCREEN_ID}
                viewedLocation={LOCATION}
              />
            </View>
          ))}
        </View>
      ))}
    </SummarySection>
  )
}
