import { type RootState } from '../store/rootReducer'
import { selectLoggedOutAt } from '../store/slices/auth'

/** Asked now, it tells later whether the session is still the same one: what comes after a logout is nobody's. */
export const sessionCheck = (getState: () => RootState) => {
  const began = selectLoggedOutAt(getState())
  return () => selectLoggedOutAt(getState()) === began
}
