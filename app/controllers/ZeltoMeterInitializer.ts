import { useEffect } from 'react'
import { followMeter } from '../actions/meter/meterEvents'
import { loadStoredMeter } from '../actions/meter/storedMeter'
import { abandonMeter } from '../actions/meter/zeltoMeterActions'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'

/** Loads which meter is paired, and answers the meter while the person sees the app. */
export const ZeltoMeterInitializer = () => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  useEffect(() => void dispatch(loadStoredMeter()), [dispatch])
  useEffect(() => {
    if (!isForegrounded) return undefined
    const stopFollowing = dispatch(followMeter())
    return () => {
      dispatch(abandonMeter())
      stopFollowing()
    }
  }, [dispatch, isForegrounded])
  return null
}
