import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { VERIFY_PHONE_ENDPOINT } from '../../api/endpoints'
import { type AsyncAction } from '../../store/actions'
import { alertSuccess } from '../../store/creators/alerts'
import { load } from '../load'
import { sendErrorHandler } from '../statusHandlers'
import { getUserProfile } from './getUserProfile'

/** Confirms a new phone number with the token of the link that was sent to it. */
export const verifyPhoneToken = (token: string) =>
  load({
    run: api => api.get(`${VERIFY_PHONE_ENDPOINT}/${encodeURIComponent(token)}`),
    success: (): AsyncAction => dispatch => {
      dispatch(alertSuccess(intlFormatMessage(messages.phoneVerified)))
      // The cached profile still has the number as unconfirmed.
      void dispatch(getUserProfile(true, true))
    },
    defaultText: messages.phoneNotVerified,
    showsAlert: true,
    handleStatus: sendErrorHandler,
  })
