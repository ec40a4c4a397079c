import type * as Analytics from '.'

const told: unknown[][] = []
const note =
  (name: string) =>
  (...given: unknown[]) => {
    if (given[0] === 'broken') throw new Error('No such event')
    told.push([name, ...given])
    return { promise: Promise.resolve() }
  }

jest.mock('@amplitude/analytics-react-native', () => ({
  init: note('init'),
  logEvent: note('logEvent'),
  setUserId: note('setUserId'),
  identify: note('identify'),
  Identify: class {
    set(name: string, value: unknown) {
      Object.assign(this, { [name]: value })
    }
  },
}))

/** Starts the app anew. */
const start = (apiKey?: string) => {
  jest.resetModules()
  told.length = 0
  const analytics: typeof Analytics = require('.')
  const reports: unknown[] = []
  require('../crashReporter').setReportSink((report: unknown) => reports.push(report))
  analytics.logEvent('first')
  analytics.startAnalytics({ apiKey, appVersion: '1.0.0-debug' })
  return { ...analytics, reports }
}
const settle = () => new Promise(resolve => setTimeout(resolve, 0))

test('events keep their order, from before the library is there, and a failing one is reported', async () => {
  const { identifyAnalyticsUser, logEvent, reports } = start('key')
  logEvent('broken')
  identifyAnalyticsUser('7', { plan: 'reversal' })
  logEvent('second', { duration: 1 })
  expect(told).toEqual([])
  await settle()
  logEvent('third')
  await settle()
  expect(told).toEqual([
    [
      'init',
      'key',
      undefined,
      expect.objectContaining({ appVersion: '1.0.0-debug', trackingOptions: { ipAddress: false } }),
    ],
    ['logEvent', 'first', undefined],
    ['setUserId', '7'],
    ['identify', { plan: 'reversal' }],
    ['logEvent', 'second', { duration: 1 }],
    ['logEvent', 'third', undefined],
  ])
  expect(reports).toEqual([new Error('No such event')])
})

test('without a key events go nowhere', async () => {
  const { logEvent, reports } = start()
  logEvent('second')
  await settle()
  expect([told, reports]).toEqual([[], []])
})
