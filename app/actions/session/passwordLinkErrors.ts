// Errors of the links with which people set a password. They come by e-mail, to activate an account or after "Forgot Password",
// and each works once.
//
// If the response to a new password gets lost, the back end may have set it all the same. Another try would then be refused,
// because the link is used up. So the person is told to try the new password at the login.

import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { errorStatus, errorText, reportProgramError } from '../../api/apiError'
import { isOffline } from '../../api/isOffline'
import { SUPPORT_EMAIL } from '../../settings'
import { type AsyncAction, type StoreAction } from '../../store/actions'
import { alertErrorOrOfflineMessage as showErrorAlert } from '../alerts'
import { dialogErrorHandler } from '../statusHandlers'

/** The HTTP status with which the back end refuses a link that was used before. */
export const LINK_USED_UP = 410

/** The tokens of the links for which the response to a new password got lost. */
const tokensWithLostResponse = new Set<string>()

/** Whether the back end may have set the password although the request has failed. */
const isResponseLost = (thrown: unknown) => {
  const status = errorStatus(thrown)
  if (status) return status >= 500
  // A failed request throws a plain record (`ApiErrorRecord`). An `Error` comes from the app's own code.
  return !(thrown instanceof Error)
}

const mayPasswordBeSet = async (token: string, status: number | undefined) => {
  if (!tokensWithLostResponse.has(token)) return false
  // The earlier request, whose response got lost, has used the link.
  if (status) return status === LINK_USED_UP
  // Offline, the request has most likely not reached the back end, and the person couldn't log in anyway.
  return !(await isOffline())
}

/** The text to show if a request with such a link has failed. `defaultText` is for errors without a text of the server. */
export const linkErrorText = async (thrown: unknown, token: string, defaultText: MessageDescriptor) =>
  (await mayPasswordBeSet(token, errorStatus(thrown)))
    ? intlFormatMessage(messages.passwordMaybeSet)
    : errorText(thrown, intlFormatMessage(defaultText, { supportEmail: SUPPORT_EMAIL }))

interface PasswordError {
  thrown: unknown
  token: string
  defaultText: MessageDescriptor
  /** Stores the text that the form shows. */
  setError: (text: string) => StoreAction
}

/** Handles a request for a new password that has failed: shows an alert, and the same text in the form. */
export const handlePasswordError =
  ({ thrown, token, defaultText, setError }: PasswordError): AsyncAction<Promise<void>> =>
  async dispatch => {
    reportProgramError(thrown)
    if (isResponseLost(thrown)) tokensWithLostResponse.add(token)
    const text = await linkErrorText(thrown, token, defaultText)

    // For a 401 or 429, `dialogErrorHandler` logs out and shows an alert that says why. The logout empties the store at once. So
    // it removes the first alert, and the text for the form has to be stored after it. Cleaning up the phone may then take
    // seconds, for which the form doesn't wait.
    await dispatch(showErrorAlert(text))
    void dispatch(dialogErrorHandler(errorStatus(thrown)))
    dispatch(setError(text))
  }
