// What changes the list of what somebody still has to read about their readings. Each function returns such a change.

import { isDeepEqual } from '@zelto/utils/values'
import {
  dangerOf,
  isEndedBy,
  isSameReading,
  type KnownValue,
  latestLast,
  type ReadingKey,
} from '../../readings/KnownValue'
import { type SyncResult, type UnreadGuidance, type UnreadResponse } from '../../readings/UnreadGuidance'
import { DAY_MS, type UnreadWindow, valueOfItem } from './guidanceToRead'

const MINUTE_MS = 60_000

export type Change = (unread: UnreadGuidance) => UnreadGuidance

const isOneOf = (keys: ReadingKey[]) => (value: ReadingKey) => keys.some(key => isSameReading(key, value))

/** If the phone's clock was set back since the last value, all values have to move with it, or the new one would seem to be older. */
const afterClockChange = (values: KnownValue[], now: number) => {
  const backMs = Math.max(...values.map(({ notedAt }) => notedAt)) - now
  if (backMs < MINUTE_MS) return values
  return values.map(value => ({
    ...value,
    measuredAt: value.measuredAt - backMs,
    notedAt: value.notedAt - backMs,
  }))
}

/** Adds values. What is known about one of them stays, for example when a reading is queued again after a restart of the app. */
export const addValues =
  (newValues: KnownValue[]): Change =>
  unread => ({
    ...unread,
    values: [
      ...afterClockChange(unread.values, Date.now()).map(value => {
        const again = newValues.find(isOneOf([value]))
        return again ? { ...again, ...value } : value
      }),
      ...newValues.filter(value => !unread.values.some(isOneOf([value]))),
    ],
  })

export const removeValues =
  (isRemoved: (value: KnownValue) => boolean): Change =>
  unread => ({ ...unread, values: unread.values.filter(value => !isRemoved(value)) })

const changeValues =
  (isChanged: (value: KnownValue) => boolean, changes: Partial<KnownValue>): Change =>
  unread => ({
    ...unread,
    values: unread.values.map(value => (isChanged(value) ? { ...value, ...changes } : value)),
  })

/** Notes that the person has gone through guidance about these values. */
const markAsRead = (isRead: (value: KnownValue) => boolean) =>
  changeValues(isRead, { guidance: 'read', readAt: Date.now() })

/** Notes what the programme has said about these values. */
export const setAnswer = (keys: ReadingKey[], answer: KnownValue['answer']) =>
  changeValues(isOneOf(keys), { answer })

/** Notes that the programme hasn't answered in time. */
export const stopWaiting = (keys: ReadingKey[]) =>
  changeValues(value => !value.answer && isOneOf(keys)(value), { answer: 'failed' })

export const addResponse =
  (response: UnreadResponse): Change =>
  unread => ({ ...unread, responses: [...unread.responses, response] })

export const removeResponse =
  (response: UnreadResponse): Change =>
  unread => ({ ...unread, responses: unread.responses.filter(each => each !== response) })

export const addSyncResult =
  ({ records, guidance, isAwaited }: SyncResult): Change =>
  ({ sync, ...unread }) => ({
    ...unread,
    sync: {
      records: [...records, ...sync.records],
      guidance: [...guidance, ...sync.guidance],
      isAwaited: isAwaited || sync.isAwaited,
    },
  })

/** Compares by content, because items that were loaded from the phone's storage are other objects. */
const without = <Item>(items: Item[], removed: Item[]) =>
  items.filter(item => !removed.some(each => isDeepEqual(each, item)))

/** Marks this part of the meter's results as read. What later syncs have added stays. */
export const removeSyncResult =
  ({ records, guidance }: SyncResult): Change =>
  unread => {
    const subjects = guidance.map(item => valueOfItem(item, unread.values))
    return {
      ...markAsRead(isOneOf(subjects))(unread),
      sync: {
        records: without(unread.sync.records, records),
        guidance: without(unread.sync.guidance, guidance),
      },
    }
  }

/** Notes that the app's own guidance about a value has opened. */
export const afterOpening = ({ value }: UnreadWindow): Change =>
  changeValues(isOneOf(value ? [value] : []), { guidance: 'opened' })

/** Notes that the person has gone through a modal. That of the meter reports by itself how far they have read (`removeSyncResult`). */
export const afterReading =
  ({ value, response }: UnreadWindow): Change =>
  unread => {
    if (value) {
      // The guidance was also about earlier values with the same danger.
      const values = latestLast(unread.values)
      const earlier = values.slice(0, values.findIndex(isOneOf([value])) + 1)
      return markAsRead(each => dangerOf(each) === dangerOf(value) && earlier.includes(each))(unread)
    }
    if (!response || !unread.responses.includes(response)) return unread
    const isAbout = isOneOf(response.about ? [response.about] : [])
    // Messages that may be praise don't count as guidance.
    const isRead = (each: KnownValue) => isAbout(each) && each.answer === 'guidance'
    return removeResponse(response)(markAsRead(isRead)(unread))
  }

/**
 * Drops what is older than a day, but not a value that still has to be sent: its answer may come weeks later. If a later value is
 * dropped that has ended such a value, that is noted there. So if 450 couldn't be sent, and 110 could, guidance about the 450 never opens.
 */
export const dropOld =
  (now: number): Change =>
  ({ values, responses, sync }) => {
    const isOld = (time: number) => now - time > DAY_MS
    const keptResponses = responses.filter(({ since }) => !isOld(since))
    const isKept = (value: KnownValue) => {
      const isUnanswered = !value.isFromMeter && (!value.answer || value.answer === 'failed')
      return (
        !isOld(value.measuredAt) ||
        isUnanswered ||
        keptResponses.some(({ about }) => about && isSameReading(about, value))
      )
    }
    const inOrder = latestLast(values)
    const isEndedByDropped = (value: KnownValue) =>
      inOrder.slice(inOrder.indexOf(value)).some(later => !isKept(later) && isEndedBy(value, later))
    return {
      values: values
        .filter(isKept)
        .map(value => (isEndedByDropped(value) ? { ...value, isOver: true } : value)),
      responses: keptResponses,
      sync: { ...sync, guidance: sync.guidance.filter(item => !isOld(valueOfItem(item, values).measuredAt)) },
    }
  }
