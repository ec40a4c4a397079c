// What each person still has to read about their readings. Each change is also stored on the device, encrypted, because the system
// may end the app at any moment.

import { createQueue } from '@zelto/utils/createQueue'
import { wait } from '@zelto/utils/wait'
import { isSameReading } from '../readings/KnownValue'
import { type UnreadGuidance } from '../readings/UnreadGuidance'
import { encryptedFlags, getEncryptedItem, setEncryptedItem } from './encryptedItems'

const { unreadGuidance } = encryptedFlags

export type Person = string | number | null

const NOTHING: UnreadGuidance = { values: [], responses: [], sync: { records: [], guidance: [] } }

/** The latest lists, by person. The device may still be storing them. */
const lists = new Map<string, UnreadGuidance>()

/** Returns the latest list of a person. What an earlier run of the app has stored is missing until `loadUnread` has ended. */
export const getUnread = (person: Person) => lists.get(String(person)) ?? NOTHING

/** Returns the stored list, together with what has come since the app was started. */
const join = (stored: UnreadGuidance, latest: UnreadGuidance): UnreadGuidance => {
  const isStored = (value: UnreadGuidance['values'][number]) =>
    stored.values.some(each => isSameReading(each, value))
  return {
    values: [
      // The earlier run of the app may have ended while it was waiting for an answer.
      ...stored.values.map(each => ({
        answer: 'failed' as const,
        ...each,
        ...latest.values.find(value => isSameReading(each, value)),
      })),
      ...latest.values.filter(value => !isStored(value)),
    ],
    responses: [...stored.responses, ...latest.responses],
    sync: {
      // Nobody waits any more for a result of the earlier run.
      ...latest.sync,
      records: [...latest.sync.records, ...stored.sync.records],
      guidance: [...latest.sync.guidance, ...stored.sync.guidance],
    },
  }
}

const readStored = async (person: string) => {
  const stored = await getEncryptedItem<UnreadGuidance>(unreadGuidance, person)
  if (stored) lists.set(person, join(stored, getUnread(person)))
}

/** The reads of the stored lists, by person. Each list is read once. */
const reads = new Map<string, Promise<void>>()

const readOnce = (person: string) => {
  const read = reads.get(person) ?? readStored(person)
  reads.set(person, read)
  return read
}

const inTurn = createQueue()

/** Changes a person's list at once, and then stores it. */
export const changeUnread = (person: Person, change: (latest: UnreadGuidance) => UnreadGuidance) => {
  if (!person) return
  const owner = String(person)
  lists.set(owner, change(getUnread(owner)))
  void inTurn(async () => {
    // Otherwise the list of an earlier run would be overwritten.
    await readOnce(owner)
    await setEncryptedItem(unreadGuidance, getUnread(owner), owner)
  })
}

/** Should the device give nothing for so long, guidance about new values can't wait any longer. */
const MAX_READ_MS = 3000

const loaded = new Set<string>()

/** Whether `loadUnread` has ended for a person. */
export const isUnreadLoaded = (person: Person) => loaded.has(String(person))

/** Has to end before anything of a person's list is shown: they may have read it already. Never rejects. */
export const loadUnread = async (person: Person) => {
  if (isUnreadLoaded(person)) return
  await Promise.race([readOnce(String(person)), wait(MAX_READ_MS)])
  loaded.add(String(person))
}
