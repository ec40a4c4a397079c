import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { errorStatus } from '../../api/apiError'
import { VERIFY_PHONE_ENDPOINT } from '../../api/endpoints'
import { type AsyncAction } from '../../store/actions'
import { alertSuccess } from '../../store/creators/alerts'
import { FetchingStatus } from '../../store/fetchingStatus'
import { selectUser } from '../../store/slices/user'
import { load } from '../load'
import { sendErrorHandler } from '../statusHandlers'
import { getUserProfile } from './getUserProfile'

/** Whether the profile, as it is stored now, has no number that waits for its confirmation. */
const hasNoPendingPhone: AsyncAction<Promise<boolean>> = async (dispatch, getState) => {
  await dispatch(getUserProfile(false, true))
  const { fetchStatus, pendingPhone } = selectUser(getState())
  return fetchStatus === FetchingStatus.LOADED && !pendingPhone
}

/** Confirms a new phone number with the token of the link that was sent to it. */
export const verifyPhoneToken =
  (token: string): AsyncAction<Promise<boolean>> =>
  dispatch =>
    dispatch(
      load({
        run: async api => {
          try {
            await api.get(`${VERIFY_PHONE_ENDPOINT}/${encodeURIComponent(token)}`)
          } catch (failure) {
            // The link is also for browsers, so a web page may come although it has worked.
            if (errorStatus(failure) || !(await dispatch(hasNoPendingPhone))) throw failure
          }
        },
        success: (): AsyncAction => () => {
          dispatch(alertSuccess(intlFormatMessage(messages.phoneVerified)))
          // The cached profile still has the number as unconfirmed.
          void dispatch(getUserProfile(true, true))
        },
        defaultText: messages.phoneNotVerified,
        showsAlert: true,
        handleStatus: sendErrorHandler,
      }),
    )
