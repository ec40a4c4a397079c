/*
 * Walks the eligibility state through loads, saves, timeouts and reloads by calling the
 * transitions directly, with the result of one going into the next. Responses are told apart by
 * version, and their times count only against the saved coverage, so the fixtures carry just these
 * two fields.
 */
import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { afterLoad, afterReload, afterSave, afterTimeout, initialEligibility } from './eligibilityState'

/**
 * Also builds the coverages, since `isOlder` compares both kinds of record. Without `valueUs`
 * there is no `lastUpdated` at all.
 */
const response = (version: string, valueUs?: number) => ({
  meta: { versionId: { value: version }, ...(valueUs && { lastUpdated: { valueUs } }) },
})
const save = (savedCoverage?: Coverage, previousResponse?: EligibilityResponse) => ({
  savedCoverage,
  previousResponse,
})
const loaded = afterLoad(initialEligibility, [response('1')])

test('the first list says what there was before, and only a new response ends the wait', () => {
  const pending = afterSave(loaded, save(undefined, response('1')))
  expect(pending).toMatchObject({ status: 'pending', responses: [response('1')] })
  // Nothing is drawn again, however often the same list comes. An empty one is none.
  for (const list of [[response('1')], [], null]) expect(afterLoad(pending, list)).toBe(pending)
  const news = [response('2'), response('1')]
  expect(afterLoad(pending, news)).toMatchObject({ status: 'current', responses: news })
  // The list comes only after the save.
  expect(afterLoad(afterSave(initialEligibility, save()), [response('1')]).status).toBe('pending')
  // Here the save precedes any list, so the dates decide: 5 is before the coverage's 6 and leaves
  // the wait open, 7 ends it.
  const early = afterSave(initialEligibility, save(response('coverage', 6)))
  expect([5, 7].map(time => afterLoad(early, [response('1', time)]).status)).toEqual(['pending', 'current'])
})

test('a response that is loaded again is compared again, unless a newer one has come meanwhile', () => {
  const again = afterReload(loaded, [response('1')])
  expect(again).toEqual(loaded)
  expect(again.responses?.[0]).not.toBe(loaded.responses?.[0])
  // `newer` holds two responses, so a reloaded list of one counts as outdated and the state comes
  // back untouched.
  const newer = afterLoad(loaded, [response('2'), response('1')])
  expect(afterReload(newer, [response('1')])).toBe(newer)
})

test('for somebody without responses the first one ends the wait', () => {
  const pending = afterSave(afterLoad(initialEligibility, []), save())
  expect(afterLoad(pending, [response('1')]).status).toBe('current')
})

test('a response from before the coverage was stored is shown, but does not end the wait', () => {
  const pending = afterSave(loaded, save(response('coverage', 6), response('1')))
  // Version 2 differs from version 1, but its time 5 is before the coverage's 6, so the list
  // changes and the status doesn't.
  const older = afterLoad(pending, [response('2', 5)])
  expect(older).toMatchObject({ status: 'pending', responses: [response('2', 5)] })
  expect(afterLoad(older, [response('3', 7), response('2', 5)]).status).toBe('current')
  // Without a time nobody can tell.
  expect(afterLoad(pending, [response('2')]).status).toBe('current')
})

test('a response that comes too late still counts', () => {
  const timedOut = afterTimeout(afterSave(loaded, save(undefined, response('1'))))
  expect(timedOut.status).toBe('timedOut')
  // The page compares only new objects with what is stored.
  expect(timedOut.responses?.[0]).not.toBe(loaded.responses?.[0])
  expect(afterLoad(timedOut, [response('2')]).status).toBe('current')
  expect(afterTimeout(loaded)).toBe(loaded)
})

test('a response that is there before the saved coverage could be loaded ends the wait, too', () => {
  const coverage = response('coverage', 6)
  const statusWith = (newest: object) =>
    afterSave(afterLoad(loaded, [newest]), save(coverage, response('1'))).status
  // Version 2 at 7 passes both checks. At 5 it is older than the coverage, and version 1 is the
  // response from before the save, whatever its time.
  expect([response('2', 7), response('2', 5), response('1', 7)].map(statusWith)).toEqual([
    'current',
    'pending',
    'pending',
  ])
})
