/*
 * Checks when a ketone value is queued at once, when it has to be confirmed first and when it is
 * refused, and which answers to a question of the back end go with it. `show` draws the form with
 * prepared answers to its two requests and returns helpers. `save` presses the button and reduces
 * the outcome to one result, so most tests are a sequence of typing and saving.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import * as dialogs from '@zelto/platform/dialogs'
import { type HistoryEntry } from '@zelto/wire/history'
import { type BiomarkerFeedbackItem, type KetoneQuestionAnswer } from '@zelto/wire/readings'
import { getUnread } from '../../../storage/unreadGuidance'
import { loadActivitySuccess } from '../../../store/creators/activity'
import { getBiomarkerFeedbackSuccess } from '../../../store/creators/biomarkerFeedback'
import { selectQueuedBiomarkerReadings } from '../../../store/slices/biometrics'
import { initialUserState } from '../../../store/slices/user'
import { renderScreen } from '../../../testing/renderScreen'
import { settle } from '../../../testing/settle'
import AddKetones from './AddKetones'

const question: KetoneQuestionAnswer = {
  feedback: [
    {
      type: 'reflection',
      key: 'low_ketones',
      title: 'Low ketones?',
      content: [
        {
          question: 'Select all that apply.',
          answer_options: [
            { title: 'Illness', label: 'I am ill', mapper_key: 'illness' },
            { title: 'Carbs', label: 'I ate more', mapper_key: 'carbs' },
            { title: 'None of these', label: '', mapper_key: 'none' },
          ],
        },
      ],
    },
  ],
}

const reading = (activity_type_id: string, value: string) =>
  ({ activity_type_id, value, occurred_on: '2024-05-01 08:30:00 GMT-0700' }) as HistoryEntry

const historyWith = (ketones: string) => [
  { '2024-05-01': [reading('glucose', '96'), reading('ketone', ketones)] },
]

/**
 * Raised by `show`, so that each form belongs to a new user and finds no drafts or unread guidance
 * of an earlier test.
 */
let person = 0

/** Shows the form. The history has the previous reading, if there is one. */
const show = async (previous?: string, answer: unknown = new Error('offline'), outdated?: string) => {
  const alert = jest.spyOn(dialogs, 'alert').mockReset()
  const { store } = renderScreen(<AddKetones componentId="/ketones" />, {
    state: { user: { ...initialUserState, userId: ++person } },
    answers: {
      'GET /api/v2/ketones': answer,
      'GET /api/v1/history': previous && { data: historyWith(previous), next: null },
    },
  })
  // What an earlier load has left in the store.
  if (outdated) act(() => void store.dispatch(loadActivitySuccess(historyWith(outdated), null)))
  // The outdated history is in the store before this waits for the answers, so a history that the
  // form loads itself arrives after it.
  await settle()
  return {
    person,
    /** Gives the text of the dialog that opens, or else the values that are queued or the alert that is shown. */
    save: async () => {
      // Without this, the dialog of an earlier save would be reported again.
      alert.mockClear()
      await act(async () => fireEvent.press(screen.getByText('Save')))
      const { alerts } = store.getState()
      const [queued] = selectQueuedBiomarkerReadings(store.getState())
      // The order carries meaning. A dialog comes first, so getting the queued values also proves
      // that none was opened. The queued values come before the errors, so getting an error proves
      // that nothing has been queued up to then.
      return alert.mock.lastCall?.[1] ?? queued?.payload ?? alerts.errors.at(-1)
    },
    // Presses the first button of the latest dialog. `save` forgets the dialogs before it, so this
    // has to follow a save that opened one.
    pressOk: () => act(() => alert.mock.lastCall![2]![0]!.onPress!()),
    replaceQuestion: (feedback: BiomarkerFeedbackItem[]) =>
      act(() => void store.dispatch(getBiomarkerFeedbackSuccess(feedback))),
  }
}

const field = () => screen.getByLabelText('Ketones input')
const type = (text: string) => fireEvent.changeText(field(), text)

test('a question without its content leaves the form as it is', async () => {
  const { save } = await show(undefined, { feedback: [{ ...question.feedback![0], content: null }] })
  type('0.4')
  expect(await save()).toMatchObject({ ketones: '0.4' })
})

const HIGH = 'Ketone readings greater than 6 are abnormally high. Please confirm this is correct.'
const change = (text: string) => `${text}. Please confirm this is correct.`

// Values right at the limits need no confirmation: 6.0 is not greater than 6, and a difference of
// exactly 1 is not yet much. In floating point, 2.2 minus 1.2 is slightly more than 1, so a plain
// subtraction would ask about the third row.
test.each([
  [undefined, '6.0'],
  ['1.0', '2.0'],
  ['1.2', '2.2'],
  ['1.0', '0'],
])('after %s, %s is queued at once', async (previous, text) => {
  const { save } = await show(previous)
  type(text)
  expect(await save()).toMatchObject({ ketones: text })
})

// The differences here are above 1, such as 1.1 between 2.5 and 1.4. For 9 after 3.0 both reasons
// apply, and the warning about the high value wins. The fourth item is what gets queued if it
// differs from the typed text.
test.each([
  [undefined, '6.1', HIGH],
  ['3.0', '9', HIGH],
  ['1.0', '2.5', change('2.5 is much greater than your last reading of 1.0')],
  ['2.5', '1.4', change('1.4 is much less than your last reading of 2.5')],
  // Without its 0, it looks like 5.
  ['2.5', '.5', change('0.5 is much less than your last reading of 2.5'), '0.5'],
])('after %s, %s is queued once it was confirmed', async (previous, text, warning, queued = text) => {
  const { save, pressOk, person } = await show(previous)
  type(text)
  expect(await save()).toBe(warning)
  // The field keeps ".5" as it was typed, though the warning and the queued reading have "0.5".
  expect(field()).toHaveProp('value', text)
  pressOk()
  // Guidance would look as if the value were saved.
  expect(getUnread(person).values).toEqual([])
  // "OK" confirms the value but doesn't queue it; that takes a second "Save", which doesn't ask
  // again for the same text.
  expect(await save()).toMatchObject({ ketones: queued })
})

test.each([
  ['1.2', '1.6', { ketones: '1.6', date: expect.any(String) }],
  ['1.2', '2.3', change('2.3 is much greater than your last reading of 1.2')],
  ['no answer', '1.6', { ketones: '1.6', date: expect.any(String) }],
])('a new load of the history gives %s, and %s is not compared with an earlier value', async (...row) => {
  const [previous, text, result] = row
  // Without a previous value the request for the history has no answer. The second argument is
  // left undefined, so the request for the question fails as if offline.
  const { save } = await show(previous === 'no answer' ? undefined : previous, undefined, '0.4')
  type(text)
  expect(await save()).toEqual(result)
})

test('a change of the value has to be confirmed again, and a refused one stays in the field', async () => {
  const { save, pressOk } = await show()
  expect(await save()).toBe('Please enter a valid ketones value.')
  type('7')
  await save()
  pressOk()
  // The confirmation was for 7 and doesn't extend to 7.5, although both exceed 6.
  type('7.5')
  expect(await save()).toBe(HIGH)
  type('.55')
  expect(await save()).toBe('Please enter only one decimal place, e.g. 0.5')
  type('.')
  expect(await save()).toBe('Please enter a valid ketones value.')
  type('9.5')
  // Above 9 a value is refused outright, so it can't be confirmed like 7. It stays in the field
  // for the person to correct.
  expect(await save()).toMatch(/^Ketone values higher than 9 are very unusual/)
  expect(field()).toHaveProp('value', '9.5')
})

// The theme is the question's `key`, and its title serves both as the title and as the name under
// which the answers are listed. An option with an empty label still sends its `mapper_key`. Carbs
// comes before illness in the last row because it was ticked first, though the question lists it
// second. Without a tick, the reading has none of these fields.
test.each([
  ['no answer', [], {}],
  [
    'the answer that has no further words',
    ['None of these'],
    { title: 'Low ketones?', theme: 'low_ketones', answers: { 'Low ketones?': ['none'] } },
  ],
  [
    'the answers in the order in which they were ticked',
    ['Carbs', 'Illness'],
    { title: 'Low ketones?', theme: 'low_ketones', answers: { 'Low ketones?': ['carbs', 'illness'] } },
  ],
])('a reading carries %s', async (_name, ticked, answer) => {
  const { save } = await show(undefined, { en_us: question, es_us: {} })
  type('0.4')
  // The question comes from a request, so this waits until it is drawn; pressing an option before
  // that would find nothing.
  await screen.findByText('Select all that apply.')
  for (const title of ticked) fireEvent.press(screen.getByText(title))
  expect(await save()).toEqual({ ketones: '0.4', date: expect.any(String), ...answer })
})

test('what was ticked for an earlier question is no answer to the one that takes its place', async () => {
  const { save, replaceQuestion } = await show(undefined, { en_us: question, es_us: {} })
  type('0.4')
  fireEvent.press(await screen.findByText('Illness'))
  const options = [{ title: 'Fasting', label: 'I have fasted', mapper_key: 'fasting' }]
  const content = [{ question: 'Why?', answer_options: options }]
  // The new question has another key and other options. If the tick survived the change, the
  // reading would carry "illness" as an answer to "High ketones?".
  replaceQuestion([{ type: 'reflection', key: 'high_ketones', title: 'High ketones?', content }])
  expect(await save()).toEqual({ ketones: '0.4', date: expect.any(String) })
})
