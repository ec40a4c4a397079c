import { differenceInCalendarDays, parseDayKey } from '@zelto/utils/days'
import type {
  AllEnrollmentStatuses,
  ApplicantUser,
  EarlyQualificationTask,
  RoviviHistoryTask,
} from '@zelto/wire/enrollment'
import type { PatientUser, PlanDefinitionName } from '@zelto/wire/patientUser'
import { qualify } from './enrollment/qualify'
import { startedRoviviHistory } from './enrollment/startedRoviviHistory'
import type { Person } from './people'
import { dateDaysAgo } from './sampleDates'
import type { SamplePicture } from './server/pictures'

export const SAMPLE_PASSWORD = 'Sample-1234'

/** How many days ago the readings of an account begin. The other accounts have no data of this kind. */
const SAMPLE_DAYS: Partial<Record<string, number>> = {
  'reversal@example.com': 425,
  'spanish@example.com': 60,
  'diabetes@example.com': 14,
}
export const sampleDayCount = ({ sampleEmail }: Person) => SAMPLE_DAYS[sampleEmail] ?? 0

/** Whether an account starts with sample data about the daily life of a patient, such as readings, habits and a goal. */
export const hasSampleData = (person: Person) => sampleDayCount(person) > 0

const createZeltoId = (number: number) => `00000000-0000-4000-8000-${String(number).padStart(12, '0')}`

type ProfileFields = Partial<Omit<PatientUser, 'daysOnZelto'>> & Pick<PatientUser, 'preferredLanguage'>

/** Creates a patient's account. `fields` override those of a typical profile. */
export const createPatient = (
  userId: number,
  email: string,
  plan: PlanDefinitionName,
  fields: ProfileFields,
): Person => {
  const zeltoId = createZeltoId(userId)
  return {
    sampleEmail: email,
    password: SAMPLE_PASSWORD,
    userId,
    zeltoId,
    accountType: 'patient',
    profile: {
      // The day of the registration is day 1. The getter has to stand before `...fields`. Otherwise Babel replaces it by the
      // number that it returns now, which then never changes.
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
      adaptedOn: dateDaysAgo(90),
      participantSubtype: null,
      participantType: 'Enterprise',
      participantFeatures: [],
      pendingPhone: null,
      registeredOn: dateDaysAgo(119),
      hasCompletedZeltoBasics: true,
      // Without a registered meter, patients can pair one, but the app doesn't sync it.
      hasZeltoMeterDevice: true,
      photoUrl: null,
      ...fields,
    },
  }
}

/** The profile fields that differ on a patient's first day. */
export const firstDayFields = () => ({
  personalGoal: null,
  emergencyContact: null,
  adaptedOn: null,
  registeredOn: dateDaysAgo(0),
  hasCompletedZeltoBasics: false,
})

interface NewApplicant {
  zeltoId: string
  email: string
  password: string
  user: ApplicantUser
  answers?: { earlyQualification?: EarlyQualificationTask; roviviHistory?: RoviviHistoryTask }
}

/** Creates the account of somebody who applies for the programme. */
export const createApplicant = ({ zeltoId, email, password, user, answers }: NewApplicant): Person => {
  const enrollment: AllEnrollmentStatuses = {
    status: { enrollmentIndicator: 'green', disqualifications: [] },
    tasks: {
      earlyQualification: {
        isComplete: false,
        isSkippingIntakeCall: false,
        createdOn: dateDaysAgo(0),
        ...answers?.earlyQualification,
      },
      roviviHistory: { isComplete: false, ...answers?.roviviHistory },
    },
    opsTasks: {},
    user: { zeltoId, primaryEmail: email, ...user },
  }
  qualify(enrollment)
  return { sampleEmail: email, password, userId: 0, zeltoId, accountType: 'applicant', enrollment }
}

/** The same as `samplePicture`. That file can't be imported here, because the gallery runs this code in a browser. */
const portrait = (name: SamplePicture) => `/pictures/${name}`

/** Creates the sample accounts. Each server gets its own, because requests change them. */
export const makePeople = (preferredLanguage = 'en'): Person[] => [
  createPatient(1001, 'reversal@example.com', 'reversal', {
    name: 'Jordan Lake',
    nickname: 'Jordan',
    photoUrl: portrait('jordan'),
    preferredLanguage,
    adaptedOn: dateDaysAgo(395),
    registeredOn: dateDaysAgo(424),
    participantSubtype: 'harbor-works',
  }),
  createPatient(1002, 'diabetes@example.com', 'diabetes-management', {
    name: 'Casey Brook',
    nickname: 'Casey',
    photoUrl: portrait('casey'),
    preferredLanguage,
  }),
  createPatient(1003, 'nonclinical@example.com', 'diabetes-management-non-clinical', {
    name: 'Riley Stone',
    nickname: 'Riley',
    photoUrl: portrait('riley'),
    preferredLanguage,
    coach: null,
    permanentCoachId: null,
    participantType: 'Individual',
  }),
  createPatient(1004, 'spanish@example.com', 'reversal', {
    name: 'Lucía Campos',
    nickname: 'Lucía',
    photoUrl: portrait('lucia'),
    preferredLanguage: 'es',
    personalGoal: 'Caminar cada mañana',
    emergencyContact: null,
  }),
  {
    ...createPatient(1005, 'new@example.com', 'reversal', {
      ...firstDayFields(),
      name: 'Jamie Field',
      nickname: 'Jamie',
      preferredLanguage,
    }),
    // This account still has to be activated.
    password: undefined,
  },
  createApplicant({
    zeltoId: createZeltoId(2001),
    email: 'applicant@example.com',
    password: SAMPLE_PASSWORD,
    user: {
      firstName: 'Taylor',
      lastName: 'Hill',
      primaryPhone: '415-555-0145',
      phoneVerified: true,
      dateOfBirth: '1966-08-30',
      gender: 'f',
      communication: [{ preferred: true, languageCode: preferredLanguage }],
    },
    answers: {
      earlyQualification: {
        isComplete: true,
        diabetesDiagnosis: 'type2',
        accessOption: 'covered',
        coveringEmployer: 'Example Works',
      },
      roviviHistory: { ...startedRoviviHistory, homeZip: '94105' },
    },
  }),
]
