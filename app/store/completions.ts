import { getTimeZone } from '@zelto/platform/device/timeZone'
import { isSameDay } from '@zelto/utils/days'
import { type PatientActionCompletion } from './patientAction'

/**
 * Makes a completion for a habit that the patient checks off ("checkmark", "true" or "false"), or for a reading that they have
 * taken (its type and value).
 */
export const makeCompletion = (
  entityType: string,
  entityValue: string,
  time: Date | number = Date.now(),
): PatientActionCompletion => ({
  patientActionCompletionId: undefined,
  entityType,
  entityValue,
  completedOnUtc: new Date(time).toUTCString(),
  userTimezone: getTimeZone(),
})

type Completions = PatientActionCompletion[] | undefined

const findToday = (completions: Completions) =>
  completions?.find(({ completedOnUtc }) => isSameDay(new Date(completedOnUtc), Date.now()))

/** Returns today's completion of a habit, or a new one that says "not done" if there is none yet. */
export const findTodaysCompletion = (completions: Completions) =>
  findToday(completions) ?? makeCompletion('checkmark', 'false')

/** Whether the completion says that the habit is done. Some completions have no value, which counts as not done. */
export const getCompletionStatus = ({ entityValue }: PatientActionCompletion) =>
  String(entityValue).toLowerCase() === 'true'

export const isDoneToday = (completions: Completions) => {
  const completion = findToday(completions)
  return !!completion && getCompletionStatus(completion)
}

/** The same completion with the opposite answer, as of now. Keeps the id, so that the back end changes its record. */
export const createToggledCompletion = (completion: PatientActionCompletion): PatientActionCompletion => ({
  ...makeCompletion(completion.entityType, String(!getCompletionStatus(completion))),
  patientActionCompletionId: completion.patientActionCompletionId,
})
