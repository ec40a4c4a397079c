import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { queryInsights } from '../../actions/insightActions'
import { loadAnswer } from '../../actions/load'
import { ignoreStatus } from '../../actions/statusHandlers'
import { graphqlClient } from '../../api/graphqlClient'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectZeltoId } from '../../store/slices/user'
import { parseInsightAction } from '../today/insights/parseInsightAction'

/** The back end's name for the place where insights about syncing are shown. */
export const SYNC_INSIGHT_LOCATION = 'insights.bluetooth'

const { display_bluetooth_insights } = featureFlagKeys

/**
 * Loads the patient's insight about syncing the blood meter, such as a tip to sync every day. Undefined while it loads, and if
 * there is none that can be shown.
 */
export const useSyncInsight = () => {
  const dispatch = useDispatch()
  const zeltoId = useSelector(selectZeltoId)

  const loadInsight = async () => {
    const isEnabled = await ZeltoLaunchDarklyClient.getBooleanFlag(display_bluetooth_insights, false)
    if (!isEnabled || !zeltoId) return undefined
    const run = () => queryInsights(graphqlClient, zeltoId, SYNC_INSIGHT_LOCATION)
    return dispatch(loadAnswer({ run, handleStatus: ignoreStatus }))
  }
  // Another `zeltoId` loads again.
  const { data: response } = useLoad(loadInsight, zeltoId)

  const insight = response?.data?.actions?.insightsActions?.[0]
  // Without a title or details there is nothing to show.
  return insight && parseInsightAction(insight) ? insight : undefined
}
