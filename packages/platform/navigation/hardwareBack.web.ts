import { goBack, onCanGoBackChange, stepsBack } from './shell'

/**
 * The browser's back button acts as the hardware button. The history has an entry for each step back within the app.
 * They are added while the user acts, because browsers skip entries that a page adds in answer to the back button. If a
 * press leaves more to go back from than there are entries, as under a window that stays open, the page returns to the
 * entry that the press has left.
 */
export const handleHardwareBack = () => {
  // Browsers also go back when a finger swipes beyond the first page of something, or while scrolling is off.
  document.documentElement.style.overscrollBehaviorX = 'none'
  const readPosition = (): number => history.state?.stepsBack ?? 0
  let position = readPosition()
  let isGoingBack = false
  const addEntries = () => {
    if (isGoingBack) return
    for (const steps = stepsBack(); position < steps;) history.pushState({ stepsBack: ++position }, '')
  }
  const onPopState = () => {
    const wasForward = readPosition() > position
    position = readPosition()
    if (wasForward) return addEntries()
    isGoingBack = true
    const hasGoneBack = goBack()
    isGoingBack = false
    if (!hasGoneBack) history.go(-position - 1)
    else if (stepsBack() > position) history.forward()
  }
  addEntries()
  const unsubscribe = onCanGoBackChange(addEntries)
  addEventListener('popstate', onPopState)
  return () => {
    unsubscribe()
    removeEventListener('popstate', onPopState)
  }
}
