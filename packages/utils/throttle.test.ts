/*
 * Runs one series of calls through each choice of options, on fake timers, and notes which calls
 * get through and when.
 */
import { throttle } from './throttle'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// Calls at 0, 60, 120 and 400 ms, with a wait of 100 ms.
test.each([
  [undefined, ['0 at 0', '60 at 100', '120 at 200', '400 at 400']],
  [{ leading: true, trailing: false }, ['0 at 0', '120 at 120', '400 at 400']],
  [{ leading: false, trailing: true }, ['60 at 100', '120 at 200', '400 at 500']],
])('with %j it makes the calls %j', (options, calls) => {
  const start = Date.now()
  const made: string[] = []
  const call = throttle((name: number) => made.push(`${name} at ${Date.now() - start}`), 100, options)
  for (const time of [0, 60, 120, 400]) setTimeout(() => call(time), time)
  jest.runAllTimers()
  // By default, 120 replaces nothing: 60 went out at 100, which began a new wait until 200.
  expect(made).toEqual(calls)
})
