import { AppState, type AppStateStatus } from 'react-native'

/** "active" while a person sees the app; else "background" or, on iOS for a moment, "inactive". */
export const getAppState = (): AppStateStatus => AppState.currentState

/** Calls the listener at each change; the answer ends that. */
export const onAppStateChange = (listener: (state: AppStateStatus) => void) => {
  const subscription = AppState.addEventListener('change', listener)
  return () => subscription.remove()
}
