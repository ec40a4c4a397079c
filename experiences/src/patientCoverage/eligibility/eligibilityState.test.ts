import { afterLoad, afterSave, afterTimeout, atStart } from './eligibilityState'

const response = (version: string, valueUs?: number) => ({
  meta: { versionId: { value: version }, ...(valueUs && { lastUpdated: { valueUs } }) },
})
const loaded = afterLoad(atStart, [response('1')])

test('the first list says what there was before, and only a new response ends the wait', () => {
  const waiting = afterSave(loaded, undefined, response('1'))
  expect(waiting).toMatchObject({ status: 'waiting', responses: [response('1')] })
  // Nothing is drawn again, however often the same list comes. An empty one is none.
  for (const list of [[response('1')], [], null]) expect(afterLoad(waiting, list)).toBe(waiting)
  const news = [response('2'), response('1')]
  expect(afterLoad(waiting, news)).toMatchObject({ status: 'answered', responses: news })
  // The list comes only after the save.
  expect(afterLoad(afterSave(atStart, undefined, undefined), [response('1')]).status).toBe('waiting')
  const early = afterSave(atStart, response('coverage', 6), undefined)
  expect([5, 7].map(time => afterLoad(early, [response('1', time)]).status)).toEqual(['waiting', 'answered'])
})

test('for somebody without responses the first one ends the wait', () => {
  const waiting = afterSave(afterLoad(atStart, []), undefined, undefined)
  expect(afterLoad(waiting, [response('1')]).status).toBe('answered')
})

test('a response from before the coverage was stored is shown, but does not end the wait', () => {
  const waiting = afterSave(loaded, response('coverage', 6), response('1'))
  const older = afterLoad(waiting, [response('2', 5)])
  expect(older).toMatchObject({ status: 'waiting', responses: [response('2', 5)] })
  expect(afterLoad(older, [response('3', 7), response('2', 5)]).status).toBe('answered')
  // Without a time nobody can tell.
  expect(afterLoad(waiting, [response('2')]).status).toBe('answered')
})

test('a response that comes too late still counts', () => {
  const unanswered = afterTimeout(afterSave(loaded, undefined, response('1')))
  expect(unanswered.status).toBe('unanswered')
  expect(afterLoad(unanswered, [response('2')]).status).toBe('answered')
  expect(afterTimeout(loaded)).toBe(loaded)
})

test('a response that is there before the saved coverage could be loaded ends the wait, too', () => {
  const coverage = response('coverage', 6)
  const statusWith = (newest: object) =>
    afterSave(afterLoad(loaded, [newest]), coverage, response('1')).status
  expect([response('2', 7), response('2', 5), response('1', 7)].map(statusWith)).toEqual([
    'answered',
    'waiting',
    'waiting',
  ])
})
