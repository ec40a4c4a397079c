import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'
import { useWatch } from 'react-hook-form'
import { fieldsInTexts, interpolate, type TagRenderers } from './engine/interpolation'

/**
 * Gives the values with which a text of a form is formatted, for the current answers of the enclosing form. The component
 * renders again only when an answer changes that the text shows.
 */
export const useInterpolation = <Tag>(
  interpolation: DynamicFormInterpolation | null | undefined,
  renderers: TagRenderers<Tag>,
) => {
  const fields = fieldsInTexts(interpolation)
  const answers: unknown[] = useWatch({ name: fields, exact: true })
  if (!interpolation) return undefined
  const answersByField = Object.fromEntries(fields.map((field, index) => [field, answers[index]]))
  return interpolate(interpolation, answersByField, renderers)
}
