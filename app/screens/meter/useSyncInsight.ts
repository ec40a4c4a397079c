import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { captureException } from '@zelto/platform/crashReporter'
import { type InsightAction } from '@zelto/wire/insights'
import { useContext, useEffect, useState } from 'react'
import { queryInsights } from '../../actions/insightActions'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { useSelector } from '../../store/hooks'
import { selectZeltoId } from '../../store/slices/user'
import { parseInsightAction } from '../today/insights/parseInsightAction'

/** The place of the insights about syncing, as the back end calls it. */
export const SYNC_INSIGHT_LOCATION = 'insights.bluetooth'

/** The patient's insight about syncing, if there is one to show. */
export const useSyncInsight = () => {
  const { gqlClient } = useContext(ZeltoContextComponents)
  const zeltoId = useSelector(selectZeltoId)
  const [insight, setInsight] = useState<InsightAction>()
  useEffect(() => {
    if (!gqlClient || !zeltoId) return
    let isNewest = true
    const find = async () => {
      const isOn = await ZeltoLaunchDarklyClient.getBooleanFlag(
        featureFlagKeys.display_bluetooth_insights,
        false,
      )
      if (!isOn) return
      const { data } = await queryInsights(gqlClient, zeltoId, SYNC_INSIGHT_LOCATION)
      const found = data?.actions?.insightsActions?.[0]
      if (isNewest && found && parseInsightAction(found)) setInsight(found)
    }
    find().catch(captureException)
    return () => {
      isNewest = false
    }
  }, [gqlClient, zeltoId])
  return insight
}
