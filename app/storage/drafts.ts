import { addLogoutCleanup } from '../api/logoutCleanups'

type Person = string | number

/** What each person has written that the back end doesn't have yet, by their id. In memory only. */
const drafts = new Map<Person, Map<string, unknown>>()

// Whoever logs out is done. After a session that has ended by itself the person comes back to go on.
addLogoutCleanup(async ({ reason, person }) => reason === 'logout' && person && drafts.delete(person))

/** `name` says what was written, such as "chatMessage". Without a value nothing is kept any more. */
export const keepDraft = (person: Person | null, name: string, value: unknown) => {
  if (!person) return
  const own = drafts.get(person) ?? new Map<string, unknown>()
  if (value === undefined) own.delete(name)
  else own.set(name, value)
  drafts.set(person, own)
}

export const draftOf = <Value>(person: Person | null, name: string) =>
  (person ? drafts.get(person)?.get(name) : undefined) as Value | undefined
