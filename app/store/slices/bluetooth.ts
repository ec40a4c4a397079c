import { slice } from '../slice'

export interface BluetoothSliceState {
  /** As the platform names it: "PoweredOn", "PoweredOff", "Unauthorized" and others. */
  state: string
}

const initial: BluetoothSliceState = { state: 'Unknown' }

export const bluetooth = slice(initial)
