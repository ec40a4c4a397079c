import { showLabelOfFocus } from '@zelto/platform/scrollIntoView'
import { createContext, type RefObject, useRef } from 'react'
import { type UseFormReturn } from 'react-hook-form'
import { type createPageCheck } from './engine/answerErrors'

/** Functions that move the focus to errors without a field, such as that of a list without rows, by the paths of the errors. */
type FocusTargetMap = Map<string, () => void>

/** Provided around the questions of a page. Each list of rows adds its function to the map. */
export const FocusTargets = createContext<RefObject<FocusTargetMap>>({ current: new Map() })

/**
 * For a page of a form. Gives the value for `FocusTargets`, and the function to call when a submit finds errors: it moves the
 * focus to the first question with an error. `findErrors` checks the answers on the page.
 */
export const useErrorFocus = (findErrors: ReturnType<typeof createPageCheck>) => {
  const focusTargets = useRef<FocusTargetMap>(new Map())

  const focusFirstError = (form: UseFormReturn) => {
    // The errors come in the order of the questions, which react-hook-form doesn't know.
    const [path] = Object.keys(findErrors(form.getValues()))
    if (path === undefined) return
    const moveFocus = focusTargets.current.get(path)
    if (moveFocus) moveFocus()
    else form.setFocus(path)
    // `setFocus` works in a timeout. So only the next timeout knows the field that has got the focus.
    setTimeout(showLabelOfFocus)
  }
  return { focusTargets, focusFirstError }
}
