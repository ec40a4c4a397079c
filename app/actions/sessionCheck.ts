import { type RootState } from '../store/rootReducer'
import { selectLoggedOutAt } from '../store/slices/auth'

/**
 * Call it before a request. The function that it gives tells afterwards whether the session is still the same: if not,
 * the answer belongs to somebody who has logged out, and must be dropped.
 */
export const sessionCheck = (getState: () => RootState) => {
  const loggedOutAt = selectLoggedOutAt(getState())
  return () => selectLoggedOutAt(getState()) === loggedOutAt
}
