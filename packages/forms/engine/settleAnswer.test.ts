/*
 * Tables of typed, earlier and stored answers go through `settleAnswer`, which has to keep the
 * rows of both devices. A second test checks `isAlike`, the comparison on which the matching of
 * rows rests.
 */
import { isAlike, settleAnswer } from './settleAnswer'

/**
 * An empty dosage says nothing, so `row('Insulin')` counts as contained in `insulin`, but not the
 * other way round.
 */
const row = (name: string, dosage = '') => ({ name, dosage })
const insulin = row('Insulin', '10 units')
const statin = row('Statin', '20 mg')
const halfTyped = row('Metf')

// For the changed row, Statin 40 mg is in neither earlier list, so it is added. Statin 20 mg is
// missing from the typed rows, so it is removed, which leaves insulin, then the new row. An
// emptied row matches every earlier row, and thus removes none.
test.each<[string, typed: unknown, before: unknown, stored: unknown, settled: unknown]>([
  ['one answer: what is stored holds', '48', 47, 49, 49],
  ['ticks: what is stored holds, as a new one might contradict it', ['none'], null, ['gout'], ['gout']],
  ['a new row joins what is stored', [halfTyped], null, [insulin, statin], [insulin, statin, halfTyped]],
  ['an untouched row brings nothing', [row('')], null, [insulin], [insulin]],
  ['nor does one that is stored in full by now', [row('Insulin')], null, [insulin], [insulin]],
  [
    'a row that says more takes the place of one that says less',
    [insulin],
    null,
    [row('Insulin')],
    [insulin],
  ],
  ['a row that was removed elsewhere stays away', [insulin, halfTyped], [insulin], [], [halfTyped]],
  ['a row that was removed here stays away, too', [], [insulin], [insulin, statin], [statin]],
  ['but not if it was changed elsewhere', [], [row('Insulin', '8 units')], [insulin], [insulin]],
  [
    'nor one that was only emptied, perhaps to be written anew',
    [row('')],
    [insulin],
    [insulin, statin],
    [insulin, statin],
  ],
  [
    'a changed row takes the place of the stored one',
    [row('Statin', '40 mg')],
    [statin],
    [statin, insulin],
    [insulin, row('Statin', '40 mg')],
  ],
  [
    'a list that was not on show yet removes nothing',
    undefined,
    [insulin],
    [insulin, statin],
    [insulin, statin],
  ],
  [
    'rows may hold numbers',
    [{ year: '1998' }, { year: '2016' }],
    [],
    [{ year: 1998 }],
    [{ year: 1998 }, { year: '2016' }],
  ],
  ['a list that was emptied elsewhere', [insulin], [insulin], null, null],
])('%s', (_, typed, before, stored, settled) => {
  // The order of rows counts here: stored ones first, added ones last.
  expect(settleAnswer(typed, before, stored)).toEqual(settled)
})

test('the words of a form and those of the server say the same', () => {
  // Keyboards of phones put a blank behind a word.
  expect(isAlike({ a: '3 ', b: 'true', c: '', d: [{ e: '' }] }, { a: 3, b: true, c: null })).toBe(true)
  // Zero is an answer, so only blank text may count as empty.
  expect(isAlike('0', '')).toBe(false)
  expect(isAlike(['a'], ['a', 'b'])).toBe(false)
})
