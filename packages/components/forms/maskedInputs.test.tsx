/*
 * Runs a `DateInputField` inside a real `Form` and checks the conversion in both directions: from
 * the stored value to the shown text, and from the typed text to the submitted value.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { SubmitButton } from '../buttons/SubmitButton'
import { ZeltoContext } from '../context/ZeltoContext'
import { Form } from './Form'
import { DateInputField } from './maskedInputFields'

// In the second row, "03/1" has four characters instead of ten, so it skips the conversion and is
// submitted unchanged.
test.each([
  ['a date is held in the format of the form', '2021-03-14', '03/14/2021', '02/29/1980', '1980-02-29'],
  ['part of a date is held as it is typed', undefined, '', '03/1', '03/1'],
  ['a text that is no date stays as it is', '2021-02-30', '2021-02-30', '', ''],
])('%s', async (_, stored, shown, typed, held) => {
  const onSubmit = jest.fn()
  render(
    <ZeltoContext theme={designTokens.base}>
      <Form initialValues={{ born: stored }} onSubmit={onSubmit}>
        <DateInputField name="born" customValueFormat="yyyy-MM-dd" testID="born" />
        <SubmitButton labelMessage="Send" />
      </Form>
    </ZeltoContext>,
  )
  expect(screen.getByTestId('born')).toHaveDisplayValue(shown)
  // The async `act` lets the validation that the change starts settle before the press.
  await act(async () => fireEvent.changeText(screen.getByTestId('born'), typed))
  await act(async () => fireEvent.press(screen.getByText('Send')))
  expect(onSubmit).toHaveBeenCalledWith({ born: held })
})
