import { useEffect } from 'react'
import { subscribeMeterEvents } from '../actions/meter/meterEvents'
import { loadMeterLocalStorage } from '../actions/meter/storedMeter'
import { showUnseenSyncResult } from '../actions/meter/syncResult'
import { abandonMeter } from '../actions/meter/zeltoMeterActions'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'

/**
 * Loads which meter is paired, and answers the meter while the person sees the app. Shows again what they hadn't gone
 * through when an earlier session or the app ended.
 */
export const ZeltoMeterInitializer = () => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  useEffect(() => void dispatch(loadMeterLocalStorage()), [dispatch])
  useEffect(() => void dispatch(showUnseenSyncResult()), [dispatch])
  useEffect(() => {
    if (!isForegrounded) return undefined
    const stopFollowing = dispatch(subscribeMeterEvents())
    return () => {
      dispatch(abandonMeter())
      stopFollowing()
    }
  }, [dispatch, isForegrounded])
  return null
}
