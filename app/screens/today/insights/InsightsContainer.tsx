import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { GutterView } from '@zelto/theme/GutterView'
import { type InsightAction } from '@zelto/wire/insights'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { endInsight, queryInsights, TODAY_LOCATION } from '../../../actions/insightActions'
import { ClickableElement, ViewableElement } from '../../../analytics/elements'
import { logClickEvent, logViewedEvent } from '../../../analytics/events'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { useSelector } from '../../../store/hooks'
import { selectZeltoId } from '../../../store/slices/user'
import { type SectionProps, useSectionLoad } from '../useSectionLoad'
import { InsightCardWithActions } from './InsightCardWithActions'
import { getInsightAnalyticsProperties, parseInsightAction } from './parseInsightAction'

const styles = StyleSheet.create({ closing: { opacity: 0.5 } })

interface Props extends Pick<SectionProps, 'allLoaded' | 'doneLoading'> {
  /** A change loads the insight again after a failure. */
  lastRefreshedAt?: number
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
  lastRefreshedAt,
  componentId = TODAY_SCREEN_ID,
  insightActionData,
  hideDismissButton = false,
  insightViewedLocation = TODAY_LOCATION,
}: Props) => {
  const { gqlClient } = useContext(ZeltoContextComponents)
  const zeltoId = useSelector(selectZeltoId)
  const [insight, setInsight] = useState<InsightAction>()
  const [closing, setClosing] = useState<'sent' | 'done'>()

  const findInsight = async () => {
    if (insightActionData || !gqlClient || !zeltoId) return insightActionData
    const { data } = await queryInsights(gqlClient, zeltoId)
    return data?.actions?.insightsActions?.[0]
  }
  // Always the same time, so that a refresh of the page loads it again only after a failure.
  const { hasFailed, tryAgain } = useSectionLoad({ lastRefreshedAt: 0, doneLoading }, async () => {
    const found = await findInsight()
    if (!found) return
    setInsight(found)
    logViewedEvent(ViewableElement.InsightCard, getInsightAnalyticsProperties(componentId, found))
  })
  const refresh = useEffectEvent(() => {
    if (hasFailed) tryAgain()
  })
  useEffect(() => refresh(), [lastRefreshedAt])

  if (!allLoaded || !insight || !parseInsightAction(insight) || closing === 'done') return null

  const dismiss = async () => {
    if (closing) return
    logClickEvent(ClickableElement.InsightDismissButton, getInsightAnalyticsProperties(componentId, insight))
    setClosing('sent')
    setClosing((await endInsight({ ...insight, zeltoId })) ? 'done' : undefined)
  }
  return (
    <GutterView fills={false} style={closing && styles.closing}>
      <InsightCardWithActions
        insight={insight}
        componentId={componentId}
        viewedLocation={insightViewedLocation}
        dismiss={hideDismissButton ? undefined : () => void dismiss()}
      />
    </GutterView>
  )
}
