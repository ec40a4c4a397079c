/*
 * Renders questions in a real form and checks two things: what a person sees, and what the form
 * passes on when it is sent. `ask` builds the starting values and the fields from the same
 * questions and leaves the rendering to `show`, which a test can also call with fields of its own.
 * `press` works on visible text, and `expectSent` presses the button and compares the answers. The
 * tests share one `onSubmit`, so they look at its last call.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { Form } from '@zelto/components/forms/Form'
import { DynamicForm as KitForm } from '@zelto/forms/dynamicForm/DynamicForm'
import { startingValues } from '@zelto/forms/engine/startingValues'
import { chooseFile } from '@zelto/platform/fileChooser'
import { openLink } from '@zelto/platform/links'
import * as platform from '@zelto/platform/name'
import { designTokens } from '@zelto/tokens/designTokens'
import { intlFor } from '@zelto/utils/messages'
import { type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'
import { type ReactNode } from 'react'
import { RawIntlProvider } from 'react-intl'
import { DynamicFormSection } from './DynamicFormSection'
import { FileUpload } from './FileUpload'
import { formRules } from './formRules'

jest.mock('@zelto/platform/fileChooser', () => ({ chooseFile: jest.fn() }))
// Gives a promise, as an asynchronous function would, so that a caller can wait for it or chain on
// it.
jest.mock('@zelto/platform/links', () => ({ openLink: jest.fn(async () => {}) }))

const onSubmit = jest.fn()
const show = (initialValues: object, fields: ReactNode) =>
  render(
    <ZeltoContext theme={designTokens.base}>
      <Form initialValues={initialValues} onSubmit={onSubmit}>
        {fields}
        <SubmitButton labelMessage="Send" />
      </Form>
    </ZeltoContext>,
  )
const ask = (questions: DynamicFormQuestionSchema[], known = {}) =>
  show(
    startingValues({ sections: [{ questions }] }, known, formRules),
    <DynamicFormSection schema={{ questions }} />,
  )
// Validation takes a few turns of the event loop.
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)))
const expectSent = async (values: object) => {
  // The press has to be awaited: before validation has ended, `onSubmit` has not been called with
  // the new values.
  await press('Send')
  expect(onSubmit).toHaveBeenLastCalledWith(values)
}

test('a stored yes is chosen, an option may stand alone, and a typed text may be an answer', async () => {
  ask(
    [
      {
        key: 'hasDoctor',
        type: 'radio',
        label: 'havePcp',
        options: [
          { value: true, label: 'yes' },
          { value: false, label: 'no' },
        ],
      },
      {
        key: 'conditions',
        type: 'checklist',
        label: 'haveConditions',
        exclusiveWith: 'none',
        options: [
          { value: 'gout', label: 'gout' },
          { value: 'none', label: 'noneOfTheAbove' },
        ],
      },
      {
        key: 'employer',
        type: 'dropdown',
        label: null,
        placeholder: 'select',
        isCreatable: true,
        skipOptionTranslation: true,
        options: ['Ames', 'Berg', 'Cole', 'Dorn', 'Egan', 'Falk'].map(name => ({ value: name, label: name })),
      },
    ],
    { hasDoctor: true, conditions: ['gout'] },
  )
  // The stored answer is the boolean true, but `questionOptions` turns each option's value into a
  // string. The radio is checked only if both meet as 'true', which is also what is sent.
  expect(screen.getByRole('radio', { name: 'Yes', checked: true })).toBeTruthy()
  // Because of `exclusiveWith`, this choice removes the stored 'gout': the answer goes from
  // ['gout'] to ['none'].
  await press('None of the above')
  await press('Select')
  // 'Gray' is none of the six names, so the list offers to add it.
  fireEvent.changeText(screen.getByPlaceholderText('Select'), 'Gray')
  await press('Add Gray')
  await expectSent({ hasDoctor: 'true', conditions: ['none'], employer: 'Gray' })
})

test('a link in the label of a checkbox is part of its name, and opens without ticking the box', async () => {
  ask([
    {
      key: 'agreed',
      type: 'checkbox',
      label: 'pellarWaitlistQuestionsSupport',
      interpolation: { a: 'https://zelto.example' },
    },
  ])
  const name = 'If you have any questions, please connect with our support team.'
  await press('connect with our support team')
  expect(openLink).toHaveBeenCalledWith('https://zelto.example', undefined)
  // The name includes the words of the link, and the box is still empty after the press on them.
  expect(screen.getByRole('checkbox', { name, checked: false })).toBeTruthy()
  await act(async () => fireEvent.press(screen.getByRole('checkbox', { name })))
  await expectSent({ agreed: true })
})

test('a question whose label is missing or unknown says so in its place', () => {
  ask([
    { key: 'age', type: 'number' },
    { key: 'pet.name', type: 'text', label: 'nothing' },
  ])
  // The first question has no label, the second a key without a message. The dot in 'pet.name'
  // stays in the text.
  for (const field of ['AGE---NUMBER', 'PET.NAME---TEXT'])
    expect(screen.getByText(`Oh no something went wrong with the --${field}-- field`)).toBeTruthy()
})

test('an upload names the file that the form holds, also after a cancelled choice', async () => {
  const [first, second] = ['first.pdf', 'second.pdf'].map(name => new File([name], name))
  jest.spyOn(URL, 'createObjectURL').mockReturnValue('blob:second')
  show({ card: 'blob:first', card_metadata: first }, <FileUpload name="card" />)
  // The name is checked before each press. The rounds see first.pdf, first.pdf again after the
  // cancelled choice, then second.pdf. The last round cancels once more, with the second file in
  // the form.
  for (const chosen of [undefined, second, undefined]) {
    jest.mocked(chooseFile).mockResolvedValueOnce(chosen)
    expect(screen.getByText(/\.pdf/)).toBeTruthy()
    await press('Browse Files')
  }
  // Cancelling is not an error, so no message about the size appears.
  expect(screen.queryByText(/25 MB/)).toBeNull()
  // An own property hides the getter of `File`, which gives a file of 60 MB without filling
  // memory.
  const large = Object.defineProperty(new File([''], 'large.pdf'), 'size', { value: 60e6 })
  for (const chosen of [large, new File([], 'empty.pdf')]) {
    jest.mocked(chooseFile).mockResolvedValueOnce(chosen)
    await press('Browse Files')
    expect(screen.getByText(/25 MB/)).toBeTruthy()
  }
  // Neither refused file has replaced the one that the form held.
  expect(screen.getByText('second.pdf')).toBeTruthy()
  await expectSent({ card: 'blob:second', card_metadata: second })
  // The comparison above goes by content. This one asks for the very same `File` object.
  expect(onSubmit.mock.lastCall[0].card_metadata).toBe(second)
})

test('a card leaves out the texts for which its schema has a blank', () => {
  ask([
    {
      key: 'a',
      type: 'informationalContent',
      label: 'gout',
      title: 'emptyString',
      quoterInfo: 'emptyString',
    },
  ])
  expect(screen.getByText('Gout')).toBeTruthy()
  // Matches a text that is empty or has only white space, which would take up room in the card
  // unseen.
  expect(screen.queryByText(/^\s*$/)).toBeNull()
})

test('the dose of a medicine can be read to its end and stays as typed, in both families of forms', () => {
  const dose = { key: 'dose', type: 'text', label: null }
  // Differs from the dose only in its key and its rule of five digits, and so must stay a field
  // with one line.
  const zip = { ...dose, key: 'zip', validation: [{ type: 'regex', value: String.raw`^\d{5}$` }] }
  const questions = [dose, zip]
  const fieldOf = (key: string) => screen.getByTestId(`dynamic-form-${key}-field`)
  const expectFields = () => {
    expect(fieldOf('dose').props).toMatchObject({
      multiline: true,
      autoCorrect: false,
      // As in a field with one line, Enter closes the keyboard.
      submitBehavior: 'blurAndSubmit',
    })
    expect(fieldOf('zip').props.multiline).toBeFalsy()
  }
  ask(questions)
  expectFields()
  // Both forms use the same test IDs, and `getByTestId` fails if it finds two.
  screen.unmount()
  render(
    <RawIntlProvider value={intlFor('en')}>
      <KitForm schema={{ heading: 'none', pages: [{ sections: [{ questions }] }] }} onSubmit={onSubmit} />
    </RawIntlProvider>,
  )
  expectFields()
})

test.each([
  ['android', ['street-address', 'postal-address-unit', 'postal-address-locality', 'postal-code']],
  ['ios', ['streetAddressLine1', 'streetAddressLine2', 'addressCity', 'postalCode']],
  ['web', ['address-line1', 'address-line2', 'address-level2', 'postal-code']],
] as const)('%s can fill in the own address, and no other', (system, names) => {
  // Has to come before the render, where the properties for autofill are worked out.
  const replaced = jest.replaceProperty(platform, 'platformName', system)
  const keys = ['homeAddress1', 'shippingAddress2', 'homeCity', 'shippingZip', 'clinicCity']
  ask(keys.map(key => ({ key, type: 'text', label: null })))
  const filledWith = keys.map(key => {
    const { autoComplete, textContentType } = screen.getByTestId(`dynamic-form-${key}-field`).props
    // Depending on the system, the hint is in one property or the other.
    return autoComplete ?? textContentType
  })
  // The names follow the order of the keys. 'clinicCity' begins with neither "home" nor
  // "shipping", so it gets no hint.
  expect(filledWith).toEqual([...names, undefined])
  replaced.restore()
})
