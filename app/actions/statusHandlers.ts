import { alert } from '@zelto/platform/dialogs'
import { type AsyncAction } from '../store/actions'
import { alertError } from '../store/creators/alerts'
import { logout } from './session/logout'

// What a refused call leads to beyond its own message. Each takes the status of a failure, and none does nothing.

export const LOGIN_RATE_LIMIT_ERROR =
  'Too many login attempts detected. For your security we ask that you try again in 5 minutes.'

const ENDINGS: Partial<Record<number, string>> = {
  401: 'Your session is invalid or has expired. Please login again.',
  429: LOGIN_RATE_LIMIT_ERROR,
}

const DIALOG_TITLES: Partial<Record<number, string>> = {
  400: 'Bad Request',
  409: 'Bad Request',
  500: "Something's wrong here...",
}

/** Ends a session that the back end no longer accepts. */
export const loginErrorHandler =
  (status?: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    const text = ENDINGS[status ?? 0]
    if (!text) return
    await dispatch(logout())
    dispatch(alertError(text))
  }

export const apiErrorHandler =
  (status?: number): AsyncAction<Promise<void>> =>
  async () => {
    const title = DIALOG_TITLES[status ?? 0]
    if (title)
      alert(
        title,
        "We couldn't handle your request. If this problem persists, please contact support or try upgrading your app to the latest version.",
        [{ text: 'OK' }],
      )
  }

export const errorHandler =
  (status?: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    await dispatch(loginErrorHandler(status))
    await dispatch(apiErrorHandler(status))
  }
