import type { PatientUser } from '@zelto/wire/patientUser'
import { buildSchema, graphql } from 'graphql'
import type { Person } from './people'
import { Refusal } from './refusal'

export const schema = buildSchema(`
  type Query {
    patientUser: PatientUser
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
`)

/** A function for each field of Query, typed by what the app reads. */
interface Root {
  patientUser: () => PatientUser | null
}
const rootFor = (person: Person): Root => ({ patientUser: () => person.profile ?? null })

export const answerGraphQL = (person: Person, body: unknown) => {
  const { query, variables, operationName } = (body ?? {}) as {
    query?: unknown
    variables?: Record<string, unknown>
    operationName?: string
  }
  if (typeof query !== 'string') throw new Refusal(400, 'A query is missing')
  return graphql({
    schema,
    source: query,
    rootValue: rootFor(person),
    variableValues: variables,
    operationName,
  })
}
