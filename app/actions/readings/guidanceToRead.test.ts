/*
 * Checks which modals are left for a person to go through, and in which order, for given values,
 * responses and sync results. Small builders make these at times relative to a fixed `now`, and
 * `listOf` puts them into one unread state. `toRead` runs the rules on it and turns each modal
 * into a short name, so that a case compares plain lists of strings, order included. The later
 * tests pass the state through the functions of `unreadChanges` before they read it again. The
 * last one feeds in a state on which the rules throw, and checks the fallback.
 */
import * as ids from '../../navigation/screenIds'
import { type KnownValue } from '../../readings/KnownValue'
import { type UnreadGuidance, type UnreadResponse } from '../../readings/UnreadGuidance'
import { guidanceToRead, latestGuidance, type UnreadWindow } from './guidanceToRead'
import { addValues, afterReading, dropOld, removeValues, stopWaiting } from './unreadChanges'

const MINUTE = 60_000
/**
 * Counted in minutes, unlike `MINUTE`, which is in milliseconds. So `25 * HOUR` fits `minutesAgo`,
 * but `since` needs `25 * HOUR * MINUTE`.
 */
const HOUR = 60
const now = Date.parse('2026-05-01T12:00:00Z')

/** A value that was measured so many minutes ago. Ketones are below 10. */
const value = (number: number, minutesAgo: number, more: Partial<KnownValue> = {}): KnownValue => {
  // A negative `minutesAgo` lies after `now`. With 45 measured 8 minutes ago, 70 at -2 comes ten
  // minutes later.
  const measuredAt = now - minutesAgo * MINUTE
  const kind = number < 10 ? 'ketones' : 'glucose'
  // `more` comes last, so it can replace `occurred_on` alone. `fromOldForm` relies on this:
  // `measuredAt` and `notedAt` keep the time of saving, while `occurred_on` is when the form was
  // opened.
  return { kind, value: number, occurred_on: measuredAt, measuredAt, notedAt: measuredAt, ...more }
}
/** A value about which the programme has said nothing. */
const silent = (number: number, minutesAgo: number, more: Partial<KnownValue> = {}) =>
  value(number, minutesAgo, { answer: 'nothing', ...more })
/** A value to which the programme hasn't answered in time. */
const unanswered = (number: number, minutesAgo = 0) => value(number, minutesAgo, { answer: 'failed' })

/**
 * Read in both directions: `said` goes from name to location, and `nameOf` back again. Two names
 * for one location would make `nameOf` return the first of them.
 */
const LOCATIONS = {
  question: ids.REFLECTION_MODAL_ID,
  advice: ids.REFLECTION_RESPONSE_MODAL_ID,
  messages: ids.BIOMETRICS_MESSAGES_MODAL_ID,
}
/** What the programme has said a minute ago, about a value or something else. */
const said = (
  what: keyof typeof LOCATIONS,
  about?: KnownValue,
  more: Partial<UnreadResponse> = {},
): UnreadResponse => ({ response: { location: LOCATIONS[what] }, since: now - MINUTE, about, ...more })

/**
 * Its subject has the same number and time as `low` and `readLow`, so the rules find the stored
 * value and what is known about it. A reply stays even if the guidance was read, because it
 * answers what the person said about symptoms.
 */
const reply = said('advice', value(45, 8), { isReply: true })

const measured = (minutesAgo: number, ...numbers: number[]) =>
  numbers.map(number => ({ key: '', value: number, occurred_on: now - minutesAgo * MINUTE }))

/**
 * `guidance` is a shortcut for `sync.guidance`. The cast also lets a test put in entries that the
 * types forbid.
 */
const listOf = ({ guidance = [], ...rest }: Partial<UnreadGuidance> & { guidance?: object[] }) =>
  ({ values: [], responses: [], sync: { records: [], guidance }, ...rest }) as UnreadGuidance

/** Such as "own 45", "question about 62" or "meter 48, 3.2". */
const nameOf = ({ value: own, response, sync }: UnreadWindow) => {
  if (own) return `own ${own.value}`
  if (sync) return `meter ${sync.guidance.map(({ value: number }) => number).join(', ')}`.trim()
  // The `!` makes a location that isn't in `LOCATIONS` fail the test at once, instead of giving a
  // misleading name.
  const what = Object.entries(LOCATIONS).find(([, location]) => location === response?.response.location)![0]
  return response?.about ? `${what} about ${response.about.value}` : what
}
/**
 * `isHighOpen` is left out, so a value that still waits for its answer gives no guidance of the
 * app's own.
 */
const toRead = (unread: UnreadGuidance) => guidanceToRead(unread, { now }).map(nameOf)

const low = value(45, 8, { answer: 'guidance' })
const readLow = value(45, 8, { answer: 'guidance', guidance: 'read' })
/**
 * 5.1 counts as very high ketones, about which people read once, so messages about it are dropped
 * after that. For `openKetones`, at 5, they stay.
 */
const readKetones = value(5.1, 8, { answer: 'guidance', guidance: 'read' })
const openKetones = value(5, 8, { answer: 'guidance', guidance: 'opened' })
const high = value(450, 30, { answer: 'guidance' })
/**
 * As the cases show, a value with such a time doesn't end the guidance about an earlier one, even
 * if it would do so at a time that is certain.
 */
const wrongClock = { isFromMeter: true, isTimeGuessed: true }
/** From a form that was opened so many minutes ago, and saved much later. */
const fromOldForm = (minutesAgo: number) => ({
  isTimeGuessed: true,
  occurred_on: now - minutesAgo * MINUTE,
})
const advice = [said('advice', low)]
const messages = [said('messages', high)]

test.each<[string, KnownValue[], UnreadResponse[], string[]]>([
  ['no answer', [unanswered(69), unanswered(401)], [], ['own 69', 'own 401']],
  ['no answer yet', [value(69, 0), value(3.1, 0)], [], []],
  ['values that need no guidance', [unanswered(70), unanswered(400), unanswered(3)], [], []],
  ['silence about 54, 450 and ketones', [silent(54, 5), silent(450, 5), silent(5, 5)], [], []],
  ['silence once the guidance is open', [silent(54, 5, { guidance: 'opened' })], [], ['own 54']],
  ['silence about 53', [silent(53, 0)], [], ['own 53']],
  [
    'only messages about it',
    [silent(53, 0)],
    [said('messages', value(53, 0))],
    ['own 53', 'messages about 53'],
  ],

  ['45, and 70 ten minutes later', [low, silent(70, -2)], advice, []],
  ['45, and 200 nine minutes later', [low, silent(200, -1)], advice, ['advice about 45']],
  ['45, and 201 after 59 minutes', [low, silent(201, -51)], advice, ['advice about 45']],
  ['45, and 201 after an hour', [low, silent(201, -52)], advice, []],
  ['89, and 110', [value(89, 12), silent(110, 2)], [said('question', value(89, 12))], []],
  ['90, and 110', [value(90, 12), silent(110, 2)], [said('question', value(90, 12))], ['question about 90']],
  ['45, and 110 at a wrong time', [low, silent(110, -2, wrongClock)], advice, ['advice about 45']],

  [
    '45, and 110 in a form opened 9 minutes later',
    [low, silent(110, -30, fromOldForm(-1))],
    advice,
    ['advice about 45'],
  ],
  ['45, and 110 in a form opened 10 minutes later', [low, silent(110, -30, fromOldForm(-2))], advice, []],

  ['advice about 45, which was read', [readLow], advice, []],
  ['the question about it', [readLow], [said('question', low)], ['question about 45']],
  ['what follows the answer', [readLow], [reply], ['advice about 45']],
  ['messages about ketones of 5.1, which were read', [readKetones], [said('messages', readKetones)], []],
  ['both high and very high ketones', [unanswered(9, 2), unanswered(5, 1)], [], ['own 9', 'own 5']],
  ['messages about 450, which was read', [{ ...high, guidance: 'read' }], messages, ['messages about 450']],
  [
    'advice while the guidance is open',
    [{ ...low, guidance: 'opened' }],
    advice,
    ['advice about 45', 'own 45'],
  ],
  ['such messages about 5.0', [openKetones], [said('messages', openKetones)], ['messages about 5']],
  ['such messages about 450', [{ ...high, guidance: 'opened' }], messages, ['messages about 450']],

  ['450, and 200', [high, silent(200, 29)], messages, []],
  ['450, and 201', [high, silent(201, 29)], messages, ['messages about 450']],
  ['450, and 110 for the same minute', [high, silent(110, 30)], messages, []],
  ['450, and 110 for it, typed before', [silent(110, 30), high], messages, ['messages about 450']],
  ['450, and 110 at a wrong time', [high, silent(110, 0, wrongClock)], messages, ['messages about 450']],
  [
    '450, and 110 in a form opened before',
    [high, silent(110, 0, fromOldForm(31))],
    messages,
    ['messages about 450'],
  ],
  ['450, and 110 in a form opened after it', [high, silent(110, 0, fromOldForm(29))], messages, []],

  [
    'ketones, and 45',
    [unanswered(4, 9), low],
    [said('advice', value(1.5, 9))],
    ['advice about 1.5', 'own 4'],
  ],
  ['two low values', [low, unanswered(52, 1)], advice, ['own 52']],
  [
    'a second one with messages',
    [low, silent(62, 1)],
    [...advice, said('messages', value(62, 1))],
    ['advice about 45', 'messages about 62'],
  ],
  ['two high values', [high], [...messages, said('messages', value(320, 1))], ['messages about 320']],

  [
    'values of yesterday',
    [unanswered(45, 25 * HOUR), unanswered(450, 25 * HOUR)],
    [said('advice', value(62, 25 * HOUR))],
    [],
  ],
  ['a late answer to a high one', [], [said('messages', value(450, 25 * HOUR))], ['messages about 450']],
  ['what was said yesterday', [], [said('question', undefined, { since: now - 25 * HOUR * MINUTE })], []],
])('%s', (_name, values, responses, expected) =>
  expect(toRead(listOf({ values, responses }))).toEqual(expected),
)

test('what is more urgent comes first', () => {
  // Listed with the least urgent first, so the expected order can't come about without sorting.
  const responses = [
    said('messages'),
    said('advice'),
    said('question'),
    said('advice', undefined, { isReply: true }),
    said('messages', value(450, 3)),
    said('advice', value(3.2, 5)),
    said('question', low),
  ]
  // 450 and 3.2 share a rank and keep the order of the responses. The names don't show `isReply`:
  // the first plain `advice` is the reply, the second is ordinary advice.
  expect(toRead(listOf({ responses, guidance: measured(4, 250) }))).toEqual([
    'question about 45',
    'messages about 450',
    'advice about 3.2',
    'advice',
    'question',
    'advice',
    'messages',
    'meter 250',
  ])
  const guidance = [
    ...measured(HOUR, 290),
    ...measured(1, 3.2),
    ...measured(2, 48),
    ...measured(5 * HOUR, 250),
    ...measured(25 * HOUR, 310, 3.5),
  ]
  // All items share one modal. 48 is low and 3.2 urgently high, so they lead. 290 and 250 have the
  // lowest rank, where the later one comes first. 310 and 3.5 are more than a day old and drop
  // out.
  expect(toRead(listOf({ guidance }))).toEqual(['meter 48, 3.2, 290, 250'])
})

test.each([
  ['without milliseconds', new Date(now).toISOString().replace(/\.\d+/, '')],
  ['as a number', now],
  ['that nobody can read', ''],
])('guidance of a sync with a time %s belongs to the value of the meter', (_name, occurred_on) => {
  // The stored time is 900 ms after that of the item, so comparing exact times wouldn't match
  // them. With `answer: 'guidance'`, no `own 48` appears beside the modal of the meter.
  const known = value(48, 0, { isFromMeter: true, answer: 'guidance', occurred_on: now + 900 })
  const guidance = [{ key: '', value: 48, occurred_on }]
  expect(toRead(listOf({ values: [known], guidance }))).toEqual(['meter 48'])
  const later = silent(110, -10)
  // 110 ten minutes later also ends guidance that came with a sync. If the unreadable time weren't
  // matched to `known` by kind and number, `unknownValue` would take the real clock, which has
  // nothing to do with `now`.
  expect(toRead(listOf({ values: [known, later], guidance }))).toEqual([])
})

test('what was deleted has no effect, and what was dropped after a day goes on having it', () => {
  const old = value(450, 20 * 24 * HOUR)
  const lower = silent(110, 19 * 24 * HOUR)
  // The answer arrives a minute ago, about a value of 20 days ago. For a value that isn't low, the
  // limit of a day counts from the answer, so age alone doesn't remove it.
  const late = (unread: UnreadGuidance) => toRead({ ...unread, responses: [said('messages', old)] })
  const unread = listOf({ values: [old, lower] })
  expect(late(unread)).toEqual([])
  expect(late(removeValues(each => each === lower)(unread))).toEqual(['messages about 450'])
  // One value is gone, yet 450 must stay settled. `guidanceToRead` accepts a stored `isOver` for
  // this, so it doesn't need the later value.
  const kept = dropOld(now)(unread)
  expect([kept.values.length, late(kept)]).toEqual([1, []])
})

test('who has read what to do about a value has also read it about earlier ones', () => {
  const [first, second, third] = [unanswered(45, 9), unanswered(52, 8), value(48, 0)]
  const unread = addValues([first, second, third])(listOf({}))
  const [window] = guidanceToRead(unread, { now })
  // 48 is the latest but still waits for its answer, so it doesn't replace 52. 52 does replace 45.
  expect(nameOf(window!)).toBe('own 52')
  const read = afterReading(window!)(unread)
  expect(toRead(read)).toEqual([])
  // 48 was measured after 52, so having read about 52 doesn't cover it. Once the wait is over, its
  // own guidance is due.
  expect(toRead(stopWaiting([third])(read))).toEqual(['own 48'])
})

test('if the rules fail, the latest guidance about a low value opens all the same, or else the latest', () => {
  // A null among the values makes the rules throw, while `latestGuidance` has to skip it.
  const broken = [null as never]
  for (const [unread, expected] of [
    [{ responses: [said('advice', low), said('question')], values: broken }, 'advice about 45'],
    [{ responses: [said('question')], values: [low, ...broken] }, 'own 45'],
    [{ responses: [said('question'), said('advice')], values: broken }, 'advice'],
  ] as const) {
    const list = listOf(unread as never)
    // Proves that the rules really fail for this state, so that the fallback is tested where it is
    // needed.
    expect(() => toRead(list)).toThrow('null')
    expect(latestGuidance(list).map(nameOf)).toEqual([expected])
  }
})
