import { wasProgramJustOpened } from './programLinks'

/**
 * Has the browser ask people before they close or reload the page, if `isNeeded` returns true at that moment. Returns a function
 * that ends that.
 */
export const warnBeforeClose = (isNeeded = () => true) => {
  const ask = (event: BeforeUnloadEvent) => {
    // A link to another program causes the same event, but the page stays open.
    if (isNeeded() && !wasProgramJustOpened()) event.preventDefault()
  }
  window.addEventListener('beforeunload', ask)
  return () => window.removeEventListener('beforeunload', ask)
}
