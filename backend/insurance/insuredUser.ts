import { DTP_DEPLOYMENT_KEY } from '@zelto/experiences/contentIds'
import type { ApplicantUser } from '@zelto/wire/enrollment'
import { languageOf } from '../language'
import { changeProfile, emailOf, namesOf, type Person } from '../people'
import { personData } from '../personData'

/** What the sample patients have told beside their names. */
const FACTS: Partial<Record<string, ApplicantUser>> = {
  'reversal@example.com': { dateOfBirth: '1958-11-02', gender: 'o', sexAtBirth: 'f' },
  // The same birthday as the one above: staff who look for it find both.
  'diabetes@example.com': { dateOfBirth: '1958-11-02', gender: 'm' },
  'spanish@example.com': { dateOfBirth: '1964-07-25', gender: 'f' },
}
const factsOf = personData(({ sampleEmail }): ApplicantUser => ({
  dateOfBirth: '1969-05-14',
  gender: 'f',
  ...FACTS[sampleEmail],
}))

/** What staff read for the letters that people chose. */
export const GENDER_NAMES: Partial<Record<string, string>> = { m: 'Male', f: 'Female', o: 'Other' }

/** The insured person. Applicants have entered this themselves. */
export const insuredUser = (person: Person): ApplicantUser => {
  const { profile, enrollment } = person
  // Patients choose it in the app.
  const preferred = profile && { usualName: profile.nickname ?? undefined }
  if (enrollment?.user) return { ...enrollment.user, ...preferred }
  const [firstName, ...others] = namesOf(person)
  return {
    zeltoId: person.zeltoId,
    primaryEmail: emailOf(person),
    communication: [{ preferred: true, languageCode: languageOf(person) }],
    firstName,
    lastName: others.join(' '),
    // After a correction they have both names, too: "Mary Ann" is one of them.
    ...factsOf(person),
    ...preferred,
  }
}

/** Changes the fields that are given. */
export const changeInsuredUser = (person: Person, changes: ApplicantUser) => {
  const { profile, enrollment } = person
  const given = Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined))
  const changed = { ...insuredUser(person), ...given }
  const { firstName, lastName } = changed
  Object.assign(enrollment?.user ?? factsOf(person), given, { firstName, lastName })
  // The app goes by these.
  if (profile)
    changeProfile(profile, { name: `${firstName} ${lastName}`, nickname: changed.usualName ?? null })
  return changed
}

/** Under which the person takes part. */
export const deploymentKeyOf = ({ enrollment, profile }: Person) =>
  enrollment?.opsTasks?.deployment?.deploymentKey ??
  (profile?.participantType === 'Individual' ? DTP_DEPLOYMENT_KEY : 'exampleworksv1')
