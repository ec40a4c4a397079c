import { AppState, type AppStateStatus } from 'react-native'

/**
 * Calls the listener on each change: with "active" when the app comes to the foreground, otherwise with "background" or,
 * briefly on iOS, "inactive". Returns a function that unsubscribes it.
 */
export const onAppStateChange = (listener: (state: AppStateStatus) => void) => {
  const subscription = AppState.addEventListener('change', listener)
  return () => subscription.remove()
}

/** Resolves once the app has come back to the foreground, for example from the system's settings. */
export const whenActiveAgain = () =>
  new Promise<void>(resolve => {
    const unsubscribe = onAppStateChange(state => {
      if (state !== 'active') return
      unsubscribe()
      resolve()
    })
  })
