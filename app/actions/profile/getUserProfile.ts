import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { gql } from '@zelto/utils/graphql'
import { intlFormatMessage } from '@zelto/utils/messages'
import { wait } from '@zelto/utils/wait'
import { type PatientUser } from '@zelto/wire/patientUser'
import { graphqlClient } from '../../api/graphqlClient'
import { setUser } from '../../storage/encryptedItems'
import { type AsyncAction } from '../../store/actions'
import {
  getUserProfileFailure,
  getUserProfileRequest,
  getUserProfileSuccessGQL,
} from '../../store/creators/user'
import { load } from '../load'
import { errorHandler, loginErrorHandler } from '../statusHandlers'

const RESET_RETRY_MS = 2000

export const FETCH_PATIENT_USER = gql`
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

const resetStore = async () => {
  try {
    await graphqlClient.resetStore()
  } catch {
    await wait(RESET_RETRY_MS)
    await graphqlClient.resetStore()
  }
}

/** Loads the person's profile. Without `resetCache` it may come from the cache of the GraphQL client. */
export const getUserProfile = (showAlert = true, resetCache = false) =>
  load({
    request: getUserProfileRequest,
    run: async () => {
      if (resetCache) await resetStore()
      const answer = await graphqlClient.query<{ patientUser: PatientUser | null }>({
        query: FETCH_PATIENT_USER,
        errorPolicy: 'all',
      })
      // GraphQL errors may come together with a profile. After any other error there is no data.
      if (answer.error && !CombinedGraphQLErrors.is(answer.error)) throw answer.error
      return answer
    },
    success:
      ({ data, error }): AsyncAction =>
      dispatch => {
        if (data?.patientUser) {
          setUser(data.patientUser.userId)
          dispatch(getUserProfileSuccessGQL(data.patientUser))
        }
        if (error) captureException(error)
        if (error || !data?.patientUser)
          dispatch(getUserProfileFailure(intlFormatMessage(messages.profileNotLoaded)))
      },
    failure: getUserProfileFailure,
    defaultText: messages.profileNotLoaded,
    showsAlert: showAlert,
    handleStatus: showAlert ? errorHandler : loginErrorHandler,
  })
