import { DTP_DEPLOYMENT_KEY } from '@zelto/experiences/contentIds'
import type { ApplicantUser } from '@zelto/wire/enrollment'
import { languageOf } from '../language'
import { changeProfile, emailOf, namesOf, type Person } from '../people'
import { perPerson } from '../perPerson'

/** Personal data of the sample patients that aren't in their profile. */
const SAMPLE_DATA: Partial<Record<string, ApplicantUser>> = {
  'reversal@example.com': { dateOfBirth: '1958-11-02', gender: 'o', sexAtBirth: 'f' },
  // The same birthday as above, so that a search for it finds two people.
  'diabetes@example.com': { dateOfBirth: '1958-11-02', gender: 'm' },
  'spanish@example.com': { dateOfBirth: '1964-07-25', gender: 'f' },
}
/** Personal data of people who haven't applied in the app. After a correction by staff, it also contains their names. */
const personalDataOf = perPerson(({ sampleEmail }): ApplicantUser => ({
  dateOfBirth: '1969-05-14',
  gender: 'f',
  ...SAMPLE_DATA[sampleEmail],
}))

/** The words for the letters with which people's gender and sex at birth are stored. */
export const GENDER_NAMES: Partial<Record<string, string>> = { m: 'Male', f: 'Female', o: 'Other' }

/** The personal data that an insurer needs, such as the name and birth date. Applicants have entered them in the app. */
export const insuredPersonOf = (person: Person): ApplicantUser => {
  const { profile, enrollment } = person
  // Patients can change the name that they want to be called by.
  const preferred = profile && { usualName: profile.nickname ?? undefined }
  if (enrollment?.user) return { ...enrollment.user, ...preferred }
  const [firstName, ...others] = namesOf(person)
  return {
    zeltoId: person.zeltoId,
    primaryEmail: emailOf(person),
    communication: [{ preferred: true, languageCode: languageOf(person) }],
    firstName,
    lastName: others.join(' '),
    // Names that staff have corrected override those above. Only they show that "Mary Ann" is a first name, for example.
    ...personalDataOf(person),
    ...preferred,
  }
}

/** Changes the personal data, and the names in a patient's profile. Fields that are undefined stay as they are. */
export const changeInsuredPerson = (person: Person, changes: ApplicantUser) => {
  const { profile, enrollment } = person
  const given = Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined))
  const changed = { ...insuredPersonOf(person), ...given }
  const { firstName, lastName } = changed
  Object.assign(enrollment?.user ?? personalDataOf(person), given, { firstName, lastName })
  if (profile)
    changeProfile(profile, { name: `${firstName} ${lastName}`, nickname: changed.usualName ?? null })
  return changed
}

/** The key of the deployment (see `deployments.ts`) under which the person takes part. */
export const deploymentKeyOf = ({ enrollment, profile }: Person) =>
  enrollment?.opsTasks?.deployment?.deploymentKey ??
  (profile?.participantType === 'Individual' ? DTP_DEPLOYMENT_KEY : 'exampleworksv1')
