import { isDeepEqual } from '@zelto/utils/values'
import { addLogoutCleanup } from '../api/logoutCleanups'

// Drafts are what people have written in the app and what the back end doesn't have yet. They are kept in memory only: they
// outlast a session that ends by itself, but not the app.
//
// Some drafts change a value that the back end already has, such as a phone number. If another device changes that value as
// well, the draft is outdated. So such a draft is stored with its `base`: the value at the back end when the person began to
// write.

/** The id of a person. */
type Person = string | number

interface Draft {
  value: unknown
  /** Undefined if the draft doesn't change a value of the back end, such as a new message. */
  base: unknown
}

/** The drafts of each person, by their names. */
const drafts = new Map<Person, Map<string, Draft>>()

addLogoutCleanup(async ({ reason, person }) => {
  if (reason === 'logout' && person) drafts.get(person)?.clear()
})

/** An applicant gets another id when they become a patient. From then on, both ids share the same drafts. */
export const shareDraftsWithPatient = (applicantId: Person, patientId: Person) => {
  const applicantDrafts = drafts.get(applicantId)
  if (applicantDrafts && !drafts.has(patientId)) drafts.set(patientId, applicantDrafts)
}

/** Stores a draft under a name such as "chatMessage", or deletes it if the value is undefined. */
export const saveDraft = (person: Person | null, name: string, value: unknown, base?: unknown) => {
  if (!person) return
  const personDrafts = drafts.get(person) ?? new Map<string, Draft>()
  drafts.set(person, personDrafts)
  if (value === undefined) personDrafts.delete(name)
  else personDrafts.set(name, { value, base })
}

/** Deletes a draft, unless another value has replaced this one. */
export const deleteDraftIfSame = (person: Person | null, name: string, value: unknown) => {
  if (person && drafts.get(person)?.get(name)?.value === value) saveDraft(person, name, undefined)
}

/**
 * Returns a draft, or undefined if there is none or if it is outdated. `theirs` is what the back end has now in place of
 * `base`.
 */
export const getDraft = <Value>(person: Person | null, name: string, theirs?: unknown) => {
  const draft = person ? drafts.get(person)?.get(name) : undefined
  return draft && isDeepEqual(draft.base, theirs) ? (draft.value as Value) : undefined
}
