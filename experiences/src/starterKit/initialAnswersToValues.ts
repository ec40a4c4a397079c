import { type FhirQuestionnaire } from '@zelto/wire/questionnaire'
import { get, set } from 'react-hook-form'
import { type FhirForm, type FhirItem, toBoolean, typeOf } from './FhirForm'

/** The questions themselves, without the groups that they stand in. */
const questionsIn = (items: FhirItem[] = []): FhirItem[] =>
  items.flatMap(item => (typeOf(item) === 'group' ? questionsIn(item.item) : [item]))

/** What a form starts with. The ids of the questions are paths into its values. */
export const initialAnswersToValues = (
  initialAnswers: NonNullable<FhirQuestionnaire['initialAnswers']>,
  questionnaire: FhirForm,
) => {
  const values: Record<string, unknown> = {}
  for (const { linkId, answer } of initialAnswers) if (answer !== null) set(values, linkId, answer)
  for (const question of questionsIn(questionnaire.item)) {
    const path = question.linkId.value
    const value: unknown = get(values, path)
    const type = typeOf(question)
    if (type === 'boolean' && value !== undefined) set(values, path, toBoolean(value))
    if (['string', 'choice'].includes(type) && value === undefined) set(values, path, '')
  }
  return values
}
