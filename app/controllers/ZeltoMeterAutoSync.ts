import { network } from '@zelto/platform/network'
import { useEffect, useRef, useState } from 'react'
import { doubleRetryPause, resetRetryPause, retryPauseMinutes } from '../actions/meter/retryPause'
import { sendMeterRecords } from '../actions/meter/sendMeterRecords'
import { syncMeter, syncOfflineData } from '../actions/meter/zeltoMeterActions'
import { logEventZeltoMeterAutoSync } from '../analytics/meterEvents'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { selectIsBluetoothEnabled } from '../store/slices/bluetooth'
import { selectUserHasZeltoMeterDevice, selectUserId } from '../store/slices/user'
import { selectIsZeltoMeterAvailable, selectIsZeltoMeterPaired } from '../store/slices/zeltoMeter'

const MINUTE_MS = 60_000

/** Syncs the paired meter once each time that the app opens, as soon as the meter and Bluetooth are ready. */
const useSyncAtOpening = (isForegrounded: boolean) => {
  const dispatch = useDispatch()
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
}

/**
 * Sends what earlier syncs have left, at once when the internet is there, and then each minute: a back end in trouble comes
 * back without any change of the line. One that is too slow to answer may get the same readings each time. So the pause gets
 * longer with each try that it doesn't answer.
 */
const useRegularTries = (isForegrounded: boolean) => {
  const dispatch = useDispatch()
  const owner = String(useSelector(selectUserId))
  const [isReachable, setReachable] = useState(false)
  useEffect(() => network.onChange(state => setReachable(state.isReachable === true)), [])
  useEffect(() => {
    if (!isForegrounded || !isReachable) return undefined
    resetRetryPause()
    void dispatch(syncOfflineData())
    let minutesWaited = 0
    const onMinute = async () => {
      minutesWaited++
      if (minutesWaited < retryPauseMinutes()) return
      minutesWaited = 0
      const isAnswered = await dispatch(sendMeterRecords(owner))
      if (!isAnswered) doubleRetryPause()
    }
    const timer = setInterval(() => void onMinute(), MINUTE_MS)
    return () => clearInterval(timer)
  }, [dispatch, isForegrounded, isReachable, owner])
}

/** Keeps the readings of the meter up to date by itself. */
export const ZeltoMeterAutoSync = () => {
  const isForegrounded = useSelector(selectIsAppForegrounded)
  useSyncAtOpening(isForegrounded)
  useRegularTries(isForegrounded)
  return null
}
