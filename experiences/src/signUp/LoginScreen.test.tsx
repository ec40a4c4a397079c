/*
 * Logs in through the rendered form and checks which values reach onLogIn.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { noop } from '@zelto/utils/noop'
import { LoginScreen } from './LoginScreen'

test('a login on a website gets the address without what phones add to it', async () => {
  const logIn = jest.fn(async () => {})
  render(
    <ZeltoContext theme={designTokens.base}>
      <LoginScreen onLogIn={logIn} onForgotPassword={noop} />
    </ZeltoContext>,
  )
  fireEvent.changeText(screen.getByLabelText('Email'), 'ana@example.com. ')
  // The password ends in the same full stop and blank as the address but has to arrive unchanged,
  // since both may belong to it.
  fireEvent.changeText(screen.getByLabelText('Password'), 'secret. ')
  await act(async () => fireEvent.press(screen.getByText('Log in')))
  // The checkbox was not touched, so rememberMe has its default.
  expect(logIn).toHaveBeenCalledWith({ email: 'ana@example.com', password: 'secret. ', rememberMe: false })
})
