import type { ViewProps } from 'react-native'

type Steps = Partial<Record<string, number>>

const HORIZONTAL_STEPS: Steps = { ArrowRight: 1, ArrowLeft: -1 }
const ALL_STEPS: Steps = { ...HORIZONTAL_STEPS, ArrowDown: 1, ArrowUp: -1 }

/** The events that React Native for Web passes to `onKeyDown`. The types of React Native don't know them. */
interface KeyDownEvent {
  key: string
  altKey: boolean
  metaKey: boolean
  currentTarget: HTMLElement
  preventDefault: () => void
}

/** Returns 1 or -1 for an arrow key. With Alt, or Command on a Mac, browsers use it to go back or forward a page. */
const getStep = ({ key, altKey, metaKey }: KeyDownEvent, steps: Steps) =>
  altKey || metaKey ? undefined : steps[key]

/**
 * Returns the element after or before the focused one. From the last one it goes on with the first, and the other way
 * round.
 */
const findNextElement = (elements: HTMLElement[], step: number) => {
  const focusedIndex = elements.indexOf(document.activeElement as HTMLElement)
  if (focusedIndex === -1) return step > 0 ? elements.at(0) : elements.at(-1)
  return elements.at((focusedIndex + step) % elements.length)
}

/** If the key is an arrow, focuses the next enabled element with this role, and returns it. */
const focusNextElement = (event: KeyDownEvent, role: string) => {
  const step = getStep(event, ALL_STEPS)
  if (!step) return undefined

  const container = event.currentTarget
  const elements = [...container.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`)]
  // Anything else in the container, such as a text field, uses the arrow keys itself.
  const isFocusHere = [container, ...elements].includes(document.activeElement as HTMLElement)
  const nextElement = isFocusHere ? findNextElement(elements, step) : undefined
  if (!nextElement) return undefined

  event.preventDefault()
  nextElement.focus()
  return nextElement
}

/**
 * For a view around elements with the same role, such as radio buttons or tabs: arrow keys focus the next one and press
 * it.
 */
export const arrowKeys = (role: string) =>
  ({ onKeyDown: (event: KeyDownEvent) => focusNextElement(event, role)?.click() }) as ViewProps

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
 * For a focusable view: the right and left arrow keys call `onStep` with 1 and -1, and the Escape key calls `onEscape`.
 * The keys up and down scroll the page as usual.
 */
export const arrowSteps = (onStep: (by: number) => void, onEscape: () => void) => {
  const onKeyDown = (event: KeyDownEvent) => {
    if (event.key === 'Escape') onEscape()
    const step = getStep(event, HORIZONTAL_STEPS)
    if (!step) return
    event.preventDefault()
    onStep(step)
  }
  return { onKeyDown } as ViewProps
}
