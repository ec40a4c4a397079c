/*
 * Tests the form variants of the dropdowns through what a person sees and presses. `show` puts one
 * of them into a real `Form` beside `Held`, which prints the form's value, so a test can compare
 * the answer in the form with the label on the dropdown. `press` has to be awaited, as the form
 * updates asynchronously.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ReactNode } from 'react'
import { useFormContext, useWatch } from 'react-hook-form'
import { Text } from 'react-native'
import { ZeltoContext } from '../context/ZeltoContext'
import { Form } from '../forms/Form'
import {
  BasicDropdownField,
  CreatableDropdownField,
  LabeledBasicDropdownField,
  LabeledCreatableDropdownField,
} from './dropdownFields'

/**
 * Values differ from labels in case, and `getByText` heeds case when given a string, so "texas"
 * can't be mistaken for "Texas".
 */
const options = ['Alabama', 'Alaska', 'Arizona', 'New Mexico', 'Nevada', 'Texas'].map(label => ({
  value: label.toLowerCase(),
  label,
}))
const State = { options, fieldName: 'state', placeholderMessage: 'Select', searchable: true }

/**
 * Shows the form's value and, when pressed, changes it from outside the dropdown.
 */
const Held = () => {
  const { reset } = useFormContext()
  return (
    <Text onPress={() => reset({ state: 'nevada' })}>{`Held: ${String(useWatch({ name: 'state' }))}`}</Text>
  )
}
/**
 * `validate` fails for every value, so "Wrong" appears as soon as a field has been validated.
 */
const show = (state: unknown, field: ReactNode, locale = 'en') =>
  render(
    <ZeltoContext theme={designTokens.base} locale={locale}>
      <Form initialValues={{ state }} onSubmit={() => {}} validate={() => ({ state: 'Wrong' })}>
        {field}
        <Held />
      </Form>
    </ZeltoContext>,
  )
// Validation takes a few turns of the event loop.
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)))
/**
 * Finds the search field by its placeholder. The closed dropdown shows "Select" as plain text,
 * which this query doesn't match.
 */
const search = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Select'), text)
const held = (value: string) => expect(screen.getByText(`Held: ${value}`)).toBeTruthy()

test('a list that is searched and closed leaves the answer as it was', async () => {
  show('texas', <BasicDropdownField {...State} />)
  await press('Texas')
  search('ala')
  // "ala" is in Alabama and Alaska but not in Arizona, which proves that the filter was at work
  // before the list closes.
  expect(screen.queryByText('Arizona')).toBeNull()
  await act(async () => fireEvent.press(screen.getByLabelText('Close')))
  held('texas')
  expect(screen.getByText('Texas')).toBeTruthy()
  // A change would have validated the form, so the missing error shows that closing didn't count
  // as one.
  expect(screen.queryByText('Wrong')).toBeNull()
})

test('the face follows the field', async () => {
  show('texas', <LabeledBasicDropdownField {...State} />)
  await press('Texas')
  await press('Alaska')
  held('alaska')
  // The reset bypasses the list, whose last choice is still Alaska. The label must come from the
  // form's value.
  await press('Held: alaska')
  held('nevada')
  expect(screen.getByText('Nevada')).toBeTruthy()
})

test('a creatable list, however short, offers to add what no option is called', async () => {
  show('', <LabeledCreatableDropdownField {...State} options={options.slice(1)} />, 'es')
  await press('Select')
  // Blank text is never offered, and "texas " equals the label "Texas" once trimmed and
  // lowercased.
  for (const text of ['  ', 'texas ']) {
    search(text)
    expect(screen.queryByText(/Agregar/)).toBeNull()
  }
  search('Tex')
  // A part of a label matches the filter without being taken, so the option and the row for adding
  // appear together.
  expect(screen.getByText('Texas')).toBeTruthy()
  await press('Agregar Tex')
  held('Tex')
  // No option has the value "Tex", so the label is made from the value itself.
  expect(screen.getByText('Tex')).toBeTruthy()
})

// Neither text is among the options. The 0 stands for an empty field, so even a creatable dropdown
// shows its placeholder instead of "0".
test.each([
  ['a text of its own', 'Sonora', 'Sonora'],
  ['a text that is also the name of a message', 'done', 'done'],
  ['nothing', 0, 'Select'],
])('a custom value shows: %s', (_, value, shown) => {
  show(value, <CreatableDropdownField {...State} />, 'es')
  expect(screen.getByText(shown)).toBeTruthy()
})

test('without a search field every option is listed', async () => {
  // With five options that can't be added to, there is no search field, although `searchable` is
  // set. Nevada is the last of the five.
  show('', <BasicDropdownField {...State} options={options.slice(0, 5)} />)
  await press('Select')
  expect(screen.queryByPlaceholderText('Select')).toBeNull()
  expect(screen.getByText('Nevada')).toBeTruthy()
})
