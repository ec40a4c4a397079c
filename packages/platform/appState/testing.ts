import { AppState, type AppStateStatus } from 'react-native'

/** For tests: returns a function that puts the app into another state, such as "background". */
export const controlAppState = () => {
  const listeners = new Set<(state: AppStateStatus) => void>()
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener)
    return { remove: () => void listeners.delete(listener) } as never
  })
  return (state: AppStateStatus) => {
    AppState.currentState = state
    for (const listener of listeners) listener(state)
  }
}
