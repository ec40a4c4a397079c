import { type RootState } from '../store/rootReducer'
import { selectLoggedOutAt } from '../store/slices/auth'

/**
 * Call it before a request, and the returned function after it. That function returns false if the session has ended in the
 * meantime. The response must be dropped then: it belongs to somebody who has logged out, and another person may be logged in.
 */
export const sessionCheck = (getState: () => RootState) => {
  const loggedOutAt = selectLoggedOutAt(getState())
  return () => selectLoggedOutAt(getState()) === loggedOutAt
}
