import { isDeepEqual } from '@zelto/utils/values'
import { addLogoutCleanup } from '../api/logoutCleanups'

type Person = string | number

interface Draft {
  value: unknown
  /** What the back end had when the person began to write, if the draft is to take its place. */
  base: unknown
}

/** What each person has written that the back end doesn't have yet, by their id. In memory only. */
const drafts = new Map<Person, Map<string, Draft>>()

// Whoever logs out is done. After a session that has ended by itself the person comes back to go on.
addLogoutCleanup(async ({ reason, person }) => {
  if (reason === 'logout' && person) drafts.get(person)?.clear()
})

/** An applicant gets another id when the treatment starts, and goes on with what they have begun. */
export const passOnDrafts = (applicant: Person, patient: Person) => {
  const begun = drafts.get(applicant)
  if (begun && !drafts.has(patient)) drafts.set(patient, begun)
}

/** `name` says what was written, such as "chatMessage". Without a value nothing is kept any more. */
export const keepDraft = (person: Person | null, name: string, value: unknown, base?: unknown) => {
  if (!person) return
  const begun = drafts.get(person) ?? new Map<string, Draft>()
  if (value === undefined) begun.delete(name)
  else begun.set(name, { value, base })
  drafts.set(person, begun)
}

/** Forgets this value, unless something else has been kept under the name since. */
export const forgetDraft = (person: Person | null, name: string, value: unknown) => {
  if (person && drafts.get(person)?.get(name)?.value === value) keepDraft(person, name, undefined)
}

/**
 * `theirs` is what the back end has now, if the draft is to take its place. Once another device has changed that, the draft is
 * outdated, and not given.
 */
export const draftOf = <Value>(person: Person | null, name: string, theirs?: unknown) => {
  const draft = person ? drafts.get(person)?.get(name) : undefined
  return draft && isDeepEqual(draft.base, theirs) ? (draft.value as Value) : undefined
}
