import { network } from '@zelto/platform/network'
import { useEffect, useRef, useState } from 'react'
import { meterAnswers, sendMeterRecords } from '../actions/meter/sendMeterRecords'
import { syncMeter, syncOfflineData } from '../actions/meter/zeltoMeterActions'
import { logEventZeltoMeterAutoSync } from '../analytics/meterEvents'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { selectIsBluetoothEnabled } from '../store/slices/bluetooth'
import { selectUserHasZeltoMeterDevice, selectUserId } from '../store/slices/user'
import { selectIsZeltoMeterAvailable, selectIsZeltoMeterPaired } from '../store/slices/zeltoMeter'

const MINUTE_MS = 60_000
const LONGEST_PAUSE = 30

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

  const owner = String(useSelector(selectUserId))
  const [isReachable, setReachable] = useState(false)
  useEffect(() => network.onChange(state => setReachable(state.isReachable === true)), [])
  useEffect(() => {
    if (!isForegrounded || !isReachable) return undefined
    void dispatch(syncOfflineData())
    // A back end in trouble comes back without any change of the line. One that is too slow to answer may get the same
    // readings each time, so the pause between the tries grows.
    let pause = 1
    let minutes = 0
    let answers = meterAnswers.count
    const tryAgain = async () => {
      if (++minutes < pause && answers === meterAnswers.count) return
      minutes = 0
      const isAnswered = await dispatch(sendMeterRecords(owner))
      pause = isAnswered ? 1 : Math.min(2 * pause, LONGEST_PAUSE)
      answers = meterAnswers.count
    }
    const timer = setInterval(() => void tryAgain(), MINUTE_MS)
    return () => clearInterval(timer)
  }, [dispatch, isForegrounded, isReachable, owner])
  return null
}
