import type { PatientUser, PlanDefinitionName } from '@zelto/wire/patientUser'
import type { AccountType } from '@zelto/wire/session'

/** An account of the local back end. They all have the password that `npm start` prints. */
export interface Person {
  email: string
  userId: number
  zeltoId: string
  accountType: AccountType
  /** An applicant has none yet. */
  profile?: PatientUser
}

export const SAMPLE_PASSWORD = 'Sample-1234'

/** A day in the format of the API. Negative numbers give days in the future. */
export const day = (daysAgo: number) => new Date(Date.now() - daysAgo * 86_400_000).toISOString().slice(0, 10)

const patient = (
  userId: number,
  email: string,
  plan: PlanDefinitionName,
  own: Partial<PatientUser> & Pick<PatientUser, 'preferredLanguage'>,
): Person => {
  const zeltoId = `00000000-0000-4000-8000-${String(userId).padStart(12, '0')}`
  return {
    email,
    userId,
    zeltoId,
    accountType: 'patient',
    profile: {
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
      daysOnZelto: 120,
      coach: { fullName: 'Alex Moreno', photoUrl: null },
      permanentCoachId: 9001,
      adaptedOn: day(90),
      participantSubtype: null,
      participantType: 'Enterprise',
      participantFeatures: [],
      pendingPhone: null,
      registeredOn: day(120),
      hasCompletedZeltoBasics: true,
      hasZeltoMeterDevice: false,
      photoUrl: null,
      ...own,
    },
  }
}

/** Made anew at each start, since a session may change them. */
export const makePeople = (preferredLanguage = 'en'): Person[] => [
  patient(1001, 'reversal@example.com', 'reversal', {
    name: 'Jordan Lake',
    nickname: 'Jordan',
    preferredLanguage,
  }),
  patient(1002, 'diabetes@example.com', 'diabetes-management', {
    name: 'Casey Brook',
    nickname: 'Casey',
    preferredLanguage,
  }),
  patient(1003, 'nonclinical@example.com', 'diabetes-management-non-clinical', {
    name: 'Riley Stone',
    nickname: 'Riley',
    preferredLanguage,
  }),
  patient(1004, 'spanish@example.com', 'reversal', {
    name: 'Lucía Campos',
    nickname: 'Lucía',
    preferredLanguage: 'es',
    personalGoal: 'Caminar cada mañana',
  }),
  {
    email: 'applicant@example.com',
    userId: 0,
    zeltoId: '00000000-0000-4000-8000-000000002001',
    accountType: 'applicant',
  },
]
