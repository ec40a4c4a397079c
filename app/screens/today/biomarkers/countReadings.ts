import { isSameDay, startOfWeek } from '@zelto/utils/days'
import { type PatientAction } from '../../../store/patientAction'

const isInPeriod = (cadence: PatientAction['cadence'], time: Date, now: number) => {
  if (cadence === 'day') return isSameDay(time, now)
  if (cadence === 'week') return +startOfWeek(time) === +startOfWeek(now)
  // An action without a cadence has a single period, in which all readings count.
  return true
}

/**
 * Counts the readings that the patient has taken for an action in its current period: today, or this week from Sunday on. Days
 * are those of the phone's time zone.
 */
export const countReadings = ({ cadence, completions = [] }: PatientAction, now = Date.now()) =>
  completions.filter(({ completedOnUtc }) => isInPeriod(cadence, new Date(completedOnUtc), now)).length

/**
 * Whether the patient still has to take a reading for this action today. Weekly readings are expected on different days, so one
 * a day is enough. `unsentToday` is the number of today's readings that the back end doesn't have yet.
 */
export const isDueToday = (action: PatientAction, now: number, unsentToday: number) => {
  const expected = action.frequency ?? 0
  const expectedToday = action.cadence === 'day' ? expected : 1
  const takenToday = countReadings({ ...action, cadence: 'day' }, now) + unsentToday
  return takenToday < expectedToday && countReadings(action, now) < expected
}
