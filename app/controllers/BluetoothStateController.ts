import { bluetooth } from '@zelto/platform/bluetooth'
import { useEffect } from 'react'
import { updateBluetoothState } from '../store/creators/bluetooth'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'

/** Keeps the store up to date on Bluetooth while the person sees the app. */
export const BluetoothStateController = () => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  useEffect(
    () => (isForegrounded ? bluetooth.onChange(state => dispatch(updateBluetoothState(state))) : undefined),
    [dispatch, isForegrounded],
  )
  return null
}
