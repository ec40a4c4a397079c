import type { ViewProps } from 'react-native'

const SIDE_STEPS: Partial<Record<string, number>> = { ArrowRight: 1, ArrowLeft: -1 }
const STEPS: typeof SIDE_STEPS = { ...SIDE_STEPS, ArrowDown: 1, ArrowUp: -1 }

interface KeyDown {
  key: string
  altKey: boolean
  metaKey: boolean
  currentTarget: HTMLElement
  preventDefault: () => void
}

/** 1 or -1 for an arrow. With Alt, or Command on a Mac, it is the browser's, which goes back or forward a page. */
const stepOf = ({ key, altKey, metaKey }: KeyDown, steps: typeof SIDE_STEPS) =>
  altKey || metaKey ? undefined : steps[key]

/** If the key is an arrow, moves the focus to the next element of a role, and gives that element. */
const focusNext = (event: KeyDown, role: string) => {
  const step = stepOf(event, STEPS)
  if (!step) return
  const elements = [
    ...event.currentTarget.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`),
  ]
  const focused = elements.indexOf(document.activeElement as HTMLElement)
  // While the view itself has the focus, the keys lead to its first or last element.
  if (!elements.length || (focused < 0 && document.activeElement !== event.currentTarget)) return
  event.preventDefault()
  const next = elements.at((focused < 0 && step < 0 ? -1 : focused + step) % elements.length)!
  next.focus()
  return next
}

/** For a view around elements of one role, such as radios or tabs: arrow keys go from one to the next and press it. */
export const arrowKeys = (role: string) =>
  ({ onKeyDown: (event: KeyDown) => focusNext(event, role)?.click() }) as ViewProps

/** For an open menu: arrow keys go from one row to the next, and the Tab key leaves the menu, which closes it. */
export const menuKeys = (onClose: () => void) =>
  ({
    onKeyDown: (event: KeyDown) => {
      if (event.key === 'Tab') onClose()
      else focusNext(event, 'menuitem')
    },
  }) as ViewProps

/**
 * For a view that can be focused: the arrow keys to the sides call `onStep` with 1 or -1, and Escape calls `onEscape`. The
 * other two still scroll the page.
 */
export const arrowSteps = (onStep: (by: number) => void, onEscape: () => void) => {
  const onKeyDown = (event: KeyDown) => {
    const step = stepOf(event, SIDE_STEPS)
    if (event.key === 'Escape') onEscape()
    if (!step) return
    event.preventDefault()
    onStep(step)
  }
  return { onKeyDown } as ViewProps
}
