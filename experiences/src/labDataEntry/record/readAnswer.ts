import { readNumber } from '@zelto/components/questionnaire/answers'
import { type QuestionnaireItem } from '@zelto/components/questionnaire/fhir'
import { findRegexExtension } from '@zelto/components/questionnaire/validateAnswer'
import { type LabObservation } from '@zelto/wire/labResults'
import { readValue } from '../../labResults/model/readValue'

/** Returns the text that the form shows for a stored value. Ranges and ratios don't fit into a field, which then stays empty. */
export const fieldText = (stored: LabObservation | undefined) => {
  const { value } = readValue(stored ?? {})
  return typeof value === 'number' || typeof value === 'string' ? String(value).trim() : ''
}

/** The value to store, or the reason why there is none. */
type ReadAnswer =
  | { value: LabObservation; problem?: undefined }
  | { value?: undefined; problem: 'unanswered' | 'invalid' }

/**
 * Returns the unit that the form displays beside the field, in which staff have entered the value. `buildQuestionnaire` puts it
 * into the first extension, and `TextQuestion` reads it there, too.
 */
const displayedUnit = (question: QuestionnaireItem) => question.extension?.[0]?.valueCoding?.display

/**
 * Reads the text in the field of a question. `stored` is the value with which the field was opened.
 *
 * | text                       | result                                                                      |
 * | -------------------------- | --------------------------------------------------------------------------- |
 * | unchanged                  | `stored`, so that a range or a unit that the form can't show isn't lost     |
 * | empty                      | the problem "unanswered"                                                    |
 * | a number                   | a value with that number and the unit of the question                       |
 * | a text: "<5", "clotted"    | a value with that text, if the question accepts texts                       |
 * | anything else              | the problem "invalid", such as for "1,200", which could be 1200 or 1.2      |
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
  if (number !== undefined)
    return { value: { code, valueQuantity: { value: number, unit: displayedUnit(question) } } }

  const acceptsTexts = !!findRegexExtension(question)
  const startsWithDigit = /^\d/.test(text)
  return acceptsTexts && !startsWithDigit ? { value: { code, valueString: text } } : { problem: 'invalid' }
}
