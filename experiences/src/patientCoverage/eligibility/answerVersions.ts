import { type DocumentNode, gql } from '@zelto/utils/graphql'

/**
 * Asks only which answers there are. The wait does so again and again: reading a thousand whole answers each time would hold
 * up whoever types.
 */
export const ANSWER_VERSIONS: DocumentNode = gql`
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
