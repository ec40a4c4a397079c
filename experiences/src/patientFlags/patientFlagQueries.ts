/*
 * Reads a patient's flags and changes them: the load supplies the `zeltoId` that creating a flag
 * needs, and the `id` and `versionId` that dismissing one needs.
 */
import { type DocumentNode, gql } from '@zelto/utils/graphql'

export const GET_PATIENT_FLAGS: DocumentNode = gql`
  query PatientDetailsAndFlags($userId: ID!) {
    user(id: $userId) {
      zeltoId
      flags {
        id
        status
        code {
          text
        }
        meta {
          versionId
        }
      }
    }
  }
`

export const CREATE_PATIENT_FLAG: DocumentNode = gql`
  mutation CreatePatientFlag($zeltoId: String!, $codeText: String!) {
    createPatientFlag(zeltoId: $zeltoId, codeText: $codeText) {
      flagId
      versionId
    }
  }
`

/**
 * Dismissing sets a status and deletes nothing, so readers must filter by `status`.
 */
export const DISMISS_PATIENT_FLAG: DocumentNode = gql`
  mutation DismissPatientFlag($flagId: String!, $versionId: String!) {
    updateFlagStatus(flagId: $flagId, status: "inactive", versionId: $versionId) {
      ok
    }
  }
`
