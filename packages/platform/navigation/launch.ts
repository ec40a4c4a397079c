const listeners = new Set<() => void>()
let hasLaunched = false

/**
 * Calls the listener once the shell is ready for its root. A new window of the app shows the same root again. Returns a
 * function that unsubscribes the listener.
 */
export const onAppLaunched = (listener: () => void) => {
  listeners.add(listener)
  if (hasLaunched) listener()
  return () => {
    listeners.delete(listener)
  }
}

export const notifyLaunched = () => {
  if (hasLaunched) return
  hasLaunched = true
  for (const listener of listeners) listener()
}
