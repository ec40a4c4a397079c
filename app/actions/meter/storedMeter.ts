import { DeviceManager } from '@zelto/platform/bloodMeter'
import { type AsyncAction, type StoreAction } from '../../store/actions'
import {
  removePairedMeter,
  setMeterCalloutReminder,
  setMeterLimitWarningDate,
  setMeterReminderDate,
  setMeterSyncDate,
  setPairedMeter,
  zeltoMeterLocalStorageLoaded,
} from '../../store/creators/zeltoMeter'
import { type RootState } from '../../store/rootReducer'
import { selectUserId } from '../../store/slices/user'
import { selectZeltoMeterPairedDeviceIdentifier } from '../../store/slices/zeltoMeter'
import { sessionCheck } from '../sessionCheck'
import { noteMeterAway, noteMeterTaken } from './meterLog'
import { changeMeters, readMeters, type StoredMeter } from './meterStorage'

const ownerIn = (state: RootState) => String(selectUserId(state))

/** Remembers the meter as this person's, and no longer as anybody else's. The dates of a former meter go. */
export const zeltoMeterPaired =
  (deviceIdentifier: string, serialNumber: string): AsyncAction =>
  (dispatch, getState) => {
    const isNew = deviceIdentifier !== selectZeltoMeterPairedDeviceIdentifier(getState())
    const userId = ownerIn(getState())
    dispatch(setPairedMeter(deviceIdentifier, serialNumber))
    if (!isNew) return
    void changeMeters(userId, async meters => {
      const others = Object.keys(meters).filter(id => id !== userId)
      // Their logs come first: if the app ended in between, this person's readings could still get into their records.
      await Promise.all(others.map(id => noteMeterTaken(id, deviceIdentifier)))
      const kept = Object.entries(meters).filter(([, meter]) => meter.deviceIdentifier !== deviceIdentifier)
      return { ...Object.fromEntries(kept), [userId]: { deviceIdentifier, serialNumber } }
    })
  }

/** Who else has paired this meter on this phone. */
export const otherOwnersOf = async (deviceIdentifier: string, userId: string) =>
  Object.entries(await readMeters(userId))
    .filter(([id, meter]) => id !== userId && meter.deviceIdentifier === deviceIdentifier)
    .map(([id]) => id)

/** The meter isn't this person's any more. What it has given already is still sent. */
export const zeltoMeterForgetDevice = (): AsyncAction => (dispatch, getState) => {
  const userId = ownerIn(getState())
  void changeMeters(userId, meters => ({ ...meters, [userId]: {} }))
  void noteMeterAway(userId)
  DeviceManager.clearDevices()
  dispatch(removePairedMeter())
}

/** Sets some fields of this person's meter, by the action in the store, and then on the phone. */
const setFields =
  (action: StoreAction, fields: Partial<StoredMeter>): AsyncAction<Promise<unknown>> =>
  (dispatch, getState) => {
    const userId = ownerIn(getState())
    dispatch(action)
    return changeMeters(userId, meters => ({ ...meters, [userId]: { ...meters[userId], ...fields } }))
  }

const now = () => new Date().toISOString()

// Each of these stores that something has happened now.

/** The paired meter was synced. */
export const zeltoMeterSynced = () => {
  const lastSyncDate = now()
  return setFields(setMeterSyncDate(lastSyncDate), { lastSyncDate })
}

/** The patient has put the reminder to sync off. */
export const zeltoMeterSetLastReminderDate = (): AsyncAction => {
  const lastReminderDate = now()
  return setFields(setMeterReminderDate(lastReminderDate), { lastReminderDate })
}

/** The patient was told that the meter is nearly full. */
export const zeltoMeterRecordsLimitWarning = (): AsyncAction => {
  const lastLimitWarningDate = now()
  return setFields(setMeterLimitWarningDate(lastLimitWarningDate), { lastLimitWarningDate })
}

/** The offer to pair the meter was declined, and so many times so far. */
export const zeltoMeterSetLastCalloutReminder = (count = 1): AsyncAction => {
  const lastCalloutReminder = { dateUtc: now(), count }
  return setFields(setMeterCalloutReminder(lastCalloutReminder), { lastCalloutReminder })
}

const NOTHING_STORED: StoredMeter = {
  lastSyncDate: '',
  deviceIdentifier: '',
  serialNumber: '',
  lastReminderDate: '',
  lastLimitWarningDate: '',
  lastCalloutReminder: { count: 0, dateUtc: '' },
}

/** Loads what an earlier run has stored. */
export const loadMeterLocalStorage = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  const userId = ownerIn(getState())
  const everybodys = await readMeters(userId)
  if (isSameSession()) dispatch(zeltoMeterLocalStorageLoaded({ ...NOTHING_STORED, ...everybodys[userId] }))
}
