import { type RefObject, useLayoutEffect } from 'react'
import { type View } from 'react-native'

/** Returns the elements around the pane, up to the one that scrolls. */
const elementsAround = (pane: HTMLElement) => {
  const elements: HTMLElement[] = []
  for (let element = pane.parentElement; element; element = element.parentElement) {
    if (getComputedStyle(element).overflowY !== 'visible') break
    elements.push(element)
  }
  return elements
}

/** The elements whose stacking context was removed, each with the number of open panes in it. */
const flattenedElements = new Map<HTMLElement, number>()

const hasDefaultZIndex = (element: HTMLElement) =>
  getComputedStyle(element).zIndex === '0' && !element.style.zIndex

const removeStackingContext = (element: HTMLElement) => {
  element.style.zIndex = 'auto'
  flattenedElements.set(element, (flattenedElements.get(element) ?? 0) + 1)
}

const restoreStackingContext = (element: HTMLElement) => {
  const otherPanes = flattenedElements.get(element)! - 1
  // The pane of the next field may have opened before this one closed.
  if (otherPanes) return void flattenedElements.set(element, otherPanes)
  flattenedElements.delete(element)
  element.style.zIndex = ''
}

/**
 * Lets an open pane with a `zIndex` cover everything that follows its field. `react-native-web` gives each `View` the `zIndex` 0,
 * which makes it a stacking context. So by itself, the pane would only cover what is in the same `View`. The pane has to be
 * rendered as long as the component that calls this hook.
 */
export const usePaneOnTop = (pane: RefObject<View | null>) =>
  useLayoutEffect(() => {
    const elements = elementsAround(pane.current as unknown as HTMLElement).filter(
      element => flattenedElements.has(element) || hasDefaultZIndex(element),
    )
    elements.forEach(removeStackingContext)
    return () => elements.forEach(restoreStackingContext)
  }, [pane])
