import { goBack, onCanGoBackChange, stepsBack } from './shell'

/**
 * The browser's back button acts as the hardware button. The history has an entry for each step back within the app.
 * They are added while the user acts, because browsers skip entries that a page adds in answer to the back button.
 */
export const handleHardwareBack = () => {
  // Browsers also go back when a finger swipes beyond the first page of something, or while scrolling is off.
  document.documentElement.style.overscrollBehaviorX = 'none'
  const readPosition = (): number => history.state?.stepsBack ?? 0
  let position = readPosition()
  const addEntries = () => {
    for (const steps = stepsBack(); position < steps;) history.pushState({ stepsBack: ++position }, '')
  }
  const onPopState = () => {
    const wasForward = readPosition() > position
    position = readPosition()
    if (wasForward) return
    if (goBack()) addEntries()
    else history.go(-position - 1)
  }
  addEntries()
  const unsubscribe = onCanGoBackChange(addEntries)
  addEventListener('popstate', onPopState)
  return () => {
    unsubscribe()
    removeEventListener('popstate', onPopState)
  }
}
