import { InsightsLightbulb } from '@zelto/icons/generatedSvgIcons'
import { Sizes } from '@zelto/theme/sizes'
import { messages } from '@zelto/translations/messages'
import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Box, Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { textLanguage } from '@zelto/utils/messages'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { WEEKLY_SUMMARY_SCREEN_ID } from '../../navigation/screenIds'
import { type WeeklySummaryInsight } from '../../store/weeklySummaryAnswer'
import { InsightCardWithActions } from '../today/insights/InsightCardWithActions'
import { insightsByDay } from './insightsByDay'

/** The back end's name for this part of the app, for the event that an insight was seen here. */
const LOCATION = 'insights.weeklysummary'

/** The latest insights of the week, grouped by day. */
export const InsightsSummary = ({ insights }: { insights: WeeklySummaryInsight[] }) => {
  const language = textLanguage(useIntl())
  return (
    <Flex
      direction="column"
      gap={0.5}
      paddingBottom={insights.length ? undefined : 2}
      backgroundColor="white"
    >
      <Flex align="center" justify="space-between" gap={2} paddingHorizontal={2.5} paddingVertical={2}>
        <FlexItem shrink={1}>
          <HeadingText
            // On a narrow phone, a long word of the Spanish title wouldn't fit beside the drawing.
            size={Sizes.isWindowSm() ? 2 : 1}
            weight="bold"
            maxFontSizeMultiplier={1.3}
            text={messages.insightsHeader}
          />
        </FlexItem>
        <View aria-hidden>
          <InsightsLightbulb />
        </View>
      </Flex>
      <Box paddingHorizontal={2.5}>
        <HeadingText
          size={3}
          weight="light"
          color="gray700"
          text={insights.length ? messages.insightsText : messages.noInsightsMessage}
        />
      </Box>
      <Box paddingHorizontal={2.5} paddingVertical={1}>
        {insightsByDay(insights, language).map(({ day, insights: ofDay }) => (
          <View key={day} testID="insightContainer">
            <BodyText size="large" text={day} />
            {ofDay.map((insight, index) => (
              <Box
                key={insight.patientActionId}
                paddingTop={index ? undefined : 0.5}
                paddingBottom={3}
                testID="insight"
              >
                <InsightCardWithActions
                  insight={insight}
                  componentId={WEEKLY_SUMMARY_SCREEN_ID}
                  viewedLocation={LOCATION}
                />
              </Box>
            ))}
          </View>
        ))}
      </Box>
    </Flex>
  )
}
