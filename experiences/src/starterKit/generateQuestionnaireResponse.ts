import { get } from 'react-hook-form'
import { type FhirForm, type FhirItem, toBoolean, typeOf } from './FhirForm'

const answerTo = (item: FhirItem, values: object): object => {
  const { linkId } = item
  const type = typeOf(item)
  if (type === 'group') return { linkId, item: answersTo(item.item, values) }
  const held: unknown = get(values, linkId.value)
  const value = type === 'boolean' ? toBoolean(held) : held
  const key = type === 'choice' ? 'string' : type
  return { linkId, answer: value === undefined ? [] : [{ value: { [key]: { value } } }] }
}

const answersTo = (items: FhirItem[] = [], values: object) => items.map(item => answerTo(item, values))

/** The answered questionnaire, as the back end takes it. */
export const generateQuestionnaireResponse = (
  questionnaire: FhirForm,
  values: object,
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
    item: answersTo(questionnaire.item, values),
  }
}

export type QuestionnaireResponse = ReturnType<typeof generateQuestionnaireResponse>
