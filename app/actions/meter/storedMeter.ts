// Which blood meter each person has paired with this phone. The store has the meter of whoever is logged in, and the phone stores
// those of everybody (`meterStorage.ts`).

import { DeviceManager } from '@zelto/platform/bloodMeter'
import { type AsyncAction } from '../../store/actions'
import {
  removePairedMeter,
  setPairedMeter,
  zeltoMeterLocalStorageLoaded,
} from '../../store/creators/zeltoMeter'
import { type RootState } from '../../store/rootReducer'
import { selectUserId } from '../../store/slices/user'
import { selectZeltoMeterPairedDeviceIdentifier } from '../../store/slices/zeltoMeter'
import { sessionCheck } from '../sessionCheck'
import { updateLogAfterPairingByOther, updateLogAfterUnpairing } from './meterLogEvents'
import { changeMeters, readMeters, type StoredMeter } from './meterStorage'

const selectOwner = (state: RootState) => String(selectUserId(state))

/**
 * Pairs the meter with the person who is logged in, and ends its pairing with anybody else on this phone. If the person had
 * another meter, its dates are deleted.
 */
export const zeltoMeterPaired =
  (deviceIdentifier: string, serialNumber: string): AsyncAction =>
  (dispatch, getState) => {
    const isAlreadyPaired = deviceIdentifier === selectZeltoMeterPairedDeviceIdentifier(getState())
    const owner = selectOwner(getState())
    dispatch(setPairedMeter(deviceIdentifier, serialNumber))
    if (isAlreadyPaired) return

    void changeMeters(owner, async meters => {
      // The logs of the others are changed first. If the app ended in between, and they still had this meter, new readings of
      // this person could get into their records.
      const otherPeople = Object.keys(meters).filter(id => id !== owner)
      await Promise.all(otherPeople.map(id => updateLogAfterPairingByOther(id, deviceIdentifier)))

      const otherMeters = Object.entries(meters).filter(
        ([, meter]) => meter.deviceIdentifier !== deviceIdentifier,
      )
      return { ...Object.fromEntries(otherMeters), [owner]: { deviceIdentifier, serialNumber } }
    })
  }

/**
 * Returns the user ids of everybody else whose meter this still is on this phone. Only useful before `zeltoMeterPaired`, which
 * takes it away from them.
 */
export const otherOwnersOf = async (deviceIdentifier: string, userId: string) =>
  Object.entries(await readMeters(userId))
    .filter(([id, meter]) => id !== userId && meter.deviceIdentifier === deviceIdentifier)
    .map(([id]) => id)

/** Removes the person's meter from the app. Records that were already read are still sent. */
export const zeltoMeterForgetDevice = (): AsyncAction => (dispatch, getState) => {
  const owner = selectOwner(getState())
  void changeMeters(owner, meters => ({ ...meters, [owner]: {} }))
  void updateLogAfterUnpairing(owner)
  DeviceManager.clearDevices()
  dispatch(removePairedMeter())
}

/** The empty values that the store expects for a person without a meter. */
const NO_METER: StoredMeter = {
  lastSyncDate: '',
  deviceIdentifier: '',
  serialNumber: '',
  lastReminderDate: '',
  lastLimitWarningDate: '',
  lastCalloutReminder: { count: 0, dateUtc: '' },
}

/** Loads the person's meter from the phone into the store. Has to be called after each login and start of the app. */
export const loadMeterLocalStorage = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  const owner = selectOwner(getState())
  const meters = await readMeters(owner)
  if (isSameSession()) dispatch(zeltoMeterLocalStorageLoaded({ ...NO_METER, ...meters[owner] }))
}
