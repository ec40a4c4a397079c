import type { ApplicantUser } from '@zelto/wire/enrollment'
import { languageOf } from '../language'
import { changeProfile, emailOf, namesOf, type Person } from '../people'
import { perPerson } from '../perPerson'

/** Birthdays and genders of sample patients, where they differ from the usual ones below. */
const SAMPLE_DATA: Partial<Record<string, ApplicantUser>> = {
  'reversal@example.com': { dateOfBirth: '1958-11-02', gender: 'o', sexAtBirth: 'f' },
  // The same birthday as above, so that a search for it finds two people.
  'diabetes@example.com': { dateOfBirth: '1958-11-02', gender: 'm' },
  'spanish@example.com': { dateOfBirth: '1964-07-25', gender: 'f' },
}

/** The personal data of patients who haven't applied in the app. */
const patientDataOf = perPerson((person): ApplicantUser => {
  const [firstName, ...lastNames] = namesOf(person)
  return {
    firstName,
    lastName: lastNames.join(' '),
    dateOfBirth: '1969-05-14',
    gender: 'f',
    ...SAMPLE_DATA[person.sampleEmail],
  }
})

/** The stored names, birthday and gender of a person. Whoever has applied in the app has entered them there. */
const storedDataOf = (person: Person) => person.enrollment?.user ?? patientDataOf(person)

/** The personal data that an insurer needs, such as the name and the birthday. */
export const insuredPersonOf = (person: Person): ApplicantUser => ({
  zeltoId: person.zeltoId,
  primaryEmail: emailOf(person),
  communication: [{ preferred: true, languageCode: languageOf(person) }],
  ...storedDataOf(person),
  // Patients can change the name that they want to be called by in their profile.
  ...(person.profile && { usualName: person.profile.nickname ?? undefined }),
})

/** Changes the personal data, and the names in a patient's profile. Fields that are undefined stay as they are. */
export const changeInsuredPerson = (person: Person, changes: ApplicantUser): ApplicantUser => {
  const definedChanges = Object.fromEntries(
    Object.entries(changes).filter(([, value]) => value !== undefined),
  )
  const changed = { ...insuredPersonOf(person), ...definedChanges }
  Object.assign(storedDataOf(person), definedChanges)
  if (person.profile)
    changeProfile(person.profile, {
      name: `${changed.firstName} ${changed.lastName}`,
      nickname: changed.usualName ?? null,
    })
  return changed
}
