import { randomInt } from 'node:crypto'
import type { Person } from '../people'
import { personData } from '../personData'
import type { Mails } from '../server/mails'
import { enrollmentOf } from './enrollmentOf'

const codeOf = personData(() => ({ code: '' }))

/** Has the applicant's phone number proved by a text message with a new code. */
export const sendCode = (person: Person, mails: Mails) => {
  const { user } = enrollmentOf(person)
  const code = String(randomInt(1_000_000)).padStart(6, '0')
  codeOf(person).code = code
  user!.phoneVerified = false
  mails.deliver({ to: user!.primaryPhone ?? '', text: `Your Zelto verification code is ${code}`, link: '' })
}

/** Gives whether the code is the one that was sent last. It works only once. */
export const confirmCode = (person: Person, given: unknown) => {
  const held = codeOf(person)
  if (!held.code || given !== held.code) return false
  held.code = ''
  enrollmentOf(person).user!.phoneVerified = true
  return true
}
