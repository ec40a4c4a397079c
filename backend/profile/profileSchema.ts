/** The part of the GraphQL schema about a patient's profile. */
export const PROFILE_SCHEMA = `
  extend type Query {
    patientUser(zeltoId: String): PatientUser
  }
  extend type Mutation {
    updatePatientProfile(
      zeltoId: String!
      versionId: String!
      primaryMobilePhone: String
      personalGoal: String
      nickname: String
      timezone: String
      preferredLanguage: String
    ): UpdatePatientProfile
    upsertEmergencyContact(
      id: ID
      zeltoId: String!
      relationship: String
      primaryMobilePhone: String
      fullName: String
    ): UpsertEmergencyContact
  }

  type UpdatePatientProfile {
    patientUser: PatientUser
  }
  type UpsertEmergencyContact {
    emergencyContact: EmergencyContact
  }

  type PatientUser {
    userId: Int!
    zeltoId: String!
    name: String
    nickname: String
    personalGoal: String
    primaryMobilePhone: String
    primaryEmail: String
    emergencyContact: EmergencyContact
    currentPlanDefinition: PlanDefinition
    timezone: String
    preferredLanguage: String
    billableCondition: String
    versionId: String!
    daysOnZelto: Int
    coach: Coach
    permanentCoachId: Int
    adaptedOn: String
    participantSubtype: String
    participantType: String
    participantFeatures: [String!]
    pendingPhone: String
    registeredOn: String
    hasCompletedZeltoBasics: Boolean
    hasZeltoMeterDevice: Boolean
    photoUrl: String
  }
  type EmergencyContact {
    id: ID!
    relationship: String
    primaryMobilePhone: String
    fullName: String
  }
  type PlanDefinition {
    name: PlanDefinitionName!
  }
  type PlanDefinitionName {
    value: String!
  }
  type Coach {
    fullName: String
    photoUrl: String
  }
`
