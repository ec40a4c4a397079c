/*
 * Runs `scrollAfterChange` on pairs of row lists, before and after a change, and compares the
 * answer: "unaffected", "end" or "stay". `hasNewest` is the same on both sides of a pair.
 */
import { type ChatRow } from '../../../store/unsentMessages'
import { scrollAfterChange } from './scrollAfterChange'

const message = (time: number) => ({ sentOn: new Date(time) }) as ChatRow
/**
 * Makes a new object at each call, so `unsent(9)` in `before` and in `now` are equal but not
 * identical, unlike `first` and `second`.
 */
const unsent = (time: number) => ({ ...message(time), state: 'failed' }) as ChatRow
const [first, second, third] = [1, 2, 3].map(message) as [ChatRow, ChatRow, ChatRow]

// Unsent rows stand last whatever their time: `unsent(2)` comes after `third`, whose time is 3.
test.each([
  ['older page', { hasNewest: true, before: [second], now: [first, second] }, 'unaffected'],
  ['oldest rows removed', { hasNewest: true, before: [first, second], now: [second] }, 'end'],
  ['new message', { hasNewest: true, before: [first], now: [first, second] }, 'end'],
  ['newer page', { hasNewest: false, before: [first], now: [first, second] }, 'stay'],
  [
    'newer page above a newer unsent message',
    { hasNewest: false, before: [first, unsent(9)], now: [first, second, unsent(9)] },
    'stay',
  ],
  [
    'newer page above an older unsent message',
    { hasNewest: false, before: [first, unsent(2)], now: [first, third, unsent(2)] },
    'stay',
  ],
  ['message written', { hasNewest: false, before: [first], now: [first, unsent(9)] }, 'end'],
])('%s', (_, { hasNewest, before, now }, result) =>
  expect(scrollAfterChange({ rows: before, hasNewest }, { rows: now, hasNewest })).toBe(result),
)
