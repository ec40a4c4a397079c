import type { IdentityAddress } from '@zelto/wire/identity'
import type { PatientAddress, PatientDetails, PatientOverviewData } from '@zelto/wire/staffPatient'
import { careTeamOf } from '../carePlan/careTeam'
import { identityOf } from '../identity/identityOf'
import { insuredUser } from '../insurance/insuredUser'
import { LABORATORIES, PRACTITIONERS } from '../labResults/practitioners'
import { type Person, timeAt } from '../people'
import { readingsOf } from '../readings/storedReadings'
import { completedScreeners } from '../screeners/completedScreeners'
import type { BackendContext } from '../server/context'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { sampleSummaryOf } from '../summaries/weeklySummary'
import { addFlag, flagsOf } from './patientFlags'

const HEIGHTS: Partial<Record<string, number>> = {
  'reversal@example.com': 66,
  'diabetes@example.com': 70,
  'spanish@example.com': 63,
}

const PLANS = {
  reversal: 'Diabetes Reversal',
  'diabetes-management': 'Diabetes Management',
  'diabetes-management-non-clinical': 'Diabetes Management, Non-Clinical',
}

const GENDERS: Partial<Record<string, string>> = { m: 'MALE', f: 'FEMALE', o: 'OTHER' }

interface Window {
  /** Both are the clock's time, "2026-03-02 00:00:00". */
  start: string
  end: string
}

/** The readings that have this field, by the patient's own clock. */
const observations =
  (person: Person, field: string) =>
  ({ start, end }: Window) =>
    readingsOf(person)
      .filter(({ body }) => {
        const time = body.date.slice(0, start.length).replace('T', ' ')
        return body[field] !== undefined && time >= start && time <= end
      })
      .map(({ body }) => ({ effective: body.date, value: { value: Number(body[field]) } }))

const addressRecord = ({ type, ...address }: IdentityAddress): PatientAddress => ({
  use: type === 'billing' ? 'billing' : 'home',
  type: type === 'home' ? 'physical' : 'postal',
  street1: address.address_1,
  street2: address.address_2,
  city: address.city,
  state: address.province,
  zip: address.postal_code,
})

type Readings = 'weightObservations' | 'glucoseObservations' | 'ketonesObservations'

/** A patient in the form of the staff's queries. */
const userRecord = (
  person: Person,
  { sessions }: BackendContext,
): Omit<PatientDetails & PatientOverviewData, Readings> & Record<Readings | 'zeltoId', unknown> => {
  const profile = person.profile!
  const { dateOfBirth, gender = '' } = insuredUser(person)
  const { first_name, last_name, usual_name, addresses = [] } = identityOf(person)
  const { a1c_estimation_status, baseline_a1c, last_sunday_a1c_estimation: a1c } = sampleSummaryOf(person)
  const { coach, permanentCoachId, preferredLanguage } = profile
  const { covering_coach, permanent_clinician } = careTeamOf(person, '')
  const isSpanish = preferredLanguage === 'es'
  return {
    id: String(person.userId),
    zeltoId: person.zeltoId,
    firstName: first_name,
    lastName: last_name,
    nickname: usual_name,
    dob: dateOfBirth,
    gender: GENDERS[gender],
    adaptedOn: profile.adaptedOn && `${profile.adaptedOn} 00:00:00`,
    registeredOn: profile.registeredOn,
    timezone: profile.timezone,
    heightIn: HEIGHTS[person.email],
    photoUrl: profile.photoUrl,
    subtype: profile.participantSubtype,
    personalGoal: profile.personalGoal,
    primaryWhy: person.email === 'reversal@example.com' ? 'To be there\nwhen they grow up' : null,
    coach: coach && { id: String(permanentCoachId), fullname: coach.fullName },
    provider: permanent_clinician && { id: '9201', fullname: permanent_clinician.fullname },
    coveringCoach: covering_coach && { id: '9002', fullname: covering_coach.fullname },
    coveringProvider: null,
    flags: flagsOf(person),
    billableCondition: profile.billableCondition ? { code: { text: profile.billableCondition } } : null,
    currentPlanDefinition: profile.currentPlanDefinition && {
      title: { value: PLANS[profile.currentPlanDefinition.name.value] },
    },
    preferredLanguage: {
      language: {
        coding: [isSpanish ? { code: 'es', display: 'Spanish' } : { code: 'en', display: 'English' }],
      },
    },
    address: addresses.map(addressRecord),
    baselineA1c: baseline_a1c && {
      value: { value: baseline_a1c.a1c_baseline },
      effective: baseline_a1c.lab_date,
    },
    eA1c: {
      status: a1c_estimation_status,
      upper: a1c?.estimated_a1c_upperbound,
      lower: a1c?.estimated_a1c_lowerbound,
      estimatedValue: a1c?.estimated_a1c,
    },
    // This one comes without a zone, and is in UTC.
    lastAppSession: (sessions.latestLogin(person) ?? timeAt(3, 8)).toISOString().slice(0, 19),
    summaryStatementFreetext:
      person.email === 'reversal@example.com' ? 'type 2 diabetes since 2015, walks every day' : null,
    screeners: completedScreeners(person).map(completedOn => ({ completedOn })),
    weightObservations: observations(person, 'weight'),
    glucoseObservations: observations(person, 'glucose'),
    ketonesObservations: observations(person, 'ketones'),
  }
}

/** What staff ask for about a patient's treatment. */
export const staffPatients: Subject = {
  schema: `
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
  `,
  start: () => {},
  startForStaff: context => {
    const { people } = context
    return {
      user: ({ id }: { id: string }) => {
        const person = people.find(({ userId, profile }) => profile && String(userId) === id)
        return person ? userRecord(person, context) : null
      },
      practitioners: () => PRACTITIONERS,
      organizations: () => LABORATORIES,

      createPatientFlag: ({ zeltoId, codeText }: { zeltoId: string; codeText: string }) => {
        const person = people.find(each => each.zeltoId === zeltoId)
        if (!person) throw new Refusal(404, 'There is no such patient.')
        const { id, meta } = addFlag(person, codeText)
        return { flagId: id, versionId: meta!.versionId }
      },
      updateFlagStatus: ({
        flagId,
        status,
        versionId,
      }: {
        flagId: string
        status: string
        versionId: string
      }) => {
        const flag = people.flatMap(flagsOf).find(({ id }) => id === flagId)
        if (!flag) throw new Refusal(404, 'There is no such flag.')
        if (flag.meta!.versionId !== versionId)
          throw new Refusal(409, 'Somebody else has changed this in the meantime.')
        Object.assign(flag, { status, meta: { versionId: String(Number(versionId) + 1) } })
        return { ok: true }
      },
    }
  },
}
