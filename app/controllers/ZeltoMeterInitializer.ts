import { useEffect } from 'react'
import { subscribeMeterEvents } from '../actions/meter/meterEvents'
import { loadMeterLocalStorage } from '../actions/meter/storedMeter'
import { abandonMeter } from '../actions/meter/zeltoMeterActions'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'

/**
 * Prepares the app for the patient's blood meter: loads which meter is paired, and handles its events while the app is in the
 * foreground.
 */
export const ZeltoMeterInitializer = () => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  useEffect(() => void dispatch(loadMeterLocalStorage()), [dispatch])
  useEffect(() => {
    if (!isForegrounded) return undefined
    const unsubscribe = dispatch(subscribeMeterEvents())
    return () => {
      // In the background nothing handles the meter's events. So a running sync ends here, instead of waiting for them.
      dispatch(abandonMeter())
      unsubscribe()
    }
  }, [dispatch, isForegrounded])
  return null
}
