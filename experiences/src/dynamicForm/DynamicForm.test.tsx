/*
 * Drives the whole form as a person does, by the names of buttons, the labels of fields and the
 * texts on show, and checks what reaches the host. `start` mounts the form in a host that turns
 * the page only after `onSubmit` has resolved; tests that change the props from outside or need
 * the third argument of `onSubmit` render the form themselves. They share a schema whose second
 * page depends on an answer on the first, so that answer also decides between "Next" and "Submit".
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { type FormDraft } from '@zelto/forms/engine/answerState'
import * as keyboardFocus from '@zelto/platform/keyboardFocus'
import { designTokens } from '@zelto/tokens/designTokens'
import { DOUBLE_PRESS_MS } from '@zelto/ui-kit/hooks/useSinglePress'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { useState } from 'react'
import { DynamicForm, type DynamicFormProps } from './DynamicForm'

const required = [{ type: 'required', label: 'required' }]
/**
 * Compares with the text 'true', although the option's value is the boolean: the form turns such
 * answers into texts, as the values passed to `onSubmit` show.
 */
const hadSurgery = [{ key: 'had', value: ['true'] }]

/**
 * With `had` at true there are two pages, and the first ends with "Next". With false or no answer
 * the second drops out, and the first ends with "Submit".
 */
const schema: DynamicFormSchema = {
  heading: 'yourRoviviProfile',
  pages: [
    {
      heading: 'surgeries',
      interpolation: { v1: 'city' },
      sections: [
        {
          questions: [
            { key: 'city', type: 'text', label: 'city', validation: required },
            {
              key: 'had',
              type: 'radio',
              label: 'haveUndergoneSurgeriesTwentyYears',
              options: [
                { value: true, label: 'yes' },
                { value: false, label: 'no' },
              ],
            },
          ],
        },
      ],
    },
    {
      heading: null,
      pageTitle: 'Details',
      showWhen: hadSurgery,
      sections: [
        { questions: [{ key: 'name', type: 'text', label: 'surgeryNameDescription', validation: required }] },
      ],
    },
  ],
}

/** Lets the time pass in which a second press belongs to the first one. */
const passDoublePress = () => act(() => new Promise(resolve => setTimeout(resolve, DOUBLE_PRESS_MS)))
/**
 * The async `act` also waits for promises that the change has set off, such as validation and
 * submit, so that a test sees the state after them. Without a change it only lets pending work
 * finish.
 */
const settle = (change = () => {}) =>
  act(async () => {
    change()
  })
const press = (name: string) => settle(() => fireEvent.press(screen.getByRole('button', { name })))
const type = (label: string, text: string) =>
  settle(() => fireEvent.changeText(screen.getByLabelText(label), text))

/** A host as the flows are: it goes on once the answers are sent. */
const start = async (props: Partial<DynamicFormProps> = {}) => {
  const onSubmit = jest.fn<Promise<unknown>, [object, boolean]>(async () => {})
  const Host = () => {
    const [page, setPage] = useState(0)
    // The order of the props matters: `props` may replace the schema, the page or `onGoBack`, but
    // never the `onSubmit` below, which records the call and turns the page.
    return (
      <ZeltoContext theme={designTokens.base}>
        <DynamicForm
          schema={schema}
          page={page}
          onGoBack={() => setPage(page - 1)}
          {...props}
          onSubmit={async (values, isLastPage) => {
            // If this rejects, the next line is not reached, so a refused page stays on show.
            const isSaved = await onSubmit(values, isLastPage)
            if (!isLastPage) setPage(page + 1)
            // The form needs this result: `false` tells it that the host went on without having
            // saved the page.
            return isSaved
          }}
        />
      </ZeltoContext>
    )
  }
  render(<Host />)
  await settle()
  return onSubmit
}

test('the answer just given decides whether the form is complete', async () => {
  const onSubmit = await start({ initialValues: { city: 'Reno', had: false } })
  await press('Submit')
  expect(onSubmit).toHaveBeenLastCalledWith({ city: 'Reno', had: 'false' }, true)
  await passDoublePress()
  // Not wrapped in `settle`, so the next line still finds the button under its old name, "Submit".
  // The submit must nevertheless count the second page and pass `false` for `isLastPage`.
  fireEvent.press(screen.getByRole('radio', { name: 'Yes' }))
  await press('Submit')
  expect(onSubmit).toHaveBeenLastCalledWith({ city: 'Reno', had: 'true' }, false)
  expect(screen.getByLabelText('Surgery name or short description')).toBeTruthy()
})

test('what was typed on a page is there again after Back, and is sent only with its own page', async () => {
  const onSubmit = await start({ initialValues: { city: 'Reno', had: true } })
  await press('Next')
  await type('Surgery name or short description', 'Knee')
  await press('Back')
  await type('City', 'Elko')
  await press('Next')
  // "Knee" is already typed but belongs to the second page, so it must be absent here. The new
  // city replaces the one from `initialValues`.
  expect(onSubmit).toHaveBeenLastCalledWith({ city: 'Elko', had: 'true' }, false)
  expect(screen.getByLabelText('Surgery name or short description')).toHaveDisplayValue('Knee')
  await press('Submit')
  expect(onSubmit).toHaveBeenLastCalledWith({ city: 'Elko', had: 'true', name: 'Knee' }, true)
})

test('screen readers begin to read each page that stays, in a view that they don’t know yet', async () => {
  const moveFocus = jest.spyOn(keyboardFocus, 'moveFocus').mockImplementation()
  await start({ initialValues: { city: 'Reno', had: true } })
  for (const button of ['Next', 'Back', 'Next']) {
    await press(button)
    await passDoublePress()
  }
  // Three presses give three different views. Were a view used again for another page, the set
  // would be smaller than three.
  expect(new Set(moveFocus.mock.calls.flat()).size).toBe(3)
  // Without `await`, however slow the machine is, no time passes in which the focus could move.
  fireEvent.press(screen.getByRole('button', { name: 'Back' }))
  screen.unmount()
  await passDoublePress()
  // Still three: the page that "Back" opened was gone before its focus could move. The exact count
  // also shows that opening the form moves no focus.
  expect(moveFocus).toHaveBeenCalledTimes(3)
  moveFocus.mockRestore()
})

test('a refused submit says so until the next one, and sends once at a time', async () => {
  const onSubmit = await start({ initialValues: { city: 'Reno' } })
  let refuse: (reason: unknown) => void = () => {}
  // Only the first submit gets this promise, which stays open until `refuse` is called. Later ones
  // resolve at once.
  onSubmit.mockReturnValueOnce(new Promise((_, reject) => (refuse = reject)))
  const submit = screen.getByRole('button', { name: 'Submit' })
  // Both presses fall into one `act`, so the second one comes before the form has been drawn as
  // disabled.
  await settle(() => {
    fireEvent.press(submit)
    fireEvent.press(submit)
  })
  expect(onSubmit).toHaveBeenCalledTimes(1)
  // A status of 400 asks the person to review the answers. A rejection without a status asks them
  // to retry, as the next test shows.
  await settle(() => refuse({ status: 400 }))
  expect(screen.getByText(/^Please review your responses/)).toBeTruthy()
  expect(screen.getByLabelText('City')).toHaveDisplayValue('Reno')
  await press('Submit')
  expect(onSubmit).toHaveBeenCalledTimes(2)
  expect(screen.queryByText(/^Please review your responses/)).toBeNull()
})

test('a page that is refused keeps what was changed on it, even if it goes away by its own answer', async () => {
  const [first] = schema.pages
  const surgeries = {
    key: 'surgeries',
    type: 'objectList',
    label: null,
    addLabel: 'add',
    optionsSchema: [{ key: 'name', type: 'text', label: 'name', validation: required }],
  }
  const questions = [...first!.sections[0]!.questions, surgeries]
  // The first page is shown only while its own `had` is true, so answering "No" on it removes its
  // own condition. The second page has no condition, which keeps "Next" on the first.
  const onSubmit = await start({
    schema: { ...schema, pages: [{ ...first!, showWhen: hadSurgery, sections: [{ questions }] }, first!] },
    initialValues: { city: 'Reno', had: true, surgeries: [{ name: 'Knee' }] },
  })
  await press('Remove')
  await settle(() => fireEvent.press(screen.getByRole('radio', { name: 'No' })))
  onSubmit.mockRejectedValueOnce(undefined)
  await press('Next')
  expect(screen.getByText(/Please retry/)).toBeTruthy()
  await press('Next')
  // Both attempts carry the same answers: the emptied list and the "No" have survived the refusal.
  // Each call has just two arguments, because the host in `start` doesn't pass on the third.
  expect(onSubmit.mock.calls).toEqual(Array(2).fill([{ city: 'Reno', had: 'false', surgeries: [] }, false]))
})

test('a schema that asks something new leaves what was typed', async () => {
  const [first] = schema.pages
  const questions = [{ key: 'zip', type: 'text', label: 'zip', defaultValue: '94105' }]
  const form = (pages: DynamicFormSchema['pages']) => (
    <ZeltoContext theme={designTokens.base}>
      <DynamicForm schema={{ ...schema, pages }} page={0} onSubmit={async () => {}} />
    </ZeltoContext>
  )
  const { rerender } = render(form([first!]))
  await type('City', 'Reno')
  // The new section comes while "Reno" is typed but not sent. Its question has to start with its
  // default, without the form being set back to its initial values.
  rerender(form([{ ...first!, sections: [...first!.sections, { questions }] }]))
  await settle()
  expect(screen.getByLabelText('City')).toHaveDisplayValue('Reno')
  expect(screen.getByDisplayValue('94105')).toBeTruthy()
})

test('a submit that fails by a question which is not on show says so', async () => {
  // A hidden question has no field beside which "Required" could stand, so without a general
  // message the button would seem to do nothing.
  const questions = [{ key: 'plan', type: 'hidden', label: null, validation: required }]
  await start({ schema: { ...schema, pages: [{ sections: [{ questions }] }] } })
  await press('Submit')
  expect(screen.getByText('Please check your responses above.')).toBeTruthy()
})

test("the host's own error comes first, as a message or as a text", async () => {
  await start({ externalErrorMessageKey: 'Closed today' })
  // The city is empty, so the form's own validation stops this submit too, and the host's text
  // must still be the one on show.
  await press('Submit')
  expect(screen.getByText('Closed today')).toBeTruthy()
  expect(screen.queryByText('Please check your responses above.')).toBeNull()
})

test('only a question that was on show when the submit was refused is marked as wrong', async () => {
  const [first] = schema.pages
  const hospital = {
    key: 'hospital',
    type: 'text',
    label: 'name',
    showWhen: hadSurgery,
    validation: required,
  }
  const questions = [...first!.sections[0]!.questions, hospital]
  await start({ schema: { ...schema, pages: [{ ...first!, sections: [{ questions }] }] } })
  await press('Submit')
  // Only the city is marked. `had` isn't required, and `hospital` is required but not on show yet.
  expect(screen.getAllByText('Required')).toHaveLength(1)
  await settle(() => fireEvent.press(screen.getByRole('radio', { name: 'Yes' })))
  await type('City', 'Reno')
  // `hospital` is now on show and empty, but it wasn't when the submit was refused, so it isn't
  // marked before the next one.
  expect(screen.getByLabelText('Name')).toBeTruthy()
  expect(screen.queryByText('Required')).toBeNull()
})

test('neither another language nor a copy of the schema takes away what was typed', async () => {
  const form = (locale: string) => (
    <ZeltoContext theme={designTokens.base} locale={locale}>
      <DynamicForm schema={structuredClone(schema)} page={0} onSubmit={async () => {}} />
    </ZeltoContext>
  )
  const { rerender } = render(form('en'))
  await press('Submit')
  expect(screen.getByText('Required')).toBeTruthy()
  await settle(() => fireEvent.press(screen.getByRole('radio', { name: 'No' })))
  rerender(form('es'))
  await settle()
  // The error was found while the form was English. It appears in Spanish without another submit.
  expect(screen.getByText('Obligatorio')).toBeTruthy()
  expect(screen.getByRole('radio', { name: 'No' })).toBeChecked()
})

test('a page that is shown before the submit of the last one has ended has a state of its own', async () => {
  let end: (reason: unknown) => void = () => {}
  const running = new Promise((_, reject) => (end = reject))
  const form = (page: number) => (
    <ZeltoContext theme={designTokens.base}>
      <DynamicForm
        schema={schema}
        page={page}
        initialValues={{ city: 'Reno', had: true }}
        onSubmit={() => running}
      />
    </ZeltoContext>
  )
  const { rerender } = render(form(0))
  await press('Next')
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled()
  // The page changes from outside while the first submit is still open. Its disabled button must
  // not carry over to the new page.
  rerender(form(1))
  await settle()
  expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled()
  // The late rejection belongs to the first page, so the second must not show its error.
  await settle(() => end(undefined))
  expect(screen.queryByText(/Please retry/)).toBeNull()
})

test('a host is told which pages are shown, by their English names', async () => {
  const sendAmplitudeLogEvent = jest.fn()
  await start({ initialValues: { city: 'Reno', had: true }, sendAmplitudeLogEvent })
  await press('Next')
  // Sorted, because the order of the events isn't part of the promise. The form is reported once,
  // and each page once; the second has no heading and goes by its `pageTitle`.
  expect(sendAmplitudeLogEvent.mock.calls.flat().sort()).toEqual([
    'Viewed Your Rovivi Profile Form',
    'Viewed Your Rovivi Profile Form - Details Page',
    'Viewed Your Rovivi Profile Form - Surgeries Page',
  ])
})

test('a host that keeps what the server lacks opens the form with it again', async () => {
  // The host gets a function that reads the draft, not the draft itself, so it can keep the latest
  // one and read when it needs to.
  let readDraft: () => FormDraft = () => ({})
  const onChange = (read: typeof readDraft) => {
    readDraft = read
  }
  const initialValues = { city: 'Reno', had: true }
  const onSubmit = await start({ initialValues, onChange })
  await type('City', 'Elko')
  // Answers not sent yet stand under the index of their page, apart from those already submitted.
  expect(readDraft()).toMatchObject({ submitted: initialValues, typed: { 0: { city: 'Elko' } } })
  // The host goes on, although this page wasn't saved.
  onSubmit.mockResolvedValueOnce(false)
  await press('Next')
  await type('Surgery name or short description', 'Knee')
  // "Elko" now counts as submitted, although the host answered `false`. The draft must keep it,
  // because the server still has "Reno".
  const draft = { submitted: { city: 'Elko', had: 'true' }, typed: { 0: {}, 1: { name: 'Knee' } } }
  expect(readDraft()).toMatchObject(draft)
  screen.unmount()
  // The reader has to work after the form is gone, since a host may save only then.
  expect(readDraft()).toMatchObject(draft)

  // Sent through JSON, as a host would store it, so the draft must not rely on anything that text
  // can't hold. `initialValues` still says "Reno", and the draft has to win over it.
  const submitAgain = await start({ initialValues, onChange, draft: JSON.parse(JSON.stringify(readDraft())) })
  await press('Next')
  expect(submitAgain).toHaveBeenLastCalledWith({ city: 'Elko', had: 'true' }, false)
  expect(readDraft()).toMatchObject({ typed: { 1: { name: 'Knee' } } })
  await press('Submit')
  expect(submitAgain).toHaveBeenLastCalledWith({ city: 'Elko', had: 'true', name: 'Knee' }, true)
  // The last page was saved, as any result other than `false` is taken here, so nothing is left to
  // keep.
  expect(readDraft()).toEqual({})
})

test('what is being sent is kept at once, since its answer may never come', async () => {
  const onChange = jest.fn<void, [() => FormDraft]>()
  // Answers that arrive from the server during a submit are merged first, and then the promise
  // stays open for good, as if the connection had been lost.
  const send: DynamicFormProps['onSubmit'] = (_values, _isLastPage, { mergeServerAnswers }) => {
    mergeServerAnswers({ city: 'Reno' })
    return new Promise(() => {})
  }
  render(
    <ZeltoContext theme={designTokens.base}>
      <DynamicForm
        schema={schema}
        page={0}
        initialValues={{ city: 'Reno' }}
        onChange={onChange}
        onSubmit={send}
      />
    </ZeltoContext>,
  )
  await type('City', 'Elko')
  // Forgets the calls from typing, so that the last call below can only come from the submit.
  onChange.mockClear()
  await press('Submit')
  // `base` is what the server was known to have, and `sent` is what is on its way. Both must be in
  // the draft before the submit ends.
  expect(onChange.mock.lastCall?.[0]()).toMatchObject({ base: { city: 'Reno' }, sent: { city: 'Elko' } })
})

test('a complete form leaves nothing to keep, not even of a page that its answers have removed', async () => {
  const onChange = jest.fn<void, [() => FormDraft]>()
  await start({
    initialValues: { city: 'Reno', had: false },
    draft: { typed: { 1: { name: 'Knee' } } },
    onChange,
  })
  await press('Submit')
  expect(onChange.mock.lastCall![0]()).toEqual({})
})

test('what a server has left empty in a form takes away only itself', async () => {
  const [first] = schema.pages
  const [city] = first!.sections[0]!.questions
  const list = [{ name: 'Knee' }]
  // Only the last entry can still be asked: its empty options, rule and condition are passed over,
  // while its `required` rule stays. The one without a key is left out.
  const gaps = [
    null,
    { ...city!, key: null },
    { ...city!, key: 'list', type: 'objectList', optionsSchema: null, validation: required },
    { key: 'links', type: 'linkOptions', label: null, linkOptions: null, validation: null },
    { ...city!, options: null, validation: [null, ...required], showWhen: [null] },
  ]
  const sections = [{ interpolation: { styleB: null }, questions: gaps }, { questions: null }, {}]
  // The cast is needed because the types don't allow such gaps. The `null` page is skipped, so
  // page 0 is the one with the sections, and the empty page after it still counts as a page.
  const pages = [null, { ...first!, sections }, {}] as unknown as DynamicFormSchema['pages']
  const onSubmit = await start({ schema: { ...schema, pages }, initialValues: { city: 'Reno', list } })
  expect(screen.getAllByLabelText('City')).toHaveLength(1)
  // Nobody removes what they can't see, and it counts as an answer.
  expect(screen.queryByText('Remove')).toBeNull()
  await press('Next')
  // The list goes back untouched, though its fields are unknown, and its one entry satisfies
  // `required`. `isLastPage` is `false` because of the empty page.
  expect(onSubmit).toHaveBeenCalledWith({ city: 'Reno', list, links: '' }, false)
  await press('Submit')
  expect(onSubmit).toHaveBeenCalledTimes(2)
})

const [yes, no] = [
  { value: true, label: 'yes' },
  { value: false, label: 'no' },
]
// The number is how many radio buttons remain. A choice that is `null` or has no value is dropped;
// if that leaves a lone "No", it isn't offered either, as the person could give no other answer.
test.each([
  ['no choices', { type: 'radio', options: null }, 0],
  ['only a "No"', { type: 'radio', options: [{ ...yes, value: null }, no] }, 0],
  ['one choice less', { type: 'radio', options: [null, yes, no] }, 2],
  ['no fields', { type: 'objectList', optionsSchema: null, addLabel: 'add' }, 0],
])('a required question that came with %s holds its page', async (_, question, choices) => {
  const questions = [{ key: 'had', label: 'surgeries', validation: required, ...question }]
  const pages = [{ sections: [{ questions }] }] as unknown as DynamicFormSchema['pages']
  const onSubmit = await start({ schema: { ...schema, pages } })
  expect(screen.queryAllByRole('radio')).toHaveLength(choices)
  // An entry added to a list without fields holds nothing, so it must not satisfy `required`.
  if (question.type === 'objectList') await press('Add')
  await press('Submit')
  expect(screen.getByText('Required')).toBeTruthy()
  // The page is held even where nothing on it can be answered, so that a required answer is never
  // passed over in silence.
  expect(onSubmit).not.toHaveBeenCalled()
})
