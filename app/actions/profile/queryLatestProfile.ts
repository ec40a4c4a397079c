import { gql } from '@zelto/utils/graphql'
import { type PatientUser } from '@zelto/wire/patientUser'
import { graphqlClient } from '../../api/graphqlClient'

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

/** How many edits of the profile have ended since the start of the app. */
let endedEdits = 0

/** To be called after each request that changes the profile, also if it has failed. `queryLatestProfile` then starts again. */
export const restartRunningProfileLoads = () => void endedEdits++

interface QueryOptions {
  /** Empties the cache of the GraphQL client first. Otherwise the profile may come from there. */
  resetCache: boolean
}

export type ProfileResponse = Awaited<ReturnType<typeof queryProfile>>

const queryProfile = async ({ resetCache }: QueryOptions) => {
  // Not `clearStore` or `resetStore` of the client: they make running queries fail.
  if (resetCache) await graphqlClient.cache.reset()
  return graphqlClient.query<{ patientUser: PatientUser | null }>({
    query: FETCH_PATIENT_USER,
    errorPolicy: 'all',
    // By default, the client would give this query the response to an identical one that is already running.
    context: { queryDeduplication: !resetCache },
  })
}

/**
 * Requests the person's profile. If an edit of it has ended in the meantime, the response may lack the change, and the request is
 * repeated.
 */
export const queryLatestProfile = async ({ resetCache }: QueryOptions): Promise<ProfileResponse> => {
  const endedBefore = endedEdits
  const response = await queryProfile({ resetCache })
  return endedEdits === endedBefore ? response : queryLatestProfile({ resetCache: true })
}
