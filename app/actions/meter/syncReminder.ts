import { type PatientAction } from '../../store/patientAction'

const HOUR_MS = 3_600_000
const DAILY_READINGS_HOURS = 36
const WEEKLY_READINGS_HOURS = 168

/** How many hours after the last sync a reminder is due. Depends on how often the patient has to take readings. */
export const getReminderThresholdHours = (biomarkerActions: Pick<PatientAction, 'cadence'>[]) =>
  biomarkerActions.some(({ cadence }) => cadence === 'day') ? DAILY_READINGS_HOURS : WEEKLY_READINGS_HOURS

/**
 * Whether a reminder is due: more whole hours than the threshold have passed since the last sync and the last reminder, so 37
 * for a threshold of 36. The times are texts of ISO 8601, or "" for never.
 */
export const determineIfReminderShouldBeDisplayed = (
  thresholdHours: number,
  lastSync: string,
  lastReminder: string,
) => {
  const isLongAgo = (time: string) => Math.floor((Date.now() - Date.parse(time)) / HOUR_MS) > thresholdHours
  return !!lastSync && isLongAgo(lastSync) && (!lastReminder || isLongAgo(lastReminder))
}
