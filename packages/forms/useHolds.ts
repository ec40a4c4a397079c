import { type DynamicFormShowWhen } from '@zelto/wire/dynamicForm'
import { useWatch } from 'react-hook-form'
import { allHold } from './engine/conditions'

/**
 * Whether something with these conditions is shown for the answers in the form around it. Only a change of that draws
 * the component again.
 */
export const useHolds = (conditions: DynamicFormShowWhen | null | undefined) =>
  useWatch({
    name: (conditions ?? []).map(({ key }) => key),
    compute: answers => allHold(conditions, answers),
  })
