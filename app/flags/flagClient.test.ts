/*
 * Runs the flag client against prepared answers of the flag service. The first tests show when a
 * value is used and when the default, which depends on its type and, for one method, on the reason
 * given with it. The others follow a change of the person, first with two direct calls and then
 * through TestSession and the store, and finally a failed identification.
 */
import { act, renderHook } from '@testing-library/react-native'
import { setReportSink } from '@zelto/platform/crashReporter'
import { flagService } from '@zelto/platform/flagService'
import { loginSuccess, logoutRequest } from '../store/creators/auth'
import { answerWith } from '../testing/answers'
import { TestSession } from '../testing/TestSession'
import { testStore } from '../testing/testStore'
import { FlagClientClass, ZeltoLaunchDarklyClient } from './flagClient'

const FLAGS = 'GET /flags'
const flag = (value: unknown, kind = 'RULE_MATCH') => ({ value, reason: { kind } })
const reports = jest.fn()

beforeEach(() => {
  reports.mockClear()
  setReportSink(reports)
  testStore()
})

test('a flag has the value of its environment, or the default', async () => {
  answerWith({ [FLAGS]: { on: flag(true), text: flag('a text'), record: flag({ a: 1 }) } })
  const client = new FlagClientClass()
  expect(await client.getBooleanFlag('on', false)).toBe(true)
  expect(await client.getJSONFlag('record', { a: 0 })).toEqual({ a: 1 })
  expect(await client.getStringFlag('other', 'default')).toBe('default')
  // A flag with a value of another type.
  expect(await client.getBooleanFlag('text', false)).toBe(false)
})

test('true counts as false unless a rule or target is the reason', async () => {
  answerWith({ [FLAGS]: { rule: flag(true), through: flag(true, 'FALLTHROUGH'), off: flag(false, 'OFF') } })
  const client = new FlagClientClass()
  await client.identify('another person')
  expect(await client.getBooleanFlagWithReason('rule', false)).toBe(true)
  // The default is true here, so false can only come from the flag itself.
  expect(await client.getBooleanFlagWithReason('off', true)).toBe(false)
  // Checked before the last flag is read, since only a true without a rule or target is to be
  // reported.
  expect(reports).not.toHaveBeenCalled()
  expect(await client.getBooleanFlagWithReason('through', false)).toBe(false)
  expect(reports).toHaveBeenCalledTimes(1)
})

test('whoever logs in right after a logout gets their own flags', async () => {
  answerWith({ [FLAGS]: {} })
  const identify = jest.spyOn(flagService, 'identify')
  const client = new FlagClientClass()
  // The second call starts before the first has finished. Both must reach the service in this
  // order, so that the flags of the person are the last to be loaded.
  await Promise.all([client.identify(null), client.identify('ana')])
  await client.awaitLoading()
  expect(identify.mock.calls.map(([user]) => user.anonymous)).toEqual([true, false])
})

test('the flags are asked for anew when somebody else logs in', () => {
  const { dispatch } = testStore()
  const identify = jest.spyOn(ZeltoLaunchDarklyClient, 'identify').mockResolvedValue()
  renderHook(() => {}, { wrapper: TestSession })
  // Both logins have the same userId, so only zeltoId tells the two apart. Each logout in between
  // identifies nobody, hence the null after each name.
  for (const zeltoId of ['ana', 'ben']) {
    act(() => void dispatch(loginSuccess({ userId: 1, zeltoId })))
    act(() => void dispatch(logoutRequest()))
  }
  expect(identify.mock.calls.map(([key]) => key)).toEqual(['ana', null, 'ben', null])
})

test('after a failed identification the defaults are used until the app restarts', async () => {
  // There is no answer for the flags, which makes the identification fail.
  answerWith({})
  const client = new FlagClientClass()
  await client.identify('a third person')
  expect(await client.getBooleanFlag('on', true)).toBe(true)
  // The service would now say false, but the client keeps to the default of true.
  answerWith({ [FLAGS]: { on: flag(false) } })
  expect(await client.getBooleanFlag('on', true)).toBe(true)
  expect(await client.getAllFlags()).toEqual({})
})
