/*
 * Checks with fake timers what applyFlag passes on when a flag is quick, slow or rejected.
 */
import { applyFlag } from './applyFlag'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test.each([
  ['in time', 1000, ['value']],
  ['later', 5000, ['default', 'value']],
])('a value that comes %s is applied', async (_name, delayMs, applied) => {
  const apply = jest.fn()
  applyFlag(new Promise(resolve => setTimeout(resolve, delayMs, 'value')), 'default', apply)
  // At 3000 ms the value due at 1000 ms has already cancelled the fallback, while the one due at
  // 5000 ms has not: one call either way.
  await jest.advanceTimersByTimeAsync(3000)
  expect(apply).toHaveBeenCalledTimes(1)
  await jest.advanceTimersByTimeAsync(10_000)
  expect(apply.mock.calls.flat()).toEqual(applied)
})

test('the default holds when a flag can not be read', async () => {
  const apply = jest.fn()
  applyFlag(Promise.reject(new Error()), 'default', apply)
  await jest.advanceTimersByTimeAsync(3000)
  expect(apply.mock.calls.flat()).toEqual(['default'])
})
