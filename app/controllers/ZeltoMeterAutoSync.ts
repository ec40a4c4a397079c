import { network } from '@zelto/platform/network'
import { useEffect, useRef, useState } from 'react'
import { doubleRetryPause, resetRetryPause, retryPauseMinutes } from '../actions/meter/retryPause'
import { sendMeterRecords } from '../actions/meter/sendMeterRecords'
import { syncOfflineData } from '../actions/meter/syncOfflineData'
import { hasUnsentBatches, onBatchesReleased } from '../actions/meter/unsentBatches'
import { syncMeter } from '../actions/meter/zeltoMeterActions'
import { logEventZeltoMeterAutoSync } from '../analytics/meterEvents'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { selectIsBluetoothEnabled } from '../store/slices/bluetooth'
import { selectUserHasZeltoMeterDevice, selectUserId } from '../store/slices/user'
import { selectIsZeltoMeterAvailable, selectIsZeltoMeterPaired } from '../store/slices/zeltoMeter'

const MINUTE_MS = 60_000

/** Reads the new readings of the paired meter once after each return to the app, as soon as Bluetooth and the meter are ready. */
const useSyncOnReturn = (isForegrounded: boolean) => {
  const dispatch = useDispatch()
  const isPaired = useSelector(selectIsZeltoMeterPaired)
  const isBluetoothEnabled = useSelector(selectIsBluetoothEnabled)
  const hasMeter = useSelector(selectUserHasZeltoMeterDevice)
  const isMeterAvailable = useSelector(selectIsZeltoMeterAvailable)
  const isReady = isBluetoothEnabled && hasMeter && isMeterAvailable

  const hasSynced = useRef(false)
  useEffect(() => {
    if (!isForegrounded || !isPaired) {
      hasSynced.current = false
      return
    }
    if (!isReady || hasSynced.current) return
    hasSynced.current = true
    logEventZeltoMeterAutoSync()
    void dispatch(syncMeter())
  }, [dispatch, isForegrounded, isPaired, isReady])
}

/** Whether readings of this person's meter still have to be sent. */
const useHasUnsent = (userId: string) => {
  const [hasUnsent, setHasUnsent] = useState(false)
  useEffect(() => {
    const update = async () => setHasUnsent(await hasUnsentBatches(userId))
    void update()
    return onBatchesReleased(() => void update())
  }, [userId])
  return hasUnsent
}

/**
 * Sends readings that were read from the meter, but couldn't be sent to the back end at that time. The first try is made as soon as
 * the internet is reachable. Others follow each minute, since nothing tells the app when a back end works again.
 *
 * After each try without an answer, the pause before the next one doubles: a back end that is too slow to answer may have stored
 * the readings all the same, and would get them again and again. Any answer ends the long pauses, also one to a normal sync. So
 * `retryPause.ts` has the length of the pause, and `sendMeterRecords` resets it there.
 */
const useRetries = (isForegrounded: boolean) => {
  const dispatch = useDispatch()
  const userId = String(useSelector(selectUserId))
  const hasUnsent = useHasUnsent(userId)
  const [isReachable, setReachable] = useState(false)
  useEffect(() => network.onChange(state => setReachable(state.isReachable === true)), [])
  useEffect(() => {
    if (!isForegrounded || !isReachable) return
    resetRetryPause()
    // Unlike the retries below, the first try shows the meter as busy, and waits until a running sync has ended.
    void dispatch(syncOfflineData())
  }, [dispatch, isForegrounded, isReachable, userId])
  useEffect(() => {
    if (!isForegrounded || !isReachable || !hasUnsent) return undefined
    let minutesWaited = 0
    const retryIfDue = async () => {
      minutesWaited++
      if (minutesWaited < retryPauseMinutes()) return
      minutesWaited = 0
      // While a slow request is running, another call skips the readings that it sends.
      const hasAnswer = await dispatch(sendMeterRecords(userId))
      if (!hasAnswer) doubleRetryPause()
    }
    const timer = setInterval(() => void retryIfDue(), MINUTE_MS)
    return () => clearInterval(timer)
  }, [dispatch, isForegrounded, isReachable, hasUnsent, userId])
}

/** Gets the readings of the patient's blood meter to the back end without any action of theirs, while the app is open. */
export const ZeltoMeterAutoSync = () => {
  const isForegrounded = useSelector(selectIsAppForegrounded)
  useSyncOnReturn(isForegrounded)
  useRetries(isForegrounded)
  return null
}
