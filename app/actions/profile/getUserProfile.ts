import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { gql } from '@zelto/utils/graphql'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type PatientUser } from '@zelto/wire/patientUser'
import { graphqlClient } from '../../api/graphqlClient'
import { moveDraftsToPatient } from '../../storage/drafts'
import { setUser } from '../../storage/encryptedItems'
import { type AsyncAction } from '../../store/actions'
import {
  getUserProfileFailure,
  getUserProfileRequest,
  getUserProfileSuccessGQL,
} from '../../store/creators/user'
import { selectAccountType, selectUserId } from '../../store/slices/user'
import { load } from '../load'
import { errorHandler, loginErrorHandler } from '../statusHandlers'
import { becomePatient } from './becomePatient'

const FETCH_PATIENT_USER = gql`
  query FetchPatientUser {
    patientUser {
      userId
      zeltoId
      name
      nickname
      personalGoal
      primaryMobilePhone
      primaryEmail
      emergencyContact {
        relationship
        primaryMobilePhone
        fullName
        id
      }
      currentPlanDefinition {
        name {
          value
        }
      }
      timezone
      preferredLanguage
      billableCondition
      versionId
      daysOnZelto
      coach {
        fullName
        photoUrl
      }
      permanentCoachId
      adaptedOn
      participantSubtype
      participantType
      participantFeatures
      pendingPhone
      registeredOn
      hasCompletedZeltoBasics
      hasZeltoMeterDevice
      photoUrl
    }
  }
`

/** How many edits have ended. A profile that was asked for before the last one may lack what that has changed. */
let editCount = 0
export const endEdit = () => void editCount++

const ask = async (resetCache: boolean) => {
  // Resetting the whole client would make the queries fail that are under way.
  if (resetCache) await graphqlClient.cache.reset()
  return graphqlClient.query<{ patientUser: PatientUser | null }>({
    query: FETCH_PATIENT_USER,
    errorPolicy: 'all',
    // Otherwise a load that began earlier would give its answer to this one, too.
    context: { queryDeduplication: !resetCache },
  })
}

/** Loads the person's profile. Without `resetCache` it may come from the cache of the GraphQL client. */
export const getUserProfile = (showAlert = true, resetCache = false) =>
  load({
    request: getUserProfileRequest,
    run: async () => {
      let edits = editCount
      let answer = await ask(resetCache)
      while (edits !== editCount) {
        edits = editCount
        answer = await ask(true)
      }
      // GraphQL errors may come together with a profile. After any other error there is no data.
      if (answer.error && !CombinedGraphQLErrors.is(answer.error)) throw answer.error
      return answer
    },
    success:
      ({ data, error }): AsyncAction =>
      (dispatch, getState) => {
        const isApplicant = selectAccountType(getState()) === 'applicant'
        const answered = data?.patientUser
        // The login has told this id, too.
        const found = answered && { ...answered, userId: answered.userId || selectUserId(getState())! }
        const hasPlan = !!found?.currentPlanDefinition?.name?.value
        // Of an applicant there may be a record without a plan. And what couldn't be read hasn't gone: without a plan a patient
        // has no tabs, and without an id their readings are kept for nobody.
        const isGap = error ? !(hasPlan && found?.userId && found.zeltoId) : isApplicant && !hasPlan
        const profile = isGap ? null : found
        if (profile) {
          // The back end has made this one a patient, and the app hasn't heard of it.
          if (isApplicant) void dispatch(becomePatient())
          const { userId, zeltoId } = profile
          setUser(userId)
          moveDraftsToPatient(zeltoId, userId)
          dispatch(getUserProfileSuccessGQL(profile))
        }
        if (error) captureException(error)
        if (!profile) dispatch(getUserProfileFailure(intlFormatMessage(messages.profileNotLoaded)))
      },
    failure: getUserProfileFailure,
    defaultText: messages.profileNotLoaded,
    showsAlert: showAlert,
    handleStatus: showAlert ? errorHandler : loginErrorHandler,
  })
