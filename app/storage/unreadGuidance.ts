import { createQueue } from '@zelto/utils/createQueue'
import { type encryptedFlags, getEncryptedItem, setEncryptedItem } from './encryptedItems'

/** What the phone keeps of it: the answers to readings that were typed in, and the results of the blood meter. */
type Kind = typeof encryptedFlags.unreadResponses | typeof encryptedFlags.unreadSyncResult

type Person = string | number | null

/** What people still have to read about their values, by its kind and the person's id, as it is stored or soon will be. */
const unread = new Map<string, unknown>()

const inTurn = createQueue()

export const unreadOf = <Value>(person: Person, kind: Kind) =>
  (unread.get(kind + person) ?? undefined) as Value | undefined

/** Keeps it encrypted on the device, since phones end apps at any moment. Without a value nothing is left to read. */
export const keepUnread = (person: Person, kind: Kind, value: unknown = null) => {
  if (!person) return
  unread.set(kind + person, value)
  void inTurn(() => setEncryptedItem(kind, value, person))
}

/** Has to be called before the first `unreadOf`: it reads what an earlier run of the app has left. */
export const restoreUnread = async (person: Person, kind: Kind) => {
  if (!person || unread.has(kind + person)) return
  const stored = await inTurn(() => getEncryptedItem(kind, person))
  // Something may have come meanwhile.
  if (!unread.has(kind + person)) unread.set(kind + person, stored)
}
