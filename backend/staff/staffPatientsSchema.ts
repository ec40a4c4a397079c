/** The part of the GraphQL schema about what staff see of a patient. */
export const STAFF_PATIENTS_SCHEMA = `
  extend type Query {
    user(id: ID!): User
    practitioners: [Practitioner!]
    organizations(typeSystem: String, typeValue: String): [Organization!]
  }
  extend type Mutation {
    createPatientFlag(zeltoId: String!, codeText: String!): CreatedFlag
    updateFlagStatus(flagId: String!, status: String!, versionId: String!): UpdatedFlag
  }

  type User {
    id: ID!
    zeltoId: String!
    adaptedOn: String
    firstName: String
    nickname: String
    lastName: String
    timezone: String
    heightIn: Float
    photoUrl: String
    registeredOn: String
    personalGoal: String
    primaryWhy: String
    subtype: String
    coach: TeamMember
    provider: TeamMember
    coveringCoach: TeamMember
    coveringProvider: TeamMember
    flags: [PatientFlag!]
    billableCondition: NamedCondition
    currentPlanDefinition: TitledPlan
    preferredLanguage: UserLanguage
    address: [UserAddress!]
    baselineA1c: MeasuredA1c
    dob: String
    eA1c: EstimatedA1c
    gender: String
    lastAppSession: String
    summaryStatementFreetext: String
    screeners: [CompletedScreener!]
    weightObservations(start: String!, end: String!): [MeasuredReading!]
    glucoseObservations(start: String!, end: String!): [MeasuredReading!]
    ketonesObservations(start: String!, end: String!): [MeasuredReading!]
  }
  type TeamMember { id: ID!, photoUrl: String, fullname: String }
  type NamedCode { text: String }
  type NamedCondition { code: NamedCode }
  type TitledPlan { title: WrappedText }
  type LanguageCoding { display: String, code: String }
  type LanguageConcept { coding: [LanguageCoding!] }
  type UserLanguage { language: LanguageConcept }
  type UserAddress {
    use: String
    type: String
    street1: String
    street2: String
    city: String
    state: String
    zip: String
  }
  type Measured { value: Float }
  type MeasuredReading { effective: String!, value: Measured! }
  type MeasuredA1c { effective: String, value: Measured }
  type EstimatedA1c { status: String, upper: Float, lower: Float, estimatedValue: Float }
  type CompletedScreener { completedOn: String }

  type FlagVersion { versionId: String! }
  type PatientFlag { id: ID!, status: String!, code: NamedCode!, meta: FlagVersion! }
  type CreatedFlag { flagId: ID, versionId: String }
  type UpdatedFlag { ok: Boolean }

  type PractitionerIdentifier { value: String, system: String }
  type Practitioner {
    id: ID!
    active: Boolean
    firstName: String
    lastName: String
    identifier: [PractitionerIdentifier!]
  }
  type Organization { id: ID!, name: String }
`
