import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type PatientUser } from '@zelto/wire/patientUser'
import { shareDraftsWithPatient } from '../../storage/drafts'
import { setUser } from '../../storage/encryptedItems'
import { type AsyncAction } from '../../store/actions'
import {
  getUserProfileFailure,
  getUserProfileRequest,
  getUserProfileSuccessGQL,
} from '../../store/creators/user'
import { type RootState } from '../../store/rootReducer'
import { selectAccountType, selectUserId } from '../../store/slices/user'
import { load } from '../load'
import { errorHandler, loginErrorHandler } from '../statusHandlers'
import { becomePatient } from './becomePatient'
import { type ProfileResponse, queryLatestProfile } from './queryLatestProfile'

/**
 * Returns the profile of a response, or undefined if the app can't use it:
 *
 * - For an applicant, it needs a care plan. The back end may have a profile before the treatment begins.
 * - If the response also has GraphQL errors, a missing field may only be unreadable. So the profile needs a care plan, without
 *   which patients have no tabs, and both ids, without which the app couldn't store anything for the person.
 */
const usableProfile = ({ data, error }: ProfileResponse, state: RootState): PatientUser | undefined => {
  const loaded = data?.patientUser
  if (!loaded) return undefined
  // If the response lacks the user id, the store may have it from the login.
  const profile = { ...loaded, userId: loaded.userId || selectUserId(state)! }
  const hasPlan = !!profile.currentPlanDefinition?.name?.value

  if (error) return hasPlan && profile.userId && profile.zeltoId ? profile : undefined
  const isApplicant = selectAccountType(state) === 'applicant'
  return hasPlan || !isApplicant ? profile : undefined
}

/**
 * Loads the person's profile into the store. An applicant whose profile has a care plan becomes a patient. Without
 * `resetCache`, the profile may come from the cache of the GraphQL client.
 *
 * Resolves to false if the request has failed. True only means that the back end has responded, and not that the store has a new
 * profile: the response may lack a usable one (`usableProfile`). To find out, check `fetchStatus` in the store, which is "error"
 * after either failure.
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
