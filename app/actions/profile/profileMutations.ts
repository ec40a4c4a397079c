// The GraphQL mutations by which people edit their profile.

import { gql } from '@zelto/utils/graphql'

/**
 * The `versionId` sent is that of the profile on which the edit is based, and the back end refuses
 * an outdated one. The response must select `versionId` again, because the next edit in the queue
 * needs the version that this one has created.
 */
export const UPDATE_PHONE = gql`
  mutation UpdatePatientProfilePhone($zeltoId: String!, $versionId: String!, $primaryMobilePhone: String) {
    updatePatientProfile(zeltoId: $zeltoId, versionId: $versionId, primaryMobilePhone: $primaryMobilePhone) {
      patientUser {
        zeltoId
        primaryMobilePhone
        versionId
      }
    }
  }
`

/**
 * The variable is called `goal`, but the argument and the returned field are `personalGoal`.
 */
export const UPDATE_GOAL = gql`
  mutation UpdatePatientProfileGoal($zeltoId: String!, $versionId: String!, $goal: String) {
    updatePatientProfile(zeltoId: $zeltoId, versionId: $versionId, personalGoal: $goal) {
      patientUser {
        zeltoId
        personalGoal
        versionId
      }
    }
  }
`

/**
 * `$nickname` is nullable: by the rules of GraphQL, a variable that is left out omits the
 * argument, whereas null is sent as null.
 */
export const UPDATE_NICKNAME = gql`
  mutation UpdatePatientProfile($zeltoId: String!, $versionId: String!, $nickname: String) {
    updatePatientProfile(zeltoId: $zeltoId, versionId: $versionId, nickname: $nickname) {
      patientUser {
        zeltoId
        nickname
        versionId
      }
    }
  }
`

export const UPDATE_TIMEZONE = gql`
  mutation UpdatePatientProfile($zeltoId: String!, $versionId: String!, $timezone: String) {
    updatePatientProfile(zeltoId: $zeltoId, versionId: $versionId, timezone: $timezone) {
      patientUser {
        zeltoId
        timezone
        versionId
      }
    }
  }
`

/**
 * `saveProfileEdit` passes the returned `preferredLanguage` to the store before it formats its
 * alert.
 */
export const UPDATE_LANGUAGE = gql`
  mutation UpdatePatientProfile($zeltoId: String!, $versionId: String!, $preferredLanguage: String) {
    updatePatientProfile(zeltoId: $zeltoId, versionId: $versionId, preferredLanguage: $preferredLanguage) {
      patientUser {
        zeltoId
        preferredLanguage
        versionId
      }
    }
  }
`

/**
 * This mutation takes no `versionId`, so the back end can't tell by it that the edit is outdated.
 * An edit that must not overwrite another device's change needs `hasConflict`, for which
 * `profileToEdit` loads the latest profile first. The response has the contact without the
 * `patientUser` around it.
 */
export const UPSERT_EMERGENCY_CONTACT = gql`
  mutation UpsertEmergencyContact(
    $id: ID
    $zeltoId: String!
    $relationship: String
    $primaryMobilePhone: String
    $fullName: String
  ) {
    upsertEmergencyContact(
      id: $id
      zeltoId: $zeltoId
      relationship: $relationship
      primaryMobilePhone: $primaryMobilePhone
      fullName: $fullName
    ) {
      emergencyContact {
        id
        relationship
        primaryMobilePhone
        fullName
      }
    }
  }
`

/** This query is never sent. It only describes the part of the cache that an edit of the contact writes. */
export const CACHED_EMERGENCY_CONTACT = gql`
  query UpdatePatientUserCache($zeltoId: String) {
    patientUser(zeltoId: $zeltoId) {
      zeltoId
      emergencyContact {
        id
        relationship
        primaryMobilePhone
        fullName
      }
    }
  }
`
