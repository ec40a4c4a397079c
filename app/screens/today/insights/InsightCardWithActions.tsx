import { InsightCard } from '@zelto/components/cards/InsightCard'
import { insightsFeedbackMutation } from '../../../actions/insightActions'
import { ClickableElement } from '../../../analytics/elements'
import { logClickEvent } from '../../../analytics/events'
import { navigateToInsightFeedbackModal } from '../../../navigation/modals'
import { navigateTo } from '../../../navigation/router'
import { useSelector } from '../../../store/hooks'
import { selectZeltoId } from '../../../store/slices/user'
import { getInsightAnalyticsProperties, parseInsightAction, type ShownInsight } from './parseInsightAction'

interface Props {
  insight: ShownInsight
  /** The id of the screen that shows the insight. */
  componentId: string
  /** The back end's name for the place in the app. It is sent with each rating. */
  viewedLocation: string
  /** Called by the close button, which is missing without it. */
  dismiss?: () => void
}

/** The card of an insight. Patients can open its link, and rate it. Shows nothing if the title or the details are missing. */
export const InsightCardWithActions = ({ insight, componentId, viewedLocation, dismiss }: Props) => {
  const zeltoId = useSelector(selectZeltoId)
  const card = parseInsightAction(insight)
  if (!card) return null

  const logClick = (element: string) =>
    logClickEvent(element, getInsightAnalyticsProperties(componentId, insight))
  const rate = (choice: 'like' | 'dislike') =>
    void insightsFeedbackMutation({ ...insight, zeltoId }, choice, viewedLocation)
  return (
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
          void navigateToInsightFeedbackModal({
            insightAction: insight,
            insightViewedLocation: viewedLocation,
          })
        },
        dismiss,
      }}
    />
  )
}
