import { type FhirValue, type QuestionnaireItem } from './fhir'

/** The field of `FhirValue` that holds the answer, by the type of the question. Other types have a string. */
const ANSWER_FIELDS: Partial<Record<string, keyof FhirValue>> = {
  boolean: 'valueBoolean',
  dateTime: 'valueDateTime',
  decimal: 'valueDecimal',
  integer: 'valueInteger',
  quantity: 'valueQuantity',
  code: 'valueCoding',
}

export const answerField = ({ type }: QuestionnaireItem) => ANSWER_FIELDS[type] ?? 'valueString'

/**
 * Makes the FHIR answer to a question from the text that the person has typed. The answer to a question for a number contains
 * that text, too, since it may be unfinished, such as "5.". So the fields of `FhirValue` are numbers or texts, and `readNumber`
 * converts them.
 */
export const answerFromText = (item: QuestionnaireItem, text: string): FhirValue => {
  const field = answerField(item)
  return { [field]: field === 'valueQuantity' ? { value: text } : text }
}

const textOfRecord = (record: { value?: unknown; display?: string }) => record.value ?? record.display ?? ''

/** Returns the text that the field of a question shows for an answer. */
export const textFromAnswer = (item: QuestionnaireItem, answer: FhirValue = {}) => {
  const value = answer[answerField(item)] ?? ''
  const text = String(typeof value === 'object' ? textOfRecord(value) : value)
  // An answer that doesn't fit the type of the question is stored as a string, such as "> 5" where a number is asked for.
  return text || (answer.valueString ?? '')
}

/** Returns the number that a text consists of. Any other text, such as "5 mg", gives undefined. */
export const readNumber = (text: string) => {
  const number = text.trim() ? Number(text) : NaN
  return Number.isFinite(number) ? number : undefined
}
