/*
 * Checks who counts as having changed a value, and which version a merge therefore keeps, first
 * for single values and then for the fields of a form.
 */
import { changedBy, mergeVersions, mergeFields, type Versions, versionsOf } from './merge'

// The order of the checks matters in the row with `sent: ['x', 'b']`: the person has gone back to
// "a" after sending "b". As `theirs` is a value sent from here, the result is `me` and "a" stays,
// where a look at `base` first would give `them` and bring "b" back.
test.each<[Versions<string>, ReturnType<typeof changedBy>, string]>([
  [{ base: 'a', mine: 'a', theirs: 'a' }, 'nobody', 'a'],
  [{ base: 'a', mine: 'b', theirs: 'b' }, 'nobody', 'b'],
  [{ base: 'a', mine: 'b', theirs: 'a' }, 'me', 'b'],
  [{ base: 'a', mine: 'a', theirs: 'c' }, 'them', 'c'],
  [{ base: 'a', mine: 'b', theirs: 'c' }, 'both', 'b'],
  // A save whose answer got lost has arrived.
  [{ base: 'a', mine: 'c', theirs: 'b', sent: ['b'] }, 'me', 'c'],
  [{ base: 'a', mine: 'a', theirs: 'b', sent: ['x', 'b'] }, 'me', 'a'],
  // The save may have arrived, but another device has changed the value since.
  [{ base: 'a', mine: 'b', theirs: 'c', sent: ['b'] }, 'both', 'b'],
])('%j was changed by %s', (versions, by, kept) => {
  expect(changedBy(versions)).toBe(by)
  expect(mergeVersions(versions)).toBe(kept)
})

test('texts that mean the same are no change, and stay as they were typed', () => {
  const isTrimmedSame = (first: string, second: string) => first.trim() === second.trim()
  // Compared exactly, "b " and "b" would differ, and the result would be `both`.
  expect(changedBy({ base: 'a', mine: 'b ', theirs: 'b' }, isTrimmedSame)).toBe('nobody')
  const record = { base: { name: 'a' }, mine: { name: 'b' }, theirs: { name: 'a' }, sent: [{ name: 'c' }] }
  expect(versionsOf(record, ({ name }) => name)).toEqual({ base: 'a', mine: 'b', theirs: 'a', sent: ['c'] })
})

test('of a form each field is merged by itself, and a record in it as a whole', () => {
  const address = { street: 'a', city: 'a' }
  const base = { address, name: 'a' }
  const theirs = { address: { ...address, city: 'c' }, name: 'c', phone: 'c' }
  // Both sides changed `address`, so `mine` wins as a whole and the city "c" is dropped. `phone`
  // exists only in `theirs`: it is undefined in `base` and `mine` alike, which counts as unchanged
  // here, so "c" is taken.
  expect(
    mergeFields<object>({ base, mine: { ...base, address: { ...address, street: 'b' } }, theirs }),
  ).toEqual({
    address: { street: 'b', city: 'a' },
    name: 'c',
    phone: 'c',
  })
})
