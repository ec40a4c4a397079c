// What each person still has to read about the syncs with their blood meter: the new readings, and the back end's guidance about
// them. Stored on the phone, so that it opens again after a logout or a restart of the app.

import { type SyncedReading } from '@zelto/experiences/zeltoMeter/SyncedReading'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { encryptedFlags } from '../../storage/encryptedItems'
import { getUnread, loadUnread, setUnread } from '../../storage/unreadGuidance'
import { type selectPersonId } from '../../store/slices/user'
import { mostUrgentFirst } from './mostUrgentFirst'

export interface SyncResult {
  records: SyncedReading[]
  guidance: SafetyFeedbackItem[]
}

const { unreadSyncResult } = encryptedFlags

type Person = string | ReturnType<typeof selectPersonId>

/** Whether there is anything to show. */
export const hasContent = ({ records, guidance }: SyncResult) => records.length > 0 || guidance.length > 0

export const getUnreadResult = (person: Person): SyncResult =>
  getUnread<SyncResult>(person, unreadSyncResult) ?? { records: [], guidance: [] }

/** Has to be awaited once before `getUnreadResult` can return what an earlier run of the app has stored. */
export const loadUnreadResult = (person: Person) => loadUnread(person, unreadSyncResult)

const setUnreadResult = (person: Person, result: SyncResult) =>
  setUnread(person, unreadSyncResult, hasContent(result) ? result : undefined)

/** Adds the result of a sync to what the person still has to read. Opens nothing. */
export const addToUnreadResult = (person: Person, { records, guidance }: SyncResult) => {
  const unread = getUnreadResult(person)
  setUnreadResult(person, {
    records: [...records, ...unread.records],
    guidance: mostUrgentFirst([...guidance, ...unread.guidance]),
  })
}

/** Compares by content, because items that were loaded from the phone's storage are other objects. */
const without = <Item>(items: Item[], removed: Item[]) => {
  const removedTexts = new Set(removed.map(item => JSON.stringify(item)))
  return items.filter(item => !removedTexts.has(JSON.stringify(item)))
}

/** Marks these readings and this guidance as read. What later syncs have added stays unread. */
export const removeFromUnreadResult = (person: Person, { records, guidance }: SyncResult) => {
  const unread = getUnreadResult(person)
  setUnreadResult(person, {
    records: without(unread.records, records),
    guidance: without(unread.guidance, guidance),
  })
}
