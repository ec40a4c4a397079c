/*
 * Checks the event names and properties that arrive at the analytics library, which is replaced by
 * a mock that records its calls. `sentBy` empties the record, runs one logging function and
 * returns what was recorded, so the tests cover the path from the app's helpers through the
 * platform module.
 */
import { startAnalytics } from '@zelto/platform/analytics'
import * as elementEvents from './elementEvents'
import { getCommonProperties, logClosedModalEvent, logLaunchDarklyFlag } from './events'
import { identifyUser } from './identifyUser'
import { logEventBiomarkerCancel, logEventBiomarkerSubmission } from './readingEvents'

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`. The array is touched only when a mocked function runs, by which time it
 * exists.
 */
const mockCalls: unknown[][] = []
jest.mock('@amplitude/analytics-react-native', () => ({
  getUserId: () => undefined,
  init: () => ({ promise: Promise.resolve() }),
  logEvent: (...event: unknown[]) => void mockCalls.push(event),
  setUserId: (id: string) => void mockCalls.push([id]),
  identify: (user: object) => void mockCalls.push([user]),
  Identify: class {
    /**
     * Puts the property on the instance itself, so that a test can compare the user with a plain
     * object.
     */
    set(name: string, value: unknown) {
      Object.assign(this, { [name]: value })
    }
  },
}))

/** What reaches the analytics service. */
const sentBy = async (log: () => void) => {
  // Empties the array in place, because the mocked functions keep pushing to this same one.
  mockCalls.length = 0
  log()
  // A timer fires after pending promise callbacks, so events that wait for the resolved `init` are
  // recorded by then.
  await new Promise(resolve => setTimeout(resolve))
  return mockCalls
}

beforeAll(() => startAnalytics({ apiKey: 'key', appVersion: '1.0.0' }))

// A row without a third entry expects `undefined` as properties. Month 2 is March, and the
// expected offset -08:00 holds only if the tests run in US Pacific time.
test.each<[string, () => void, object?]>([
  ['Clicked Chat Nav Bar Button', () => elementEvents.logEventPressedNavBarTabItem('chat')],
  [
    'Clicked \u2764\uFE0F Your HR Department Button',
    () => elementEvents.logEventPressedMoreMenuItem('\u2764 Your HR Department'),
  ],
  ['Clicked Support Center', () => elementEvents.logEventPressedMoreMenuItem('Support Center')],
  [
    'Clicked Today Glucose Add Button',
    () => elementEvents.logEventBiomarkerActionAddClick('pre-meal glucose'),
  ],
  ['Closed Stage Details', () => logClosedModalEvent('Stage Details')],
  [
    'Ended',
    () => elementEvents.logAssistantChatflowEvent('Ended', { screen_name: 'x', step: 1 }),
    { screen_name: 'chat', screen_path: '/chat', step: 1 },
  ],
  [
    'Submitted Glucose',
    () =>
      logEventBiomarkerSubmission('glucose', {
        duration: 12,
        entry_timestamp: new Date(2024, 2, 3, 9, 5, 7),
      }),
    { screen_name: 'glucose', duration: 12, entry_timestamp: '2024-03-03T09:05:07-08:00' },
  ],
  [
    'Clicked cancel Daily Log',
    () => logEventBiomarkerCancel('symptom', { screen_name: '/daily_log' }),
    { screen_name: '/daily_log', duration: -1 },
  ],
  [
    'Feature Flag Evaluated',
    () => logLaunchDarklyFlag('bookmarks', true),
    { product: 'Participant App Mobile', type: 'bookmarks', status: true },
  ],
])('the event "%s"', async (name, log, ...[properties]) => {
  expect(await sentBy(log)).toEqual([[name, properties]])
})

test('a screen is named by its key, or as the analytics call it', () => {
  expect(getCommonProperties('/today')).toMatchObject({ screen_name: '/today', screen_path: '/today' })
  expect(getCommonProperties('history', '/chat')).toEqual({
    screen_name: 'my_history',
    screen_path: 'history',
    duration: -1,
    destination_path: '/chat',
  })
})

test.each([
  [0, 10],
  [undefined, 10],
  [7, 7],
])('of a person with %p days of treatment the analytics get %p', async (adaptation_days, days) => {
  // Half a day more than 10 keeps the seconds that the test takes from changing the result. A
  // count of 0 or none is replaced by the 10 full days since this date, while 7 is kept.
  const adaptation_date = new Date(Date.now() - 10.5 * 24 * 3_600_000).toISOString()
  const user = { zelto_id: 'z', adaptation_date, adaptation_days }
  expect(await sentBy(() => identifyUser(user))).toEqual([['z'], [{ ...user, adaptation_days: days }]])
})
