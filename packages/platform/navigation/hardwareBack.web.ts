import { canGoBack, goBack, onCanGoBackChange } from './shell'

/**
 * The browser's back button stands in. While there is something to go back to within the app, one history entry lies
 * in front of the page that opened it: leaving that entry is a press of the button.
 */
export const followHardwareBack = () => {
  const isInFront = () => history.state?.inFront === true
  const layInFront = () => {
    if (canGoBack() && !isInFront()) history.pushState({ inFront: true }, '')
  }
  const onPopState = () => {
    // The forward button has led onto the entry again.
    if (isInFront()) return
    if (goBack()) layInFront()
    else history.back()
  }
  layInFront()
  const endFollowing = onCanGoBackChange(layInFront)
  addEventListener('popstate', onPopState)
  return () => {
    endFollowing()
    removeEventListener('popstate', onPopState)
  }
}
