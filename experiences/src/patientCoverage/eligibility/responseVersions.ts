import { type DocumentNode, gql } from '@zelto/utils/graphql'

/**
 * Loads only the versions of a patient's eligibility responses, to find out whether there are new ones. The editor does this
 * every few seconds. Parsing a long list of whole responses each time would make the page stutter while staff type.
 */
export const GET_RESPONSE_VERSIONS: DocumentNode = gql`
  query GetEligibilityResponses($patientId: ID!) {
    eligibilityResponses(patientId: $patientId) {
      meta {
        versionId {
          value
        }
      }
    }
  }
`
