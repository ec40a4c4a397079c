import { InsightCard } from '@zelto/components/cards/InsightCard'
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { GutterView } from '@zelto/theme/GutterView'
import { type InsightAction } from '@zelto/wire/insights'
import { useContext, useState } from 'react'
import { StyleSheet } from 'react-native'
import {
  endInsight,
  insightsFeedbackMutation,
  queryInsights,
  TODAY_LOCATION,
} from '../../../actions/insightActions'
import { ClickableElement, ViewableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent, logViewedEvent } from '../../../analytics/events'
import { navigateToInsightFeedbackModal } from '../../../navigation/modals'
import { navigateTo } from '../../../navigation/router'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { useSelector } from '../../../store/hooks'
import { selectZeltoId } from '../../../store/slices/user'
import { type SectionProps, useSectionLoad } from '../useSectionLoad'
import { getInsightAnalyticsProperties, parseInsightAction } from './parseInsightAction'

const styles = StyleSheet.create({ closing: { opacity: 0.5 } })

interface Props extends Pick<SectionProps, 'allLoaded' | 'doneLoading'> {
  /** The screen that it is on. */
  componentId?: string
  /** Shown in place of the patient's first insight for Today. */
  insightActionData?: InsightAction
  hideDismissButton?: boolean
  /** The place in the app, as the back end calls it. */
  insightViewedLocation?: string
}

/** The patient's insight: they can follow its link, rate it, or close it for good. */
export const InsightsContainer = ({
  allLoaded,
  doneLoading,
  componentId = TODAY_SCREEN_ID,
  insightActionData,
  hideDismissButton = false,
  insightViewedLocation = TODAY_LOCATION,
}: Props) => {
  const { gqlClient } = useContext(ZeltoContextComponents)
  const zeltoId = useSelector(selectZeltoId)
  const [insight, setInsight] = useState<InsightAction>()
  const [closing, setClosing] = useState<'sent' | 'done'>()
  const propertiesOf = (shown: InsightAction) => ({
    ...getCommonProperties(componentId),
    ...getInsightAnalyticsProperties(shown),
  })

  const findInsight = async () => {
    if (insightActionData || !gqlClient || !zeltoId) return insightActionData
    const { data } = await queryInsights(gqlClient, zeltoId)
    return data?.actions?.insightsActions?.[0]
  }
  // Always the same time, so that it loads only once.
  useSectionLoad({ lastRefreshedAt: 0, doneLoading }, async () => {
    const found = await findInsight()
    if (!found) return
    setInsight(found)
    logViewedEvent(ViewableElement.InsightCard, propertiesOf(found))
  })

  const card = insight && parseInsightAction(insight)
  if (!allLoaded || !card || closing === 'done') return null

  const logClick = (element: string) => logClickEvent(element, propertiesOf(insight))
  const rate = (choice: 'like' | 'dislike') =>
    void insightsFeedbackMutation({ ...insight, zeltoId }, choice, insightViewedLocation)
  const dismiss = async () => {
    if (closing) return
    logClick(ClickableElement.InsightDismissButton)
    setClosing('sent')
    setClosing((await endInsight({ ...insight, zeltoId })) ? 'done' : undefined)
  }
  return (
    <GutterView fills={false} style={closing && styles.closing}>
      <InsightCard
        insight={card}
        handlers={{
          link: url => {
            logClick(ClickableElement.InsightCtaButton)
            navigateTo({ id: url })
          },
          like: () => {
            logClick(ClickableElement.InsightLikeButton)
            rate('like')
          },
          dislike: () => {
            logClick(ClickableElement.InsightDislikeButton)
            rate('dislike')
            void navigateToInsightFeedbackModal({ insightAction: insight, insightViewedLocation })
          },
          dismiss: hideDismissButton ? undefined : () => void dismiss(),
        }}
      />
    </GutterView>
  )
}
