import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type FhirValue, type QuestionnaireItem } from './fhir'

/** By the type of an item: which element holds its answer. */
const ELEMENTS: Partial<Record<string, keyof FhirValue>> = {
  boolean: 'valueBoolean',
  dateTime: 'valueDateTime',
  decimal: 'valueDecimal',
  integer: 'valueInteger',
  quantity: 'valueQuantity',
  code: 'valueCoding',
}
const elementOf = ({ type }: QuestionnaireItem) => ELEMENTS[type] ?? 'valueString'

/** The answer to a question, exactly as it was typed. */
export const answerOf = (item: QuestionnaireItem, text: string): FhirValue => {
  const element = elementOf(item)
  return { [element]: element === 'valueQuantity' ? { value: text } : text }
}

/** What a record says in a text field. */
const textIn = (record: { value?: unknown; display?: string }) => record.value ?? record.display

export const answerText = (item: QuestionnaireItem, answer: FhirValue = {}) => {
  const value = answer[elementOf(item)] ?? ''
  // An answer that isn't of the item's type, such as "> 5" for a number, is a text.
  return String((typeof value === 'object' ? textIn(value) : value) ?? '') || (answer.valueString ?? '')
}

const findExtension = ({ extension }: QuestionnaireItem, name: 'minValue' | 'maxValue' | 'regex') =>
  extension?.find(({ url }) => url === `http://hl7.org/fhir/StructureDefinition/${name}`)

export const findRegexExtension = (item: QuestionnaireItem) => findExtension(item, 'regex')

/** The number that the text is as a whole. */
export const readNumber = (text: string) => {
  const number = text.trim() ? Number(text) : NaN
  return Number.isFinite(number) ? number : undefined
}

/** Undefined for a pattern that is no regular expression. */
const matches = (pattern: string, text: string) => {
  try {
    return new RegExp(pattern).test(text)
  } catch {
    return undefined
  }
}

export const nonNumericError = messages['fhirQuestionItemInput.errorMessages.nonNumericError']
const {
  'fhirQuestionItemInput.errorMessages.failedRegexError': failedRegexError,
  'fhirQuestionItemInput.errorMessages.minValueError': minValueError,
  'fhirQuestionItemInput.errorMessages.maxValueError': maxValueError,
} = messages

/** What is wrong with an answer that should be a number. */
export const validateAnswer = (item: QuestionnaireItem, text: string): ZeltoIntlMessage | undefined => {
  const element = elementOf(item)
  if (!text || !['valueDecimal', 'valueInteger', 'valueQuantity'].includes(element)) return undefined
  const number = readNumber(text)
  if (number === undefined) {
    const pattern = findRegexExtension(item)?.valueString
    const isMatch = pattern ? matches(pattern, text) : undefined
    if (isMatch === undefined) return nonNumericError
    return isMatch ? undefined : { message: failedRegexError, values: { pattern } }
  }
  const minimum = findExtension(item, 'minValue')?.[element]
  const maximum = findExtension(item, 'maxValue')?.[element]
  if (typeof minimum === 'number' && number < minimum) return { message: minValueError, values: { minimum } }
  if (typeof maximum === 'number' && number > maximum) return { message: maxValueError, values: { maximum } }
  return undefined
}
