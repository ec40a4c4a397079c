/*
 * Tests how analytics queues events until its library is loaded, and that it stays silent without
 * a key. The library is replaced by a mock that writes its calls to a shared list. Each test calls
 * start for fresh modules, then waits with nextTask before it looks at that list.
 */
import type * as Analytics from '.'

const calls: unknown[][] = []
const record =
  (name: string) =>
  (...args: unknown[]) => {
    // Throws before the call is recorded, so a failed event shows up in the reports but not in
    // calls.
    if (args[0] === 'broken') throw new Error('No such event')
    calls.push([name, ...args])
    return { promise: Promise.resolve() }
  }

let mockUser: string | undefined
jest.mock('@amplitude/analytics-react-native', () => ({
  init: record('init'),
  logEvent: record('logEvent'),
  // Keeps the user as well as recording the call, so that getUserId gives the value the events are
  // expected to carry.
  setUserId: (id: string) => {
    mockUser = id
    return record('setUserId')(id)
  },
  // Leaves no entry in calls. Its effect is seen only in the missing owner of later events.
  reset: () => {
    mockUser = undefined
  },
  add: () => {},
  getUserId: () => mockUser,
  getDeviceId: () => 'phone',
  identify: record('identify'),
  Identify: class {
    /**
     * Stores the value as a plain property, which lets the test compare the whole object with {
     * plan: 'reversal' }.
     */
    set(name: string, value: unknown) {
      Object.assign(this, { [name]: value })
    }
  },
}))

/** Restarts the app by loading its modules again. */
const start = (apiKey?: string) => {
  // Drops the loaded modules, so the queue of an earlier test cannot leak into this one. The
  // modules must therefore be required below, after this call.
  jest.resetModules()
  // Emptied in place, because record holds on to this same array.
  calls.length = 0
  const analytics: typeof Analytics = require('.')
  // The crash reporter is required after the reset too, so the sink is set on the copy that
  // analytics uses.
  const reports: unknown[] = []
  require('../crashReporter').setReportSink((report: unknown) => reports.push(report))
  // Logged before startAnalytics, to cover events that come before the API key is known.
  analytics.logEvent('first')
  analytics.startAnalytics({ apiKey, appVersion: '1.0.0-debug' })
  return { ...analytics, reports }
}
/**
 * A timer runs after the promise callbacks that are already waiting, which gives the queue time to
 * empty.
 */
const nextTask = () => new Promise(resolve => setTimeout(resolve, 0))

test('events logged before the library is loaded are sent in order, and a failing one is reported', async () => {
  const { identifyAnalyticsUser, forgetAnalyticsUser, logEvent, reports } = start('key')
  logEvent('broken')
  identifyAnalyticsUser('7', { plan: 'reversal' })
  logEvent('second', { duration: 1 })
  // Queued like the events, so it takes effect after 'second', which still has its owner, and
  // before 'third', which has none.
  forgetAnalyticsUser()
  expect(calls).toEqual([])
  await nextTask()
  logEvent('third')
  await nextTask()
  const owner = { user_id: '7', device_id: 'phone' }
  expect(calls).toEqual([
    [
      'init',
      'key',
      undefined,
      expect.objectContaining({
        appVersion: '1.0.0-debug',
        trackingOptions: expect.objectContaining({ ipAddress: false, adid: false }),
      }),
    ],
    ['logEvent', 'first', undefined, undefined],
    ['setUserId', '7'],
    ['identify', { plan: 'reversal' }, owner],
    ['logEvent', 'second', { duration: 1 }, owner],
    ['logEvent', 'third', undefined, undefined],
  ])
  // One report, while the events after the broken one were still sent: a failure does not stop the
  // queue.
  expect(reports).toEqual([new Error('No such event')])
})

// Covers both 'first', which start logs before the missing key is known, and 'second' after it.
// Even init must not be called, and nothing is reported as an error.
test('without an API key no events are sent', async () => {
  const { logEvent, reports } = start()
  logEvent('second')
  await nextTask()
  expect([calls, reports]).toEqual([[], []])
})
