import { fieldMap } from '@zelto/utils/fieldMap'
import { parseTime } from '@zelto/utils/parseTime'
import {
  type PatientActionAnswer,
  type PatientActionCompletionAnswer,
  type PatientActionRequest,
} from '@zelto/wire/patientActions'

/**
 * Adds the time zone to a time of the back end, by writing it as "Wed, 01 May 2024 17:00:00 GMT". The back end sends some
 * times in UTC without a zone, and `new Date` would take those for local times. A text that isn't a time stays as it is.
 */
const withTimeZone = <Time>(time: Time) => {
  if (typeof time !== 'string' || time.endsWith(' GMT')) return time
  const date = parseTime(time)
  return isNaN(date.getTime()) ? time : date.toUTCString()
}

const completionFields = fieldMap<PatientActionCompletionAnswer>()({
  patientActionCompletionId: 'patient_action_completion_id',
  entityType: 'entity_type',
  entityValue: 'entity_value',
  completedOnUtc: 'completed_on_utc',
  userTimezone: 'user_timezone',
})

/** The record that an action was done. Has no id until the back end has stored it. */
export type PatientActionCompletion = ReturnType<typeof completionFields.read>

/** Converts a completion from a response of the back end. */
export const parsePatientActionCompletionJSON = (
  answer: PatientActionCompletionAnswer,
): PatientActionCompletion => ({
  ...completionFields.read(answer),
  completedOnUtc: withTimeZone(answer.completed_on_utc),
})

/** Despite its name, this doesn't read a response: it converts a completion of the app for a request to the back end. */
export const parsePatientActionCompletion = completionFields.write

/** The fields that are in both responses and requests. */
const actionFields = fieldMap<PatientActionRequest>()({
  patientActionId: 'patient_action_id',
  zeltoId: 'zelto_id',
  actionTemplateId: 'action_template_id',
  title: 'title',
  startDateUtc: 'start_date_utc',
  endDateUtc: 'end_date_utc',
  variableValue: 'variable_value',
  unit: 'unit',
  cadence: 'cadence',
  frequency: 'frequency',
  isRecurring: 'is_recurring',
  updatedBy: 'updated_by',
  createdOnUtc: 'created_on_utc',
  // Unlike the other times, this one gets no time zone below: the app never reads it, and sends it back as it came.
  updatedOnUtc: 'updated_on_utc',
})

/** The fields that are only in responses. */
const answerFields = fieldMap<PatientActionAnswer>()({
  populatedTitle: 'populated_title',
  type: 'type',
  progress: 'progress',
  location: 'location',
  customDetails: 'custom_details',
})

const resourceFields = fieldMap<NonNullable<PatientActionAnswer['linked_resource']>>()({
  actionTemplateId: 'action_template_id',
  id: 'id',
  resourceUri: 'resource_uri',
})

/** Converts an action from a response of the back end. */
export const parsePatientActionJSON = (answer: PatientActionAnswer) => ({
  ...actionFields.read(answer),
  ...answerFields.read(answer),
  startDateUtc: withTimeZone(answer.start_date_utc),
  endDateUtc: withTimeZone(answer.end_date_utc),
  createdOnUtc: withTimeZone(answer.created_on_utc),
  completions: answer.completions?.map(parsePatientActionCompletionJSON),
  linkedResource: answer.linked_resource ? resourceFields.read(answer.linked_resource) : undefined,
})

/**
 * Despite its name, this doesn't read a response: it converts an action of the app for a request to the back end. Leaves out the
 * fields that only responses have.
 */
export const parsePatientAction = actionFields.write

/** Something that a patient was asked to do regularly, such as a habit to check off or a reading to take. */
export type PatientAction = ReturnType<typeof parsePatientActionJSON>

/** The start of an action, or the time when it was created if it has none. */
export const getStartTime = (action: PatientAction) => action.startDateUtc ?? action.createdOnUtc
