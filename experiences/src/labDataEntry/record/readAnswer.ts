import { readNumber } from '@zelto/components/questionnaire/answers'
import { type QuestionnaireItem } from '@zelto/components/questionnaire/fhir'
import { findRegexExtension } from '@zelto/components/questionnaire/validateAnswer'
import { type LabObservation } from '@zelto/wire/labResults'
import { readValue } from '../../labResults/model/readValue'

/** What the form shows in the field of a stored value. A field can't show a range or a ratio, and stays empty. */
export const fieldText = (stored: LabObservation | undefined) => {
  const { value } = readValue(stored ?? {})
  return typeof value === 'number' || typeof value === 'string' ? String(value).trim() : ''
}

/** Either the value as it is to be stored, or why there is none. */
interface ReadAnswer {
  value?: LabObservation
  problem?: 'unanswered' | 'invalid'
}

/**
 * Reads the text in the field of a question. `stored` is the value that the field was opened with.
 *
 * | text               | gives                                                           |
 * | ------------------ | --------------------------------------------------------------- |
 * | as it was opened   | `stored`, which may be a range, or have another unit            |
 * | none               | the problem "unanswered"                                        |
 * | a number           | a value with that number, and the unit of the question          |
 * | "<5", "clotted"    | a value with that text, if the question takes texts             |
 * | any other: "1,200" | the problem "invalid": this may be a thousand, or one           |
 */
export const readAnswer = (
  question: QuestionnaireItem,
  text: string,
  stored?: LabObservation,
): ReadAnswer => {
  if (stored && text === fieldText(stored)) return { value: stored }
  if (!text) return { problem: 'unanswered' }

  const code = { coding: question.code, text: question.text }
  const number = readNumber(text)
  if (number !== undefined) {
    const unit = question.extension?.[0]?.valueCoding?.display
    return { value: { code, valueQuantity: { value: number, unit } } }
  }
  const takesTexts = !!findRegexExtension(question)
  const startsWithDigit = /^\d/.test(text)
  return takesTexts && !startsWithDigit ? { value: { code, valueString: text } } : { problem: 'invalid' }
}
