import { showLabelOfFocus } from '@zelto/platform/scrollIntoView'
import { createContext, type RefObject } from 'react'
import { type UseFormReturn } from 'react-hook-form'

/** Functions that move the focus, by the paths of errors which belong to no field, such as "at least one row" of an empty list. */
type Targets = RefObject<Map<string, () => void>>

/** Lists of rows add their functions here. Each page of a form provides a map of its own. */
export const FocusTargets = createContext<Targets>({ current: new Map() })

/** Moves the focus to the first question with an error. `errors` has their paths, in the order of the questions. */
export const focusFirstError = (form: UseFormReturn, errors: object, { current: targets }: Targets) => {
  const [path] = Object.keys(errors)
  if (path === undefined) return
  const moveFocus = targets.get(path)
  if (moveFocus) moveFocus()
  else form.setFocus(path)
  // react-hook-form moves the focus in a timeout, so only the next timeout finds it there.
  setTimeout(showLabelOfFocus)
}
