import { parseTime } from '@zelto/utils/parseTime'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { ownGuidanceAbout, type ResponseModalTarget } from '../../navigation/biomarkerModals'
import {
  BIOMETRICS_MESSAGES_MODAL_ID,
  REFLECTION_MODAL_ID,
  ZELTO_METER_SYNC_SUCCESS_MODAL_ID,
} from '../../navigation/screenIds'
import { dangerOf, isSameReading, type KnownValue, type ReadingKey } from '../../readings/KnownValue'
import {
  GLUCOSE_DIABETIC_THRESHOLD_LOWER as LOW,
  GLUCOSE_EMERGENCY_THRESHOLD as EMERGENCY,
  GLUCOSE_HIGH_THRESHOLD as USUAL_MAX,
  GLUCOSE_NEARLY_LOW_THRESHOLD as NEARLY_LOW,
  GLUCOSE_RECHECK_THRESHOLD as HIGH,
  GLUCOSE_VERY_LOW_THRESHOLD as VERY_LOW,
  KETONES_GUIDANCE_THRESHOLD,
} from '../../readings/limits'
import { type SyncResult, type UnreadGuidance, type UnreadResponse } from '../../readings/UnreadGuidance'

const MINUTE_MS = 60_000
const HOUR_MS = 60 * MINUTE_MS
export const DAY_MS = 24 * HOUR_MS

/**
 * How long the app waits for the programme's answer to a value before it says by itself what to do. Short, because the patient may
 * already feel unwell.
 */
export const GUIDANCE_TIMEOUT_MS = 3000

/** In the order in which people read them. */
const RANKS = [
  /** What to do about low glucose, and the question about it. */
  'low',
  /** May be praise, and says nothing about what to do. */
  'messages about low glucose',
  /** Glucose above 400, and ketones from 1.5 on. */
  'danger',
  'reply',
  'question',
  'advice',
  'messages',
  /** What the blood meter brings without danger. */
  'meter',
] as const
type Rank = (typeof RANKS)[number]

/** A modal that a person still has to go through. */
export interface UnreadWindow {
  rank: Rank
  target: ResponseModalTarget
  /** What the modal shows: one of these three. */
  value?: KnownValue
  response?: UnreadResponse
  sync?: SyncResult
}

/** For `sort`. Negative if the first comes before the second. */
export const compareRanks = (a: { rank: Rank }, b: { rank: Rank }) =>
  RANKS.indexOf(a.rank) - RANKS.indexOf(b.rank)

/** Whether a modal is about glucose that is low or above 400, or about high ketones. */
export const isUrgent = (window: UnreadWindow) => compareRanks(window, { rank: 'reply' }) < 0

const isLow = ({ kind, value }: KnownValue) => kind === 'glucose' && value < LOW
const isHigh = ({ kind, value }: KnownValue) => kind === 'glucose' && value > HIGH
const isDangerous = ({ kind, value }: KnownValue) =>
  kind === 'glucose' ? value > EMERGENCY : value >= KETONES_GUIDANCE_THRESHOLD

const minuteOf = ({ measuredAt }: KnownValue) => Math.floor(measuredAt / MINUTE_MS)

/** Sorts by time. Of two values for the same minute, the one that was typed last is the later: it corrects the other. */
export const latestLast = (values: KnownValue[]) => [...values].sort((a, b) => minuteOf(a) - minuteOf(b))

/**
 * Whether a later value ends what there was to say about an earlier one.
 *
 * - Low glucose ends with a value from 70 to 200 that was measured at least ten minutes later, or with a higher one after an hour:
 *   sugar on the fingers makes a value too high, above all after juice.
 * - Whoever had more than 300 and has 200 or less by now would be harmed by "Continue taking any medications".
 */
export const isEndedBy = (earlier: KnownValue, later: KnownValue) => {
  if (earlier.kind !== 'glucose' || later.kind !== 'glucose') return false
  if (isHigh(earlier)) {
    const isOrderKnown = !later.isTimeGuessed || (!!later.isFromMeter && !!earlier.isFromMeter)
    return later.value <= USUAL_MAX && isOrderKnown
  }
  if (earlier.value >= NEARLY_LOW || later.value < LOW || later.isTimeGuessed) return false
  return later.measuredAt - earlier.measuredAt >= (later.value <= USUAL_MAX ? 10 * MINUTE_MS : HOUR_MS)
}

/** Whether the person has to read the app's own guidance about a value: once the programme hasn't answered for `timeoutMs`. */
const needsOwnGuidance = (each: KnownValue, now: number, timeoutMs: number) => {
  if (dangerOf(each) === 'none' || each.guidance === 'read' || now - each.measuredAt > DAY_MS) return false
  switch (each.answer) {
    case 'guidance':
      return false
    case 'failed':
      return true
    // The programme knows the person's medicines, so its silence counts. But not about a value that is dangerous for everybody.
    case 'nothing':
      return each.guidance === 'opened' || (isLow(each) && each.value < VERY_LOW)
    case undefined:
      // The difference is negative if the phone's clock was set back meanwhile. A timer may end some milliseconds early.
      return each.guidance === 'opened' || Math.abs(now - each.notedAt) >= timeoutMs - 100
  }
}

/** The value that a response is about. The app may no longer know it. */
const valueOf = (key: ReadingKey, values: KnownValue[]): KnownValue =>
  values.find(each => isSameReading(each, key)) ?? {
    ...key,
    measuredAt: key.occurred_on,
    notedAt: key.occurred_on,
    answer: 'guidance',
  }

/** The value that the guidance of a sync is about. The back end doesn't say of which kind it is, but ketones are always below 10. */
export const valueOfItem = ({ value, occurred_on }: SafetyFeedbackItem, values: KnownValue[]) => {
  const kind = value < 10 ? 'ketones' : 'glucose'
  const time = +parseTime(occurred_on)
  if (time) return valueOf({ kind, value, occurred_on: time }, values)
  // A time that can't be read is no reason to be silent.
  const sameValue = values.findLast(each => each.isFromMeter && each.kind === kind && each.value === value)
  return sameValue ?? valueOf({ kind, value, occurred_on: Date.now() }, values)
}

/** Whether the guidance of a sync first asks whether the person has symptoms. */
const asksForSymptoms = ({ key }: SafetyFeedbackItem) => /concern|non_dmoc/.test(key)

const rankOfResponse = ({ response: { location }, reply }: UnreadResponse, value?: KnownValue): Rank => {
  const isMessages = location === BIOMETRICS_MESSAGES_MODAL_ID
  if (value && isLow(value)) return isMessages ? 'messages about low glucose' : 'low'
  if (value && isDangerous(value)) return 'danger'
  if (reply) return 'reply'
  if (location === REFLECTION_MODAL_ID) return 'question'
  return isMessages ? 'messages' : 'advice'
}

/** Whether a modal says what to do about high glucose, which would harm whoever is low by now. */
export const isAboutHigh = ({ value, response, sync }: UnreadWindow) =>
  [value, response?.about, ...(sync?.guidance ?? [])].some(each => !!each && each.value > HIGH)

interface Situation {
  /** The current time, in milliseconds since the epoch. */
  now: number
  /** Whether a modal about high glucose is open. Guidance about a low value then takes its place at once. */
  isHighOpen?: boolean
}

/**
 * Returns the modals that a person still has to go through, in their order. The README of the readings (`screens/readings`) has the
 * rules in a table.
 */
export const guidanceToRead = (unread: UnreadGuidance, { now, isHighOpen }: Situation): UnreadWindow[] => {
  const responses = unread.responses.map(response => ({
    response,
    value: response.about && valueOf(response.about, unread.values),
  }))
  const items = unread.sync.guidance.map(item => ({ item, value: valueOfItem(item, unread.values) }))
  const subjects = [...responses, ...items].flatMap(({ value }) => value ?? [])
  const values = latestLast([...new Set([...unread.values, ...subjects])])

  const laterThan = (value: KnownValue) => values.slice(values.indexOf(value) + 1)
  const isOwnGuidanceDue = (value: KnownValue) =>
    needsOwnGuidance(value, now, isHighOpen && isLow(value) ? 0 : GUIDANCE_TIMEOUT_MS)
  const hasGuidance = (value: KnownValue) =>
    !!value.guidance || value.answer === 'guidance' || isOwnGuidanceDue(value)
  /** Of several low or several high values, only the latest that has guidance counts. */
  const isReplaced = (value: KnownValue) =>
    [isLow, isHigh].some(
      isSuch => isSuch(value) && laterThan(value).some(each => isSuch(each) && hasGuidance(each)),
    )
  const isOver = (value: KnownValue) =>
    !!value.isOver || isReplaced(value) || laterThan(value).some(later => isEndedBy(value, later))
  /** Whoever has read what to do about 45, and then enters 145, reads no more about sugar, unless they report symptoms. */
  const isCorrected = (value: KnownValue) =>
    isLow(value) &&
    value.guidance === 'read' &&
    laterThan(value).some(
      each =>
        each.kind === 'glucose' &&
        !isLow(each) &&
        !each.isTimeGuessed &&
        unread.values.indexOf(each) > unread.values.indexOf(value),
    )

  const responseWindows = responses.flatMap(({ response, value }): UnreadWindow[] => {
    const isAboutLow = !!value && isLow(value)
    if (now - (isAboutLow ? value.measuredAt : response.since) > DAY_MS) return []
    const isAboutSymptoms =
      response.response.location === REFLECTION_MODAL_ID || response.reply === 'with symptoms'
    if (value && (isOver(value) || (isCorrected(value) && !isAboutSymptoms))) return []
    return [{ rank: rankOfResponse(response, value), target: response.response, response }]
  })

  const ownWindows = (['low', 'high', 'ketones'] as const).flatMap((danger): UnreadWindow[] => {
    const value = values.findLast(
      each => dangerOf(each) === danger && isOwnGuidanceDue(each) && !isOver(each),
    )
    const target = value && ownGuidanceAbout(value)
    return target ? [{ rank: danger === 'low' ? 'low' : 'danger', target, value }] : []
  })

  const rankOfValue = (value: KnownValue): Rank => {
    if (isLow(value)) return 'low'
    return isDangerous(value) ? 'danger' : 'meter'
  }
  const guidance = items
    .filter(
      ({ item, value }) =>
        now - value.measuredAt <= DAY_MS && !isOver(value) && (!isCorrected(value) || asksForSymptoms(item)),
    )
    .map(({ item, value }) => ({ item, rank: rankOfValue(value), position: values.indexOf(value) }))
    .sort((a, b) => compareRanks(a, b) || b.position - a.position)
  const { records, isAwaited } = unread.sync
  const meterWindow: UnreadWindow = {
    rank: guidance[0]?.rank ?? 'meter',
    target: { location: ZELTO_METER_SYNC_SUCCESS_MODAL_ID },
    sync: { records, guidance: guidance.map(({ item }) => item), isAwaited },
  }
  const hasMeterWindow = records.length > 0 || guidance.length > 0 || !!isAwaited

  return [...responseWindows, ...ownWindows, ...(hasMeterWindow ? [meterWindow] : [])].sort(compareRanks)
}

/**
 * Takes the place of `guidanceToRead` if that fails: the latest guidance about a low value, or else the latest of all. For the meter's
 * values and those without an answer that is the app's own.
 */
export const latestGuidance = ({ values, responses }: UnreadGuidance): UnreadWindow[] => {
  const isAboutLow = (key?: ReadingKey) => key?.kind === 'glucose' && key.value < LOW
  const response = responses.findLast(each => isAboutLow(each?.about)) ?? responses.at(-1)
  if (isAboutLow(response?.about)) return [{ rank: 'low', target: response!.response, response }]
  const value = values.findLast(each => isAboutLow(each) && each.guidance !== 'read')
  const target = value && ownGuidanceAbout(value)
  if (target) return [{ rank: 'low', target, value }]
  return response ? [{ rank: 'low', target: response.response, response }] : []
}
