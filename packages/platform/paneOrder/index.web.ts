import { type RefObject, useLayoutEffect } from 'react'
import { type View } from 'react-native'

/** The elements around the pane, up to the one that scrolls. */
const elementsAround = (pane: HTMLElement) => {
  const around: HTMLElement[] = []
  for (let element = pane.parentElement; element; element = element.parentElement) {
    if (getComputedStyle(element).overflowY !== 'visible') break
    around.push(element)
  }
  return around
}

/**
 * Lets a pane with a `zIndex` cover what follows its field, however deep the field lies in the page. In a browser each
 * view has the `zIndex` 0, which would keep the pane on the level of that view.
 */
export const usePaneOrder = (pane: RefObject<View | null>) =>
  useLayoutEffect(() => {
    const levels = elementsAround(pane.current as unknown as HTMLElement).filter(
      element => getComputedStyle(element).zIndex === '0' && !element.style.zIndex,
    )
    for (const { style } of levels) style.zIndex = 'auto'
    return () => {
      for (const { style } of levels) style.zIndex = ''
    }
  }, [pane])
