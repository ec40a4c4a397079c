import { bluetooth } from '@zelto/platform/bluetooth'
import { useEffect } from 'react'
import { updateBluetoothState } from '../store/creators/bluetooth'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { selectIsZeltoMeterPaired } from '../store/slices/zeltoMeter'

/**
 * Keeps the store up to date on Bluetooth while the person sees the app. Only for those with a paired meter: on iOS it
 * makes the system ask whether the app may use Bluetooth.
 */
export const BluetoothStateController = () => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const isPaired = useSelector(selectIsZeltoMeterPaired)
  useEffect(
    () =>
      isForegrounded && isPaired
        ? bluetooth.onChange(state => dispatch(updateBluetoothState(state)))
        : undefined,
    [dispatch, isForegrounded, isPaired],
  )
  return null
}
