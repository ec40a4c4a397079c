import type { ViewProps } from 'react-native'
import { getHorizontalStep, type KeyDownEvent } from './arrowStep'
import { focusNextElement } from './focusNextElement'

/**
 * For a view around elements with the same role, such as radio buttons or tabs: arrow keys focus the next one and press
 * it.
 */
export const arrowKeys = (role: string) => {
  const onKeyDown = (event: KeyDownEvent) => focusNextElement(event, role)?.click()
  return { onKeyDown } as ViewProps
}

/**
 * For an open menu: arrow keys focus the next row. The Tab key moves the focus out of the menu, and `onClose` has to
 * close it.
 */
export const menuKeys = (onClose: () => void) => {
  const onKeyDown = (event: KeyDownEvent) => {
    if (event.key === 'Tab') onClose()
    else focusNextElement(event, 'menuitem')
  }
  return { onKeyDown } as ViewProps
}

/**
 * For a focusable view: the arrow keys right and left call `onStep` with 1 and -1, and the Escape key calls `onEscape`.
 * The arrow keys up and down scroll the page as usual.
 */
export const arrowSteps = (onStep: (by: number) => void, onEscape: () => void) => {
  const onKeyDown = (event: KeyDownEvent) => {
    if (event.key === 'Escape') onEscape()
    const step = getHorizontalStep(event)
    if (!step) return
    event.preventDefault()
    onStep(step)
  }
  return { onKeyDown } as ViewProps
}
