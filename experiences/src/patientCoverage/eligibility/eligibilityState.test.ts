import { afterRefusal, NO_ANSWERS, whileSaving, withAnswers } from './eligibilityState'

const answer = (version: string) => ({ meta: { versionId: { value: version } } })
const known = withAnswers(NO_ANSWERS, [answer('1')])

test('the first list says what there was before, and only a new answer ends the wait', () => {
  const waiting = whileSaving(known)
  expect(waiting).toMatchObject({ isWaiting: true, isChecking: false, shown: answer('1') })
  // Nothing is drawn again, however often the same list comes. A list without answers is none.
  for (const list of [[answer('1')], [], null]) expect(withAnswers(waiting, list)).toBe(waiting)
  expect(withAnswers(waiting, [answer('2'), answer('1')])).toMatchObject({
    isWaiting: false,
    isChecking: true,
    shown: answer('2'),
  })
  // The list comes only after the save.
  expect(withAnswers(whileSaving(NO_ANSWERS), [answer('1')]).isWaiting).toBe(true)
})

test('for somebody without answers the first one ends the wait', () => {
  const waiting = whileSaving(withAnswers(NO_ANSWERS, []))
  expect(withAnswers(waiting, [answer('1')]).isWaiting).toBe(false)
})

test('an answer that came before the coverage was stored is shown, but does not end the wait', () => {
  const at = (valueUs: number, version = '1') => ({
    meta: { versionId: { value: version }, lastUpdated: { valueUs } },
  })
  const waiting = whileSaving(known)
  const before = withAnswers(waiting, [at(5, '2')], at(6))
  expect(before).toMatchObject({ shown: at(5, '2'), isWaiting: true, isChecking: false })
  expect(withAnswers(before, [at(7, '3'), at(5, '2')], at(6))).toMatchObject({
    isWaiting: false,
    isChecking: true,
  })
  // Without a time nobody can tell.
  expect(withAnswers(waiting, [answer('2')], at(6)).isWaiting).toBe(false)
})

test('after a refused save nobody waits, and the old answer still counts', () => {
  expect(afterRefusal(whileSaving(known))).toEqual(known)
})
