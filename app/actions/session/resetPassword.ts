import { messages } from '@zelto/translations/messages'
import { type ResetPasswordAnswer, type ResetPasswordRequest } from '@zelto/wire/account'
import { RESET_PASSWORD_API_ENDPOINT } from '../../api/endpoints'
import { post } from '../../api/httpClient'
import { type AsyncAction } from '../../store/actions'
import {
  resetPasswordFailure,
  resetPasswordRequest,
  resetPasswordSuccess,
  setAuthPassword,
} from '../../store/creators/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { handlePasswordError } from './passwordLinkErrors'

/**
 * Sets a new password with the link from the e-mail that `forgotPassword` has requested, and fills it into the login form.
 * Returns whether it has worked; if not, an alert and the form tell why.
 */
export const resetPassword =
  (form: ResetPasswordRequest): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(resetPasswordRequest())
    try {
      const response: Partial<ResetPasswordAnswer> | undefined = await post(
        selectWebsiteURL(getState()),
        RESET_PASSWORD_API_ENDPOINT,
        form,
      )
      dispatch(resetPasswordSuccess(response?.message))
      dispatch(setAuthPassword(form.new_password))
      return true
    } catch (thrown) {
      await dispatch(
        handlePasswordError({
          thrown,
          token: form.reset_token,
          defaultText: messages.passwordNotReset,
          setError: resetPasswordFailure,
        }),
      )
      return false
    }
  }
