/*
 * Fills in the account step, submits it with a createAccount that rejects, and looks for the text
 * that the person then sees. A rejected message descriptor has to appear in its own words, while a
 * TypeError has to lead to a general text.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/enrollment'
import { noop } from '@zelto/utils/noop'
import { LeadAccountCreationScreen } from './LeadAccountCreationScreen'

test.each([
  ['the message of the host', messages.invalidDate, 'Please enter a valid date (MM/DD/YYYY)'],
  ['a general text for an error of the program', new TypeError('Failed to fetch'), /try again/i],
])('an account that can’t be created shows %s', async (_name, reason, text) => {
  const createAccount = jest.fn(async () => {
    throw reason
  })
  render(
    <ZeltoContext theme={designTokens.base}>
      <LeadAccountCreationScreen onContinue={createAccount} onGoToLogIn={noop} />
    </ZeltoContext>,
  )
  const type = (field: string, value: string) =>
    fireEvent.changeText(screen.getByTestId(`lead-account-creation-${field}-input`), value)
  // The three values must pass validateAccount, or createAccount would not be called. The short
  // password does, because only an empty one is refused there.
  type('dob', '01/15/1980')
  type('mobile', '415-555-0132')
  type('password', 'secret')
  // The async act waits until the rejection has been turned into the notice.
  await act(async () => fireEvent.press(screen.getByTestId('lead-account-creation-submit-button')))
  expect(createAccount).toHaveBeenCalledTimes(1)
  expect(screen.getByText(text)).toBeTruthy()
})
