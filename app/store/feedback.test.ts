/*
 * Tests how biomarker feedback and the answers in the ketone form get into the store, which
 * language of an answer is shown, and which days count as successful. The first two tests dispatch
 * actions to a test store and read its state; the others call the helpers directly.
 */
import { type BiomarkerFeedbackItem } from '@zelto/wire/readings'
import { testStore } from '../testing/testStore'
import { getBiomarkerFeedbackSuccess, selectTroubleshootingOption } from './creators/biomarkerFeedback'
import { translateResponse } from './feedback'
import { countSuccessfulDays } from './reducerHelpers'
import { initialUserState } from './slices/user'

const item = (type: BiomarkerFeedbackItem['type'], key: string) =>
  ({ type, key, content: '' }) as BiomarkerFeedbackItem

test('the first reflection and all static responses are kept until the next feedback', () => {
  const { dispatch, getState } = testStore()
  // Of the two reflections only 'a' is kept. `others` is b, c, d, so `others.slice(1)` is the two
  // static responses.
  const [first, ...others] = [
    item('reflection', 'a'),
    item('reflection', 'b'),
    item('static_response', 'c'),
    item('static_response', 'd'),
  ]
  dispatch(getBiomarkerFeedbackSuccess([first!, ...others]))
  expect(getState().biomarkerFeedback).toMatchObject({
    reflection: first,
    achievement: null,
    staticResponse: others.slice(1),
  })
  // An empty list resets the earlier feedback to null, not to an empty list.
  dispatch(getBiomarkerFeedbackSuccess([]))
  expect(getState().biomarkerFeedback).toMatchObject({ reflection: null, staticResponse: null })
})

test('an option that is selected twice is not selected', () => {
  const { dispatch, getState } = testStore()
  for (const option of ['a', 'b', 'a']) dispatch(selectTroubleshootingOption(option))
  expect(getState().biomarkerFeedback.selectedTroubleshootingOptions).toEqual(['b'])
})

const say = (text: string) => ({ text })
const byLanguage = { en_us: say('Well done'), es_us: say('Muy bien') }
const question = { feedback: [{ type: 'reflection', content: [{ question: 'How do you feel?' }] }] }
const emptyFields = { feedback: [], messages: {}, primaryCta: { topicKey: '', forwardedUri: null } }
/**
 * Types, keys and icon names are not text for a person, so this answer gives way to the English
 * question.
 */
const onlyCodes = {
  feedback: [
    { type: 'reflection', key: 'low', content: [{ question: '', answer_options: [{ mapper_key: 'y' }] }] },
  ],
  achievement: { icon: 'star', title: '', description: '' },
  primaryCta: { topicKey: 'low', forwardedUri: '' },
}
/**
 * Here the key of the message is a title, which counts as text. The answer is kept although its
 * feedback list is empty.
 */
const onlyTitle = { feedback: [], messages: { 'Qué hacer': '' } }
/**
 * An entry for the exact region goes before `es_us`; 'es-mx' finds `es_MX` because case doesn't
 * matter.
 */
const inMexico = { ...byLanguage, es_MX: say('Órale') }

// 'es-MX' without an entry of its own falls back to `es_us`, and 'vi' to `en_us`. If English is
// missing too, the Spanish answer is given. An answer that isn't split by language comes back
// unchanged, and undefined gives an empty object.
test.each<[language: string, answer: object | undefined, expected: object]>([
  ['en', byLanguage, byLanguage.en_us],
  ['en-US', byLanguage, byLanguage.en_us],
  ['es-us', byLanguage, byLanguage.es_us],
  ['es-US', byLanguage, byLanguage.es_us],
  ['es-MX', byLanguage, byLanguage.es_us],
  ['es-mx', inMexico, inMexico.es_MX],
  ['vi', byLanguage, byLanguage.en_us],
  ['', byLanguage, byLanguage.en_us],
  ['vi', { es_us: say('Muy bien') }, say('Muy bien')],
  ['es', { en_us: say('Well done'), es_us: null }, say('Well done')],
  ['es', { en_us: say('Well done'), es_us: {} }, say('Well done')],
  ['es', { en_us: question, es_us: emptyFields }, question],
  ['es', { en_us: question, es_us: onlyCodes }, question],
  [
    'es',
    { en_us: question, es_us: { ...emptyFields, ...say('Muy bien') } },
    { ...emptyFields, ...say('Muy bien') },
  ],
  ['es', { en_us: question, es_us: onlyTitle }, onlyTitle],
  ['es-MX', say('Well done'), say('Well done')],
  ['en', { ...say('Well done'), log_id: 7 }, { ...say('Well done'), log_id: 7 }],
  ['es', undefined, {}],
])('for the language "%s" the answer %j gives %j', (preferredLanguage, answer, expected) => {
  const { getState } = testStore({ user: { ...initialUserState, preferredLanguage } })
  expect(translateResponse(getState(), answer)).toEqual(expected)
})

test('a day at the bound of the target range is not successful', () => {
  // Both bounds are excluded: 60 and 126 don't count, 61 and 125 do, which makes 2.
  const values = [60, 61, 125, 126].map(value => ({ value }))
  expect(countSuccessfulDays(values, 60, 126)).toBe(2)
})
