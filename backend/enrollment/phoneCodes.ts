import { randomInt } from 'node:crypto'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import type { Mails } from '../server/mails'
import { requireEnrollment } from './requireEnrollment'

/** The code that was sent last, until it is used. */
const pendingCodeOf = perPerson(() => ({ code: '' }))

/** Sends a new code to the applicant's phone, to verify its number. Until then the number counts as unverified. */
export const sendCode = (person: Person, mails: Mails) => {
  const { user } = requireEnrollment(person)
  const code = String(randomInt(1_000_000)).padStart(6, '0')
  pendingCodeOf(person).code = code
  user!.phoneVerified = false
  mails.send({ to: user!.primaryPhone ?? '', text: `Your Zelto verification code is ${code}`, link: '' })
}

/** Verifies the phone number if this is the code that was sent last. Returns whether it is. Each code works only once. */
export const confirmCode = (person: Person, enteredCode: unknown) => {
  const pending = pendingCodeOf(person)
  if (!pending.code || enteredCode !== pending.code) return false
  pending.code = ''
  requireEnrollment(person).user!.phoneVerified = true
  return true
}
