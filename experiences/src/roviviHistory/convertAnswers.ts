import { isRecord } from '@zelto/utils/values'
import { type RoviviHistoryTask } from '@zelto/wire/enrollment'

export type Answers = Record<string, unknown>

/** Text fields need whole numbers as texts. All else the form reads as it is stored, also true and false. */
const toFieldValue = (value: unknown): unknown => {
  if (Number.isInteger(value)) return String(value)
  return isRecord(value) ? toFieldValues(value) : value
}
const toFieldValues = (answers: Answers): Answers =>
  Object.fromEntries(Object.entries(answers).map(([key, value]) => [key, toFieldValue(value)]))

/** The answers of a stored health history, as its forms hold them. Whether it is complete is no answer. */
export const readAnswers = (history: RoviviHistoryTask | null | undefined) => {
  const { isComplete: _isComplete, ...answers } = history ?? {}
  return toFieldValues(answers)
}

/** Forms have yes and no as the texts "true" and "false", the enrollment portal as true and false. */
const toPortalValue = (value: unknown) => {
  if (value === 'true') return true
  return value === 'false' ? false : value
}

/** Adds an answer to a record for the portal, and gives that record. So it can be used in `reduce`. */
export const convertStringBooleans = (record: Answers, value: unknown, key: string) => {
  record[key] = toPortalValue(value)
  return record
}

const isMissing = (value: unknown) => value === '' || value === null || value === undefined

/**
 * What the portal gets of a form's answers. `theirs` is what it has already: an answer there that the person has emptied becomes
 * null. Other questions without an answer are left out.
 */
export const answersToSend = (answers: Answers, theirs: Answers) => {
  const toSend: Answers = {}
  for (const [key, value] of Object.entries(answers)) {
    if (!isMissing(value)) toSend[key] = toPortalValue(value)
    else if (value === '' && !isMissing(theirs[key])) toSend[key] = null
  }
  return toSend
}
