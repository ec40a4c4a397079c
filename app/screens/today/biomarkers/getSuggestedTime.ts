import { isSameDay } from '@zelto/utils/days'
import { measurementTimeOf } from '../../../readings/biomarkerActions'
import { mayBeFasting } from '../../../readings/glucoseMeasurementTimes'
import { type QueuedReading, takenAt } from '../../../readings/QueuedReading'
import { type PatientAction } from '../../../store/patientAction'
import { isDueToday } from './countReadings'

/**
 * Whether the patient has taken the last reading for an action after noon. The app only knows the readings of this week, and those
 * that aren't sent yet.
 */
const isTakenAfterNoon = ({ completions = [] }: PatientAction, unsent: QueuedReading[]) => {
  const times = [
    ...completions.map(({ completedOnUtc }) => Date.parse(completedOnUtc)),
    ...unsent.map(takenAt),
  ]
  return times.length > 0 && new Date(Math.max(...times)).getHours() >= 12
}

/**
 * Some actions ask for glucose at a certain time, such as before a meal. Returns that time, so that the form opens with it.
 *
 * Returns undefined if the patient has probably measured at another time, and lets them choose it in the form: if they have already
 * taken all of today's readings for the action, and for a fasting reading at an hour when people have eaten. Who works at night fasts
 * until the afternoon, and has eaten in the morning.
 */
export const getSuggestedTime = (action: PatientAction, queuedReadings: QueuedReading[], today: number) => {
  const measurementTime = measurementTimeOf(action.type)
  if (!measurementTime) return undefined

  const unsent = queuedReadings.filter(({ payload }) => payload.measurement_time === measurementTime)
  if (measurementTime === 'FASTING' && (!mayBeFasting() || isTakenAfterNoon(action, unsent))) return undefined

  const unsentToday = unsent.filter(reading => isSameDay(takenAt(reading), today))
  return isDueToday(action, today, unsentToday.length) ? measurementTime : undefined
}
