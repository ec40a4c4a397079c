import { type FhirQuestionnaire } from '@zelto/wire/questionnaire'
import { get, set } from 'react-hook-form'
import { type FhirForm, type FhirItem, toBoolean, typeOf } from './FhirForm'

/** Returns all questions, also those in groups, without the groups themselves. */
const flattenGroups = (items: FhirItem[] = []): FhirItem[] =>
  items.flatMap(item => (typeOf(item) === 'group' ? flattenGroups(item.item) : [item]))

/**
 * Returns the values with which the form starts. The id of a question is a path into them: "shippingAddress.city" is the
 * field `city` of the record `shippingAddress`.
 */
export const initialAnswersToValues = (
  initialAnswers: NonNullable<FhirQuestionnaire['initialAnswers']>,
  questionnaire: FhirForm,
) => {
  const values: Record<string, unknown> = {}
  for (const { linkId, answer } of initialAnswers) if (answer !== null) set(values, linkId, answer)

  for (const question of flattenGroups(questionnaire.item)) {
    const path = question.linkId.value
    const value: unknown = get(values, path)
    const type = typeOf(question)
    if (type === 'boolean' && value !== undefined) set(values, path, toBoolean(value))
    // Text fields and dropdowns need a text from the start. A question for yes or no stays undefined until somebody answers
    // it.
    const isText = type === 'string' || type === 'choice'
    if (isText && value === undefined) set(values, path, '')
  }
  return values
}
