import { isDeepEqual, isEmpty } from '@zelto/utils/values'
import { addLogoutCleanup } from '../api/logoutCleanups'
import { createPersonalItem } from './createPersonalItem'
import { encryptedFlags, getEncryptedItem } from './encryptedItems'

// Drafts are what people have written in the app and what the back end doesn't have yet. They are kept in memory, so that they
// outlast a session that ends by itself. Those in `LASTING_DRAFTS` also outlast the app: they are stored on the device, encrypted.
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

/**
 * The names of the drafts that outlast the app: what may be long, and the note that was sent without an answer, which must not be
 * saved twice. Drafts that change a value of the back end can't be among them, because their `base` isn't stored.
 */
const LASTING_DRAFTS = ['chatMessage', 'personalNote', 'personalNote tried']

export const isLastingDraft = (name: string) => LASTING_DRAFTS.includes(name)

/** The stored values of a person's lasting drafts, by their names. */
type StoredDrafts = Record<string, unknown>

const storedDrafts = createPersonalItem<StoredDrafts>(
  encryptedFlags.lastingDrafts,
  async owner => (await getEncryptedItem(encryptedFlags.lastingDrafts, owner)) ?? {},
)

addLogoutCleanup(async ({ reason, person }) => {
  if (reason !== 'logout' || !person) return
  drafts.get(person)?.clear()
  await storedDrafts.change(person, stored => (isEmpty(stored) ? stored : {}))
})

/** An applicant gets another id when they become a patient. From then on, both ids share the same drafts. */
export const shareDraftsWithPatient = (applicantId: Person, patientId: Person) => {
  const applicantDrafts = drafts.get(applicantId)
  if (applicantDrafts && !drafts.has(patientId)) drafts.set(patientId, applicantDrafts)
}

const deleteStoredDraft = (person: Person, name: string) =>
  void storedDrafts.change(person, stored => {
    const { [name]: deleted, ...others } = stored
    return deleted === undefined ? stored : others
  })

/** Stores a draft under a name such as "chatMessage", or deletes it if the value is undefined. */
export const saveDraft = (person: Person | null, name: string, value: unknown, base?: unknown) => {
  if (!person) return
  const personDrafts = drafts.get(person) ?? new Map<string, Draft>()
  drafts.set(person, personDrafts)
  // At once: if the app ended now, a message that was just sent would be in its box again.
  const isEmptied = !value && !!personDrafts.get(name)?.value
  if (isEmptied && isLastingDraft(name)) deleteStoredDraft(person, name)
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

/** Writes the person's lasting drafts to the device. To be called when the app may end, and when a field closes. */
export const storeLastingDrafts = (person: Person | null) => {
  if (!person) return
  const written: StoredDrafts = {}
  for (const name of LASTING_DRAFTS) {
    const value = getDraft(person, name)
    if (value) written[name] = value
  }
  if (isEmpty(written)) return
  void storedDrafts.change(person, stored => {
    const latest = { ...stored, ...written }
    return isDeepEqual(latest, stored) ? stored : latest
  })
}

/**
 * Loads the drafts that an earlier run of the app has stored. To be called before the person can open a field: an open one
 * doesn't look for its draft any more. Those that a patient has written as an applicant are stored under their zeltoId.
 */
export const loadLastingDrafts = async (person: Person | null, zeltoId: string | null) => {
  if (!person) return
  if (zeltoId && zeltoId !== person)
    await storedDrafts.moveToPatient(zeltoId, person, (applicantDrafts, patientDrafts) => ({
      ...applicantDrafts,
      ...patientDrafts,
    }))
  for (const [name, value] of Object.entries(await storedDrafts.read(person))) {
    // A draft in memory is newer.
    if (getDraft(person, name) === undefined) saveDraft(person, name, value)
  }
}
