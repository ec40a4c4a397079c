import {
  addDays,
  dayKey,
  parseDayKey,
  differenceInCalendarDays,
  startOfDay,
  startOfWeek,
  subWeeks,
  WEEK_STARTS_ON_MONDAY,
} from '@zelto/utils/days'
import { isDeepEqual } from '@zelto/utils/values'
import type {
  AllEnrollmentStatuses,
  ApplicantUser,
  EarlyQualificationTask,
  RoviviHistoryTask,
} from '@zelto/wire/enrollment'
import type { PatientUser, PlanDefinitionName } from '@zelto/wire/patientUser'
import type { AccountType } from '@zelto/wire/session'
import { DIRECT_TO_PATIENT } from './enrollment/deployments'
import { qualify } from './enrollment/qualify'
import { startedRoviviHistory } from './enrollment/startedRoviviHistory'
import { profilePhone } from './identity/phones'
import type { SamplePicture } from './server/pictures'
import { Refusal } from './server/refusal'

/** An account of the local back end. */
export interface Person {
  /**
   * The first address of a sample account, by which its sample data are found. Empty if somebody has signed up. Where a
   * person can be reached, and what they log in with, is `emailOf`.
   */
  sampleEmail: string
  /** Without one, the account is still to be activated. */
  password?: string
  /** Applicants have 0. */
  userId: number
  zeltoId: string
  accountType: AccountType
  /** An applicant has none yet. */
  profile?: PatientUser
  /** Of people who have applied in the app. */
  enrollment?: AllEnrollmentStatuses
  /** Where an applicant's phone was last. */
  timezone?: string
}

export const SAMPLE_PASSWORD = 'Sample-1234'

/** A day in the format of the API. Negative numbers give days in the future. */
export const day = (daysAgo: number) => dayKey(addDays(new Date(), -daysAgo))

/** An hour of a past day or of today, or the beginning of today if that hour is still to come. */
export const timeAt = (daysAgo: number, hour: number) => {
  const time = addDays(new Date().setHours(hour, 0, 0, 0), -daysAgo)
  return +time > Date.now() ? startOfDay(Date.now()) : time
}

/** The seven days of an earlier week, from Monday to Sunday. The last whole week is one week before this one. */
export const weekBefore = (weeks: number) => {
  const monday = startOfWeek(subWeeks(Date.now(), weeks), WEEK_STARTS_ON_MONDAY)
  return Array.from({ length: 7 }, (_, index) => dayKey(addDays(monday, index)))
}

/** How many days of readings an account starts with. The others are without any data. */
const SAMPLE_DAYS: Partial<Record<string, number>> = {
  'reversal@example.com': 425,
  'spanish@example.com': 60,
  'diabetes@example.com': 14,
}
export const sampleDays = ({ sampleEmail }: Person) => SAMPLE_DAYS[sampleEmail] ?? 0

const zeltoIdOf = (number: number) => `00000000-0000-4000-8000-${String(number).padStart(12, '0')}`

const patient = (
  userId: number,
  email: string,
  plan: PlanDefinitionName,
  own: Partial<Omit<PatientUser, 'daysOnZelto'>> & Pick<PatientUser, 'preferredLanguage'>,
): Person => {
  const zeltoId = zeltoIdOf(userId)
  return {
    sampleEmail: email,
    password: SAMPLE_PASSWORD,
    userId,
    zeltoId,
    accountType: 'patient',
    profile: {
      // The first day is 1. This stands before `...own`: after it, Babel would copy its value of now.
      get daysOnZelto() {
        return differenceInCalendarDays(Date.now(), parseDayKey(this.registeredOn!)) + 1
      },
      userId,
      zeltoId,
      name: null,
      nickname: null,
      personalGoal: 'Walk up the stairs with my grandchildren',
      primaryMobilePhone: '+14155550132',
      primaryEmail: email,
      emergencyContact: {
        id: `contact-${userId}`,
        relationship: 'Sister',
        primaryMobilePhone: '+14155550178',
        fullName: 'Robin Lake',
      },
      currentPlanDefinition: { name: { value: plan } },
      timezone: 'America/Los_Angeles',
      billableCondition: 'Type 2 Diabetes',
      versionId: '1',
      coach: { fullName: 'Alex Moreno', photoUrl: null },
      permanentCoachId: 9001,
      adaptedOn: day(90),
      participantSubtype: null,
      participantType: 'Enterprise',
      participantFeatures: [],
      pendingPhone: null,
      registeredOn: day(119),
      hasCompletedZeltoBasics: true,
      // Whoever has none on file could pair one, but nothing would be synced.
      hasZeltoMeterDevice: true,
      photoUrl: null,
      ...own,
    },
  }
}

/** The same as `samplePicture`, whose file the gallery couldn't load in a browser. */
const portrait = (name: SamplePicture) => `/pictures/${name}`

/** What is different on the first day. */
const firstDay = () => ({
  personalGoal: null,
  emergencyContact: null,
  adaptedOn: null,
  registeredOn: day(0),
  hasCompletedZeltoBasics: false,
})

export const applicant = (
  zeltoId: string,
  email: string,
  password: string,
  user: ApplicantUser,
  answers: { earlyQualification?: EarlyQualificationTask; roviviHistory?: RoviviHistoryTask } = {},
): Person => {
  const enrollment: AllEnrollmentStatuses = {
    status: { enrollmentIndicator: 'green', disqualifications: [] },
    tasks: {
      earlyQualification: {
        isComplete: false,
        isSkippingIntakeCall: false,
        createdOn: day(0),
        ...answers.earlyQualification,
      },
      roviviHistory: { isComplete: false, ...answers.roviviHistory },
    },
    opsTasks: {},
    user: { zeltoId, primaryEmail: email, ...user },
  }
  qualify(enrollment)
  return { sampleEmail: email, password, userId: 0, zeltoId, accountType: 'applicant', enrollment }
}

/** The address that a person logs in with and gets mails at: the same that the app and staff see. */
export const emailOf = ({ profile, enrollment }: Person) => (profile ?? enrollment?.user)?.primaryEmail ?? ''

export const plainEmail = (typed: string) => typed.trim().toLowerCase()

export const findPerson = (people: Person[], email: unknown) =>
  people.find(person => typeof email === 'string' && emailOf(person) === plainEmail(email))

/** Nobody gets an address that somebody else logs in with. */
export const refuseTakenEmail = (people: Person[], email: string, person?: Person) => {
  const owner = findPerson(people, email)
  if (owner && owner !== person) throw new Refusal(422, 'There is an account with this email already.')
}

/** From now on only the new address works. */
export const changeEmail = (people: Person[], person: Person, typed: string) => {
  refuseTakenEmail(people, typed, person)
  // Whoever has applied here has a record as an applicant, too.
  for (const record of [person.profile, person.enrollment?.user])
    if (record) record.primaryEmail = plainEmail(typed)
}

/** The person with this Zelto ID. There has to be one. */
export const personWith = (people: Person[], id: unknown) => {
  const person = people.find(({ zeltoId }) => zeltoId === id)
  if (!person) throw new Refusal(404, 'There is no such person.')
  return person
}

/** First and last names. */
export const namesOf = ({ profile, enrollment }: Person) => {
  const { firstName, lastName } = enrollment?.user ?? {}
  return (profile?.name ?? `${firstName} ${lastName}`).split(' ')
}

/** The person's profile. It is refused for any other id than their own. */
export const ownProfile = ({ profile, zeltoId }: Person, askedFor = zeltoId): PatientUser => {
  if (!profile || askedFor !== zeltoId) throw new Refusal(403, 'This is not your profile.')
  return profile
}

const CONDITIONS: Partial<Record<string, string>> = { type2: 'Type 2 Diabetes', prediabetes: 'Prediabetes' }

/** Changes the fields that are given. If one is new, an editor that was opened before is refused from now on. */
export const changeProfile = (profile: PatientUser, changes: Partial<PatientUser>) => {
  if (isDeepEqual({ ...profile, ...changes }, { ...profile })) return
  Object.assign(profile, changes, { versionId: String(Number(profile.versionId) + 1) })
}

/** Turns an applicant into a patient, of whom the programme knows all that they have told it by then. */
export const startTreatment = (person: Person, people: Person[]) => {
  const { user, tasks, opsTasks } = person.enrollment ?? {}
  const { firstName, lastName, usualName, primaryPhone, communication } = user ?? {}
  const isSelfPaying = opsTasks?.deployment?.deploymentKey === DIRECT_TO_PATIENT.deploymentKey
  const userId = Math.max(...people.map(each => each.userId)) + 1
  const { profile } = patient(userId, emailOf(person), 'reversal', {
    ...firstDay(),
    zeltoId: person.zeltoId,
    name: `${firstName} ${lastName}`,
    nickname: usualName || firstName,
    primaryMobilePhone: primaryPhone ? profilePhone(primaryPhone) : null,
    preferredLanguage: communication?.[0]?.languageCode ?? 'en',
    timezone: person.timezone ?? null,
    billableCondition: CONDITIONS[tasks?.earlyQualification?.diabetesDiagnosis ?? ''] ?? null,
    participantType: isSelfPaying ? 'Individual' : 'Enterprise',
  })
  Object.assign(person, { userId, accountType: 'patient', profile } satisfies Partial<Person>)
}

/** Made anew at each start, since a session may change them. */
export const makePeople = (preferredLanguage = 'en'): Person[] => [
  patient(1001, 'reversal@example.com', 'reversal', {
    name: 'Jordan Lake',
    nickname: 'Jordan',
    photoUrl: portrait('jordan'),
    preferredLanguage,
    adaptedOn: day(395),
    registeredOn: day(424),
    participantSubtype: 'harbor-works',
  }),
  patient(1002, 'diabetes@example.com', 'diabetes-management', {
    name: 'Casey Brook',
    nickname: 'Casey',
    photoUrl: portrait('casey'),
    preferredLanguage,
  }),
  patient(1003, 'nonclinical@example.com', 'diabetes-management-non-clinical', {
    name: 'Riley Stone',
    nickname: 'Riley',
    photoUrl: portrait('riley'),
    preferredLanguage,
    coach: null,
    permanentCoachId: null,
    participantType: 'Individual',
  }),
  patient(1004, 'spanish@example.com', 'reversal', {
    name: 'Lucía Campos',
    nickname: 'Lucía',
    photoUrl: portrait('lucia'),
    preferredLanguage: 'es',
    personalGoal: 'Caminar cada mañana',
    emergencyContact: null,
  }),
  {
    ...patient(1005, 'new@example.com', 'reversal', {
      ...firstDay(),
      name: 'Jamie Field',
      nickname: 'Jamie',
      preferredLanguage,
    }),
    password: undefined,
  },
  applicant(
    zeltoIdOf(2001),
    'applicant@example.com',
    SAMPLE_PASSWORD,
    {
      firstName: 'Taylor',
      lastName: 'Hill',
      primaryPhone: '415-555-0145',
      phoneVerified: true,
      dateOfBirth: '1966-08-30',
      gender: 'f',
      communication: [{ preferred: true, languageCode: preferredLanguage }],
    },
    {
      earlyQualification: {
        isComplete: true,
        diabetesDiagnosis: 'type2',
        accessOption: 'covered',
        coveringEmployer: 'Example Works',
      },
      roviviHistory: { ...startedRoviviHistory, homeZip: '94105' },
    },
  ),
]
