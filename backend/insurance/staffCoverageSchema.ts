/** The part of the GraphQL schema about what staff see and change of a patient's insurance. */
export const STAFF_COVERAGE_SCHEMA = `
  extend type Query {
    coverages(patientId: ID!): [Coverage!]
    patient(patientId: ID!): Patient
    eligibilityResponses(patientId: ID!): [EligibilityResponse!]
    sfDeployments: [SfDeployment!]
    sfDeploymentsPayors: [SfDeploymentPayor!]
  }
  extend type Mutation {
    updateCoverage(coverage: CoverageInput!, coverageId: ID!, versionId: ID!): SavedCoverage
    createCoverage(
      patientId: ID!
      memberId: String!
      groupId: String!
      planName: String!
      organizationId: String
    ): SavedCoverage
    updatePatient(
      gender: Int!
      lastName: String!
      firstName: String!
      middleName: String
      preferredName: String
      birthDate: Date!
      patientId: ID!
      versionId: ID!
    ): UpdatePatient
  }

  "A calendar date: 1966-08-30"
  scalar Date
  "Microseconds since the epoch"
  scalar Microseconds

  type WrappedText { value: String }
  type WrappedInt { value: Int }
  type Instant { valueUs: Microseconds }
  type Coding { system: WrappedText, code: WrappedText, version: WrappedText }
  type CodeableConcept { coding: [Coding!] }
  type ResourceMeta { versionId: WrappedText, lastUpdated: Instant }
  type Reference { uri: WrappedText, display: WrappedText }
  type HumanName { use: WrappedInt, given: [WrappedText!], family: WrappedText }
  type Grouping { group: WrappedText, plan: WrappedText }
  type ResourceIdentifier { system: WrappedText, value: WrappedText }

  type Coverage {
    id: WrappedText
    meta: ResourceMeta
    order: WrappedInt
    subscriberId: WrappedText
    grouping: Grouping
    payor: [Reference!]
    type: CodeableConcept
    subscriber: Reference
  }
  type Patient {
    meta: ResourceMeta
    birthDate: Instant
    gender: WrappedInt
    genderName: String
    sexAssignedAtBirth: String
    name: [HumanName!]
  }
  type ContainedCoverage { id: WrappedText, subscriberId: WrappedText, grouping: Grouping }
  type ContainedPatient { birthDate: Instant, name: [HumanName!] }
  type ContainedRecord { coverage: ContainedCoverage, patient: ContainedPatient }
  type EligibilityResponse {
    id: WrappedText
    meta: ResourceMeta
    outcome: CodeableConcept
    contained: [ContainedRecord!]
    identifier: [ResourceIdentifier!]
  }
  type SfDeployment { id: ID!, name: String, status: String, key: String, subtype: String }
  type SfDeploymentPayor {
    id: ID!
    deploymentId: ID
    name: String
    groupNumbers: String
    payorOrganizationId: ID
  }
  type SavedCoverage { coverage: Coverage }
  type UpdatePatient { versionId: ID }

  input WrappedTextInput { value: String }
  input InstantInput { valueUs: Microseconds }
  input CodingInput { system: WrappedTextInput, code: WrappedTextInput, version: WrappedTextInput }
  input CodeableConceptInput { coding: [CodingInput!] }
  input ReferenceInput { uri: WrappedTextInput, display: WrappedTextInput }
  input GroupingInput { group: WrappedTextInput, plan: WrappedTextInput }
  input PeriodInput { end: InstantInput }
  input CoverageInput {
    subscriberId: WrappedTextInput
    grouping: GroupingInput
    payor: [ReferenceInput!]
    type: CodeableConceptInput
    subscriber: ReferenceInput
    period: PeriodInput
  }
`
