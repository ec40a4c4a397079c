/*
 * Runs the lists of unread guidance through restarts of the app, with a map in place of the
 * encrypted storage. A restart is a fresh load of the module: its lists, reads and loaded people
 * begin empty, while the map keeps what was written. The map isn't cleared between the tests
 * either, so each test has people with ids of their own.
 */
import { type UnreadGuidance } from '../readings/UnreadGuidance'
import type * as unreadGuidance from './unreadGuidance'

/**
 * Jest moves the call of jest.mock above the imports, and lets its factory use an outer variable
 * only if the name begins with "mock".
 */
const mockTexts = new Map<string, string>()
jest.mock('@zelto/platform/encryptedStorage', () => ({
  encryptedStorage: {
    getItem: async (name: string) => mockTexts.get(name) ?? null,
    setItem: async (name: string, text: string) => void mockTexts.set(name, text),
    removeItem: async (name: string) => void mockTexts.delete(name),
  },
}))

const startApp = (): typeof unreadGuidance => {
  jest.resetModules()
  return require('./unreadGuidance')
}

const question = (location: string) => ({ response: { location }, since: 0 })
const guidance = (key: string) => ({ key, value: 48, occurred_on: '' })
const add = (name: string) => (unread: UnreadGuidance) => ({
  ...unread,
  responses: [...unread.responses, question(name)],
  sync: { records: [], guidance: [guidance(name), ...unread.sync.guidance] },
})
/**
 * `changeUnread` returns no promise for its write, so the tests let a timer run, which comes after
 * the promise callbacks that are already waiting.
 */
const stored = () => new Promise(resolve => setTimeout(resolve))

test('what somebody has yet to read outlasts the app, until they have read it, and joins what comes meanwhile', async () => {
  const [ANA, BEN] = [1, 2]
  const afterRestart = async (person: number) => {
    const { loadUnread, getUnread } = startApp()
    await loadUnread(person)
    const { responses, sync } = getUnread(person)
    return [responses, sync.guidance]
  }
  startApp().changeUnread(ANA, add('first'))
  await stored()
  expect(await afterRestart(BEN)).toEqual([[], []])

  // Nothing of the earlier list has been read from the phone yet.
  const { changeUnread } = startApp()
  changeUnread(ANA, add('second'))
  await stored()
  // The orders differ because `join` puts stored responses before the latest ones, but stored
  // guidance after the latest.
  expect(await afterRestart(ANA)).toEqual([
    [question('first'), question('second')],
    [guidance('second'), guidance('first')],
  ])

  const { loadUnread, changeUnread: change } = startApp()
  await loadUnread(ANA)
  change(ANA, unread => ({ ...unread, responses: [], sync: { records: [], guidance: [] } }))
  await stored()
  expect(await afterRestart(ANA)).toEqual([[], []])
})

test('the app has ended while it was waiting for an answer about a value', async () => {
  const DORA = 5
  const value = { kind: 'glucose' as const, occurred_on: 0, measuredAt: 0, notedAt: 0 }
  const values = [
    { ...value, value: 48 },
    { ...value, value: 62, answer: 'nothing' as const },
  ]
  startApp().changeUnread(DORA, unread => ({ ...unread, values }))
  await stored()
  const { loadUnread, getUnread } = startApp()
  await loadUnread(DORA)
  // `join` spreads the stored value over the default answer "failed": 48 was stored without an
  // answer and gets it, while 62 keeps "nothing".
  expect(getUnread(DORA).values.map(({ answer }) => answer)).toEqual(['failed', 'nothing'])
})

test('guidance about new values does not wait for a phone that gives nothing', async () => {
  jest.useFakeTimers()
  const { loadUnread, isUnreadLoaded } = startApp()
  const { encryptedStorage } = require('@zelto/platform/encryptedStorage')
  // This read never settles, so only the time limit in `loadUnread` can end the race.
  jest.spyOn(encryptedStorage, 'getItem').mockReturnValue(new Promise(() => {}))
  void loadUnread(4)
  await jest.advanceTimersByTimeAsync(3000)
  expect(isUnreadLoaded(4)).toBe(true)
  jest.useRealTimers()
})
