import { messages } from '@zelto/translations/messages'
import { gql } from '@zelto/utils/graphql'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type PatientUser } from '@zelto/wire/patientUser'
import { errorStatus, reportProgramError } from '../../api/apiError'
import { VERIFY_PHONE_ENDPOINT } from '../../api/endpoints'
import { graphqlClient } from '../../api/graphqlClient'
import { type AsyncAction } from '../../store/actions'
import { alertSuccess } from '../../store/creators/alerts'
import { load } from '../load'
import { sessionCheck } from '../sessionCheck'
import { dialogErrorHandler } from '../statusHandlers'
import { reloadUserProfile } from './getUserProfile'

const FETCH_PENDING_PHONE = gql`
  query FetchPendingPhone {
    patientUser {
      pendingPhone
    }
  }
`

/** Whether the profile says that the person has no unconfirmed phone number. Returns false if it can't be read. */
const isPhoneConfirmed = async () => {
  try {
    const { data } = await graphqlClient.query<{ patientUser: Pick<PatientUser, 'pendingPhone'> | null }>({
      query: FETCH_PENDING_PHONE,
      fetchPolicy: 'no-cache',
    })
    return !!data?.patientUser && !data.patientUser.pendingPhone
  } catch (thrown) {
    reportProgramError(thrown)
    return false
  }
}

/**
 * Confirms the person's new phone number. The token comes from the link that the back end has sent to that number. Shows an
 * alert with the result, and returns whether it has worked.
 */
export const verifyPhoneToken =
  (token: string): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    return dispatch(
      load({
        run: async api => {
          try {
            await api.get(`${VERIFY_PHONE_ENDPOINT}/${encodeURIComponent(token)}`)
          } catch (failure) {
            // The back end may respond with a web page, because browsers open the same link. `api.get` can't read that and
            // throws an error without a status, although the number may be confirmed now. So the profile decides.
            const isRefused = !!errorStatus(failure)
            if (isRefused || !isSameSession() || !(await isPhoneConfirmed())) throw failure
          }
        },
        success: (): AsyncAction => () => {
          dispatch(alertSuccess(intlFormatMessage(messages.phoneVerified)))
          // In the cached profile, the number is still unconfirmed.
          void dispatch(reloadUserProfile({ showAlert: true }))
        },
        defaultText: messages.phoneNotVerified,
        showsAlert: true,
        // Logs the person out if their session has ended.
        handleStatus: dialogErrorHandler,
      }),
    )
  }
