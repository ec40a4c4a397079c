import { getTimeZone } from '@zelto/platform/device/timeZone'
import { isSameDay } from '@zelto/utils/days'
import { type PatientActionCompletion } from './patientAction'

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

/** Today's completion of a habit. One that says "not done" if there is none yet. */
export const findTodaysCompletion = (completions: Completions) =>
  findToday(completions) ?? makeCompletion('checkmark', 'false')

/** Whether the habit is checked off. Some completions come without a value. */
export const getCompletionStatus = ({ entityValue }: PatientActionCompletion) =>
  String(entityValue).toLowerCase() === 'true'

export const isDoneToday = (completions: Completions) => {
  const completion = findToday(completions)
  return !!completion && getCompletionStatus(completion)
}

export const createToggledCompletion = (completion: PatientActionCompletion): PatientActionCompletion => ({
  ...makeCompletion(completion.entityType, String(!getCompletionStatus(completion))),
  patientActionCompletionId: completion.patientActionCompletionId,
})
