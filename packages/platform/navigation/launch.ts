const listeners = new Set<() => void>()
let hasLaunched = false

/**
 * Calls the listener once, as soon as the app can set its root, or at once if it already can. Returns a function that
 * unsubscribes the listener. A new window on Android is no new launch: it shows the same root again.
 */
export const onAppLaunched = (listener: () => void) => {
  listeners.add(listener)
  if (hasLaunched) listener()
  return () => {
    listeners.delete(listener)
  }
}

/** To be called when the shell is mounted. */
export const notifyLaunched = () => {
  if (hasLaunched) return
  hasLaunched = true
  for (const listener of listeners) listener()
}
