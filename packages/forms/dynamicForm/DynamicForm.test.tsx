/*
 * Runs the whole form through its rendered output: each test builds a small schema, renders it
 * with English messages, then types and presses as a person would. The tests play the host, so a
 * page changes only when they render again with another page number. They share one onSubmit mock,
 * whose recorded calls show which answers were handed over and whether the page counted as the
 * last.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { intlFor } from '@zelto/utils/messages'
import { type FormsPackageFormSchema, type FormsPackageQuestionSchema } from '@zelto/wire/formsPackageForm'
import { RawIntlProvider } from 'react-intl'
import { DynamicForm } from './DynamicForm'
import { type RootProps } from './Root'

const onSubmit = jest.fn()
// A full reset also drops a queued rejection, so a refusal set up in one test can't leak into the
// next.
beforeEach(() => onSubmit.mockReset())

const email = { key: 'email', type: 'text', label: 'common.forms.email' }

/**
 * Rendering again with the same wrapper keeps the mounted form and its answers; only the props
 * change. Since props are spread last, a test can replace any default.
 */
const formOf = (
  schema: Omit<FormsPackageFormSchema, 'heading'>,
  props: Partial<Omit<RootProps, 'children'>> = {},
) => (
  <RawIntlProvider value={intlFor('en')}>
    <DynamicForm
      schema={{ heading: 'enrollment.aboutYou1.aboutYouHeader', ...schema }}
      onSubmit={onSubmit}
      {...props}
    />
  </RawIntlProvider>
)
const pageWith = (...questions: FormsPackageQuestionSchema[]) => ({ sections: [{ questions }] })
/**
 * The async act waits for promises that the press starts, such as validation and the submit,
 * before the next expectation runs.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)))
/**
 * The id is the name of the field, which is the question's key for a question outside a list, as
 * in "dynamic-form-email-field".
 */
const type = (id: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByTestId(`dynamic-form-${id}-field`), text))

test('a page is shown by the answer just given, and every page is told to analytics by its English title', async () => {
  // Whoever listens may give something back.
  const onLogEvent = jest.fn(async (_event: string) => {})
  // The second page depends on the email. With no answer the form has one visible page, so its
  // button reads "Submit".
  const schema: Omit<FormsPackageFormSchema, 'heading'> = {
    type: 'content',
    pages: [
      { ...pageWith(email), heading: 'common.profile.contactInformationSection' },
      { ...pageWith({ ...email, key: 'other' }), showWhen: [{ key: 'email', value: ['has_value'] }] },
    ],
  }
  render(formOf(schema, { onLogEvent }))
  expect(screen.getByText('Submit')).toBeTruthy()
  await type('email', 'ana@example.com')
  expect(screen.getByText('Submit')).toBeTruthy()
  await press('Submit')
  // The typed email makes the second page visible, so this submit isn't the last one: the flag is
  // false although the button still read "Submit".
  expect(onSubmit).toHaveBeenCalledWith({ email: 'ana@example.com' }, false)
  screen.rerender(formOf(schema, { onLogEvent, page: 1 }))
  expect(screen.getByTestId('dynamic-form-other-field')).toBeTruthy()
  // Sorting makes the check independent of the order in which form and page report. The second
  // page has no heading, which leaves two spaces before "Page".
  expect(onLogEvent.mock.calls.flat().sort()).toEqual([
    'Viewed About You Form',
    'Viewed About You Form:  Page',
    'Viewed About You Form: Contact Information Page',
  ])
})

test('a refused submit says so until the next one, and what was typed is handed on when the form goes away', async () => {
  const onUnmount = jest.fn()
  const required = { ...email, validation: [{ type: 'required' }] }
  const { unmount } = render(formOf({ pages: [pageWith(required)] }, { onUnmount }))
  await type('email', 'ana')
  // Refuses just the next call. The second submit below gets undefined back and counts as
  // accepted.
  onSubmit.mockRejectedValueOnce(new Error('offline'))
  await press('Submit')
  expect(screen.getByText('Error')).toBeTruthy()
  // From the first submit on, each change is checked at once.
  await type('email', '')
  expect(screen.getByText('Required')).toBeTruthy()
  // The field must be valid again, or the next press would stop at validation and never reach
  // onSubmit.
  await type('email', 'ana')
  await press('Submit')
  expect(screen.queryByText('Error')).toBeNull()
  await type('email', 'ana@example.com')
  unmount()
  // The last value was typed after the accepted submit, so this proves that the fields' current
  // values are reported, once, and not the submitted ones.
  expect(onUnmount.mock.calls).toEqual([[{ email: 'ana@example.com' }]])
})

test('a question that is written wrongly shows an error in its place, and the others work', async () => {
  // In order: a good question, one with its label left out, an unknown type, a callout that shows
  // only its description, and a radio whose data is null. An explicit null label is allowed, so
  // only "plan" gets the label error.
  const questions = [
    email,
    { key: 'plan', type: 'text' },
    { key: 'size', type: 'slider', label: null },
    { key: 'tip', type: 'callout', label: null, description: 'common.forms.add', data: { intent: 'info' } },
    { key: 'diet', type: 'radio', label: null, data: null as never },
  ]
  render(formOf({ pages: [pageWith(...questions)] }))
  expect(screen.getByText('Oh no something went wrong with the --PLAN---TEXT-- field')).toBeTruthy()
  expect(screen.getByText('Error displaying question')).toBeTruthy()
  expect(screen.getByText('Add')).toBeTruthy()
  await type('email', 'ana')
  await press('Submit')
  // The broken questions don't block the submit. This matcher treats keys with the value undefined
  // as absent.
  expect(onSubmit).toHaveBeenCalledWith({ email: 'ana' }, true)
})

test('the second half of a double press on "Next" submits no page that nobody has seen', async () => {
  const pages = [email, { ...email, key: 'other' }].map(question => pageWith(question))
  // Both buttons are pressed at the same point, and only the timestamps differ: 300 ms after
  // "Next" the press is ignored, 600 ms after it the press counts.
  const touch = (text: string, timestamp: number) =>
    act(async () =>
      fireEvent.press(screen.getByText(text), { nativeEvent: { pageX: 100, pageY: 300, timestamp } }),
    )
  render(formOf({ pages }))
  await touch('Next', 1000)
  screen.rerender(formOf({ pages }, { page: 1 }))
  await touch('Submit', 1300)
  // The one call so far comes from "Next", which submits the first page.
  expect(onSubmit).toHaveBeenCalledTimes(1)
  await touch('Submit', 1600)
  expect(onSubmit).toHaveBeenCalledTimes(2)
})

test('a path that names no text leaves no empty heading, paragraph or button', async () => {
  const none = 'common.nothing'
  const questions = [{ key: 'rows', type: 'objectList', label: null, data: { addLabel: none } }]
  const top = { heading: none, description: [none, 'common.forms.email'] }
  const page = {
    ...top,
    sections: [
      { ...top, questions },
      { description: null, questions: [] },
    ],
  }
  render(
    <RawIntlProvider value={intlFor('en')}>
      <DynamicForm.Root schema={{ heading: none, pages: [page] }} onSubmit={onSubmit}>
        <DynamicForm.Heading />
        <DynamicForm.Page />
      </DynamicForm.Root>
    </RawIntlProvider>,
  )
  expect(screen.queryByRole('header')).toBeNull()
  // The pattern matches any string, even an empty one, so a blank paragraph would show up in the
  // list.
  const texts = screen.getAllByText(/^/).map(({ props }) => props.children)
  // One "Email" comes from the page and one from its section. "Add" is the button's fallback
  // label, because its own path names no text.
  expect(texts).toEqual(['Email', 'Email', 'Add'])
})

test('a required box has to be ticked, also after it was ticked and unticked', async () => {
  const consent = {
    key: 'agreed',
    type: 'checkbox',
    label: 'common.forms.add',
    validation: [{ type: 'required' }],
  }
  render(formOf({ pages: [pageWith(consent)] }))
  // Two presses leave the box unticked after a change. Each has its own act, so the second sees
  // the result of the first.
  for (const _press of [1, 2]) await act(async () => fireEvent.press(screen.getByRole('checkbox')))
  await press('Submit')
  expect(onSubmit).not.toHaveBeenCalled()
  await act(async () => fireEvent.press(screen.getByRole('checkbox')))
  await press('Submit')
  expect(onSubmit).toHaveBeenCalledWith({ agreed: true }, true)
})

test('a part of a form needs its root', () => {
  // React also logs an error thrown while rendering; the mock keeps that expected noise out of the
  // test output.
  jest.spyOn(console, 'error').mockImplementation()
  expect(() => render(<DynamicForm.Actions />)).toThrow(
    'This context must be consumed inside of a `DynamicForm.Root` component',
  )
})
