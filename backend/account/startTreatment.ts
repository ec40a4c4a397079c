import { DIRECT_TO_PATIENT } from '../enrollment/deployments'
import { profilePhone } from '../identity/phones'
import { emailOf, type Person } from '../people'
import { createPatient, firstDayFields } from '../samplePeople'

const CONDITIONS: Partial<Record<string, string>> = { type2: 'Type 2 Diabetes', prediabetes: 'Prediabetes' }

/** Turns an applicant into a patient. The new profile contains what the person has entered as an applicant. */
export const startTreatment = (person: Person, people: Person[]) => {
  const { user, tasks, opsTasks } = person.enrollment ?? {}
  const { firstName, lastName, usualName, primaryPhone, communication } = user ?? {}
  const isSelfPaying = opsTasks?.deployment?.deploymentKey === DIRECT_TO_PATIENT.deploymentKey
  const userId = Math.max(...people.map(each => each.userId)) + 1
  const { profile } = createPatient(userId, emailOf(person), 'reversal', {
    ...firstDayFields(),
    zeltoId: person.zeltoId,
    // The sign-up form requires both names.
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
