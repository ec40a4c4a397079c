/*
 * Flips a notification switch against a simulated back end and checks that the switch, the stored
 * value and the reported errors end up consistent. `start` gives a test its own store, stored
 * values and request mock. Time runs on fake timers, so an answer that waits for `slowly` arrives
 * only once the test lets time pass. Actions that depend on such an answer are therefore
 * dispatched without `await`, and the result is read after `pass` or `end`.
 */
import { type UserSetting } from '@zelto/wire/userSettings'
import { receiveUserSettings } from '../store/creators/userSettings'
import { ACTION_LIST_REMINDERS, selectUserSettings } from '../store/slices/userSettings'
import { answerWith, refusal } from '../testing/answers'
import { testStore } from '../testing/testStore'
import {
  ACTION_LIST_NOTIFICATIONS_SETTINGS_ENDPOINT,
  USER_COMMUNITY_SETTINGS_ENDPOINT,
} from './saveUserSetting'
import { logout } from './session/logout'
import { toggleCommunityNotificationSetting } from './toggleNotificationSetting'
import { fetchUserSettings } from './userSettings'

const LIKES = 'notification:community:like'

beforeAll(() => jest.useFakeTimers())
afterAll(() => jest.useRealTimers())
/**
 * The async variant also lets promise callbacks run between timers. The chain from an answer to
 * the store needs that, since it continues in promises after each timeout.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms)

type Outcome = 'saved' | 'refused' | 'answer lost'

/** A back end whose answers take 20 ms. Each save ends as the next outcome says, and without one it is saved. */
const start = (...outcomes: Outcome[]) => {
  const store = testStore()
  const stored: Record<string, UserSetting['value']> = { [LIKES]: 'enabled' }
  const isOn = () => store.getState().userSettings.settings[LIKES]!.value === 'enabled'
  const slowly = () => new Promise(resolve => setTimeout(resolve, 20))
  const requests = answerWith({
    [`GET ${USER_COMMUNITY_SETTINGS_ENDPOINT}`]: async () => {
      // Copied before the wait, so a save that lands during a load is missing from that load's
      // answer, as with a real slow response.
      const answer = Object.entries(stored).map(([name, value]) => ({ name, value }))
      await slowly()
      return answer
    },
    [`POST ${USER_COMMUNITY_SETTINGS_ENDPOINT}`]: async (init: RequestInit) => {
      await slowly()
      // Taken after the wait, so outcomes go to saves in the order in which their 20 ms end.
      const outcome = outcomes.shift() ?? 'saved'
      if (outcome === 'refused') return refusal(503, {})()
      const { name, value } = JSON.parse(init.body as string) as UserSetting
      // Stored before the lost answer throws: the app sees a failure although the back end has the
      // new value. A refusal returns earlier and leaves the old one.
      stored[name] = value
      if (outcome === 'answer lost') throw new TypeError('Network request failed')
      return {}
    },
    [`GET ${ACTION_LIST_NOTIFICATIONS_SETTINGS_ENDPOINT}`]: {},
    [`PUT ${ACTION_LIST_NOTIFICATIONS_SETTINGS_ENDPOINT}`]: {},
  })
  // `isOn` reads the setting with `!`, so it must be in the store before the first press.
  store.dispatch(receiveUserSettings([{ name: LIKES, value: 'enabled' }]))
  return {
    ...store,
    requests,
    press: () => void store.dispatch(toggleCommunityNotificationSetting(LIKES)),
    isOn,
    /** What the switch shows, what the back end has, and what the person hears of it. */
    end: async () => {
      await pass(120)
      return [isOn(), stored[LIKES] === 'enabled', store.getState().alerts.errors]
    },
  }
}

const NOT_SAVED = ['Failed to save preference changes']

// The columns are outcomes, number of presses and the result of `end`. In the row with 'saved' and
// 'refused', the first press stores off and the second, back to on, is refused. Both sides must
// end at off, with one error.
test.each<[string, Outcome[], number, unknown[]]>([
  ['a save', ['saved'], 1, [false, false, []]],
  ['a refusal', ['refused'], 1, [true, true, NOT_SAVED]],
  ['a save whose answer is lost', ['answer lost'], 1, [false, false, NOT_SAVED]],
  ['two changes', [], 2, [true, true, []]],
  ['a change after one that is refused', ['refused'], 2, [true, true, []]],
  ['a change back, whose save is refused', ['saved', 'refused'], 2, [false, false, NOT_SAVED]],
  ['a change back after a lost answer', ['answer lost'], 2, [true, true, []]],
])('after %s the switch and the back end agree', async (_name, outcomes, presses, expected) => {
  const { press, isOn, end } = start(...outcomes)
  for (let count = 1; count <= presses; count++) {
    press()
    // Checked before any time passes: the switch must change at the press, not at the answer.
    // After press 1 it is off, after press 2 on again.
    expect(isOn()).toBe(count % 2 === 0)
    // 5 ms is shorter than an answer, so the second press comes while the first save is still
    // running.
    await pass(5)
  }
  expect(await end()).toEqual(expected)
})

test('a load leaves alone what was switched since it began', async () => {
  const { dispatch, press, end } = start()
  void dispatch(fetchUserSettings())
  // The load's answer still says 'enabled' for this setting, because nothing is stored until the
  // save's 20 ms are over. Applying it would turn the switch back on.
  press()
  expect(await end()).toEqual([false, false, []])
})

test('a save that is still running at a logout concerns nobody after it', async () => {
  const { dispatch, getState, press } = start('refused')
  press()
  await pass(5)
  void dispatch(logout())
  // The refusal is due about 15 ms after the logout, well within this wait. It must neither bring
  // settings back nor raise an alert.
  await pass(60)
  expect([selectUserSettings(getState()), getState().alerts.errors]).toEqual([[], []])

  // A new store in the same process must save as usual, so nothing left over from the interrupted
  // save may affect it.
  const next = start()
  next.press()
  expect(await next.end()).toEqual([false, false, []])
})

test('the reminders of the action list have an address of their own, and are on if the back end says nothing', async () => {
  const { dispatch, getState, requests } = start()
  void dispatch(fetchUserSettings())
  await pass(60)
  expect(getState().userSettings.settings[ACTION_LIST_REMINDERS]!.value).toBe('enabled')
  // Can be awaited directly, because the answer to this PUT doesn't wait for a fake timer.
  await dispatch(toggleCommunityNotificationSetting(ACTION_LIST_REMINDERS))
  const [url, init] = requests.mock.lastCall!
  expect([init!.method, new URL(String(url)).pathname, init!.body]).toEqual([
    'PUT',
    ACTION_LIST_NOTIFICATIONS_SETTINGS_ENDPOINT,
    '{"action_list_notifications_enabled":false}',
  ])
})
