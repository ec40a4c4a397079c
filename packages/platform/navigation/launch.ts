const listeners = new Set<() => void>()
let hasLaunched = false

/**
 * Calls the listener when the shell is ready for its root, and again each time the system recreates the app's window.
 * Returns a function that unsubscribes it.
 */
export const onAppLaunched = (listener: () => void) => {
  listeners.add(listener)
  if (hasLaunched) listener()
  return () => {
    listeners.delete(listener)
  }
}

export const notifyLaunched = () => {
  hasLaunched = true
  for (const listener of listeners) listener()
}
