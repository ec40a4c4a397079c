// Questions and guidance about readings that people haven't read yet. Each change is also stored on the device, encrypted,
// because the system may end the app at any moment.

import { createQueue } from '@zelto/utils/createQueue'
import { type encryptedFlags, getEncryptedItem, setEncryptedItem } from './encryptedItems'

/** The responses to readings that were typed in, or the result of a sync with the blood meter. Each kind has its own value. */
type Kind = typeof encryptedFlags.unreadResponses | typeof encryptedFlags.unreadSyncResult

type Person = string | number | null

/** The latest values, by kind and person. The device may still be storing them. */
const unreadValues = new Map<string, unknown>()

const inTurn = createQueue()

/**
 * Returns what the person hasn't read yet: the same object that `setUnread` got, except after a restart of the app. Undefined if
 * they have read everything, and also before `loadUnread` has ended.
 */
export const getUnread = <Value>(person: Person, kind: Kind) =>
  (unreadValues.get(kind + person) ?? undefined) as Value | undefined

/** Replaces the value. Null or undefined means that the person has read everything. */
export const setUnread = (person: Person, kind: Kind, value: unknown = null) => {
  if (!person) return
  unreadValues.set(kind + person, value)
  void inTurn(() => setEncryptedItem(kind, value, person))
}

/**
 * Loads what an earlier run of the app has stored, so that `getUnread` returns it. Today calls this when it opens, before the
 * person can enter a reading.
 */
export const loadUnread = async (person: Person, kind: Kind) => {
  if (!person || unreadValues.has(kind + person)) return
  const stored = await inTurn(() => getEncryptedItem(kind, person))
  // A value that was set in the meantime is newer.
  if (!unreadValues.has(kind + person)) unreadValues.set(kind + person, stored)
}
