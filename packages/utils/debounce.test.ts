import { debounce } from './debounce'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// Calls at 0, 60 and 120 ms are one burst for a wait of 100 ms; the one at 300 ms stands alone.
test.each([
  [undefined, ['120 at 220', '300 at 400']],
  [{ leading: true, trailing: false }, ['0 at 0', '300 at 300']],
  [{ leading: true, trailing: true }, ['0 at 0', '120 at 220', '300 at 300']],
])('with %j a burst gives %j', (options, calls) => {
  const start = Date.now()
  const made: string[] = []
  const call = debounce((name: number) => made.push(`${name} at ${Date.now() - start}`), 100, options)
  for (const time of [0, 60, 120, 300]) setTimeout(() => call(time), time)
  jest.runAllTimers()
  expect(made).toEqual(calls)
})
