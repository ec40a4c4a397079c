import { DeviceManager } from '@zelto/platform/bloodMeter'
import { captureException } from '@zelto/platform/crashReporter'
import {
  type DeviceStorageKey,
  DeviceStorageRecord,
  getDeviceStorageItem,
  removeFromDeviceStorage,
  setDeviceStorageItem,
} from '../../storage/deviceStorage'
import { type AsyncAction } from '../../store/actions'
import {
  removePairedMeter,
  setMeterCalloutReminder,
  setMeterLimitWarningDate,
  setMeterReminderDate,
  setMeterSyncDate,
  setPairedMeter,
  zeltoMeterLocalStorageLoaded,
} from '../../store/creators/zeltoMeter'
import { selectUserId } from '../../store/slices/user'
import { selectZeltoMeterPairedDeviceIdentifier } from '../../store/slices/zeltoMeter'
import { sessionCheck } from '../sessionCheck'

const {
  zeltoMeterOwner,
  zeltoMeterDeviceIdentifier,
  zeltoMeterSerialNumber,
  zeltoMeterLastSyncDate,
  zeltoMeterLastReminderDate,
  zeltoMeterLastLimitWarningDate,
  zeltoMeterLastCalloutReminder,
} = DeviceStorageRecord

/** What belongs to the paired meter, and so to its owner. */
const OF_METER = [
  zeltoMeterDeviceIdentifier,
  zeltoMeterOwner,
  zeltoMeterSerialNumber,
  zeltoMeterLastSyncDate,
  zeltoMeterLastReminderDate,
  zeltoMeterLastLimitWarningDate,
]

let writing: Promise<unknown> = Promise.resolve()

/** Runs after the earlier writes, so that no meter is ever stored with the owner or the dates of another. */
const write = (work: () => Promise<void>) => {
  writing = writing.then(work).catch(captureException)
  return writing
}

const now = () => new Date().toISOString()

/** Remembers the meter as this person's. The dates of a former meter go: the first sync of a new one sends nothing. */
export const zeltoMeterPaired =
  (deviceIdentifier: string, serialNumber: string): AsyncAction =>
  (dispatch, getState) => {
    const isNew = deviceIdentifier !== selectZeltoMeterPairedDeviceIdentifier(getState())
    const owner = String(selectUserId(getState()))
    dispatch(setPairedMeter(deviceIdentifier, serialNumber))
    if (!isNew) return
    void write(async () => {
      await removeFromDeviceStorage(OF_METER)
      await setDeviceStorageItem(zeltoMeterOwner, owner)
      await setDeviceStorageItem(zeltoMeterSerialNumber, serialNumber)
      await setDeviceStorageItem(zeltoMeterDeviceIdentifier, deviceIdentifier)
    })
  }

export const zeltoMeterForgetDevice = () => {
  void write(() => removeFromDeviceStorage([...OF_METER, zeltoMeterLastCalloutReminder]))
  DeviceManager.clearDevices()
  return removePairedMeter()
}

/** The paired meter was synced now. Resolves once that is stored. */
export const zeltoMeterSynced = (): AsyncAction<Promise<unknown>> => dispatch => {
  const date = now()
  dispatch(setMeterSyncDate(date))
  return write(() => setDeviceStorageItem(zeltoMeterLastSyncDate, date))
}

/** The patient has put the reminder to sync off. */
export const zeltoMeterSetLastReminderDate = () => {
  const date = now()
  void write(() => setDeviceStorageItem(zeltoMeterLastReminderDate, date))
  return setMeterReminderDate(date)
}

/** The patient was told that the meter is nearly full. */
export const zeltoMeterRecordsLimitWarning = () => {
  const date = now()
  void write(() => setDeviceStorageItem(zeltoMeterLastLimitWarningDate, date))
  return setMeterLimitWarningDate(date)
}

/** The offer to pair the meter was declined now, and so many times so far. */
export const zeltoMeterSetLastCalloutReminder = (count = 1) => {
  const reminder = { dateUtc: now(), count }
  void write(() => setDeviceStorageItem(zeltoMeterLastCalloutReminder, JSON.stringify(reminder)))
  return setMeterCalloutReminder(reminder)
}

const NOTHING_STORED: Parameters<typeof zeltoMeterLocalStorageLoaded>[0] = {
  lastSyncDate: '',
  deviceIdentifier: '',
  serialNumber: '',
  lastReminderDate: '',
  lastLimitWarningDate: '',
  lastCalloutReminder: { count: 0, dateUtc: '' },
}

const textOf = async (key: DeviceStorageKey) => (await getDeviceStorageItem(key)) ?? ''

const readStored = async (userId: string): Promise<typeof NOTHING_STORED> => {
  const reminder = await textOf(zeltoMeterLastCalloutReminder)
  const lastCalloutReminder = reminder ? JSON.parse(reminder) : NOTHING_STORED.lastCalloutReminder
  const owner = await textOf(zeltoMeterOwner)
  if (owner && owner !== userId) return { ...NOTHING_STORED, lastCalloutReminder }
  const deviceIdentifier = await textOf(zeltoMeterDeviceIdentifier)
  // Earlier versions have stored no owner.
  if (!owner && deviceIdentifier) await setDeviceStorageItem(zeltoMeterOwner, userId)
  return {
    deviceIdentifier,
    serialNumber: await textOf(zeltoMeterSerialNumber),
    lastSyncDate: await textOf(zeltoMeterLastSyncDate),
    lastReminderDate: await textOf(zeltoMeterLastReminderDate),
    lastLimitWarningDate: await textOf(zeltoMeterLastLimitWarningDate),
    lastCalloutReminder,
  }
}

/** Loads what an earlier run has stored. For anyone but the meter's owner no meter is paired. */
export const loadStoredMeter = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  await writing
  const stored = await readStored(String(selectUserId(getState()))).catch(error => {
    captureException(error)
    return NOTHING_STORED
  })
  if (isSameSession()) dispatch(zeltoMeterLocalStorageLoaded(stored))
}
