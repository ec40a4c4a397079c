import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { answerField, readNumber } from './answers'
import { type FhirValue, type QuestionnaireItem } from './fhir'

const {
  'fhirQuestionItemInput.errorMessages.failedRegexError': failedRegexError,
  'fhirQuestionItemInput.errorMessages.minValueError': minValueError,
  'fhirQuestionItemInput.errorMessages.maxValueError': maxValueError,
} = messages
export const nonNumericError = messages['fhirQuestionItemInput.errorMessages.nonNumericError']

const findExtension = ({ extension }: QuestionnaireItem, name: 'minValue' | 'maxValue' | 'regex') =>
  extension?.find(({ url }) => url === `http://hl7.org/fhir/StructureDefinition/${name}`)

/** Finds the pattern for answers that aren't numbers, such as "> 5". */
export const findRegexExtension = (item: QuestionnaireItem) => findExtension(item, 'regex')

const toRegExp = (pattern: string) => {
  try {
    return new RegExp(pattern)
  } catch {
    return undefined
  }
}

/** Checks a text that isn't a number. Only a question with a pattern accepts such texts, if they match it. */
const checkNonNumericText = (item: QuestionnaireItem, text: string): ZeltoIntlMessage | undefined => {
  const pattern = findRegexExtension(item)?.valueString
  const regExp = pattern ? toRegExp(pattern) : undefined
  if (!regExp) return nonNumericError
  // The message shows the regular expression itself. Only staff see it, in the form for lab results.
  return regExp.test(text) ? undefined : { message: failedRegexError, values: { pattern } }
}

/** Compares a number with the limits of its question. Quantities have none: only limits that are plain numbers count. */
const checkLimits = (
  item: QuestionnaireItem,
  field: keyof FhirValue,
  number: number,
): ZeltoIntlMessage | undefined => {
  const minimum = findExtension(item, 'minValue')?.[field]
  const maximum = findExtension(item, 'maxValue')?.[field]
  if (typeof minimum === 'number' && number < minimum) return { message: minValueError, values: { minimum } }
  if (typeof maximum === 'number' && number > maximum) return { message: maxValueError, values: { maximum } }
  return undefined
}

/** Returns the error of an answer to a question that asks for a number. Other questions accept any text. */
export const validateAnswer = (item: QuestionnaireItem, text: string): ZeltoIntlMessage | undefined => {
  const field = answerField(item)
  const isNumeric = field === 'valueDecimal' || field === 'valueInteger' || field === 'valueQuantity'
  if (!text || !isNumeric) return undefined

  const number = readNumber(text)
  return number === undefined ? checkNonNumericText(item, text) : checkLimits(item, field, number)
}
