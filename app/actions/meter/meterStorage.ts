import { captureException } from '@zelto/platform/crashReporter'
import { createQueue } from '@zelto/utils/createQueue'
import { DeviceStorageRecord, getDeviceStorageItem, setDeviceStorageItem } from '../../storage/deviceStorage'
import { type zeltoMeterLocalStorageLoaded } from '../../store/creators/zeltoMeter'
import { readEarlierMeter, removeEarlierMeter } from './earlierMeterStorage'

/** A person's paired meter, and the dates of what they have done with it. */
export type StoredMeter = Parameters<typeof zeltoMeterLocalStorageLoaded>[0]

/**
 * The meters of everybody who uses this phone, by user id. They are stored as a single item, so that a change of two people's
 * meters is never stored by half.
 */
export type StoredMeters = Record<string, Partial<StoredMeter>>

const { zeltoMeters } = DeviceStorageRecord

const write = async (meters: StoredMeters, previousText: string | null) => {
  const text = JSON.stringify(meters)
  if (text === previousText) return
  await setDeviceStorageItem(zeltoMeters, text)
  // The first text includes what an earlier version has stored.
  const isFirstText = !previousText
  if (isFirstText) await removeEarlierMeter()
}

/** Changes run one after the other, so that none overwrites another. */
const inTurn = createQueue()

/**
 * Changes the stored meters of all people, and returns them. If the phone can't read them, nothing is changed, and the result is
 * empty. If it can't store the change, only the result has it. Never rejects.
 *
 * `loggedInUserId` is only used for a meter that an earlier version has stored without its owner. It then becomes this person's.
 */
export const changeMeters = (
  loggedInUserId: string,
  change: (meters: StoredMeters) => StoredMeters | Promise<StoredMeters>,
) =>
  inTurn(async (): Promise<StoredMeters> => {
    try {
      const text = await getDeviceStorageItem(zeltoMeters)
      const meters = await change(text ? JSON.parse(text) : await readEarlierMeter(loggedInUserId))
      await write(meters, text).catch(captureException)
      return meters
    } catch (error) {
      captureException(error)
      return {}
    }
  })

/** Returns the stored meters of all people. If an earlier version has stored them, they are first stored in today's format. */
export const readMeters = (loggedInUserId: string) => changeMeters(loggedInUserId, meters => meters)
