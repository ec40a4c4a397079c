import { AppState, type AppStateStatus } from 'react-native'

/**
 * Calls the listener on each change: "active" in the foreground, "background", or "inactive" for a moment on iOS, for
 * example while the person looks at the notifications. Returns a function that unsubscribes it.
 */
export const onAppStateChange = (listener: (state: AppStateStatus) => void) => {
  const subscription = AppState.addEventListener('change', listener)
  return () => subscription.remove()
}

/** Calls the listener once, at the next return to the foreground. Returns a function that cancels that. */
const onNextActive = (listener: () => void) => {
  const unsubscribe = onAppStateChange(state => {
    if (state !== 'active') return
    unsubscribe()
    listener()
  })
  return unsubscribe
}

/** Resolves at the next return to the foreground, for example from the system's settings. */
export const whenActiveAgain = () => new Promise<void>(onNextActive)

export const isInBackground = () => AppState.currentState === 'background'

/**
 * Runs the action now, or at the return to the foreground if the app is in the background, where a phone shows no
 * dialogs and plays no videos. Returns a function that cancels an action that hasn't run yet.
 */
export const runWhenVisible = (action: () => void) => {
  if (isInBackground()) return onNextActive(action)
  action()
  return () => {}
}
