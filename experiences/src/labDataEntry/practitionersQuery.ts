import { type DocumentNode, gql } from '@zelto/utils/graphql'
import { LAB_FACILITY_TYPES } from '../portalSettings'

/** Loads the physicians who may have ordered tests, and the laboratories. */
export const GET_PRACTITIONERS_AND_ORGANIZATIONS: DocumentNode = gql`
  query FetchPractitionersAndOrganizations {
    practitioners {
      active
      firstName
      lastName
      id
      identifier {
        value
        system
      }
    }
    organizations(typeSystem: "${LAB_FACILITY_TYPES}", typeValue: "DiagnosticLaboratories") {
      id
      name
    }
  }
`
