import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useContext } from 'react'
import { queryInsights } from '../../actions/insightActions'
import { loadAnswer } from '../../actions/load'
import { ignoreStatus } from '../../actions/statusHandlers'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectZeltoId } from '../../store/slices/user'
import { parseInsightAction } from '../today/insights/parseInsightAction'

/** The place of the insights about syncing, as the back end calls it. */
export const SYNC_INSIGHT_LOCATION = 'insights.bluetooth'

const { display_bluetooth_insights } = featureFlagKeys

/** The patient's insight about syncing, if there is one to show. */
export const useSyncInsight = () => {
  const dispatch = useDispatch()
  const { gqlClient } = useContext(ZeltoContextComponents)
  const zeltoId = useSelector(selectZeltoId)
  const { data } = useLoad(async () => {
    const isOn = await ZeltoLaunchDarklyClient.getBooleanFlag(display_bluetooth_insights, false)
    if (!isOn || !gqlClient || !zeltoId) return undefined
    const run = () => queryInsights(gqlClient, zeltoId, SYNC_INSIGHT_LOCATION)
    return dispatch(loadAnswer({ run, handleStatus: ignoreStatus }))
  }, zeltoId)
  const insight = data?.data?.actions?.insightsActions?.[0]
  const isReadable = !!insight && !!parseInsightAction(insight)
  return isReadable ? insight : undefined
}
