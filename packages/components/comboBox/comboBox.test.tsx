/*
 * Renders the combo boxes inside a themed context and drives them as a person would, by typing,
 * pressing, scrolling and moving the focus. The checks look at the rows and texts on the screen
 * and at what the callbacks receive. Timers are faked only where the delay after a blur matters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ReactNode, useState } from 'react'
import { ZeltoContext } from '../context/ZeltoContext'
import { Form } from '../forms/Form'
import { AutoComplete } from './AutoComplete'
import { ComboBox } from './ComboBox'
import { ComboBoxField } from './ComboBoxField'
import { Option } from './Option'

const show = (element: ReactNode) => render(<ZeltoContext theme={designTokens.base}>{element}</ZeltoContext>)

const Cities = ({ data }: { data: string[] }) => {
  // Starts as undefined, which `AutoComplete` turns into an empty text.
  const [city, setCity] = useState<string>()
  return <AutoComplete data={data} value={city} onChangeText={setCity} placeholderMessage="City" />
}
const field = () => screen.getByPlaceholderText('City')

test('typing offers the entries that contain the text, and choosing one makes it the text', () => {
  show(<Cities data={['Reno', 'El Paso', 'Sparks']} />)
  fireEvent.press(screen.getByTestId('menubutton'))
  expect(screen.getAllByText(/./)).toHaveLength(3)
  // Upper and lower case don't matter: "PA" keeps "El Paso" and "Sparks".
  fireEvent.changeText(field(), 'PA')
  expect(screen.queryByText('Reno')).toBeNull()
  fireEvent.press(screen.getByText('El Paso'))
  expect(field()).toHaveDisplayValue('El Paso')
  // The text is now only the field's value, so finding no such text shows that the pane has
  // closed.
  expect(screen.queryByText('El Paso')).toBeNull()
  fireEvent.changeText(field(), 'x')
  expect(screen.getByText('No results')).toBeTruthy()
})

// Each count is checked before the next scroll: 12 rows at first, then 40 more each time, so 52
// and 92.
test.each([
  ['is shown whole', false, [600, 600]],
  ['goes on when it is scrolled, if its height is limited', true, [12, 52, 92]],
])('a long list %s', (_name, limitDropdownHeight, counts) => {
  show(
    <ComboBox placeholderMessage="City" limitDropdownHeight={limitDropdownHeight}>
      {Array.from({ length: 600 }, (_, index) => (
        <Option key={index}>{`City ${index}`}</Option>
      ))}
    </ComboBox>,
  )
  fireEvent.press(screen.getByTestId('menubutton'))
  // An offset of 300 plus the visible 200 makes 500, the whole content height, so each event
  // reports the end of the list.
  const sizes = { layoutMeasurement: { height: 200 }, contentSize: { height: 500 } }
  for (const count of counts) {
    const rows = screen.getAllByText(/City/)
    expect(rows).toHaveLength(count)
    fireEvent.scroll(rows[0]!, { nativeEvent: { ...sizes, contentOffset: { y: 300 } } })
  }
})

test('a row can still be pressed while the field loses the focus, and then the pane closes', () => {
  jest.useFakeTimers()
  const chosen = jest.fn()
  const left = jest.fn()
  show(
    <ComboBox placeholderMessage="City" expandOnFocus onSelectOption={chosen} onBlur={left}>
      <Option value={0}>None</Option>
      <Option value="reno">Reno</Option>
    </ComboBox>,
  )
  fireEvent(field(), 'focus')
  fireEvent(field(), 'blur')
  // The blur is reported late: not yet after 140 ms, but by 160 ms.
  act(() => jest.advanceTimersByTime(140))
  expect(left).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText('None'))
  // Choosing "None" closed the pane, and submitting opens it again for the second press.
  fireEvent(field(), 'submitEditing')
  fireEvent.press(screen.getByText('Reno'))
  // The value 0 counts as none, so the caller gets the text "None", while "reno" arrives as the
  // value.
  expect(chosen.mock.calls).toEqual([['None'], ['reno']])
  act(() => jest.advanceTimersByTime(20))
  expect(left).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})

test('in a form it holds what is typed, and tells its error at once', async () => {
  const check = jest.fn(({ city }) => ({ city: city === 'Reno' ? undefined : 'Unknown' }))
  show(
    <Form initialValues={{ city: '' }} onSubmit={() => {}} validate={check}>
      <ComboBoxField name="city" labelMessage="City">
        <Option value="Reno">Reno</Option>
      </ComboBoxField>
    </Form>,
  )
  // The async `act` lets pending promises settle before the error is looked for. The field never
  // loses the focus here.
  await act(async () => fireEvent.changeText(screen.getByLabelText('City'), 'Ren'))
  expect(screen.getByText('Unknown')).toBeTruthy()
  // Typing has opened the pane, so the option can be pressed without the button.
  await act(async () => fireEvent.press(screen.getByText('Reno')))
  expect(check).toHaveBeenLastCalledWith({ city: 'Reno' })
  expect(screen.queryByText('Unknown')).toBeNull()
})
