import { GutterView } from '@zelto/theme/GutterView'
import { type InsightAction } from '@zelto/wire/insights'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { endInsight, TODAY_LOCATION } from '../../../actions/insightActions'
import { ClickableElement, ViewableElement } from '../../../analytics/elements'
import { logClickEvent, logViewedEvent } from '../../../analytics/events'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { useSelector } from '../../../store/hooks'
import { selectZeltoId } from '../../../store/slices/user'
import { type SectionProps } from '../useSectionLoad'
import { InsightCardWithActions } from './InsightCardWithActions'
import { getInsightAnalyticsProperties, parseInsightAction } from './parseInsightAction'
import { useInsight } from './useInsight'

const styles = StyleSheet.create({ dismissing: { opacity: 0.5 } })

interface Props extends Pick<SectionProps, 'allLoaded' | 'doneLoading'> {
  /** When the page was last refreshed. If the insight couldn't be loaded, each refresh tries again. */
  lastRefreshedAt?: number
  /** The id of the screen that shows the insight, for analytics. */
  componentId?: string
  /** The insight to show, instead of the patient's first one for Today. Read only on mount: another one needs another `key`. */
  insightActionData?: InsightAction
  hideDismissButton?: boolean
  /** The back end's name for that screen. It is sent with each rating. */
  insightViewedLocation?: string
}

/**
 * Shows an insight, which is a short piece of advice for the patient. They can open its link, rate it, or dismiss it for good.
 * On Today the insight is loaded here; other screens pass it.
 */
export const InsightsContainer = ({
  allLoaded: canShowContent,
  doneLoading,
  lastRefreshedAt,
  componentId = TODAY_SCREEN_ID,
  insightActionData,
  hideDismissButton = false,
  insightViewedLocation = TODAY_LOCATION,
}: Props) => {
  const zeltoId = useSelector(selectZeltoId)
  const insight = useInsight({
    givenInsight: insightActionData,
    lastRefreshedAt,
    onFound: found =>
      logViewedEvent(ViewableElement.InsightCard, getInsightAnalyticsProperties(componentId, found)),
    doneLoading,
  })
  const [dismissal, setDismissal] = useState<'none' | 'pending' | 'done'>('none')

  const isValid = !!insight && !!parseInsightAction(insight)
  if (!canShowContent || !isValid || dismissal === 'done') return null

  const dismiss = async () => {
    if (dismissal === 'pending') return
    logClickEvent(ClickableElement.InsightDismissButton, getInsightAnalyticsProperties(componentId, insight))
    setDismissal('pending')
    const hasEnded = await endInsight({ ...insight, zeltoId })
    setDismissal(hasEnded ? 'done' : 'none')
  }
  return (
    <GutterView fills={false} style={dismissal === 'pending' && styles.dismissing}>
      <InsightCardWithActions
        insight={insight}
        componentId={componentId}
        viewedLocation={insightViewedLocation}
        dismiss={hideDismissButton ? undefined : () => void dismiss()}
      />
    </GutterView>
  )
}
