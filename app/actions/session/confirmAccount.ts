import { messages } from '@zelto/translations/messages'
import { type ActivationAnswer, type ActivationRequest } from '@zelto/wire/account'
import { errorStatus, reportProgramError } from '../../api/apiError'
import { CONFIRM_ACCOUNT_API_ENDPOINT } from '../../api/endpoints'
import { get, post } from '../../api/httpClient'
import { type AsyncAction } from '../../store/actions'
import {
  activateAccountFailure,
  activateAccountRequest,
  activateAccountSuccess,
  validateTokenFailure,
  validateTokenRequest,
  validateTokenSuccess,
} from '../../store/creators/auth'
import { selectAutoLoginStatus } from '../../store/slices/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { alertErrorOrOfflineMessage as showErrorAlert } from '../alerts'
import { dialogErrorHandler } from '../statusHandlers'
import { handlePasswordError, LINK_USED_UP, linkErrorText } from './passwordLinkErrors'

/** The token comes from a link, and may contain anything. Encoding keeps it from changing the rest of the path. */
const pathOf = (token: string) => {
  // URL parsers would still resolve "." and "..", and an empty token would lead to another address.
  if (/^\.{0,2}$/.test(token)) throw new Error('The link that confirms an account holds no token')
  return `${CONFIRM_ACCOUNT_API_ENDPOINT}/${encodeURIComponent(token)}`
}

/**
 * Checks the link with which a person activates a new account. Returns whether it can still be used, or undefined if the check
 * has failed. The Login screen tells what is wrong, and so does an alert, unless the app logs in by itself.
 */
export const validateAccountConfirmationToken =
  (token: string): AsyncAction<Promise<boolean | undefined>> =>
  async (dispatch, getState) => {
    dispatch(validateTokenRequest())
    try {
      await get(selectWebsiteURL(getState()), pathOf(token))
      dispatch(validateTokenSuccess(true))
      return true
    } catch (thrown) {
      reportProgramError(thrown)
      const status = errorStatus(thrown)
      const text = await linkErrorText(thrown, token, messages.accountNotConfirmed)

      // For a used link the check itself has worked: its result is "invalid". The text still has to be shown, as for a failure.
      const isUsedUp = status === LINK_USED_UP
      if (isUsedUp) dispatch(validateTokenSuccess(false))

      // Many open the app by the link in the invitation, long after it was used. An alert would then cover Today. If the automatic
      // login fails, Login shows the text.
      const isAutoLogin = ['LOADING', 'COMPLETE'].includes(selectAutoLoginStatus(getState()))

      // Called before the text is stored: for a 401 or 429 it logs out, which empties the store at once. Its own alert, which
      // says why, follows after the one below.
      if (!isAutoLogin) void dispatch(dialogErrorHandler(status))
      dispatch(validateTokenFailure(text))
      if (!isAutoLogin) await dispatch(showErrorAlert(text))
      return isUsedUp ? false : undefined
    }
  }

/**
 * Activates a new account with the password of the form. Returns the account's e-mail address, or undefined if that has failed.
 */
export const activateAccount =
  (form: ActivationRequest): AsyncAction<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    dispatch(activateAccountRequest())
    try {
      const response: Partial<ActivationAnswer> | undefined = await post(
        selectWebsiteURL(getState()),
        pathOf(form.token),
        form,
      )
      const email = response?.message?.email
      if (!email) throw new Error('The answer to the activation holds no address')
      dispatch(activateAccountSuccess())
      return email
    } catch (thrown) {
      await dispatch(
        handlePasswordError({
          thrown,
          token: form.token,
          defaultText: messages.accountNotActivated,
          setError: activateAccountFailure,
        }),
      )
      return undefined
    }
  }
