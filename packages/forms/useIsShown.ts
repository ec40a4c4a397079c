import { type DynamicFormShowWhen } from '@zelto/wire/dynamicForm'
import { useWatch } from 'react-hook-form'
import { allHold } from './engine/conditions'

/**
 * Whether a section or a question with these conditions is shown, for the current answers of the enclosing form. The component
 * renders again only when that changes.
 */
export const useIsShown = (conditions: DynamicFormShowWhen | null | undefined) =>
  useWatch({
    name: (conditions ?? []).map(({ key }) => key),
    compute: answers => allHold(conditions, answers),
  })
