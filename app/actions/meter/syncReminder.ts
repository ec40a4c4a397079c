import { type PatientAction } from '../../store/patientAction'

/** How long each state of the sync button shows at least. */
export const SYNCBUTTON_STATUS_DELAY = 2000

const HOUR_MS = 3_600_000
const DAILY_READINGS_HOURS = 36
const WEEKLY_READINGS_HOURS = 168

/** How many hours after the last sync a reminder is due, by how often the patient is to take readings. */
export const getReminderThresholdHours = (biomarkerActions: Pick<PatientAction, 'cadence'>[]) =>
  biomarkerActions.some(({ cadence }) => cadence === 'day') ? DAILY_READINGS_HOURS : WEEKLY_READINGS_HOURS

/** Whether more than so many whole hours have passed. The times are texts of ISO 8601, or "" for never. */
export const determineIfReminderShouldBeDisplayed = (
  thresholdHours: number,
  lastSync: string,
  lastReminder: string,
) => {
  const isLongAgo = (time: string) => Math.floor((Date.now() - Date.parse(time)) / HOUR_MS) > thresholdHours
  return !!lastSync && isLongAgo(lastSync) && (!lastReminder || isLongAgo(lastReminder))
}
