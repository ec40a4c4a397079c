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

const openPanes = new Set<HTMLElement>()
/** The elements whose level was taken away, as long as there is an open pane in them. */
const levelled = new Set<HTMLElement>()

/**
 * Lets a pane with a `zIndex` cover what follows its field, however deep the field lies in the page. In a browser each
 * view has the `zIndex` 0, which would keep the pane on the level of that view.
 */
export const usePaneOrder = (pane: RefObject<View | null>) =>
  useLayoutEffect(() => {
    const opened = pane.current as unknown as HTMLElement
    openPanes.add(opened)
    for (const element of elementsAround(opened)) {
      if (getComputedStyle(element).zIndex !== '0' || element.style.zIndex) continue
      element.style.zIndex = 'auto'
      levelled.add(element)
    }
    return () => {
      openPanes.delete(opened)
      for (const element of levelled) {
        // The pane of the next field may have opened before this one closed.
        if ([...openPanes].some(other => element.contains(other))) continue
        element.style.zIndex = ''
        levelled.delete(element)
      }
    }
  }, [pane])
