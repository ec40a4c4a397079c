import { goBack, onCanGoBackChange, stepsBack } from './shell'

/**
 * The browser's back button stands in. For each step back within the app one history entry lies ready, made while the
 * person acts: browsers skip entries that a page makes in answer to the back button.
 */
export const followHardwareBack = () => {
  const laid = (): number => history.state?.stepsBack ?? 0
  let at = laid()
  const lay = () => {
    for (const steps = stepsBack(); at < steps;) history.pushState({ stepsBack: ++at }, '')
  }
  const onPopState = () => {
    const wasForward = laid() > at
    at = laid()
    if (wasForward) return
    if (goBack()) lay()
    else history.go(-at - 1)
  }
  lay()
  const endFollowing = onCanGoBackChange(lay)
  addEventListener('popstate', onPopState)
  return () => {
    endFollowing()
    removeEventListener('popstate', onPopState)
  }
}
