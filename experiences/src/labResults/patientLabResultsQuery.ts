/*
 * Asks for one patient's gender name and sex assigned at birth, by id.
 */
import { type DocumentNode, gql } from '@zelto/utils/graphql'

export const GET_PATIENT_GENDER_SEX_AT_BIRTH: DocumentNode = gql`
  query PatientGenderAndSexAtBirth($patientId: ID!) {
    patient(patientId: $patientId) {
      genderName
      sexAssignedAtBirth
    }
  }
`
