import { fireEvent, screen } from '@testing-library/react-native'
import { storage } from '@zelto/platform/storage'
import { graphqlClientOf } from '../../api/graphqlLink'
import { initialAuthState } from '../../store/slices/auth'
import { refusal } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import LoadingPatientDataInterstitial from './LoadingPatientDataInterstitial'

test('after two attempts and two more the person is told to restart the app or can log out, and stored data is deleted', async () => {
  graphqlClientOf('token', 'http://localhost:3000')
  const { requests } = renderScreen(<LoadingPatientDataInterstitial />, {
    state: { auth: { ...initialAuthState, token: 'token' } },
    answers: { 'POST /graphql': refusal(500, {}) },
  })
  await storage.setItem('root', '{"notifications":{"push":[]}}')
  fireEvent.press(await screen.findByText('Try Again'))
  expect(requests).toHaveBeenCalledTimes(2)
  expect(await screen.findByText(/closing the app and re-opening/)).toBeTruthy()
  expect(screen.queryByText('Try Again')).toBeNull()
  expect(screen.getByText('Log out')).toBeTruthy()
  expect(requests).toHaveBeenCalledTimes(4)
  // All but what the next start needs to log in by itself, or to keep the notifications from somebody else.
  expect(JSON.parse((await storage.getItem('root'))!)).toEqual({
    appPreferences: { credentialsSaved: false, shouldAutoLogin: false },
    notifications: { person: null, isRegistered: false, address: null, hasOldAddress: false },
  })
})
