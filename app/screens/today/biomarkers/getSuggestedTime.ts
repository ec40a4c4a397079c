import { isSameDay } from '@zelto/utils/days'
import { measurementTimeOf } from '../../../readings/biomarkerActions'
import { type QueuedReading, takenAt } from '../../../readings/QueuedReading'
import { type PatientAction } from '../../../store/patientAction'
import { isDueToday } from './countReadings'

/**
 * Some actions ask for glucose at a certain time, such as before breakfast. Returns that time, for the form to open with it.
 * Returns undefined if the next reading is probably one of another time: because that of today was taken already, or because a
 * fasting one is unlikely in the afternoon. The patient then chooses the time in the form.
 */
export const getSuggestedTime = (action: PatientAction, queuedReadings: QueuedReading[], today: number) => {
  const measurementTime = measurementTimeOf(action.type)
  if (!measurementTime) return undefined

  const isAfternoon = new Date().getHours() >= 12
  if (measurementTime === 'FASTING' && isAfternoon) return undefined

  const unsentToday = queuedReadings.filter(
    reading => reading.payload.measurement_time === measurementTime && isSameDay(takenAt(reading), today),
  )
  return isDueToday(action, today, unsentToday.length) ? measurementTime : undefined
}
