import { type MessageDescriptor } from '@zelto/translations/message'
import { FULL_DATE_TIME_STAMP } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { intlFormatMessage } from '@zelto/utils/messages'
import {
  type BloodPressureRequest,
  type GlucoseRequest,
  type KetonesRequest,
  type WeightRequest,
} from '@zelto/wire/readings'
import { type BiomarkerReadingType, BIOMARKERS, kindOfReading } from '../../readings/biomarkers'
import {
  checkBloodPressure,
  checkGlucose,
  checkKetones,
  checkSymptoms,
  checkWeight,
  inBothUnits,
  isWholeGlucose,
} from '../../readings/checks'
import { type KnownValue } from '../../readings/KnownValue'
import { READING_LIMITS } from '../../readings/limits'
import { dangerOfGlucose, type QueuedReading } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { alertError, dismissMultipleSuccessAlerts } from '../../store/creators/alerts'
import { completedTask, completeTaskRequest } from '../../store/creators/tasks'
import { selectAlertSuccesses } from '../../store/slices/alerts'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { selectPersonId } from '../../store/slices/user'
import { queueReading } from './queueReading'
import { noteValues } from './showGuidance'

interface SubmitBiomarkerResult {
  /** Whether the reading was queued. Its form then closes. */
  dismissModal: boolean
}

export type Submission = AsyncAction<Promise<SubmitBiomarkerResult>>

/** The current time in milliseconds, or the next number that isn't the id of another reading. */
const createId = (readings: QueuedReading[]) => {
  let id = Date.now()
  while (readings.some(reading => reading.id === String(id))) id++
  return String(id)
}

/**
 * Removes alerts such as "Weight submitted successfully" that haven't been shown yet, because they wait until the open form
 * closes. They are about an earlier reading, but would seem to be about the one that was just entered.
 */
const dismissEarlierAlerts =
  (text: string): AsyncAction =>
  (dispatch, getState) => {
    const earlierAlerts = selectAlertSuccesses(getState()).filter(alert => alert === text)
    dispatch(dismissMultipleSuccessAlerts(earlierAlerts))
  }

/** Tells the patient what is wrong with their entry, such as "Please enter a valid weight". The form stays open. */
const refuseEntry =
  (problem: MessageDescriptor, values?: Record<string, number>): Submission =>
  async dispatch => {
    // Some of these texts name a limit.
    dispatch(alertError(intlFormatMessage(problem, { ...READING_LIMITS, ...values })))
    return { dismissModal: false }
  }

/** Queues a reading, which `ProcessBiomarkerQueue` then sends. The form closes at once. */
const acceptEntry =
  (type: BiomarkerReadingType, payload: QueuedReading['payload']): Submission =>
  async (dispatch, getState) => {
    const { endpoint, submitSuccessMessage } = BIOMARKERS[kindOfReading(type)]
    dispatch(dismissEarlierAlerts(intlFormatMessage(submitSuccessMessage)))

    // Entering a reading also completes the task that asks for it, if the patient has one.
    dispatch(completeTaskRequest(type))
    const reading: QueuedReading = {
      id: createId(selectQueuedBiomarkerReadings(getState())),
      type,
      endpoint,
      payload,
      status: 'QUEUED',
      needsAttention: false,
    }
    dispatch(queueReading(reading))
    dispatch(completedTask(type))
    return { dismissModal: true }
  }

/** The format that the back end expects, with the phone's time zone. */
const formatTimestamp = (date: Date | number) => formatDate(date, FULL_DATE_TIME_STAMP)

export const submitWeight = (weight: string, date: Date) => {
  const problem = checkWeight(weight)
  if (problem) return refuseEntry(problem)
  return acceptEntry('weight-measurement', { weight, date: formatTimestamp(date) } satisfies WeightRequest)
}

/** Has glucose from a form count for guidance before the reading is queued. */
const noteGlucose =
  (glucose: string, date: Date, more: Partial<KnownValue>): AsyncAction =>
  (_dispatch, getState) => {
    const time = date.getTime()
    const times = { occurred_on: time, measuredAt: time, notedAt: Date.now() }
    noteValues(selectPersonId(getState()), [{ kind: 'glucose', value: Number(glucose), ...times, ...more }])
  }

const isDangerousGlucose = (glucose: string) => dangerOfGlucose(Number(glucose)) !== 'none'

/**
 * The type of a glucose reading for which the patient hasn't chosen one. Usually there is none, and the form asks for it. But a dangerous
 * value that is less than a day old has to reach the care team, and the patient can correct its type in the history. "FASTING" would be a
 * bad guess: a 48 at night would become the fasting value of the day.
 */
const defaultMeasurementTime = (glucose: string, date: Date) =>
  isDangerousGlucose(glucose) && !isOverADayAgo(date.getTime()) ? 'BEFORE_MEAL' : undefined

/** After this time, the value in a form may no longer be the one for which the form was opened. */
const MAX_FORM_AGE_MS = 10 * 60_000

/** Whether a form still has the time at which it was opened, long ago. */
const isTimeOutdated = (date: Date, openedAt: number) =>
  Math.abs(date.getTime() - openedAt) < 1000 && Date.now() - openedAt > MAX_FORM_AGE_MS

export const submitGlucose =
  (
    glucose: string,
    chosenTime: GlucoseRequest['measurement_time'] | undefined,
    date: Date,
    /** When the form was opened, in milliseconds since the epoch. */
    openedAt = Date.now(),
  ): Submission =>
  dispatch => {
    const measurementTime = chosenTime ?? defaultMeasurementTime(glucose, date)
    const problem = checkGlucose(glucose, measurementTime)
    const isOutdated = isTimeOutdated(date, openedAt)
    if (problem) {
      // What to do about 999, typed for "HI", can't wait until it is corrected. The page about it asks for another measurement, and the form
      // is still open then. If that is "HI" again, it isn't the value about which the person has read already.
      if (isWholeGlucose(glucose) && isDangerousGlucose(glucose))
        dispatch(noteGlucose(glucose, isOutdated ? new Date() : date, { answer: 'refused' }))
      return dispatch(refuseEntry(problem, inBothUnits(glucose)))
    }

    // Otherwise an earlier 130 could seem to be later than a 45 that was just measured, and nothing would say what to do.
    if (isOutdated) dispatch(noteGlucose(glucose, date, { measuredAt: Date.now(), isTimeGuessed: true }))
    return dispatch(
      acceptEntry('glucose-measurement', {
        glucose,
        measurement_time: measurementTime,
        date: formatTimestamp(date),
      } satisfies Partial<GlucoseRequest>),
    )
  }

export const submitKetones = ({ date, ...entry }: Omit<KetonesRequest, 'date'> & { date: Date }) => {
  const problem = checkKetones(entry.ketones)
  if (problem) return refuseEntry(problem)
  return acceptEntry('ketone-measurement', { ...entry, date: formatTimestamp(date) } satisfies KetonesRequest)
}

export const submitBloodPressure = (systolic: string, diastolic: string, date: Date) => {
  const problem = checkBloodPressure(systolic, diastolic)
  if (problem) return refuseEntry(problem)
  return acceptEntry('blood-pressure-measurement', {
    blood_pressure_top: String(Number(systolic)),
    blood_pressure_bottom: String(Number(diastolic)),
    date: formatTimestamp(date),
  } satisfies BloodPressureRequest)
}

/** The patient's answer on a scale of the daily log, from "1" to "4". */
type ScaleAnswer = string | undefined

interface DailyLog {
  symptoms: string[]
  mood: ScaleAnswer
  cravings: ScaleAnswer
  hunger: ScaleAnswer
  energy: ScaleAnswer
  /** Symptoms that the patient has typed. */
  otherSymptoms: string | undefined
  /**
   * For some symptoms, the form offers troubleshooting or the help of the coach. Each is true if the patient has accepted it.
   */
  wouldLikeTroubleshooting: boolean
  wouldLikeCoachFollowup: boolean
  date: Date
}

export const submitSymptoms = ({
  symptoms,
  mood,
  cravings,
  hunger,
  energy,
  otherSymptoms,
  wouldLikeTroubleshooting,
  wouldLikeCoachFollowup,
  date,
}: DailyLog) => {
  // The patient has to fill in at least one of these fields.
  const problem = checkSymptoms(otherSymptoms, ...symptoms, mood, cravings, hunger, energy)
  if (problem) return refuseEntry(problem)
  return acceptEntry('symptom-measurement', {
    symptoms: {
      ...Object.fromEntries(symptoms.map(symptom => [symptom, '1'])),
      mood,
      cravings,
      hunger,
      energy,
    },
    other_symptoms: otherSymptoms,
    wouldLikeCoachFollowup,
    wouldLikeTroubleshooting,
    date: formatTimestamp(date),
  })
}
