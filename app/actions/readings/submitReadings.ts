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
} from '../../readings/checks'
import { GLUCOSE_DIABETIC_THRESHOLD_LOWER, READING_LIMITS } from '../../readings/limits'
import { type QueuedReading } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { alertError, dismissMultipleSuccessAlerts } from '../../store/creators/alerts'
import { queueBiometricReading } from '../../store/creators/biometrics'
import { completedTask, completeTaskRequest } from '../../store/creators/tasks'
import { selectAlertSuccesses } from '../../store/slices/alerts'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { guideGlucose } from './guideGlucose'

interface SubmitBiomarkerResult {
  /** Whether the reading was queued, so that its form can close. */
  dismissModal: boolean
}

export type Submission = AsyncAction<Promise<SubmitBiomarkerResult>>

/** The time, or the next number that no other reading has. */
const freeId = (readings: QueuedReading[]) => {
  let id = Date.now()
  while (readings.some(reading => reading.id === String(id))) id++
  return String(id)
}

/** Queues a reading (`ProcessBiomarkerQueue` sends it), unless the check of its form has found a problem. */
const submit =
  (
    type: BiomarkerReadingType,
    problem: MessageDescriptor | undefined,
    payload: QueuedReading['payload'],
  ): Submission =>
  async (dispatch, getState) => {
    if (problem) {
      dispatch(alertError(intlFormatMessage(problem, READING_LIMITS)))
      return { dismissModal: false }
    }
    const { endpoint, submitSuccessMessage } = BIOMARKERS[kindOfReading(type)]
    // "Weight submitted successfully" may still be waiting for this form to close, and is about an earlier weight. By then it
    // would seem to be about this one.
    const success = intlFormatMessage(submitSuccessMessage)
    const outdated = selectAlertSuccesses(getState()).filter(alert => alert === success)
    dispatch(dismissMultipleSuccessAlerts(outdated))

    dispatch(completeTaskRequest(type))
    const reading: QueuedReading = {
      id: freeId(selectQueuedBiomarkerReadings(getState())),
      type,
      endpoint,
      payload,
      status: 'QUEUED',
      needsAttention: false,
    }
    dispatch(queueBiometricReading(reading))
    dispatch(guideGlucose(reading))
    dispatch(completedTask(type))
    return { dismissModal: true }
  }

const stamp = (date: Date | number) => formatDate(date, FULL_DATE_TIME_STAMP)

export const submitWeight = (weight: string, date: Date) =>
  submit('weight-measurement', checkWeight(weight), {
    weight,
    date: stamp(date),
  } satisfies WeightRequest)

/**
 * Whoever has low glucose gets guidance without choosing a type first. "Fasting" would be wrong for them: it may become the
 * fasting value of the day. The history lets people correct the type.
 */
const typeOfLowGlucose = (glucose: string, date: Date) =>
  Number(glucose) < GLUCOSE_DIABETIC_THRESHOLD_LOWER && !isOverADayAgo(date.getTime())
    ? 'BEFORE_MEAL'
    : undefined

export const submitGlucose = (
  glucose: string,
  chosenTime: GlucoseRequest['measurement_time'] | undefined,
  date: Date,
) => {
  const measurementTime = chosenTime ?? typeOfLowGlucose(glucose, date)
  return submit('glucose-measurement', checkGlucose(glucose, measurementTime), {
    glucose,
    measurement_time: measurementTime,
    date: stamp(date),
  } satisfies Partial<GlucoseRequest>)
}

export const submitKetones = ({ date, ...entry }: Omit<KetonesRequest, 'date'> & { date: Date }) =>
  submit('ketone-measurement', checkKetones(entry.ketones), {
    ...entry,
    date: stamp(date),
  } satisfies KetonesRequest)

export const submitBloodPressure = (systolic: string, diastolic: string, date: Date) =>
  submit('blood-pressure-measurement', checkBloodPressure(systolic, diastolic), {
    blood_pressure_top: String(Number(systolic)),
    blood_pressure_bottom: String(Number(diastolic)),
    date: stamp(date),
  } satisfies BloodPressureRequest)

type Answer = string | undefined

/** The daily log. Its scales come in the order in which the form shows them, and go from "1" to "4". */
export const submitSymptoms = (
  symptoms: string[],
  mood: Answer,
  cravings: Answer,
  hunger: Answer,
  energy: Answer,
  otherSymptoms: Answer,
  wouldLikeTroubleshooting: boolean,
  wouldLikeCoachFollowup: boolean,
  date: Date,
) =>
  submit('symptom-measurement', checkSymptoms(otherSymptoms, ...symptoms, mood, cravings, hunger, energy), {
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
    date: stamp(date),
  })
