/*
 * Checks the conversion of answers in both directions and the content of the view event, with
 * plain values and without rendering a form.
 */
import { convertStringBooleans, readAnswers } from './convertAnswers'
import { sendAmplitudeScreenViewEvent } from './sendAmplitudeScreenViewEvent'

test('answers become texts for a form, and yes and no become true and false for the server', () => {
  // Only whole numbers become texts, negative ones and those in nested records included. 5.5 and
  // the list with 1998 stay as they are.
  const stored = { age: 47, share: 5.5, father: { age: -3, details: null }, years: [1998], had: true }
  expect(readAnswers(stored)).toEqual({
    ...stored,
    age: '47',
    father: { age: '-3', details: null },
  })
  // Only the exact texts "true" and "false" are converted, and only at the top level: `f.g`
  // remains a text.
  const typed = { a: 'true', b: 'false', c: 'True', d: 'yes', e: 1, f: { g: 'true' } }
  const sent = Object.entries(typed).reduce(
    (answers, [key, value]) => convertStringBooleans(answers, value, key),
    {},
  )
  expect(sent).toEqual({ ...typed, a: true, b: false })
})

test('a view event has the address of the page without its secrets', () => {
  const { location } = globalThis
  const address = new URL('https://example.com/reset/abc?token=def#ghi')
  Object.defineProperty(globalThis, 'location', { value: address, configurable: true })
  const logCustomEvent = jest.fn()
  sendAmplitudeScreenViewEvent({ logCustomEvent })('Viewed Form')
  sendAmplitudeScreenViewEvent({})('Viewed Form')
  sendAmplitudeScreenViewEvent(undefined)('Viewed Form')
  // Restored before the expectation, so that a failing one doesn't leave the replaced address
  // behind.
  Object.defineProperty(globalThis, 'location', { value: location, configurable: true })
  expect(logCustomEvent.mock.calls).toEqual([
    [
      'Viewed Form',
      { screen_name: 'Viewed Form', screen_path: '/reset/…', url: 'https://example.com/reset/…' },
    ],
  ])
})
