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
  forgotPasswordFailure,
  forgotPasswordSuccess,
  resetPasswordFailure,
  resetPasswordRequest,
  resetPasswordSuccess,
  setAuthPassword,
} from '../../store/creators/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { handleFailure } from './handleFailure'

/** Requests the e-mail for setting a new password. Rejects with the server's text, if there is one. */
export const forgotPassword =
  (email: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (!validateEmail(email)) {
      dispatch(forgotPasswordFailure(intlFormatMessage(messages.enterValidEmail)))
      throw undefined
    }
    dispatch(resetPasswordRequest())
    const body: ForgotPasswordRequest = { email }
    try {
      await post(selectWebsiteURL(getState()), FORGOT_PASSWORD_API_ENDPOINT, body)
      dispatch(forgotPasswordSuccess())
      dispatch(alertSuccess(intlFormatMessage(messages.passwordResetSent)))
    } catch (thrown) {
      reportProgramError(thrown)
      dispatch(forgotPasswordFailure(errorText(thrown, intlFormatMessage(messages.passwordResetNotSent))))
      throw errorText(thrown, '') || undefined
    } finally {
      // Clears `isResettingPassword`, which both requests of this file share.
      dispatch(resetPasswordSuccess(undefined))
    }
  }

/** Sets the new password, and fills it into the login form. */
export const resetPassword =
  (form: ResetPasswordRequest): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(resetPasswordRequest())
    try {
      const answer: Partial<ResetPasswordAnswer> | undefined = await post(
        selectWebsiteURL(getState()),
        RESET_PASSWORD_API_ENDPOINT,
        form,
      )
      dispatch(resetPasswordSuccess(answer?.message))
      dispatch(setAuthPassword(form.new_password))
      return true
    } catch (thrown) {
      await dispatch(handleFailure(thrown, form.reset_token, messages.passwordNotReset, resetPasswordFailure))
      return false
    }
  }
