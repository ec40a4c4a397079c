/*
 * Plays through a refused code and the request for a new one, and checks both the code field and
 * the notice on the way.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/enrollment'
import { noop } from '@zelto/utils/noop'
import { SMSVerification } from './SMSVerification'

test('a new code takes the place of the last one, and its refusal goes as soon as a new one is asked for', async () => {
  // Rejects with a message descriptor, as onContinue is expected to do for a wrong code.
  const refuse = async () => {
    throw messages.couldNotConfirmPhone
  }
  render(
    <ZeltoContext theme={designTokens.base}>
      <SMSVerification onContinue={refuse} onResendCode={async () => {}} onGoToUpdatePhone={noop} />
    </ZeltoContext>,
  )
  // A query returns null where a get would throw, which the last check relies on.
  const refusal = () => screen.queryByText(messages.couldNotConfirmPhone.defaultMessage as string)
  const field = () => screen.getByTestId('sms-verification-code-input')
  fireEvent.changeText(field(), '12345')
  // Five digits are an unfinished code, which a tap must not select. From the sixth on, focusing
  // selects it all, so typing replaces it.
  expect(field()).toHaveProp('selectTextOnFocus', false)
  fireEvent.changeText(field(), '123456')
  expect(field()).toHaveProp('selectTextOnFocus', true)
  await act(async () => fireEvent.press(screen.getByText('Verify')))
  expect(refusal()).toBeTruthy()
  await act(async () => fireEvent.press(screen.getByText('Resend Verification Code')))
  expect(refusal()).toBeNull()
})
