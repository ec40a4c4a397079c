import { AppState, type AppStateStatus } from 'react-native'

/** Calls the listener on each change: "active" in the foreground, else "background" or, briefly on iOS, "inactive". */
export const onAppStateChange = (listener: (state: AppStateStatus) => void) => {
  const subscription = AppState.addEventListener('change', listener)
  return () => subscription.remove()
}

/** Calls the listener at the next return to the foreground. Gives a function that calls it off. */
const onceActiveAgain = (listener: () => void) => {
  const unsubscribe = onAppStateChange(state => {
    if (state !== 'active') return
    unsubscribe()
    listener()
  })
  return unsubscribe
}

/** Resolves once the app has come back to the foreground, for example from the system's settings. */
export const whenActiveAgain = () => new Promise<void>(onceActiveAgain)

export const isInBackground = () => AppState.currentState === 'background'

/**
 * Runs the action at once, or at the return to the app: in the background a phone shows no question and answers none.
 * Gives a function that calls it off.
 */
export const whenOnShow = (action: () => void) => {
  if (isInBackground()) return onceActiveAgain(action)
  action()
  return () => {}
}
