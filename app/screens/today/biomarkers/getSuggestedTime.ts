import { isSameDay } from '@zelto/utils/days'
import { measurementTimeOf } from '../../../readings/biomarkerActions'
import { mayBeFasting } from '../../../readings/glucoseMeasurementTimes'
import { type QueuedReading, takenAt } from '../../../readings/QueuedReading'
import { type PatientAction } from '../../../store/patientAction'
import { isDueToday } from './countReadings'

/**
 * Some actions ask for glucose at a certain time, such as before a meal. Returns that time, so that the form opens with it.
 *
 * Returns undefined if the patient has already taken all of today's readings for the action, and for a fasting reading in the
 * afternoon. They have probably measured at another time then, and choose it in the form.
 */
export const getSuggestedTime = (action: PatientAction, queuedReadings: QueuedReading[], today: number) => {
  const measurementTime = measurementTimeOf(action.type)
  if (!measurementTime) return undefined

  if (measurementTime === 'FASTING' && !mayBeFasting()) return undefined

  const unsentToday = queuedReadings.filter(
    reading => reading.payload.measurement_time === measurementTime && isSameDay(takenAt(reading), today),
  )
  return isDueToday(action, today, unsentToday.length) ? measurementTime : undefined
}
