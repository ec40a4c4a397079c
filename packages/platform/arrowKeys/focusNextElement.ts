import { getArrowStep, type KeyDownEvent } from './arrowStep'

/** Returns the element after or before the focused one. The first one follows the last one, and the other way round. */
const findNextElement = (elements: HTMLElement[], step: number) => {
  const focusedIndex = elements.indexOf(document.activeElement as HTMLElement)
  if (focusedIndex === -1) return step > 0 ? elements.at(0) : elements.at(-1)
  return elements.at((focusedIndex + step) % elements.length)
}

/** If the pressed key is an arrow, focuses the next enabled element with this role, and returns it. */
export const focusNextElement = (event: KeyDownEvent, role: string) => {
  const step = getArrowStep(event)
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
