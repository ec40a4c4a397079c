import { setReportSink } from '@zelto/platform/crashReporter'
import { storage } from '@zelto/platform/storage'
import { ActionType } from './actionTypes'
import { createStore } from './createStore'
import { setAutoLogin, setSeenSpanishCallout } from './creators/appPreferences'
import { authSuccess, logoutRequest } from './creators/auth'
import { rootReducer } from './rootReducer'

const settled = () => new Promise(resolve => setTimeout(resolve))
const kept = async () => JSON.parse((await storage.getItem('root')) ?? '{}')

beforeEach(() => storage.removeItem('root'))

test('types of actions are one of a kind', () => {
  const types = Object.values(ActionType)
  expect(types.filter((type, i) => types.indexOf(type) !== i)).toEqual([])
})

test('an action that nobody handles changes no record', () => {
  const state = rootReducer(undefined, { type: 'start' })
  expect(rootReducer(state, { type: ActionType.MODAL_SCROLLED })).toBe(state)
  // The value of this type differs from its name.
  expect(rootReducer(state, { type: 'SET_SEEN_SPANISH_CALLOUT', payload: true })).toBe(state)
  expect(
    rootReducer(state, { type: 'SEEN_SPANISH_CALLOUT', payload: true }).appPreferences.seenSpanishCallout,
  ).toBe(true)
})

test('preferences come back at the next start, under what has happened there meanwhile', async () => {
  const first = createStore()
  await settled()
  first.store.dispatch(setAutoLogin(true))
  first.store.dispatch(setSeenSpanishCallout(true))
  await settled()
  expect(await kept()).toMatchObject({ appPreferences: { shouldAutoLogin: true } })

  const second = createStore()
  expect(second.persistor.isRestored()).toBe(false)
  second.store.dispatch(logoutRequest())
  const told = jest.fn()
  second.persistor.subscribe(told)
  await settled()
  expect(told).toHaveBeenCalledTimes(1)
  // The stored preferences don't undo the logout.
  expect(second.store.getState().appPreferences).toMatchObject({
    shouldAutoLogin: false,
    seenSpanishCallout: true,
  })
  await second.persistor.purge()
  expect(await kept()).toEqual({})
})

test.each(['{"appPreferences":', '"a text"', '{"appPreferences":null,"user":{"userId":7}}'])(
  'a record that makes no sense counts as none: %s',
  async text => {
    await storage.setItem('root', text)
    const { store, persistor } = createStore()
    const initial = store.getState()
    await settled()
    expect(persistor.isRestored()).toBe(true)
    expect(store.getState()).toEqual(initial)
  },
)

test('a logout leaves the time, the back end and some preferences', () => {
  const { store } = createStore()
  const initial = store.getState()
  store.dispatch(authSuccess('token', 1, 'refresh'))
  store.dispatch(setSeenSpanishCallout(true))
  store.dispatch({ type: ActionType.SET_ZELTO_ID, payload: 'z' })
  store.dispatch(logoutRequest())
  const { auth, appPreferences, config, ...rest } = store.getState()
  expect(auth).toEqual({ ...initial.auth, loggedOutAt: expect.any(Number) })
  expect(appPreferences).toEqual({
    ...initial.appPreferences,
    seenSpanishCallout: true,
    useBiometricAuth: false,
  })
  expect(config).toBe(initial.config)
  expect(rest).toEqual(expect.objectContaining({ user: initial.user, notifications: initial.notifications }))
})

test('a reducer that throws is reported with the type of the action alone', () => {
  const reports = jest.fn()
  setReportSink(reports)
  const { store } = createStore()
  const before = store.getState()
  const broken = {
    type: ActionType.ALERT_ERROR,
    get alert(): string {
      throw new Error('broken')
    },
  }
  expect(() => store.dispatch(broken)).toThrow('broken')
  expect(reports).toHaveBeenCalledWith(new Error('broken'), { extra: { action: 'ALERT_ERROR' } })
  expect(store.getState()).toBe(before)
})
