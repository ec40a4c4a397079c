import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { intlFor } from '@zelto/utils/messages'
import { type ReactElement } from 'react'
import { type UseFormReturn } from 'react-hook-form'
import { RawIntlProvider } from 'react-intl'
import {
  FormCheckbox,
  FormCheckboxButton,
  FormCheckboxButtonList,
  FormRadioInputButtonList,
  FormRadioInputList,
} from './formChoices'
import { FormProvider, formResolver, useForm } from './formOperations'
import { FormPasswordInput } from './FormPasswordInput'
import { FormSelect } from './FormSelect'
import { FormTextArea } from './FormTextArea'
import { FormTextInput } from './FormTextInput'
import { FormTypeahead } from './FormTypeahead'

let form: UseFormReturn

const TestForm = ({ control, answer }: { control: ReactElement; answer?: unknown }) => {
  form = useForm({
    defaultValues: { answer },
    resolver: formResolver(undefined, () => ({ answer: 'Not that' })),
  })
  return (
    <RawIntlProvider value={intlFor('en')}>
      <FormProvider {...form}>{control}</FormProvider>
    </RawIntlProvider>
  )
}

const options = ['a', 'b', 'none'].map(value => ({ value, label: `Option ${value}` }))
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Field'), text)
const press = (text: string) => fireEvent.press(screen.getByText(text))
const field = { name: 'answer', label: 'Field' }

test.each<[string, ReactElement, [change: () => void, stored: unknown][]]>([
  ['FormTextInput', <FormTextInput {...field} />, [[() => type('ab'), 'ab']]],
  ['FormTextArea', <FormTextArea {...field} />, [[() => type('ab'), 'ab']]],
  ['FormPasswordInput', <FormPasswordInput {...field} />, [[() => type('ab'), 'ab']]],
  [
    'FormCheckbox',
    <FormCheckbox {...field} />,
    [
      [() => press('Field'), true],
      [() => press('Field'), false],
    ],
  ],
  ['FormCheckboxButton', <FormCheckboxButton {...field} />, [[() => press('Field'), true]]],
  [
    'FormRadioInputList',
    <FormRadioInputList {...field} options={options} />,
    [[() => press('Option b'), 'b']],
  ],
  [
    'FormRadioInputButtonList',
    <FormRadioInputButtonList {...field} options={options} />,
    [[() => press('Option b'), 'b']],
  ],
  [
    'FormCheckboxButtonList',
    <FormCheckboxButtonList {...field} options={options} exclusiveWith="none" />,
    [
      [() => press('Option a'), ['a']],
      [() => press('Option b'), ['a', 'b']],
      [() => press('Option none'), ['none']],
      [() => press('Option a'), ['a']],
    ],
  ],
  ['FormSelect', <FormSelect {...field} items={options} />, [[() => {}, 'a']]],
  ['FormSelect without items', <FormSelect {...field} items={[]} />, [[() => {}, undefined]]],
])('%s stores each change, and shows what a refused submit says', async (_, control, changes) => {
  render(<TestForm control={control} />)
  for (const [change, stored] of changes) {
    await act(async () => change())
    expect(form.getValues('answer')).toEqual(stored)
  }
  expect(screen.queryByText('Not that')).toBeNull()
  await act(() => form.handleSubmit(() => {})())
  expect(screen.getByText('Not that')).toBeTruthy()
})

test('a text field shows a stored number, also 0, and counts as touched once it was left', () => {
  render(<TestForm control={<FormTextInput {...field} />} answer={0} />)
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
  render(<TestForm control={<FormTypeahead {...field} items={items} />} answer="ca" />)
  const expectShown = (shown: string, stored: string) => {
    expect(screen.getByLabelText('Field')).toHaveDisplayValue(shown)
    expect(form.getValues('answer')).toBe(stored)
  }
  expectShown('California', 'ca')
  fireEvent.changeText(screen.getByLabelText('Field'), 'Co')
  expectShown('Co', 'Co')
  press('Colorado')
  expectShown('Colorado', 'co')
})
