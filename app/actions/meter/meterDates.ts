// When the person last did something with their blood meter, or was asked to. Each exported function stores the current time as
// the date of one event, in the store and on the phone. They change nothing else.

import { type AsyncAction, type StoreAction } from '../../store/actions'
import {
  setMeterCalloutReminder,
  setMeterLimitWarningDate,
  setMeterReminderDate,
  setMeterSyncDate,
} from '../../store/creators/zeltoMeter'
import { selectUserId } from '../../store/slices/user'
import { changeMeters, type StoredMeter } from './meterStorage'

/** Changes fields of the person's meter on the phone. `storeAction` makes the same change in the store. */
const changeFields =
  (storeAction: StoreAction, fields: Partial<StoredMeter>): AsyncAction<Promise<unknown>> =>
  (dispatch, getState) => {
    const owner = String(selectUserId(getState()))
    dispatch(storeAction)
    return changeMeters(owner, meters => ({ ...meters, [owner]: { ...meters[owner], ...fields } }))
  }

const now = () => new Date().toISOString()

/** The meter was synced. */
export const zeltoMeterSynced = () => {
  const lastSyncDate = now()
  return changeFields(setMeterSyncDate(lastSyncDate), { lastSyncDate })
}

/** The patient has dismissed the reminder to sync the meter. */
export const zeltoMeterSetLastReminderDate = (): AsyncAction => {
  const lastReminderDate = now()
  return changeFields(setMeterReminderDate(lastReminderDate), { lastReminderDate })
}

/** The patient was asked to delete the meter's records, because it has too many. */
export const zeltoMeterRecordsLimitWarning = (): AsyncAction => {
  const lastLimitWarningDate = now()
  return changeFields(setMeterLimitWarningDate(lastLimitWarningDate), { lastLimitWarningDate })
}

/**
 * The patient has pressed "Not now" on Today's callout that offers to pair a meter. The date decides when the callout returns.
 * `count` is how often they have declined, including this time.
 */
export const zeltoMeterSetLastCalloutReminder = (count = 1): AsyncAction => {
  const lastCalloutReminder = { dateUtc: now(), count }
  return changeFields(setMeterCalloutReminder(lastCalloutReminder), { lastCalloutReminder })
}
