/*
 * Checks that a late answer to a changed phone number doesn't send a code once somebody else has
 * logged in. The number stays the same as `mobile`, the case in which the screen has to request
 * the code itself.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { authSuccess, logoutRequest } from '../../../store/creators/auth'
import { renderScreen } from '../../../testing/renderScreen'
import { settle } from '../../../testing/settle'
import PhoneNumberUpdaterScreen from './PhoneNumberUpdaterScreen'

test.each([
  ['who stays gets a new code', false],
  ['the next person gets none, if the answer comes after a logout', true],
])('%s', async (_name, isOther) => {
  // Takes the resolver of the pending PATCH, so that the test can log out before the answer
  // arrives.
  let answer: (user: object) => void = () => {}
  const sendCode = jest.fn(() => ({}))
  const { store } = renderScreen(<PhoneNumberUpdaterScreen componentId="tested" mobile="212-555-0100" />, {
    answers: {
      'PATCH /api/v1/users/self': () => new Promise(resolve => (answer = resolve)),
      'POST /api/v1/auth/phone/verify/start': sendCode,
    },
  })
  fireEvent.press(screen.getByTestId('phone-updater-update-button'))
  await settle()
  if (isOther)
    act(() => {
      store.dispatch(logoutRequest())
      store.dispatch(authSuccess('another token'))
    })
  answer({})
  await settle()
  expect(sendCode).toHaveBeenCalledTimes(isOther ? 0 : 1)
})
