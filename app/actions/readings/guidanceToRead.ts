import { namesEmergencyNumber } from '@zelto/components/content/emergency'
import { parseTime } from '@zelto/utils/parseTime'
import { GLUCOSE_VERY_LOW_THRESHOLD } from '@zelto/utils/readingThresholds'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { ownGuidanceAbout, type ResponseModalTarget } from '../../navigation/biomarkerModals'
import {
  BIOMETRICS_MESSAGES_MODAL_ID,
  REFLECTION_MODAL_ID,
  ZELTO_METER_SYNC_SUCCESS_MODAL_ID,
} from '../../navigation/screenIds'
import {
  dangerOf,
  isEndedBy,
  isLow,
  isSameReading,
  isUrgentlyHigh,
  isVeryHigh,
  type KnownValue,
  latestLast,
  type ReadingKey,
} from '../../readings/KnownValue'
import { type SyncResult, type UnreadGuidance, type UnreadResponse } from '../../readings/UnreadGuidance'

export const DAY_MS = 24 * 60 * 60_000

/**
 * How long the app waits for the programme's answer to a value before it says by itself what to do. Short, because the patient may
 * already feel unwell.
 */
export const GUIDANCE_TIMEOUT_MS = 3000

/** What a modal is about, in the order in which people go through them. */
const RANKS = [
  /** Glucose below 70: what to do about it, or a question. */
  'low',
  /** Messages about glucose below 70. They may be praise. */
  'messages about low',
  /** Glucose above 400, and ketones from 1.5 on. */
  'urgently high',
  /** The programme's reply to what the person has just answered. */
  'reply',
  /** A question, or a text that names the emergency number. */
  'question or emergency',
  'advice',
  'messages',
  /** What the blood meter has brought, if nothing of it is urgent. */
  'meter',
] as const
type Rank = (typeof RANKS)[number]

/** A modal that a person still has to go through. */
export interface UnreadWindow {
  rank: Rank
  target: ResponseModalTarget
  // What it shows is one of these three: the app's own guidance about a value, a response of the programme, or the result of a sync.
  value?: KnownValue
  response?: UnreadResponse
  sync?: SyncResult
}

/** For `sort`. Negative if the first comes before the second. */
export const compareRanks = (a: { rank: Rank }, b: { rank: Rank }) =>
  RANKS.indexOf(a.rank) - RANKS.indexOf(b.rank)

export const isUrgent = (window: UnreadWindow) => compareRanks(window, { rank: 'urgently high' }) <= 0

/**
 * Whether a modal takes the place of one that is open and comes after it, and of a web page, which would lie above all modals. Anything
 * else would only take away what somebody is reading.
 */
export const mayInterrupt = (window: UnreadWindow) =>
  compareRanks(window, { rank: 'question or emergency' }) <= 0

/** Whether a modal says what to do about high glucose. That would harm whoever is low by now. */
export const isAboutHigh = ({ value, response, sync }: UnreadWindow) =>
  [value, response?.about, ...(sync?.guidance.map(keyOfItem) ?? [])].some(key => !!key && isVeryHigh(key))

/** What the guidance of a sync is about. If its key doesn't say of which kind the value is, the value does: only ketones are below 10. */
export const keyOfItem = ({ key, value, occurred_on }: SafetyFeedbackItem): ReadingKey => ({
  kind: /ketones/.test(key) || (value < 10 && !/glucose/.test(key)) ? 'ketones' : 'glucose',
  value,
  occurred_on: +parseTime(occurred_on),
})

/** Returns what the app knows about a value. It may have forgotten a value that is older than a day. */
const findValue = (key: ReadingKey, values: KnownValue[]) => values.find(each => isSameReading(each, key))

const unknownValue = (key: ReadingKey): KnownValue => {
  // A time that can't be read is no reason to be silent.
  const occurred_on = key.occurred_on || Date.now()
  return { ...key, occurred_on, measuredAt: occurred_on, notedAt: occurred_on, answer: 'guidance' }
}

/** The value that the guidance of a sync is about, even if the back end has changed its time. */
export const valueOfItem = (item: SafetyFeedbackItem, values: KnownValue[]) => {
  const key = keyOfItem(item)
  const isEqual = (each: KnownValue) => each.isFromMeter && each.kind === key.kind && each.value === key.value
  return findValue(key, values) ?? values.findLast(isEqual) ?? unknownValue(key)
}

/** The texts of the two modals with advice and messages. */
interface ResponseTexts {
  reflectionTemplate?: { content: string }[]
  messages?: Record<string, string>
}

const isEmergency = ({ passProps }: ResponseModalTarget) => {
  const { reflectionTemplate = [], messages = {} }: ResponseTexts = passProps ?? {}
  return [...reflectionTemplate.map(({ content }) => content), ...Object.values(messages)].some(
    namesEmergencyNumber,
  )
}

const rankOfResponse = ({ response, isReply }: UnreadResponse, value?: KnownValue): Rank => {
  const { location } = response
  const isMessages = location === BIOMETRICS_MESSAGES_MODAL_ID
  if (value && isLow(value)) return isMessages ? 'messages about low' : 'low'
  if (value && isUrgentlyHigh(value)) return 'urgently high'
  if (isReply) return 'reply'
  if (location === REFLECTION_MODAL_ID || isEmergency(response)) return 'question or emergency'
  return isMessages ? 'messages' : 'advice'
}

const rankOfMeasured = (value: KnownValue): Rank => {
  if (isLow(value)) return 'low'
  return isUrgentlyHigh(value) ? 'urgently high' : 'meter'
}

interface Situation {
  /** The current time, in milliseconds since the epoch. */
  now: number
  /** Whether a modal about high glucose is open. The app's own guidance about a low value then takes its place at once. */
  isHighOpen?: boolean
}

/**
 * Whether people read only once what to do about a value, from the app or the programme, whoever is first. Otherwise they might take sugar
 * twice, or read that ketones of 9 "can be normal" after they were told to call 911.
 */
const isReadOnce = (value: KnownValue) => ['low', 'veryHighKetones'].includes(dangerOf(value))

/** Whether the app has to say by itself what to do about a value. */
const isOwnGuidanceDue = (each: KnownValue, { now, isHighOpen }: Situation) => {
  if (dangerOf(each) === 'none' || each.guidance === 'read' || now - each.measuredAt > DAY_MS) return false
  if (each.guidance === 'opened') return each.answer !== 'guidance' || isReadOnce(each)
  switch (each.answer) {
    case 'guidance':
      return false
    case 'failed':
    case 'refused':
      return true
    // The programme knows the person's medicines, so its silence counts. But it isn't enough for a value that is dangerous for everybody.
    case 'nothing':
      return isLow(each) && each.value < GLUCOSE_VERY_LOW_THRESHOLD
    // The programme still has some seconds.
    case undefined:
      return !!isHighOpen && isLow(each)
  }
}

/**
 * Returns the values in their order, and a function that tells whether later ones make guidance about a value needless or harmful. What to do
 * about 45 is over after 110 ten minutes later, and after 52, about which there is guidance.
 */
const compareValues = (valuesAsNoted: KnownValue[], situation: Situation) => {
  const values = latestLast(valuesAsNoted)
  const laterThan = (value: KnownValue) => values.slice(values.indexOf(value) + 1)

  const hasGuidance = (value: KnownValue) =>
    !!value.guidance || value.answer === 'guidance' || isOwnGuidanceDue(value, situation)
  /** Of several low values, and of several very high ones, only the latest that has guidance counts. */
  const isReplaced = (value: KnownValue) =>
    [isLow, isVeryHigh].some(
      isSuch => isSuch(value) && laterThan(value).some(later => isSuch(later) && hasGuidance(later)),
    )

  return {
    values,
    isOver: (value: KnownValue) =>
      !!value.isOver || isReplaced(value) || laterThan(value).some(later => isEndedBy(value, later)),
  }
}

/**
 * Returns the modals that a person still has to go through, the first one first. The README of the readings (`screens/readings`) has the
 * rules in a table.
 */
export const guidanceToRead = (unread: UnreadGuidance, situation: Situation): UnreadWindow[] => {
  const isOld = (time: number) => situation.now - time > DAY_MS
  const responses = unread.responses.map(response => ({
    response,
    value: response.about && (findValue(response.about, unread.values) ?? unknownValue(response.about)),
  }))
  const items = unread.sync.guidance.map(item => ({ item, value: valueOfItem(item, unread.values) }))
  const subjects = [...responses, ...items].flatMap(({ value }) => value ?? [])
  const { values, isOver } = compareValues([...new Set([...unread.values, ...subjects])], situation)
  const isNeedless = (value: KnownValue) => isOver(value) || (isReadOnce(value) && value.guidance === 'read')

  const responseWindows = responses
    .filter(({ response: { response, isReply, since }, value }) => {
      if (!value) return !isOld(since)
      // The care team gets the answer to a question. `useSendAnswer` decides whether its reply is needed.
      const isAboutSymptoms = response.location === REFLECTION_MODAL_ID || isReply
      const isOutdated = isAboutSymptoms ? isOver(value) : isNeedless(value)
      return !isOutdated && !isOld(isLow(value) ? value.measuredAt : since)
    })
    .map(({ response, value }) => ({
      rank: rankOfResponse(response, value),
      target: response.response,
      response,
    }))

  const ownWindows = (['low', 'high', 'veryHighKetones', 'ketones'] as const).flatMap(danger => {
    const value = values.findLast(
      each => dangerOf(each) === danger && isOwnGuidanceDue(each, situation) && !isOver(each),
    )
    const target = value && ownGuidanceAbout(value)
    return target ? { rank: rankOfMeasured(value), target, value } : []
  })

  const measured = items
    .filter(({ value }) => !isNeedless(value) && !isOld(value.measuredAt))
    .map(({ item, value }) => ({ item, rank: rankOfMeasured(value), position: values.indexOf(value) }))
    .sort((a, b) => compareRanks(a, b) || b.position - a.position)
  const meterWindows = meterWindow(
    unread.sync,
    measured.map(({ item }) => item),
    measured[0]?.rank,
  )

  return [...responseWindows, ...ownWindows, ...meterWindows].sort(compareRanks)
}

/** The modal with the results of the meter, if there is anything to show. */
const meterWindow = (
  sync: SyncResult,
  guidance: SafetyFeedbackItem[],
  rank: Rank = 'meter',
): UnreadWindow[] => {
  const hasContent = sync.records.length > 0 || guidance.length > 0 || !!sync.isAwaited
  const target = { location: ZELTO_METER_SYNC_SUCCESS_MODAL_ID }
  return hasContent ? [{ rank, target, sync: { ...sync, guidance } }] : []
}

/**
 * Takes the place of `guidanceToRead` if that fails: the latest guidance about a low value, or else the latest of all. For values of the
 * meter, and those without an answer, that is the app's own.
 */
export const latestGuidance = ({ values, responses, sync }: UnreadGuidance): UnreadWindow[] => {
  const isAboutLow = (key?: ReadingKey) => !!key && isLow(key)
  const response = responses.findLast(each => isAboutLow(each?.about)) ?? responses.at(-1)
  const lowValue = values.findLast(each => isAboutLow(each) && each.guidance !== 'read')
  const ownTarget = lowValue && ownGuidanceAbout(lowValue)

  if (ownTarget && !isAboutLow(response?.about)) return [{ rank: 'low', target: ownTarget, value: lowValue }]
  return response ? [{ rank: 'low', target: response.response, response }] : meterWindow(sync, sync.guidance)
}
