import { type DocumentNode, gql } from '@zelto/utils/graphql'

/**
 * Asks only which responses there are. The editor does so every few seconds: reading a thousand whole ones each time would
 * hold up whoever types.
 */
export const RESPONSE_VERSIONS: DocumentNode = gql`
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
