import { network } from '@zelto/platform/network'
import { useEffect, useRef, useState } from 'react'
import { syncMeter, syncOfflineData } from '../actions/meter/zeltoMeterActions'
import { logEventZeltoMeterAutoSync } from '../analytics/meterEvents'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { selectIsBluetoothEnabled } from '../store/slices/bluetooth'
import { selectUserHasZeltoMeterDevice } from '../store/slices/user'
import { selectIsZeltoMeterAvailable, selectIsZeltoMeterPaired } from '../store/slices/zeltoMeter'

/** Syncs the paired meter each time the app opens, and then sends what earlier syncs have left. */
export const ZeltoMeterAutoSync = () => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const isPaired = useSelector(selectIsZeltoMeterPaired)
  const isReady = [
    useSelector(selectIsBluetoothEnabled),
    useSelector(selectUserHasZeltoMeterDevice),
    useSelector(selectIsZeltoMeterAvailable),
  ].every(Boolean)

  const hasSynced = useRef(false)
  useEffect(() => {
    if (!isForegrounded || !isPaired) hasSynced.current = false
    else if (isReady && !hasSynced.current) {
      hasSynced.current = true
      logEventZeltoMeterAutoSync()
      void dispatch(syncMeter())
    }
  }, [dispatch, isForegrounded, isPaired, isReady])

  const [isReachable, setReachable] = useState(false)
  useEffect(() => network.onChange(state => setReachable(state.isReachable === true)), [])
  useEffect(() => {
    if (isForegrounded && isReachable) void dispatch(syncOfflineData())
  }, [dispatch, isForegrounded, isReachable])
  return null
}
