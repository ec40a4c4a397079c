import { findRegexExtension, readNumber } from '@zelto/components/questionnaire/answers'
import { type FhirValue, type QuestionnaireItem } from '@zelto/components/questionnaire/fhir'
import { type LabObservation } from '@zelto/wire/labResults'

type RecordValue = Pick<LabObservation, 'valueQuantity' | 'valueString'>

export const valueIn = (answer: FhirValue) => {
  const [value] = Object.values(answer)
  return typeof value === 'object' ? (value as { value?: unknown }).value : value
}

/**
 * What the answer to a question is in the record: a number with its unit, or a text. Undefined if there is none, and
 * "invalid" if nobody can tell what it means: "1,200" may be a thousand or one. `stored` is the value that the field has
 * started with.
 */
export const readAnswer = (
  question: QuestionnaireItem,
  answer: FhirValue = {},
  stored: RecordValue = {},
): RecordValue | 'invalid' | undefined => {
  const value = valueIn(answer)
  const text = String(value ?? '').trim()
  if (!text) return undefined
  // Whatever is typed into these fields is no `valueString`, and never a number: this is as it was stored.
  if (answer.valueString) return { valueString: answer.valueString }
  if (typeof value === 'number' && stored.valueQuantity) return { valueQuantity: stored.valueQuantity }
  const number = readNumber(text)
  if (number !== undefined)
    return { valueQuantity: { value: number, unit: question.extension?.[0]?.valueCoding?.display } }
  return findRegexExtension(question) && !/^\d/.test(text) ? { valueString: text } : 'invalid'
}
