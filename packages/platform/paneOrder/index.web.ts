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

/** `react-native-web` gives this `zIndex` to each `View`, by a class. */
const VIEW_Z_INDEX = '0'

/** Whether the element only has the `zIndex` of every `View`. An inline one was chosen by the app, and has to stay. */
const hasDefaultZIndex = (element: HTMLElement) =>
  getComputedStyle(element).zIndex === VIEW_Z_INDEX && !element.style.zIndex

/**
 * The number of open panes in each element. Two can be open for a moment, if the pane of the next field opens before the first one
 * closes.
 */
const paneCounts = new Map<HTMLElement, number>()

const changePaneCount = (element: HTMLElement, change: 1 | -1) => {
  const count = (paneCounts.get(element) ?? 0) + change
  if (count) paneCounts.set(element, count)
  else paneCounts.delete(element)
  // With "auto" the element is no stacking context. Without an inline value it has that of its class again.
  element.style.zIndex = count ? 'auto' : ''
}

/**
 * Lets an open pane with a `zIndex` cover everything that follows its field. In a browser each `View` has a `zIndex`, too, so the pane
 * would only cover what is in the same `View`. Until the pane closes, the views around it therefore have none. The pane has to be
 * rendered as long as the component that calls this hook.
 */
export const usePaneOnTop = (pane: RefObject<View | null>) =>
  useLayoutEffect(() => {
    const elements = elementsAround(pane.current as unknown as HTMLElement).filter(
      // The first is for elements that another open pane has changed already.
      element => paneCounts.has(element) || hasDefaultZIndex(element),
    )
    for (const element of elements) changePaneCount(element, 1)
    return () => {
      for (const element of elements) changePaneCount(element, -1)
    }
  }, [pane])
