import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { shareDraftsWithPatient } from '../../storage/drafts'
import { setUser } from '../../storage/encryptedItems'
import { type AsyncAction } from '../../store/actions'
import {
  getUserProfileFailure,
  getUserProfileRequest,
  getUserProfileSuccessGQL,
} from '../../store/creators/user'
import { selectAccountType } from '../../store/slices/user'
import { load } from '../load'
import { errorHandler, loginErrorHandler } from '../statusHandlers'
import { becomePatient } from './becomePatient'
import { queryLatestProfile } from './queryLatestProfile'
import { usableProfile } from './usableProfile'

/**
 * Loads the person's profile into the store. Without `resetCache`, it may come from the cache of the GraphQL client.
 *
 * The store's `fetchStatus` tells whether that has worked. The promise resolves to whether the back end has responded, even if
 * the response has no `usableProfile`.
 */
export const getUserProfile = (showAlert = true, resetCache = false) =>
  load({
    request: getUserProfileRequest,
    run: async () => {
      const response = await queryLatestProfile({ resetCache })
      // GraphQL errors may come together with a profile. After any other error there is no data.
      if (response.error && !CombinedGraphQLErrors.is(response.error)) throw response.error
      return response
    },
    success:
      (response): AsyncAction =>
      (dispatch, getState) => {
        if (response.error) captureException(response.error)
        const profile = usableProfile(response, getState())
        if (!profile) {
          dispatch(getUserProfileFailure(intlFormatMessage(messages.profileNotLoaded)))
          return
        }
        // An applicant's profile is only usable if it has a care plan. Their treatment has begun then, so they are a patient now.
        if (selectAccountType(getState()) === 'applicant') void dispatch(becomePatient())
        const { userId, zeltoId } = profile
        setUser(userId)
        shareDraftsWithPatient(zeltoId, userId)
        dispatch(getUserProfileSuccessGQL(profile))
      },
    failure: getUserProfileFailure,
    defaultText: messages.profileNotLoaded,
    showsAlert: showAlert,
    handleStatus: showAlert ? errorHandler : loginErrorHandler,
  })

/** Loads the profile from the back end, even if it is cached. */
export const reloadUserProfile = ({ showAlert }: { showAlert: boolean }) =>
  getUserProfile(showAlert, /* resetCache */ true)
