import { showLabelOfFocus } from '@zelto/platform/scrollIntoView'
import { createContext, type RefObject } from 'react'
import { type UseFormReturn } from 'react-hook-form'

/** Where errors lead that belong to no field, such as that of an empty list: by the path of the error. */
type Targets = RefObject<Map<string, () => void>>

export const FocusTargets = createContext<Targets>({ current: new Map() })

/** Brings the first error into sight, in the order of the questions. */
export const focusFirstError = (form: UseFormReturn, errors: object, { current: targets }: Targets) => {
  const [path] = Object.keys(errors)
  if (path === undefined) return
  const focus = targets.get(path)
  if (focus) focus()
  else form.setFocus(path)
  // The form moves the focus just as late.
  setTimeout(showLabelOfFocus)
}
