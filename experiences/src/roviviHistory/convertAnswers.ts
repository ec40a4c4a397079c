import { isRecord } from '@zelto/utils/values'
import { type RoviviHistoryTask } from '@zelto/wire/enrollment'

// Converts answers between a form and the enrollment portal:
//
// | answer    | from the portal | in the form                       | to the portal                        |
// | --------- | --------------- | --------------------------------- | ------------------------------------ |
// | a number  | 47              | "47"                              | "47"                                 |
// | yes or no | true            | true, or "true" if newly chosen   | true                                 |
// | none      | null or absent  | the same, or "" if it was emptied | absent, or null to delete the answer |

export type Answers = Record<string, unknown>

/**
 * Converts whole numbers, such as an age, to texts, because text fields only show texts. Does so within records, too. The portal
 * accepts the texts, so `toPortalValue` doesn't convert them back. All other values stay as they are.
 */
const toFieldValue = (value: unknown): unknown => {
  if (Number.isInteger(value)) return String(value)
  return isRecord(value) ? toFieldValues(value) : value
}
const toFieldValues = (answers: Answers): Answers =>
  Object.fromEntries(Object.entries(answers).map(([key, value]) => [key, toFieldValue(value)]))

/** Returns the answers of a stored health history for its forms. `isComplete` is left out, since it isn't an answer. */
export const readAnswers = (history: RoviviHistoryTask | null | undefined) => {
  const { isComplete: _isComplete, ...answers } = history ?? {}
  return toFieldValues(answers)
}

const toPortalValue = (value: unknown) => {
  if (value === 'true') return true
  return value === 'false' ? false : value
}

/**
 * Converts one answer for the portal, and adds it to `record`. Its parameters fit a callback of `reduce`, which websites use.
 */
export const convertStringBooleans = (record: Answers, value: unknown, key: string) => {
  record[key] = toPortalValue(value)
  return record
}

const isMissing = (value: unknown) => value === '' || value === null || value === undefined

/**
 * Returns the answers of a form as they are sent to the portal. Questions without an answer are left out, unless the person has
 * emptied an answer that the portal has (`theirs`). Such an answer is sent as null, which deletes it.
 */
export const answersToSend = (answers: Answers, theirs: Answers) => {
  const toSend: Answers = {}
  for (const [key, value] of Object.entries(answers)) {
    if (!isMissing(value)) toSend[key] = toPortalValue(value)
    else if (value === '' && !isMissing(theirs[key])) toSend[key] = null
  }
  return toSend
}
