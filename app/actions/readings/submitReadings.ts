import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { FULL_DATE_TIME_STAMP } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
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
import { isSameReading, type KnownValue } from '../../readings/KnownValue'
import { READING_LIMITS } from '../../readings/limits'
import { dangerOfGlucose, type QueuedReading } from '../../readings/QueuedReading'
import { getUnread } from '../../storage/unreadGuidance'
import { type AsyncAction } from '../../store/actions'
import { alertError, dismissMultipleSuccessAlerts } from '../../store/creators/alerts'
import { completedTask, completeTaskRequest } from '../../store/creators/tasks'
import { selectAlertSuccesses } from '../../store/slices/alerts'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { selectPersonId } from '../../store/slices/user'
import { queueReading } from './queueReading'
import { changeGuidance, noteValues, showGuidance } from './showGuidance'
import { removeValues } from './unreadChanges'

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

/** Has a value from a form count for guidance before the reading is queued. */
const noteTypedValue =
  (kind: KnownValue['kind'], text: string, date: Date, more: Partial<KnownValue>): AsyncAction =>
  (_dispatch, getState) => {
    const time = date.getTime()
    const times = { occurred_on: time, measuredAt: time, notedAt: Date.now() }
    noteValues(selectPersonId(getState()), [{ kind, value: Number(text), ...times, ...more }])
  }

/** After this time, the value in a form may no longer be the one for which the form was opened. */
const MAX_FORM_AGE_MS = 10 * 60_000

const isNotedLongAgo = ({ notedAt }: KnownValue) => Date.now() - notedAt > MAX_FORM_AGE_MS

const forgetRefusedValues =
  (isForgotten: (value: KnownValue) => boolean): AsyncAction =>
  (_dispatch, getState) =>
    changeGuidance(
      selectPersonId(getState()),
      removeValues(value => !!value.isInForm && isForgotten(value)),
    )

/**
 * Refuses glucose, for example because its measurement time is missing. The form stays open, but what to do about a dangerous value can't
 * wait for that. The value then counts like any other, until a saved one corrects it (`forgetCorrectedValues`).
 */
const refuseGlucose =
  (problem: MessageDescriptor, glucose: string, date: Date, guessedTime?: Partial<KnownValue>): Submission =>
  dispatch => {
    if (isWholeGlucose(glucose) && dangerOfGlucose(Number(glucose)) !== 'none') {
      // Guidance asks for another measurement after 15 minutes. If that gives the same number, the person has to read again what to do.
      const key = { kind: 'glucose', value: Number(glucose), occurred_on: date.getTime() } as const
      if (guessedTime) dispatch(forgetRefusedValues(each => isNotedLongAgo(each) && isSameReading(each, key)))
      dispatch(noteTypedValue('glucose', glucose, date, { answer: 'failed', isInForm: true, ...guessedTime }))
    }
    return dispatch(refuseEntry(problem, inBothUnits(glucose)))
  }

/**
 * Forgets the slips that a saved value corrects: another number for the same time, or the same number with another time. What was refused
 * over ten minutes ago was another measurement, and the 130 of yesterday that somebody copies from paper corrects no "LO" of today.
 */
const forgetCorrectedValues = (glucose: string, date: Date) =>
  forgetRefusedValues(each => {
    const isSameNumber = each.value === Number(glucose)
    const isSameTime = each.occurred_on === date.getTime()
    return isSameNumber !== isSameTime && !isNotedLongAgo(each)
  })

/**
 * To be called when the person closes the form for glucose. What they have read about still counts: whoever has typed 0 for "LO" is low, and
 * must not be told to go on with their medications, although the form was cancelled.
 */
export const forgetValuesInForm = (): AsyncAction => (dispatch, getState) => {
  const isUnread = ({ isInForm, guidance }: KnownValue) => !!isInForm && !guidance
  if (!getUnread(selectPersonId(getState())).values.some(isUnread)) return
  dispatch(forgetRefusedValues(isUnread))
  void showGuidance()
}

/** Whether a form still has the time at which it was opened, long ago. */
const isTimeOutdated = (date: Date, openedAt: number) =>
  Math.abs(date.getTime() - openedAt) < 1000 && Date.now() - openedAt > MAX_FORM_AGE_MS

export const submitGlucose = (
  glucose: string,
  measurementTime: GlucoseRequest['measurement_time'] | undefined,
  date: Date,
  /** When the form was opened, in milliseconds since the epoch. */
  openedAt = Date.now(),
): Submission => {
  const problem = checkGlucose(glucose, measurementTime)
  const isOutdated = isTimeOutdated(date, openedAt)
  // The page about a "LO" asks for another measurement after 15 minutes, and the form is still open then. If that is "LO" again, it
  // isn't the value about which the person has read already.
  if (problem && problem !== messages.measurementTypeRequired)
    return refuseGlucose(problem, glucose, isOutdated ? new Date() : date)

  // Otherwise an earlier 130 could seem to be later than a 45 that was just measured, and nothing would say what to do.
  const guessedTime = isOutdated ? { measuredAt: Date.now(), isTimeGuessed: true } : undefined
  if (problem) return refuseGlucose(problem, glucose, date, guessedTime)
  return dispatch => {
    dispatch(forgetCorrectedValues(glucose, date))
    if (guessedTime) dispatch(noteTypedValue('glucose', glucose, date, guessedTime))
    return dispatch(
      acceptEntry('glucose-measurement', {
        glucose,
        measurement_time: measurementTime,
        date: formatTimestamp(date),
      } satisfies Partial<GlucoseRequest>),
    )
  }
}

/**
 * Says what to do about high ketones once the person has confirmed them, since the form sends them only at the next "Save". Not if they will
 * be refused then: that text sends people with more than 9 to emergency care, while the guidance begins with "can be normal".
 */
export const noteConfirmedKetones =
  (ketones: string, date: Date): AsyncAction =>
  dispatch => {
    if (!checkKetones(ketones))
      dispatch(noteTypedValue('ketones', ketones, date, { answer: 'failed', isInForm: true }))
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
