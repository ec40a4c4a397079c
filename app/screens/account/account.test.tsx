import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { push, registerComponents, setRoot } from '@zelto/platform/navigation'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { type LoginResponse } from '@zelto/wire/session'
import { Text } from 'react-native'
import { LOGGED_OUT_DATA_LOADED_STACK_ID as STACK } from '../../navigation/screenIds'
import { within } from '../../registration/within'
import { authFailure, forgotPasswordFailure } from '../../store/creators/auth'
import { answerWith, refusal } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import { TestSession } from '../../testing/TestSession'
import { testStore } from '../../testing/testStore'
import AccountConfirmationScreen from './AccountConfirmationScreen'
import ForgotPasswordScreen from './ForgotPasswordScreen'
import { validatePassword } from './validatePassword'

const GOOD = 'Passw0rd#'

test.each([
  ['', '', 'Please enter your desired password.'],
  ['short', '', 'Please confirm your password.'],
  ['Pass w0rd#', 'x', 'Password format is wrong.'],
  ['Passw0r#', 'x', 'Passwords must match.'],
  ['Password#', 'Password#', 'Password format is wrong.'],
  ['Passw0rd-', 'Passw0rd-', 'Password format is wrong.'],
  ['Passw0r\nd#', 'Passw0r\nd#', 'Password format is wrong.'],
  [GOOD, GOOD, undefined],
  [`${GOOD} and-more`, `${GOOD} and-more`, undefined],
])('the new password "%s", repeated as "%s": %s', (password, confirmation, text) => {
  expect(validatePassword(password, confirmation)?.defaultMessage).toBe(text)
})

test('an account is activated once, and when the login after it fails, the next press only logs in', async () => {
  const ACTIVATE = '/api/v1/account/confirm/t'
  const LOGIN = '/api/v1/login'
  const loginAnswers = [refusal(503, {}), () => ({ user_id: 7, token: 'a' }) as Partial<LoginResponse>]
  const { store, requests } = renderScreen(<AccountConfirmationScreen componentId="/confirm" token="t" />, {
    answers: {
      [`GET ${ACTIVATE}`]: {},
      [`POST ${ACTIVATE}`]: { message: { email: 'ana@example.com' } },
      [`POST ${LOGIN}`]: () => loginAnswers.shift()!(),
    },
  })
  act(() => void store.dispatch(authFailure('Of an earlier login')))
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Create Password button' }))
  const errors = () => store.getState().alerts.errors

  press()
  for (const label of ['New Password', 'Confirm Password'])
    fireEvent.changeText(screen.getByLabelText(label), GOOD)
  press()
  fireEvent.press(screen.getByRole('button', { name: /^I accept/ }))
  press()
  fireEvent.press(screen.getByRole('button', { name: /^I agree/ }))
  expect(errors()).toEqual([
    'Please enter your desired password.',
    'Must accept terms.',
    'Must accept text messaging.',
  ])
  expect(screen.queryByText('Of an earlier login')).toBeNull()

  press()
  press()
  expect(await screen.findByText('Login failed')).toBeTruthy()
  // The account has the password that was sent, so no other one can be typed.
  for (const label of ['New Password', 'Confirm Password'])
    expect(screen.getByLabelText(label).props).toMatchObject({ editable: false, value: GOOD })
  press()
  expect(screen.queryByText('Create Password')).toBeNull()
  expect(await screen.findByText('Create Password')).toBeTruthy()
  const posts = requests.mock.calls.filter(([, init]) => init?.method === 'POST')
  expect(posts.map(([url]) => new URL(String(url)).pathname)).toEqual([ACTIVATE, LOGIN, LOGIN])
  expect(store.getState().auth.token).toBe('a')
})

test('a link for a new password is asked for, and an error stays no longer than its visit', async () => {
  const { store, requests } = renderScreen(
    <ForgotPasswordScreen componentId="/forgot_password" email="ana@" />,
  )
  act(() => void store.dispatch(forgotPasswordFailure('Of an earlier visit')))
  expect(screen.queryByText('Of an earlier visit')).toBeNull()
  fireEvent.press(screen.getByText('Send Reset Link'))
  expect(await screen.findByText('Please enter a valid email address')).toBeTruthy()
  expect(screen.getByLabelText('Email').props.value).toBe('ana@')
  // Login begins with it, also when the field has kept the focus.
  expect(store.getState().auth.authEmail).toBe('ana@')

  // As phones fill it in.
  fireEvent.changeText(screen.getByLabelText('Email'), 'ana@example.com. ')
  await act(async () => fireEvent.press(screen.getByText('Send Reset Link')))
  expect(String(requests.mock.lastCall![1]!.body)).toContain('"ana@example.com"')
})

test.each([
  ['closes its screen', false, ['Login']],
  [
    'leaves a screen open that the person has opened since',
    true,
    ['Login', 'Send Reset Link', 'New password'],
  ],
])('the answer to a request for a link %s', async (_name, opensNext, shown) => {
  testStore()
  registerComponents({
    Login: () => <Text>{'Login'}</Text>,
    Next: () => <Text>{'New password'}</Text>,
    Forgot: within(TestSession, ForgotPasswordScreen),
  })
  render(<ShellView />)
  const open = (name: string) =>
    act(
      async () => void (await push(STACK, { component: { name, passProps: { email: 'ana@example.com' } } })),
    )
  await act(
    async () =>
      void (await setRoot({
        root: { stack: { id: STACK, children: [{ component: { name: 'Login' } }] } },
      })),
  )
  await open('Forgot')
  let answer = () => {}
  answerWith({ 'POST /api/v1/password/forgot': () => new Promise(resolve => (answer = () => resolve({}))) })
  await act(async () => fireEvent.press(screen.getByText('Send Reset Link')))
  if (opensNext) await open('Next')
  await act(async () => answer())
  const texts = ['Login', 'Send Reset Link', 'New password']
  expect(texts.filter(text => screen.queryByText(text, { includeHiddenElements: true }))).toEqual(shown)
})
