import { errorStatus, errorText } from '../../api/apiError'
import { CONFIRM_ACCOUNT_API_ENDPOINT } from '../../api/endpoints'
import { get, post } from '../../api/httpClient'
import { SUPPORT_EMAIL } from '../../settings'
import { type AsyncAction } from '../../store/actions'
import {
  activateAccountFailure,
  activateAccountRequest,
  activateAccountSuccess,
  validateTokenFailure,
  validateTokenRequest,
  validateTokenSuccess,
} from '../../store/creators/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { alertErrorOrOfflineMessage } from '../alerts'
import { errorHandler } from '../statusHandlers'

export interface ActivationForm {
  token: string
  tos_account: boolean
  tos_text: string
  pwd: string
  pwd_verify: string
}

const LINK_IS_USED_UP = 410

/** The token comes with a link from outside: whatever it holds, it stays one part of the path. */
const pathOf = (token: string) => {
  // Dots alone would lead up the path, however they are written.
  if (/^\.{0,2}$/.test(token)) throw new Error()
  return `${CONFIRM_ACCOUNT_API_ENDPOINT}/${encodeURIComponent(token)}`
}

/** Whether the link that confirms a new account still holds. */
export const validateAccountConfirmationToken =
  (token: string): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(validateTokenRequest())
    try {
      await get(selectWebsiteURL(getState()), pathOf(token))
      dispatch(validateTokenSuccess(true))
      return true
    } catch (thrown) {
      const status = errorStatus(thrown)
      const text = errorText(
        thrown,
        'There was an error confirming your account. The account confirmation link may be invalid or expired.',
      )
      if (status === LINK_IS_USED_UP) dispatch(validateTokenSuccess(false))
      void dispatch(errorHandler(status))
      dispatch(validateTokenFailure(text))
      await dispatch(alertErrorOrOfflineMessage(text))
      return false
    }
  }

/** Makes the account a working one. Gives its e-mail address, or nothing when that failed. */
export const activateAccount =
  (form: ActivationForm): AsyncAction<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    dispatch(activateAccountRequest())
    try {
      const answer: { message?: { email?: string } } | undefined = await post(
        selectWebsiteURL(getState()),
        pathOf(form.token),
        form,
      )
      const email = answer?.message?.email
      if (!email) throw new Error()
      dispatch(activateAccountSuccess())
      return email
    } catch (thrown) {
      const text = errorText(
        thrown,
        `There was an issue activating your account. Please try again, and if this continues, contact us at ${SUPPORT_EMAIL}.`,
      )
      await dispatch(alertErrorOrOfflineMessage(text))
      void dispatch(errorHandler(errorStatus(thrown)))
      dispatch(activateAccountFailure(text))
      return undefined
    }
  }
