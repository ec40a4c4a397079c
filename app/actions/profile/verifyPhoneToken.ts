import { messages } from '@zelto/translations/messages'
import { gql } from '@zelto/utils/graphql'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type PatientUser } from '@zelto/wire/patientUser'
import { errorStatus } from '../../api/apiError'
import { VERIFY_PHONE_ENDPOINT } from '../../api/endpoints'
import { graphqlClient } from '../../api/graphqlClient'
import { type AsyncAction } from '../../store/actions'
import { alertSuccess } from '../../store/creators/alerts'
import { load } from '../load'
import { sendErrorHandler } from '../statusHandlers'
import { getUserProfile } from './getUserProfile'

const FETCH_PENDING_PHONE = gql`
  query FetchPendingPhone {
    patientUser {
      pendingPhone
    }
  }
`

/** Whether the back end says that no number waits for its confirmation. After any error nobody knows. */
const hasNoPendingPhone = async () => {
  try {
    const { data } = await graphqlClient.query<{ patientUser: Pick<PatientUser, 'pendingPhone'> | null }>({
      query: FETCH_PENDING_PHONE,
      fetchPolicy: 'no-cache',
    })
    return !!data?.patientUser && !data.patientUser.pendingPhone
  } catch {
    return false
  }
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
            if (errorStatus(failure) || !(await hasNoPendingPhone())) throw failure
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
