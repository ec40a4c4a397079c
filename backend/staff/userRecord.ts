import type { IdentityAddress } from '@zelto/wire/identity'
import type { PatientAddress, PatientDetails, PatientOverviewData } from '@zelto/wire/staffPatient'
import { careTeamOf } from '../carePlan/careTeam'
import { identityOf } from '../identity/identityOf'
import { GENDER_NAMES, insuredUser } from '../insurance/insuredUser'
import { day, type Person, timeAt } from '../people'
import { readingsOf } from '../readings/storedReadings'
import { completedScreeners } from '../screeners/completedScreeners'
import type { BackendContext } from '../server/context'
import { sampleSummaryOf } from '../summaries/weeklySummary'
import { flagsOf } from './patientFlags'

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
export const userRecord = (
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
  // The sample patients were here before the back end has started, but nobody before their first day.
  const lastSession = sessions.latestLogin(person) ?? (profile.registeredOn! <= day(3) ? timeAt(3, 8) : null)
  return {
    id: String(person.userId),
    zeltoId: person.zeltoId,
    firstName: first_name,
    lastName: last_name,
    nickname: usual_name,
    dob: dateOfBirth,
    gender: GENDER_NAMES[gender]?.toUpperCase(),
    adaptedOn: profile.adaptedOn && `${profile.adaptedOn} 00:00:00`,
    registeredOn: profile.registeredOn,
    timezone: profile.timezone,
    heightIn: HEIGHTS[person.sampleEmail],
    photoUrl: profile.photoUrl,
    subtype: profile.participantSubtype,
    personalGoal: profile.personalGoal,
    primaryWhy: person.sampleEmail === 'reversal@example.com' ? 'To be there\nwhen they grow up' : null,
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
    lastAppSession: lastSession?.toISOString().slice(0, 19),
    summaryStatementFreetext:
      person.sampleEmail === 'reversal@example.com' ? 'type 2 diabetes since 2015, walks every day' : null,
    screeners: completedScreeners(person).map(completedOn => ({ completedOn })),
    weightObservations: observations(person, 'weight'),
    glucoseObservations: observations(person, 'glucose'),
    ketonesObservations: observations(person, 'ketones'),
  }
}
