import { fieldMap } from '@zelto/utils/fieldMap'
import { parseTime } from '@zelto/utils/parseTime'
import {
  type PatientActionAnswer,
  type PatientActionCompletionAnswer,
  type PatientActionRequest,
} from '@zelto/wire/patientActions'

/**
 * The time as the phone writes it ("Wed, 01 May 2024 17:00:00 GMT"). `new Date` would take one without a zone, which is
 * in UTC, for a local one. What can't be read stays as it is.
 */
const withZone = <Time>(time: Time) => {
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

/** One that was made on the phone has no id yet. */
export type PatientActionCompletion = ReturnType<typeof completionFields.read>

export const parsePatientActionCompletionJSON = (
  answer: PatientActionCompletionAnswer,
): PatientActionCompletion => ({
  ...completionFields.read(answer),
  completedOnUtc: withZone(answer.completed_on_utc),
})
export const parsePatientActionCompletion = completionFields.write

/** The fields that are also sent back. */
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
  updatedOnUtc: 'updated_on_utc',
})

const shownFields = fieldMap<PatientActionAnswer>()({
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

export const parsePatientActionJSON = (answer: PatientActionAnswer) => ({
  ...actionFields.read(answer),
  ...shownFields.read(answer),
  startDateUtc: withZone(answer.start_date_utc),
  endDateUtc: withZone(answer.end_date_utc),
  createdOnUtc: withZone(answer.created_on_utc),
  completions: answer.completions?.map(parsePatientActionCompletionJSON),
  linkedResource: answer.linked_resource ? resourceFields.read(answer.linked_resource) : undefined,
})

export const parsePatientAction = actionFields.write

/** Something that a patient was asked to do: a habit to check off, a reading to take. */
export type PatientAction = ReturnType<typeof parsePatientActionJSON>

/** When it began. A start that is missing stays so in the record itself, which is also sent back. */
export const startOf = (action: PatientAction) => action.startDateUtc ?? action.createdOnUtc
