/*
 * Tests the whole store: its action types, the root reducer, what is saved on the device and
 * restored from it, what a logout leaves, and how a failing reducer is reported. The tests about
 * storage create a store, wait until its asynchronous work is done, and then compare its state or
 * the JSON under the key `root`.
 */
import { setReportSink } from '@zelto/platform/crashReporter'
import { storage } from '@zelto/platform/storage'
import { ActionType } from './actionTypes'
import { createStore } from './createStore'
import { setAutoLogin, setSeenSpanishCallout } from './creators/appPreferences'
import { authSuccess, logoutRequest } from './creators/auth'
import { rootReducer } from './rootReducer'

/**
 * A timer fires only after the promise callbacks that are already queued, which gives a restore or
 * a save the time to finish.
 */
const settled = () => new Promise(resolve => setTimeout(resolve))
/**
 * A missing item reads as an empty object, so deleted data and data that was never saved look the
 * same here.
 */
const stored = async () => JSON.parse((await storage.getItem('root')) ?? '{}')

// The storage outlives a single test, so what one test saves would otherwise be restored in the
// next.
beforeEach(() => storage.removeItem('root'))

test('no two types of actions have the same value', () => {
  const types = Object.values(ActionType)
  // `indexOf` finds the first position of a value, so only repetitions remain: of A, B, A the
  // second A is left, and the failure message names it.
  expect(types.filter((type, i) => types.indexOf(type) !== i)).toEqual([])
})

test('an action that no slice handles leaves the same state', () => {
  const state = rootReducer(undefined, { type: 'start' })
  // `toBe` asks for the very same object, not just an equal one.
  expect(rootReducer(state, { type: ActionType.MODAL_SCROLLED })).toBe(state)
  // The value of this type differs from its name.
  expect(rootReducer(state, { type: 'SET_SEEN_SPANISH_CALLOUT', payload: true })).toBe(state)
  expect(
    rootReducer(state, { type: 'SEEN_SPANISH_CALLOUT', payload: true }).appPreferences.seenSpanishCallout,
  ).toBe(true)
})

test('preferences are restored at the next start, and earlier actions are replayed on them', async () => {
  const first = createStore()
  await settled()
  first.store.dispatch(setAutoLogin(true))
  first.store.dispatch(setSeenSpanishCallout(true))
  await settled()
  expect(await stored()).toMatchObject({ appPreferences: { shouldAutoLogin: true } })

  const second = createStore()
  expect(second.persistor.isRestored()).toBe(false)
  // Dispatched before the restore has finished, so at this moment the store doesn't have the saved
  // preferences yet.
  second.store.dispatch(logoutRequest())
  const listener = jest.fn()
  second.persistor.subscribe(listener)
  await settled()
  // The restore and the replay of the logout together notify the listener once.
  expect(listener).toHaveBeenCalledTimes(1)
  // The stored preferences don't undo the logout.
  expect(second.store.getState().appPreferences).toMatchObject({
    shouldAutoLogin: false,
    seenSpanishCallout: true,
  })
  expect(await stored()).toMatchObject({ appPreferences: { shouldAutoLogin: false } })
  await second.persistor.purge()
  expect(await stored()).toEqual({})
})

test('the texts of notifications that an earlier version has stored are deleted at the next start', async () => {
  const item = { id: '17', url: '/chat', time: 17 }
  const notifications = { push: [{ ...item, title: 'Ana', text: 'Ana wrote to you' }, null], address: 'a' }
  await storage.setItem('root', JSON.stringify({ notifications }))
  createStore()
  await settled()
  expect((await stored()).notifications).toMatchObject({ push: [item], address: 'a' })
  // `toMatchObject` tolerates additional fields in the items, so only this search of the raw text
  // proves that the names and texts are gone.
  expect(await storage.getItem('root')).not.toMatch(/Ana/)
})

test('a save that was still waiting does not bring back what is deleted', async () => {
  const { store, persistor } = createStore()
  await settled()
  store.dispatch(setAutoLogin(true))
  store.dispatch(setSeenSpanishCallout(true))
  // There is no wait between the last dispatch and the purge, so a save may still be pending. The
  // wait after it gives such a save the chance to show up.
  await persistor.purge()
  await settled()
  expect(await stored()).toEqual({})
})

// The first text is broken JSON, the second is valid but no object, and the third has null in
// place of a slice and a user id that must not reach the state.
test.each(['{"appPreferences":', '"a text"', '{"appPreferences":null,"user":{"userId":7}}'])(
  'invalid stored data is ignored: %s',
  async text => {
    await storage.setItem('root', text)
    const { store, persistor } = createStore()
    const initial = store.getState()
    await settled()
    expect(persistor.isRestored()).toBe(true)
    expect(store.getState()).toEqual(initial)
  },
)

test('a logout keeps its time, the chosen back end, some preferences and whose phone it was', () => {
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
  const notifications = { ...initial.notifications, person: 'z' }
  // Checks just these two slices: the user is back to the initial state, while the notifications
  // still know the person by the `z` set above. The next test covers the others.
  expect(rest).toEqual(expect.objectContaining({ user: initial.user, notifications }))
})

test('of all other slices nothing is left after a logout', () => {
  const initial = rootReducer(undefined, { type: 'start' })
  // Gives each slice an additional field that no initial state has, so a slice that survives the
  // logout even in part is noticed.
  const filled = Object.fromEntries(
    Object.entries(initial).map(([name, slice]) => [name, { ...slice, weight: 180 }]),
  )
  const left = rootReducer(filled, logoutRequest())
  const { auth, appPreferences, config, notifications } = left
  // The four slices that may keep something are taken from the result itself, so this comparison
  // says nothing about them.
  expect(left).toEqual({ ...initial, auth, appPreferences, config, notifications })
})

test('a reducer that throws is reported with the type of the action alone', () => {
  const reports = jest.fn()
  setReportSink(reports)
  const { store } = createStore()
  const before = store.getState()
  const broken = {
    type: ActionType.ALERT_ERROR,
    // Throws as soon as the reducer reads the field, which makes a real reducer fail without a
    // mock.
    get alert(): string {
      throw new Error('broken')
    },
  }
  // The error is reported and still reaches the caller of `dispatch`.
  expect(() => store.dispatch(broken)).toThrow('broken')
  expect(reports).toHaveBeenCalledWith(new Error('broken'), { extra: { action: 'ALERT_ERROR' } })
  expect(store.getState()).toBe(before)
})
