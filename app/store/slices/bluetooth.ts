/*
 * Keeps the Bluetooth state that `updateBluetoothState` last reported, as plain text.
 */
import { createReducer } from '../createReducer'
import { updateBluetoothState } from '../creators/bluetooth'
import { type RootState } from '../rootReducer'

export interface BluetoothSliceState {
  /** As the platform names it: "PoweredOn", "PoweredOff", "Unauthorized" and others. */
  state: string
}

const initial: BluetoothSliceState = { state: 'Unknown' }

export const bluetooth = createReducer(initial, mergeOn => {
  mergeOn(updateBluetoothState, ({ state }) => ({ state }))
})

export const selectBluetoothState = ({ bluetooth }: RootState) => bluetooth.state
/**
 * Only the exact text "PoweredOn" counts, so this is false for "Unknown" too, which holds until
 * the first report.
 */
export const selectIsBluetoothEnabled = ({ bluetooth }: RootState) => bluetooth.state === 'PoweredOn'
