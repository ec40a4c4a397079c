import { ActionType } from '../actionTypes'
import { creator } from '../creator'

/** As the platform names the state: "PoweredOn", "PoweredOff", "Unauthorized" and others. */
export const updateBluetoothState = creator(ActionType.SET_BLUETOOTH_STATE, (state: string) => ({ state }))
