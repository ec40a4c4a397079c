/*
 * Each control is bound to a real form with a single field, then used through its label or text as
 * a person would. The tests compare what the form stores with what the screen shows. The form's
 * resolver reports an error, so that a submit also shows whether a control displays it.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { intlFor } from '@zelto/utils/messages'
import { type ReactElement } from 'react'
import { RawIntlProvider } from 'react-intl'
import {
  FormCheckbox,
  FormCheckboxButton,
  FormCheckboxButtonList,
  FormRadioInputButtonList,
  FormRadioInputList,
} from './formChoices'
import { formResolver, useForm } from './formOperations'
import { FormPasswordInput } from './FormPasswordInput'
import { FormSelect } from './FormSelect'
import { FormTextArea } from './FormTextArea'
import { FormTextInput } from './FormTextInput'
import { FormTypeahead } from './FormTypeahead'

/** A form with one field, and the properties that bind a control to it. */
const startForm = (answer?: unknown) => {
  // The form lives in a hook of its own, outside the rendered control. Both share it through
  // `control`, so the tests can read values with the form's methods while the control is on
  // screen.
  const { current: form } = renderHook(() =>
    useForm<any>({
      defaultValues: { answer },
      resolver: formResolver(undefined, () => ({ answer: 'Not that' })),
    }),
  ).result
  // The name has to match the key in the default values and in the resolver's error, or the
  // control would show neither.
  return { form, field: { control: form.control, name: 'answer', label: 'Field' } }
}
type Field = ReturnType<typeof startForm>['field']

/**
 * Components that use react-intl throw without a provider around them.
 */
const show = (control: ReactElement) =>
  render(<RawIntlProvider value={intlFor('en')}>{control}</RawIntlProvider>)

/**
 * "none" is an ordinary option unless a control gets `exclusiveWith`. Then ticking it turns a and
 * b into none alone, and ticking a afterwards drops it again.
 */
const options = ['a', 'b', 'none'].map(value => ({ value, label: `Option ${value}` }))
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Field'), text)
const press = (text: string) => fireEvent.press(screen.getByText(text))

// The changes of an entry run in order on the same form, so each expected value builds on the one
// before. `FormSelect` has a change that does nothing: it stores its first item unasked, or
// nothing if it has no items.
test.each<[string, (field: Field) => ReactElement, [change: () => void, stored: unknown][]]>([
  ['FormTextInput', field => <FormTextInput {...field} />, [[() => type('ab'), 'ab']]],
  ['FormTextArea', field => <FormTextArea {...field} />, [[() => type('ab'), 'ab']]],
  ['FormPasswordInput', field => <FormPasswordInput {...field} />, [[() => type('ab'), 'ab']]],
  [
    'FormCheckbox',
    field => <FormCheckbox {...field} />,
    [
      [() => press('Field'), true],
      [() => press('Field'), false],
    ],
  ],
  ['FormCheckboxButton', field => <FormCheckboxButton {...field} />, [[() => press('Field'), true]]],
  [
    'FormRadioInputList',
    field => <FormRadioInputList {...field} options={options} />,
    [[() => press('Option b'), 'b']],
  ],
  [
    'FormRadioInputButtonList',
    field => <FormRadioInputButtonList {...field} options={options} />,
    [[() => press('Option b'), 'b']],
  ],
  [
    'FormCheckboxButtonList',
    field => <FormCheckboxButtonList {...field} options={options} exclusiveWith="none" />,
    [
      [() => press('Option a'), ['a']],
      [() => press('Option b'), ['a', 'b']],
      [() => press('Option none'), ['none']],
      [() => press('Option a'), ['a']],
    ],
  ],
  ['FormSelect', field => <FormSelect {...field} items={options} />, [[() => {}, 'a']]],
  ['FormSelect without items', field => <FormSelect {...field} items={[]} />, [[() => {}, undefined]]],
])('%s stores each change, and shows what a refused submit says', async (_, control, changes) => {
  const { form, field } = startForm()
  show(control(field))
  for (const [change, stored] of changes) {
    // Awaiting `act` lets effects and promises finish before the value is read.
    await act(async () => change())
    expect(form.getValues('answer')).toEqual(stored)
  }
  // Without this check, an error shown from the start would pass as the result of the submit.
  expect(screen.queryByText('Not that')).toBeNull()
  await act(() => form.handleSubmit(() => {})())
  expect(screen.getByText('Not that')).toBeTruthy()
})

test('a text field shows a stored number, also 0, and counts as touched once it was left', () => {
  // Zero is falsy, so a control that tests for truth would show an empty field.
  const { form, field } = startForm(0)
  show(<FormTextInput {...field} />)
  expect(screen.getByLabelText('Field')).toHaveDisplayValue('0')
  expect(form.getFieldState('answer').isTouched).toBe(false)
  fireEvent(screen.getByLabelText('Field'), 'blur')
  expect(form.getFieldState('answer').isTouched).toBe(true)
})

test('a typeahead shows the label of the stored value, and holds the typed text until an item is chosen', () => {
  const items = [
    { value: 'ca', label: 'California' },
    { value: 'co', label: 'Colorado' },
  ]
  const { form, field } = startForm('ca')
  show(<FormTypeahead {...field} items={items} />)
  const expectShown = (shown: string, stored: string) => {
    expect(screen.getByLabelText('Field')).toHaveDisplayValue(shown)
    expect(form.getValues('answer')).toBe(stored)
  }
  expectShown('California', 'ca')
  // The typed text replaces "ca" in the form at once, although "Co" is the value of no item. Only
  // the press stores "co".
  fireEvent.changeText(screen.getByLabelText('Field'), 'Co')
  expectShown('Co', 'Co')
  press('Colorado')
  expectShown('Colorado', 'co')
})
