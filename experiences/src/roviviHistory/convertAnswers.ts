import { isRecord } from '@zelto/utils/values'
import { type RoviviHistoryTask } from '@zelto/wire/enrollment'

export type Answers = Record<string, unknown>

/** Text fields hold whole numbers as texts. Lists, such as years to tick, stay as they are. */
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

/**
 * Adds an answer to a record for the enrollment portal: a step of a reduction over the answers of a form. Forms hold yes and
 * no as the texts "true" and "false", the portal as true and false.
 */
export const convertStringBooleans = (converted: Answers, value: unknown, key: string) => {
  if (value === 'true') converted[key] = true
  else if (value === 'false') converted[key] = false
  else converted[key] = value
  return converted
}

const isMissing = (value: unknown) => value === '' || value === null || value === undefined

/**
 * What the portal gets of a form's answers. Those that the person has emptied become null if the portal has one (`theirs`);
 * other questions without an answer are left out.
 */
export const answersToSend = (answers: Answers, theirs: Answers) => {
  const toSend: Answers = {}
  for (const [key, value] of Object.entries(answers)) {
    if (!isMissing(value)) convertStringBooleans(toSend, value, key)
    else if (value === '' && !isMissing(theirs[key])) toSend[key] = null
  }
  return toSend
}
