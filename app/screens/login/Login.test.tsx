/*
 * Renders the login screen with a test store and scripted server answers, then types, submits and
 * dispatches as the app would. The cases cover sending the form, how fields and store follow each
 * other, and when the form and the notice appear.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { setAutoLogin } from '../../store/creators/appPreferences'
import {
  authSuccess,
  logoutRequest,
  resetPasswordSuccess,
  setAuthPassword,
  setAutoLoginStatus,
} from '../../store/creators/auth'
import { initialAuthState } from '../../store/slices/auth'
import { refusal } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import { testStore } from '../../testing/testStore'
import { Login } from './Login'

const login = <Login componentId="/login" />
const email = () => screen.getByLabelText('Email')
const password = () => screen.getByLabelText('Password')

test('the form logs in once at a time and shows what went wrong', async () => {
  const { requests } = renderScreen(login, {
    answers: { 'POST /api/v1/login': refusal(401, { message: { error: 'Wrong password' } }) },
  })
  fireEvent.changeText(email(), 'ana@example.com')
  fireEvent.changeText(password(), 'secret')
  fireEvent(password(), 'submitEditing')
  // The first submit has already set the store to logging in, so `logIn` ignores this one. The
  // single request counted below proves it.
  fireEvent(password(), 'submitEditing')
  expect(screen.queryByText('Log in')).toBeNull()
  expect(await screen.findByText('Wrong password')).toBeTruthy()
  expect(screen.getByText('Log in')).toBeTruthy()
  expect(requests).toHaveBeenCalledTimes(1)
})

test('fields take over what the store comes to hold, unless something new was typed', () => {
  const { store } = renderScreen(login, {
    state: { auth: { ...initialAuthState, authEmail: 'ana@example.com' } },
  })
  expect(email().props.value).toBe('ana@example.com')
  fireEvent.changeText(password(), 'wrong')
  // Leaving the field stores "wrong". Field and store now agree, which counts as nothing new
  // typed, so "new" may replace it.
  fireEvent(password(), 'blur')
  act(() => {
    store.dispatch(setAuthPassword('new'))
    store.dispatch(resetPasswordSuccess('Your password was changed'))
  })
  expect(password().props.value).toBe('new')
  expect(screen.getByText('Your password was changed')).toBeTruthy()
  fireEvent.changeText(password(), 'typed')
  // The field holds "typed" while the store last held "new". They differ, so "newer" must not
  // overwrite the field.
  act(() => void store.dispatch(setAuthPassword('newer')))
  expect(password().props.value).toBe('typed')
  fireEvent(password(), 'blur')
  // After the blur both hold "typed", so only the rule that an empty stored text is ignored keeps
  // the field filled.
  act(() => void store.dispatch(setAuthPassword('')))
  expect(password().props.value).toBe('typed')
})

test('after a login the store has no password, also if the field loses the focus only then', () => {
  const { store } = renderScreen(login, { state: { auth: initialAuthState } })
  fireEvent.changeText(password(), 'secret')
  fireEvent(password(), 'blur')
  expect(store.getState().auth.authPassword).toBe('secret')
  act(() => void store.dispatch(authSuccess('token')))
  // The field still holds "secret" and dispatches it again here. The whole state is searched, so
  // no other slice may keep it either.
  fireEvent(password(), 'blur')
  expect(JSON.stringify(store.getState())).not.toContain('secret')
})

describe('while the app logs in by itself', () => {
  // Takes the slice from a real store after the action, so the tests don't depend on its shape.
  const appPreferences = () => {
    const store = testStore()
    store.dispatch(setAutoLogin(true))
    return store.getState().appPreferences
  }
  const isShown = () => screen.queryByLabelText('Email') !== null
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  test('the form stays away until that has failed', () => {
    const { store } = renderScreen(login, { state: { appPreferences: appPreferences() } })
    act(() => void store.dispatch(setAutoLoginStatus('LOADING')))
    // Ten times the 100 ms after which the form would appear by itself. "LOADING" must have
    // cancelled that timer.
    act(() => jest.advanceTimersByTime(1000))
    expect(isShown()).toBe(false)
    act(() => void store.dispatch(setAutoLoginStatus('UNKNOWN')))
    expect(isShown()).toBe(true)
  })

  test('it comes soon if nothing was saved', () => {
    renderScreen(login, { state: { appPreferences: appPreferences() } })
    expect(isShown()).toBe(false)
    // The status never leaves "IDLE" here, so the timer alone reveals the form.
    act(() => jest.advanceTimersByTime(100))
    expect(isShown()).toBe(true)
  })
})

test('after a logout there is a notice for people who have left the programme', () => {
  const { store } = renderScreen(login)
  const notice = () => screen.queryByText('The Zelto app is for current patients only.')
  expect(notice()).toBeNull()
  act(() => void store.dispatch(logoutRequest()))
  expect(notice()).toBeTruthy()
})
