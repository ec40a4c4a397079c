import { findRegexExtension, readNumber } from '@zelto/components/questionnaire/answers'
import { type QuestionnaireItem } from '@zelto/components/questionnaire/fhir'
import { type LabObservation } from '@zelto/wire/labResults'
import { readValue } from '../../labResults/model/readValue'

/** What the form shows in the field of a stored value. A field can't show a range or a ratio, and stays empty. */
export const fieldText = (stored: LabObservation | undefined) => {
  const { value } = readValue(stored ?? {})
  return typeof value === 'number' || typeof value === 'string' ? String(value).trim() : ''
}

/**
 * Reads the text in the field of a question. `stored` is the value that the field was opened with.
 *
 * | text               | gives                                                           |
 * | ------------------ | --------------------------------------------------------------- |
 * | as it was opened   | `stored`, which may be a range, or have another unit            |
 * | none               | "unanswered"                                                    |
 * | a number           | a value with that number, and the unit of the question          |
 * | "<5", "clotted"    | a value with that text, if the question takes texts             |
 * | any other: "1,200" | "invalid". Nobody knows whether "1,200" is a thousand or one    |
 */
export const readAnswer = (
  question: QuestionnaireItem,
  text: string,
  stored?: LabObservation,
): LabObservation | 'unanswered' | 'invalid' => {
  if (stored && text === fieldText(stored)) return stored
  if (!text) return 'unanswered'

  const code = { coding: question.code, text: question.text }
  const number = readNumber(text)
  if (number !== undefined) {
    const unit = question.extension?.[0]?.valueCoding?.display
    return { code, valueQuantity: { value: number, unit } }
  }
  const takesTexts = !!findRegexExtension(question)
  const startsWithDigit = /^\d/.test(text)
  return takesTexts && !startsWithDigit ? { code, valueString: text } : 'invalid'
}
