import { isDeepEqual } from '@zelto/utils/values'
import type { AllEnrollmentStatuses } from '@zelto/wire/enrollment'
import type { PatientUser } from '@zelto/wire/patientUser'
import type { AccountType } from '@zelto/wire/session'
import { HttpError } from './server/HttpError'

/** An account of the simulated back end. */
export interface Person {
  /**
   * The email address with which a sample account was created. Sample data are found by it, even if the person changes their
   * address later. Empty for accounts that somebody has created in the app. For the current address, call `emailOf`.
   */
  sampleEmail: string
  /** Undefined if the account still has to be activated. */
  password?: string
  /** 0 for applicants. */
  userId: number
  zeltoId: string
  accountType: AccountType
  /** Undefined for applicants. */
  profile?: PatientUser
  /** Undefined for patients who haven't applied in the app. */
  enrollment?: AllEnrollmentStatuses
  /** The last known time zone of an applicant's phone. Patients have it in their profile. */
  timezone?: string
}

/** The email address at which a person gets mails, and with which they log in. */
export const emailOf = ({ profile, enrollment }: Person) => (profile ?? enrollment?.user)?.primaryEmail ?? ''

export const normalizeEmail = (typed: string) => typed.trim().toLowerCase()

export const findPersonByEmail = (people: Person[], email: unknown) =>
  people.find(person => typeof email === 'string' && emailOf(person) === normalizeEmail(email))

/** Refuses the request if another person than `person` logs in with this email address. */
export const requireUnusedEmail = (people: Person[], email: string, person?: Person) => {
  const owner = findPersonByEmail(people, email)
  if (owner && owner !== person) throw new HttpError(422, 'There is an account with this email already.')
}

/** Changes the address for mails and for the login. The old one no longer works. */
export const changeEmail = (people: Person[], person: Person, typed: string) => {
  requireUnusedEmail(people, typed, person)
  // A patient who has applied in the app still has the record of an applicant, too.
  for (const record of [person.profile, person.enrollment?.user])
    if (record) record.primaryEmail = normalizeEmail(typed)
}

/** Returns the person with this Zelto ID, or refuses the request with 404. */
export const requirePersonById = (people: Person[], id: unknown) => {
  const person = people.find(({ zeltoId }) => zeltoId === id)
  if (!person) throw new HttpError(404, 'There is no such person.')
  return person
}

/** All first and last names of a person, in order. */
export const namesOf = ({ profile, enrollment }: Person) => {
  const { firstName, lastName } = enrollment?.user ?? {}
  return (profile?.name ?? `${firstName} ${lastName}`).split(' ')
}

/**
 * Returns the person's own profile. Refuses the request with 403 if they have none, or if `requestedId` is somebody else's Zelto
 * ID.
 */
export const requireProfile = ({ profile, zeltoId }: Person, requestedId = zeltoId): PatientUser => {
  if (!profile || requestedId !== zeltoId) throw new HttpError(403, 'This is not your profile.')
  return profile
}

/** Changes fields of a profile. A new version makes the back end refuse edits that were begun before. */
export const changeProfile = (profile: PatientUser, changes: Partial<PatientUser>) => {
  if (isDeepEqual({ ...profile, ...changes }, { ...profile })) return
  Object.assign(profile, changes, { versionId: String(Number(profile.versionId) + 1) })
}
