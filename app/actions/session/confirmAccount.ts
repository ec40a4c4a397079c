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
import { selectWebsiteURL } from '../../store/slices/config'
import { alertErrorOrOfflineMessage } from '../alerts'
import { sendErrorHandler } from '../statusHandlers'
import { handleFailure, LINK_IS_USED_UP, linkFailureText } from './handleFailure'

/** The token comes from a link and may hold anything. Encoded, it stays a single part of the path. */
const pathOf = (token: string) => {
  // URL parsers resolve "." and ".." even when they are encoded.
  if (/^\.{0,2}$/.test(token)) throw new Error('The link that confirms an account holds no token')
  return `${CONFIRM_ACCOUNT_API_ENDPOINT}/${encodeURIComponent(token)}`
}

/** Whether the link that confirms a new account is still valid; undefined if the request failed. */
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
      const text = await linkFailureText(thrown, token, messages.accountNotConfirmed)
      const isUsedUp = status === LINK_IS_USED_UP
      if (isUsedUp) dispatch(validateTokenSuccess(false))
      void dispatch(sendErrorHandler(status))
      dispatch(validateTokenFailure(text))
      await dispatch(alertErrorOrOfflineMessage(text))
      return isUsedUp ? false : undefined
    }
  }

/** Activates the account. Gives its e-mail address, or undefined if the request failed. */
export const activateAccount =
  (form: ActivationRequest): AsyncAction<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    dispatch(activateAccountRequest())
    try {
      const answer: Partial<ActivationAnswer> | undefined = await post(
        selectWebsiteURL(getState()),
        pathOf(form.token),
        form,
      )
      const email = answer?.message?.email
      if (!email) throw new Error('The answer to the activation holds no address')
      dispatch(activateAccountSuccess())
      return email
    } catch (thrown) {
      await dispatch(handleFailure(thrown, form.token, messages.accountNotActivated, activateAccountFailure))
      return undefined
    }
  }
