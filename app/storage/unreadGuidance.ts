import { createQueue } from '@zelto/utils/createQueue'
import { type encryptedFlags, getEncryptedItem, setEncryptedItem } from './encryptedItems'

// What people still have to read about their values is kept encrypted on the device, since phones end apps at any moment. It
// has to be read from there before it can be used: Today calls `restoreUnread` as it opens, before any reading is answered.

/** The answers to readings that were typed in, or the results of the blood meter. Each kind has a value of its own. */
type Kind = typeof encryptedFlags.unreadResponses | typeof encryptedFlags.unreadSyncResult

type Person = string | number | null

/** The values that are stored, or soon will be, by kind and person. */
const unread = new Map<string, unknown>()

const inTurn = createQueue()

/** Gives the same object that `keepUnread` got, unless the app has begun anew since. */
export const unreadOf = <Value>(person: Person, kind: Kind) =>
  (unread.get(kind + person) ?? undefined) as Value | undefined

/** Takes the place of what was kept before. Without a value nothing is left to read. */
export const keepUnread = (person: Person, kind: Kind, value: unknown = null) => {
  if (!person) return
  unread.set(kind + person, value)
  void inTurn(() => setEncryptedItem(kind, value, person))
}

/** Reads what an earlier run of the app has left. */
export const restoreUnread = async (person: Person, kind: Kind) => {
  if (!person || unread.has(kind + person)) return
  const stored = await inTurn(() => getEncryptedItem(kind, person))
  // What has come while it was being read is newer.
  if (!unread.has(kind + person)) unread.set(kind + person, stored)
}
