import { get } from 'react-hook-form'
import { type FhirForm, type FhirItem, toBoolean, typeOf } from './FhirForm'

/** Answers one question, or all questions of a group. */
const answerItem = (item: FhirItem, formValues: object): object => {
  const { linkId } = item
  const type = typeOf(item)
  if (type === 'group') return { linkId, item: answerItems(item.item, formValues) }

  // The id of a question is a path: "shippingAddress.city" is the field `city` of the record `shippingAddress`.
  const formValue: unknown = get(formValues, linkId.value)
  if (formValue === undefined) return { linkId, answer: [] }
  const value = type === 'boolean' ? toBoolean(formValue) : formValue
  const valueType = type === 'choice' ? 'string' : type
  // FHIR wraps the value in its type, and each value in a record: `{ value: { string: { value: 'Austin' } } }`.
  return { linkId, answer: [{ value: { [valueType]: { value } } }] }
}

const answerItems = (items: FhirItem[] = [], formValues: object) =>
  items.map(item => answerItem(item, formValues))

/** Makes the FHIR record with which the back end stores the answers to a questionnaire, from the values of the form. */
export const generateQuestionnaireResponse = (
  questionnaire: FhirForm,
  formValues: object,
  { zeltoId, responseId }: { zeltoId: string; responseId?: string },
) => {
  const patient = { uri: { value: `Patient/${zeltoId}` } }
  return {
    author: patient,
    source: patient,
    subject: patient,
    id: responseId ? { value: responseId } : undefined,
    questionnaire: { uri: { value: `Questionnaire/${questionnaire.id?.value ?? ''}` } },
    status: { value: 'COMPLETED' },
    item: answerItems(questionnaire.item, formValues),
  }
}

export type QuestionnaireResponse = ReturnType<typeof generateQuestionnaireResponse>
