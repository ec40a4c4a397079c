import type { IdentityAddress } from '@zelto/wire/identity'
import type { PatientAddress, PatientDetails, PatientOverviewData } from '@zelto/wire/staffPatient'
import { careTeamOf } from '../carePlan/careTeam'
import { identityOf } from '../identity/identityOf'
import { findGender } from '../insurance/genders'
import { insuredPersonOf } from '../insurance/insuredPerson'
import type { Person } from '../people'
import { dateDaysAgo, timeDaysAgo } from '../sampleDates'
import { completedScreeners } from '../screeners/completedScreeners'
import type { BackendContext } from '../server/context'
import { a1cSummaryOf } from '../summaries/a1cSummaryOf'
import { createObservationsResolver } from './observations'
import { flagsOf } from './patientFlags'

/** What only staff know of the sample patients. */
const SAMPLES: Partial<Record<string, { heightIn: number; primaryWhy?: string; summary?: string }>> = {
  'reversal@example.com': {
    heightIn: 66,
    primaryWhy: 'To be there\nwhen they grow up',
    summary: 'type 2 diabetes since 2015, walks every day',
  },
  'diabetes@example.com': { heightIn: 70 },
  'spanish@example.com': { heightIn: 63 },
}

/** The ids of the sample care team, which only this record contains. */
const CLINICIAN_ID = '9201'
const COVERING_COACH_ID = '9002'

const PLANS = {
  reversal: 'Diabetes Reversal',
  'diabetes-management': 'Diabetes Management',
  'diabetes-management-non-clinical': 'Diabetes Management, Non-Clinical',
}

const toPatientAddress = ({ type, ...address }: IdentityAddress): PatientAddress => ({
  use: type === 'billing' ? 'billing' : 'home',
  type: type === 'home' ? 'physical' : 'postal',
  street1: address.address_1,
  street2: address.address_2,
  city: address.city,
  state: address.province,
  zip: address.postal_code,
})

type Observations = 'weightObservations' | 'glucoseObservations' | 'ketonesObservations'

/** Returns everything that staff can query about a patient. Only for people who have a profile. */
export const userRecord = (
  person: Person,
  { sessions }: BackendContext,
): Omit<PatientDetails & PatientOverviewData, Observations> & Record<Observations | 'zeltoId', unknown> => {
  const profile = person.profile!
  const sample = SAMPLES[person.sampleEmail]
  const { dateOfBirth, gender } = insuredPersonOf(person)
  const { first_name, last_name, usual_name, addresses = [] } = identityOf(person)
  const { a1c_estimation_status, baseline_a1c, last_sunday_a1c_estimation: a1c } = a1cSummaryOf(person)
  const { coach, permanentCoachId, preferredLanguage } = profile
  // Only the names are needed, so the address for the photos doesn't matter.
  const { covering_coach, permanent_clinician } = careTeamOf(person, '')
  const isSpanish = preferredLanguage === 'es'
  // Until they log in, the sample patients seem to have used the app three days ago, unless they registered later.
  const sampleSession = profile.registeredOn! <= dateDaysAgo(3) ? timeDaysAgo(3, 8) : null
  const lastSession = sessions.lastStartOf(person) ?? sampleSession
  return {
    id: String(person.userId),
    zeltoId: person.zeltoId,
    firstName: first_name,
    lastName: last_name,
    nickname: usual_name,
    dob: dateOfBirth,
    gender: findGender(gender)?.name.toUpperCase(),
    adaptedOn: profile.adaptedOn && `${profile.adaptedOn} 00:00:00`,
    registeredOn: profile.registeredOn,
    timezone: profile.timezone,
    heightIn: sample?.heightIn,
    photoUrl: profile.photoUrl,
    subtype: profile.participantSubtype,
    personalGoal: profile.personalGoal,
    primaryWhy: sample?.primaryWhy ?? null,
    coach: coach && { id: String(permanentCoachId), fullname: coach.fullName },
    provider: permanent_clinician && { id: CLINICIAN_ID, fullname: permanent_clinician.fullname },
    coveringCoach: covering_coach && { id: COVERING_COACH_ID, fullname: covering_coach.fullname },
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
    address: addresses.map(toPatientAddress),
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
    // The API has this time in UTC, but without a zone.
    lastAppSession: lastSession?.toISOString().slice(0, 19),
    summaryStatementFreetext: sample?.summary ?? null,
    screeners: completedScreeners(person).map(completedOn => ({ completedOn })),
    weightObservations: createObservationsResolver(person, 'weight'),
    glucoseObservations: createObservationsResolver(person, 'glucose'),
    ketonesObservations: createObservationsResolver(person, 'ketones'),
  }
}
