import { useEffect } from 'react'
import { subscribeMeterEvents } from '../actions/meter/meterEvents'
import { loadMeterLocalStorage } from '../actions/meter/storedMeter'
import { showUnseenSyncResult } from '../actions/meter/syncResult'
import { abandonMeter } from '../actions/meter/zeltoMeterActions'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'

/**
 * Loads which meter is paired, and follows what it tells while the person sees the app. Also opens the result of an earlier
 * sync whose guidance they haven't gone through: the session or the app may have ended before.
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
