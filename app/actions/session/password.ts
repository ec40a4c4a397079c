import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { validateEmail } from '@zelto/utils/validation'
import {
  type ForgotPasswordRequest,
  type ResetPasswordAnswer,
  type ResetPasswordRequest,
} from '@zelto/wire/account'
import { errorText, reportProgramError } from '../../api/apiError'
import { FORGOT_PASSWORD_API_ENDPOINT, RESET_PASSWORD_API_ENDPOINT } from '../../api/endpoints'
import { post } from '../../api/httpClient'
import { type AsyncAction } from '../../store/actions'
import { alertSuccess } from '../../store/creators/alerts'
import {
  clearResetPassword,
  forgotPasswordFailure,
  forgotPasswordSuccess,
  resetPasswordFailure,
  resetPasswordRequest,
  resetPasswordSuccess,
  setAuthPassword,
} from '../../store/creators/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { handlePasswordError } from './passwordLinkErrors'

/**
 * Requests an e-mail with a link for setting a new password. If that fails, the store has the text that the form shows
 * (`selectForgotPasswordError`), and the promise rejects: with the server's own text, or with undefined if there is none.
 */
export const forgotPassword =
  (email: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (!validateEmail(email)) {
      dispatch(forgotPasswordFailure(intlFormatMessage(messages.enterValidEmail)))
      return Promise.reject()
    }

    // The form shows the progress of this request as that of `resetPassword`. `clearResetPassword` ends the progress, and leaves
    // the error of `forgotPasswordFailure` as it is.
    dispatch(resetPasswordRequest())
    try {
      const body: ForgotPasswordRequest = { email }
      await post(selectWebsiteURL(getState()), FORGOT_PASSWORD_API_ENDPOINT, body)
      dispatch(forgotPasswordSuccess())
      dispatch(alertSuccess(intlFormatMessage(messages.passwordResetSent)))
    } catch (thrown) {
      reportProgramError(thrown)
      const serverText = errorText(thrown, '') || undefined
      dispatch(forgotPasswordFailure(serverText ?? intlFormatMessage(messages.passwordResetNotSent)))
      throw serverText
    } finally {
      dispatch(clearResetPassword())
    }
  }

/**
 * Sets a new password with the link from that e-mail, and fills it into the login form. Returns whether it has worked; if not, an
 * alert and the form tell why.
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
