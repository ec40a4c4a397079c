const PATIENCE_MS = 3000

/** Waits for a clean-up, but not for ever: a service of the phone that never answers must hold up no login and no logout. */
export const withPatience = (cleanUp: Promise<unknown>) => {
  let timer: ReturnType<typeof setTimeout>
  const patience = new Promise(resolve => (timer = setTimeout(resolve, PATIENCE_MS)))
  return Promise.race([cleanUp, patience]).finally(() => clearTimeout(timer))
}
