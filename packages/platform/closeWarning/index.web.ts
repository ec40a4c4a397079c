import { hasJustOpenedProgram } from './programLinks'

/** Has the browser ask before it closes or reloads the page, until the function that this gives is called. */
export const warnBeforeClose = () => {
  const ask = (event: BeforeUnloadEvent) => {
    if (!hasJustOpenedProgram()) event.preventDefault()
  }
  window.addEventListener('beforeunload', ask)
  return () => window.removeEventListener('beforeunload', ask)
}
