/*
 * Declares the documents that load and change a patient's records, and passes on the readers for
 * their results. Updates require the `versionId` of the record they change, so the record has to
 * be loaded first; creating a coverage needs none. Field lists shared through `queryFields` give a
 * stored record and its counterpart inside an eligibility response the same fields to compare.
 */
import { type DocumentNode, gql } from '@zelto/utils/graphql'
import { MEMBERSHIP_FIELDS, PERSON_FIELDS, VERSION_FIELDS } from '@zelto/utils/queryFields'

// The GraphQL queries and mutations of the coverage editor.

export const GET_COVERAGES: DocumentNode = gql`
  query GetCoverages($patientId: ID!) {
    coverages(patientId: $patientId) {
      ${MEMBERSHIP_FIELDS}
      payor { uri { value } display { value } }
      type { coding { system { value } code { value } version { value } } }
      order { value }
      meta { ${VERSION_FIELDS} }
    }
  }
`

export const GET_PATIENT: DocumentNode = gql`
  query GetPatient($patientId: ID!) {
    patient(patientId: $patientId) {
      ${PERSON_FIELDS}
      gender { value }
      meta { versionId { value } }
    }
  }
`

/**
 * The list may be null. `useResponses` takes that as an empty list at the first load, but as no
 * answer while it polls.
 */
export const GET_ELIGIBILITY_RESPONSES: DocumentNode = gql`
  query GetEligibilityResponses($patientId: ID!) {
    eligibilityResponses(patientId: $patientId) {
      id { value }
      outcome { coding { system { value } code { value } } }
      contained {
        coverage { ${MEMBERSHIP_FIELDS} }
        patient { ${PERSON_FIELDS} }
      }
      identifier { system { value } value { value } }
      meta { ${VERSION_FIELDS} }
    }
  }
`

export const GET_DEPLOYMENTS: DocumentNode = gql`
  query GetDeployments {
    sfDeployments {
      id
      name
      status
      key
      subtype
    }
  }
`

/**
 * Takes no variable, so the insurers aren't limited to one deployment. `getCarrierDropdownOptions`
 * picks them by `deploymentId`.
 */
export const GET_DEPLOYMENTS_PAYERS: DocumentNode = gql`
  query GetDeploymentsPayors {
    sfDeploymentsPayors {
      id
      deploymentId
      name
      groupNumbers
      payorOrganizationId
    }
  }
`

/**
 * The result holds only the id, so the new version and the stored texts have to come from another
 * load.
 */
export const UPDATE_COVERAGE: DocumentNode = gql`
  mutation UpdateCoverage($coverage: CoverageInput!, $coverageId: ID!, $versionId: ID!) {
    updateCoverage(coverage: $coverage, coverageId: $coverageId, versionId: $versionId) {
      coverage {
        id {
          value
        }
      }
    }
  }
`

/**
 * `$gender` is an integer, whereas the form holds the code as a string such as "2", so it has to
 * be converted. Unlike the update of a coverage, this one returns a version.
 */
export const UPDATE_PATIENT: DocumentNode = gql`
  mutation UpdatePatient(
    $gender: Int!
    $lastName: String!
    $firstName: String!
    $middleName: String
    $preferredName: String
    $birthDate: Date!
    $patientId: ID!
    $versionId: ID!
  ) {
    updatePatient(
      gender: $gender
      lastName: $lastName
      firstName: $firstName
      middleName: $middleName
      preferredName: $preferredName
      birthDate: $birthDate
      patientId: $patientId
      versionId: $versionId
    ) {
      versionId
    }
  }
`

/**
 * The group and the plan are optional in the form but can't be null here; an empty string is
 * accepted by the type. `$organizationId` may be left out, which suits the undefined that
 * `organizationIdOf` returns for "None".
 */
export const CREATE_COVERAGE: DocumentNode = gql`
  mutation CreateCoverage(
    $patientId: ID!
    $memberId: String!
    $groupId: String!
    $planName: String!
    $organizationId: String
  ) {
    createCoverage(
      patientId: $patientId
      memberId: $memberId
      groupId: $groupId
      planName: $planName
      organizationId: $organizationId
    ) {
      coverage {
        id {
          value
        }
      }
    }
  }
`

// Websites may import the functions that read the results from this module, too.
export * from './readers/carrierOptions'
export * from './readers/coverageReaders'
export * from './readers/patientReaders'
export * from './readers/responseReaders'
