/*
 * Asks for one user by id, with the fields from which the patient header's texts and chips are
 * made. `start` and `end` limit only the weight observations, so the BMI rests on the latest
 * weight within that range, and is "N/A" if there is none.
 */
import { type DocumentNode, gql } from '@zelto/utils/graphql'

/**
 * The flags arrive with every status, and `getFlagChips` drops the inactive ones by `status`. The
 * `id` of each team member matters too: `getCareTeamText` compares them to tell whether somebody
 * else is covering.
 */
export const GET_PATIENT_DETAILS_AND_FLAGS: DocumentNode = gql`
  query PatientDetailsAndFlags($id: ID!, $start: String!, $end: String!) {
    user(id: $id) {
      id
      adaptedOn
      firstName
      nickname
      lastName
      timezone
      heightIn
      photoUrl
      registeredOn
      weightObservations(start: $start, end: $end) {
        effective
        value {
          value
        }
      }
      personalGoal
      primaryWhy
      subtype
      coveringProvider {
        id
        photoUrl
        fullname
      }
      coveringCoach {
        id
        photoUrl
        fullname
      }
      provider {
        id
        photoUrl
        fullname
      }
      coach {
        id
        photoUrl
        fullname
      }
      flags {
        id
        status
        code {
          text
        }
      }
      billableCondition {
        code {
          text
        }
      }
      currentPlanDefinition {
        title {
          value
        }
      }
      preferredLanguage {
        language {
          coding {
            display
            code
          }
        }
      }
      address {
        use
        type
        street1
        street2
        city
        state
        zip
      }
    }
  }
`
