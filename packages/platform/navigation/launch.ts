const listeners = new Set<() => void>()
let hasLaunched = false

/** Calls back when the shell is ready for its root; again whenever the system makes the app's window anew. */
export const onAppLaunched = (listener: () => void) => {
  listeners.add(listener)
  if (hasLaunched) listener()
  return () => {
    listeners.delete(listener)
  }
}

export const tellLaunched = () => {
  hasLaunched = true
  for (const listener of listeners) listener()
}
