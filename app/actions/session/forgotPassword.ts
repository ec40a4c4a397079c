import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { validateEmail } from '@zelto/utils/validation'
import { type ForgotPasswordRequest } from '@zelto/wire/account'
import { errorText, reportProgramError } from '../../api/apiError'
import { FORGOT_PASSWORD_API_ENDPOINT } from '../../api/endpoints'
import { post } from '../../api/httpClient'
import { type AsyncAction } from '../../store/actions'
import { alertSuccess } from '../../store/creators/alerts'
// The forms for a forgotten and for a new password share their progress in the store, but each has its own error text. So
// `hideProgress` doesn't clear the text of this form.
import {
  clearResetPassword as hideProgress,
  forgotPasswordFailure,
  forgotPasswordSuccess,
  resetPasswordRequest as showProgress,
} from '../../store/creators/auth'
import { selectWebsiteURL } from '../../store/slices/config'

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

    dispatch(showProgress())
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
      dispatch(hideProgress())
    }
  }
