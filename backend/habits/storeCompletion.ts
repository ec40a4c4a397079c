import { randomUUID } from 'node:crypto'
import type { PatientActionCompletionAnswer } from '@zelto/wire/patientActions'

/** Whether two completions were made on the same day, in the time zone of the device that has sent the new one. */
const isOnSameDay = (stored: PatientActionCompletionAnswer, sent: PatientActionCompletionAnswer) => {
  const toDay = ({ completed_on_utc }: PatientActionCompletionAnswer) =>
    new Date(completed_on_utc).toLocaleDateString('en', { timeZone: sent.user_timezone })
  return toDay(stored) === toDay(sent)
}

/** Gives a new completion an id. The one that the app has sent may belong to another day, so it's replaced. */
export const withNewId = (sent: PatientActionCompletionAnswer): PatientActionCompletionAnswer => ({
  ...sent,
  patient_action_completion_id: randomUUID(),
})

/** Adds a completion to those of a habit. A habit is completed once a day, so it replaces an earlier one of the same day. */
export const storeCompletion = (
  completions: PatientActionCompletionAnswer[],
  sent: PatientActionCompletionAnswer,
) => {
  const index = completions.findIndex(stored => isOnSameDay(stored, sent))
  const earlier = completions[index]
  if (!earlier) {
    const added = withNewId(sent)
    completions.push(added)
    return added
  }
  const changed = { ...sent, patient_action_completion_id: earlier.patient_action_completion_id }
  completions[index] = changed
  return changed
}
