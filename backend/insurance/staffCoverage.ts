import type { Coverage, Patient } from '@zelto/wire/insurance'
import { type Person, personWith } from '../people'
import { Refusal, refuseOutdated } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { serveInsuranceCards } from './insuranceCards'
import { answersOf, changePerson, createCoverage, insuranceOf, updateCoverage } from './insuranceOf'
import { GENDER_NAMES, insuredUser } from './insuredUser'
import { DEPLOYMENTS, PAYORS } from './payers'
import { type Entered, instant, wrap } from './records'

/** By the numbers that staff have for them. */
const GENDERS: Record<number, string> = { 1: 'm', 2: 'f', 3: 'o' }

/** Another one after each save here, and after each change in the app or in the contact. */
const versionOf = (person: Person) => {
  const { firstName, lastName, usualName, dateOfBirth } = insuredUser(person)
  return [insuranceOf(person).personVersion, firstName, lastName, usualName, dateOfBirth].join()
}

const patientRecord = (person: Person): Patient => {
  const { firstName, lastName, usualName, dateOfBirth, gender = '', sexAtBirth = '' } = insuredUser(person)
  const code = Object.keys(GENDERS).find(key => GENDERS[Number(key)] === gender)
  return {
    meta: { versionId: wrap(versionOf(person)) },
    birthDate: dateOfBirth ? instant(dateOfBirth) : null,
    gender: code ? wrap(Number(code)) : null,
    genderName: GENDER_NAMES[gender],
    sexAssignedAtBirth: GENDER_NAMES[sexAtBirth],
    name: [
      ...(usualName ? [{ use: wrap(1), given: [wrap(usualName)], family: null }] : []),
      { use: wrap(2), given: [wrap(firstName ?? '')], family: wrap(lastName ?? '') },
    ],
  }
}

interface PatientChange {
  gender: number
  lastName: string
  firstName: string
  preferredName?: string
  birthDate: string
  patientId: string
  versionId: string
}

/** Instants come as text, since they have more digits than a number of GraphQL. */
const withInstants = ({ period, ...fields }: Coverage): Coverage => ({
  ...fields,
  ...(period && { period: { end: { valueUs: Number(period.end?.valueUs) } } }),
})

/** What staff see and correct of people's insurance. */
export const staffCoverage: Subject = {
  schema: `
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
  `,
  start: serveInsuranceCards,
  startForStaff: ({ people }) => {
    const patientWith = (id: string) => personWith(people, id)
    return {
      coverages: ({ patientId }: { patientId: string }) => insuranceOf(patientWith(patientId)).coverages,
      patient: ({ patientId }: { patientId: string }) => patientRecord(patientWith(patientId)),
      eligibilityResponses: ({ patientId }: { patientId: string }) => answersOf(patientWith(patientId)),
      sfDeployments: () => DEPLOYMENTS,
      sfDeploymentsPayors: () => PAYORS,

      updateCoverage: ({
        coverage,
        coverageId,
        versionId,
      }: {
        coverage: Coverage
        coverageId: string
        versionId: string
      }) => {
        const isThis = ({ id }: Coverage) => id?.value === coverageId
        const person = people.find(each => insuranceOf(each).coverages.some(isThis))
        const stored = person && insuranceOf(person).coverages.find(isThis)
        if (!stored) throw new Refusal(404, 'There is no such coverage.')
        if (stored.meta?.versionId?.value !== versionId) refuseOutdated()
        return { coverage: updateCoverage(person, coverageId, withInstants(coverage)) }
      },
      createCoverage: ({ patientId, ...entered }: Entered & { patientId: string }) => ({
        coverage: createCoverage(patientWith(patientId), entered),
      }),
      updatePatient: ({ patientId, versionId, gender, preferredName, ...names }: PatientChange) => {
        const person = patientWith(patientId)
        if (versionOf(person) !== versionId) refuseOutdated()
        changePerson(person, {
          firstName: names.firstName,
          lastName: names.lastName,
          dateOfBirth: names.birthDate,
          gender: GENDERS[gender],
          usualName: preferredName,
        })
        return { versionId: versionOf(person) }
      },
    }
  },
}
