const PATIENCE_MS = 3000

/** Waits for a clean-up, but not for ever: a service of the phone that never answers must hold up no login and no logout. */
export const withPatience = async (cleanUp: Promise<unknown>) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const enough = new Promise(resolve => {
    timer = setTimeout(resolve, PATIENCE_MS)
  })
  await Promise.race([cleanUp, enough])
  clearTimeout(timer)
}
