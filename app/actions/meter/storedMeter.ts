import { DeviceManager } from '@zelto/platform/bloodMeter'
import { captureException } from '@zelto/platform/crashReporter'
import { createQueue } from '@zelto/utils/createQueue'
import {
  DeviceStorageRecord,
  getDeviceStorageItem,
  removeFromDeviceStorage,
  setDeviceStorageItem,
} from '../../storage/deviceStorage'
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
import { forgetStart, noteForgotten } from './meterLog'

type StoredMeter = Parameters<typeof zeltoMeterLocalStorageLoaded>[0]

/**
 * Each person's own meter, by user id. It is a single item, so no meter is ever stored with the owner or the dates of
 * another.
 */
type StoredMeters = Record<string, Partial<StoredMeter>>

const { zeltoMeters } = DeviceStorageRecord

/** Where earlier versions stored the fields of the only meter that a phone could have. */
const EARLIER_KEYS = {
  owner: DeviceStorageRecord.zeltoMeterOwner,
  deviceIdentifier: DeviceStorageRecord.zeltoMeterDeviceIdentifier,
  serialNumber: DeviceStorageRecord.zeltoMeterSerialNumber,
  lastSyncDate: DeviceStorageRecord.zeltoMeterLastSyncDate,
  lastReminderDate: DeviceStorageRecord.zeltoMeterLastReminderDate,
  lastLimitWarningDate: DeviceStorageRecord.zeltoMeterLastLimitWarningDate,
  lastCalloutReminder: DeviceStorageRecord.zeltoMeterLastCalloutReminder,
}

/** The first versions didn't store whose meter it was: then it is that of the person who is logged in now. */
const readEarlier = async (userId: string): Promise<StoredMeters> => {
  const read = Object.entries(EARLIER_KEYS).map(
    async ([field, key]) => [field, await getDeviceStorageItem(key)] as const,
  )
  const stored: Record<string, string> = Object.fromEntries(
    (await Promise.all(read)).flatMap(([field, text]) => (text ? [[field, text]] : [])),
  )
  const { owner = userId, lastCalloutReminder, ...meter } = stored
  const reminder = lastCalloutReminder && { lastCalloutReminder: JSON.parse(lastCalloutReminder) }
  return { [userId]: { ...reminder }, [owner]: { ...meter, ...reminder } }
}

const write = async (meters: StoredMeters, before: string | null) => {
  const text = JSON.stringify(meters)
  if (text === before) return
  await setDeviceStorageItem(zeltoMeters, text)
  if (!before) await removeFromDeviceStorage(Object.values(EARLIER_KEYS))
}

const inTurn = createQueue()

/** Gives what is stored after the change, or nothing if the device can't read it. */
const changeMeters = (userId: string, change = (meters: StoredMeters) => meters) =>
  inTurn(async (): Promise<StoredMeters> => {
    try {
      const text = await getDeviceStorageItem(zeltoMeters)
      const meters = change(text ? JSON.parse(text) : await readEarlier(userId))
      await write(meters, text).catch(captureException)
      return meters
    } catch (error) {
      captureException(error)
      return {}
    }
  })

const ownerIn = (state: RootState) => String(selectUserId(state))

/**
 * Remembers the meter as this person's, and no longer as anybody else's: one's readings would get into the other's
 * record. The dates of a former meter go.
 */
export const zeltoMeterPaired =
  (deviceIdentifier: string, serialNumber: string): AsyncAction =>
  (dispatch, getState) => {
    const isNew = deviceIdentifier !== selectZeltoMeterPairedDeviceIdentifier(getState())
    const userId = ownerIn(getState())
    dispatch(setPairedMeter(deviceIdentifier, serialNumber))
    if (!isNew) return
    void changeMeters(userId, meters => {
      const others = Object.entries(meters).filter(([, meter]) => meter.deviceIdentifier !== deviceIdentifier)
      for (const id of Object.keys(meters)) if (id !== userId) void forgetStart(id, deviceIdentifier)
      return { ...Object.fromEntries(others), [userId]: { deviceIdentifier, serialNumber } }
    })
  }

/** Who else has paired this meter on this phone. */
export const otherOwnersOf = async (deviceIdentifier: string, userId: string) =>
  Object.entries(await changeMeters(userId))
    .filter(([id, meter]) => id !== userId && meter.deviceIdentifier === deviceIdentifier)
    .map(([id]) => id)

export const zeltoMeterForgetDevice = (): AsyncAction => (dispatch, getState) => {
  const userId = ownerIn(getState())
  void changeMeters(userId, meters => ({ ...meters, [userId]: {} }))
  void noteForgotten(userId)
  DeviceManager.clearDevices()
  dispatch(removePairedMeter())
}

/** Changes the store, and then what is stored of this person's meter. */
const note =
  (action: StoreAction, fields: Partial<StoredMeter>): AsyncAction<Promise<unknown>> =>
  (dispatch, getState) => {
    const userId = ownerIn(getState())
    dispatch(action)
    return changeMeters(userId, meters => ({ ...meters, [userId]: { ...meters[userId], ...fields } }))
  }

const now = () => new Date().toISOString()

/** The paired meter was synced now. Resolves once that is stored. */
export const zeltoMeterSynced = () => {
  const lastSyncDate = now()
  return note(setMeterSyncDate(lastSyncDate), { lastSyncDate })
}

/** The patient has put the reminder to sync off. */
export const zeltoMeterSetLastReminderDate = (): AsyncAction => {
  const lastReminderDate = now()
  return note(setMeterReminderDate(lastReminderDate), { lastReminderDate })
}

/** The patient was told that the meter is nearly full. */
export const zeltoMeterRecordsLimitWarning = (): AsyncAction => {
  const lastLimitWarningDate = now()
  return note(setMeterLimitWarningDate(lastLimitWarningDate), { lastLimitWarningDate })
}

/** The offer to pair the meter was declined now, and so many times so far. */
export const zeltoMeterSetLastCalloutReminder = (count = 1): AsyncAction => {
  const lastCalloutReminder = { dateUtc: now(), count }
  return note(setMeterCalloutReminder(lastCalloutReminder), { lastCalloutReminder })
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
  const stored = (await changeMeters(userId))[userId]
  if (isSameSession()) dispatch(zeltoMeterLocalStorageLoaded({ ...NOTHING_STORED, ...stored }))
}
