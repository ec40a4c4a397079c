import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'
import { useWatch } from 'react-hook-form'
import { interpolate, namedFields, type TagRenderers } from './engine/interpolation'

/**
 * What a text of a form is formatted with, for the current answers of the form around it. Only the answers that the text
 * names draw the component again.
 */
export const useInterpolation = <Tag>(
  interpolation: DynamicFormInterpolation | null | undefined,
  tags: TagRenderers<Tag>,
) => {
  const names = namedFields(interpolation)
  const answers: unknown[] = useWatch({ name: names, exact: true })
  return interpolation
    ? interpolate(interpolation, Object.fromEntries(names.map((name, index) => [name, answers[index]])), tags)
    : undefined
}
