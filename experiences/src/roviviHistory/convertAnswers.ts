import { type RoviviHistoryTask } from '@zelto/wire/enrollment'

type Answers = Record<string, unknown>

// Steps of a reduction over the entries of a record: each adds one entry to the answers converted before it.

const BOOLEANS = new Map<unknown, boolean>([
  ['true', true],
  ['false', false],
])

/** From a form to the server, which keeps yes and no as true and false. */
export const convertStringBooleans = (converted: Answers, value: unknown, key: string) => {
  converted[key] = BOOLEANS.get(value) ?? value
  return converted
}

/** From the server to a form, whose fields hold texts. Lists stay as they are. */
export const convertIntString = (converted: Answers, value: unknown, key: string): Answers => {
  if (value && typeof value === 'object' && !Array.isArray(value))
    converted[key] = Object.entries(value).reduce(
      (inner, [innerKey, innerValue]) => convertIntString(inner, innerValue, innerKey),
      {},
    )
  else converted[key] = Number.isInteger(value) ? String(value) : value
  return converted
}

const isMissing = (value: unknown) => value === '' || value === null || value === undefined

/** With what a form of the health history starts. Whether that is complete is no answer. */
export const answersFrom = (stored: RoviviHistoryTask | null | undefined) => {
  const { isComplete: _isComplete, ...answers } = stored ?? {}
  return Object.entries(answers).reduce<Answers>(
    (converted, [key, value]) => convertIntString(converted, value, key),
    {},
  )
}

/** What the server gets of a form. Only an answer that it has (`saved`) and the person has emptied becomes null. */
export const answersToSend = (values: Answers, saved: Answers) =>
  Object.entries(values).reduce<Answers>((sent, [key, value]) => {
    if (!isMissing(value)) return convertStringBooleans(sent, value, key)
    if (value === '' && !isMissing(saved[key])) sent[key] = null
    return sent
  }, {})
