/*
 * Checks at which seconds `poll` asks, passes on a response and gives up. `start` runs it on fake
 * timers and logs what its callbacks are told. `pass` then moves the clock, and the log is
 * compared as a whole or by its end.
 */
import { poll } from './poll'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const HALF_A_MINUTE = { intervalMs: 6000, timeoutMs: 30_000 }
const LATER = { delayMs: 1000, intervalMs: 5000, timeoutMs: 30_000 }

/** Writes down what happens at which second. */
const start = (ask: (second: number) => Promise<string | undefined>, times = HALF_A_MINUTE) => {
  const began = Date.now()
  const log: string[] = []
  const second = () => Math.round((Date.now() - began) / 1000)
  const end = poll({
    ask: () => {
      log.push(`asked at ${second()}`)
      return ask(second())
    },
    onResponse: response => log.push(`${response} at ${second()}`),
    onTimeout: () => log.push(`given up at ${second()}`),
    ...times,
  })
  return { log, end }
}
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000)
const after = (seconds: number, response: string) =>
  new Promise<string>(resolve => setTimeout(resolve, seconds * 1000, response))

// With a delay of 1 second, the sixth question goes out at 26, and the remaining 4 seconds are
// waited out.
test.each([
  [HALF_A_MINUTE, [0, 6, 12, 18, 24, 30]],
  [LATER, [1, 6, 11, 16, 21, 26]],
])('with %j an insurer is asked six times', async (times, seconds) => {
  const { log } = start(async second => {
    if (second < 10) throw new Error('Not yet')
    return undefined
  }, times)
  await pass(60)
  expect(log).toEqual([...seconds.map(each => `asked at ${each}`), 'given up at 30'])
})

test('the next question waits for the response, but not for ever, and an older one comes too late', async () => {
  // At 6 the first question is still pending, so none goes out. After 10 seconds it blocks no
  // longer, so 12 is the next turn. Its own answer at 14 is dropped, since the second question was
  // answered at 13.
  const { log } = start(second => (second ? after(1, 'newer') : after(14, 'older')))
  await pass(17)
  expect(log).toEqual(['asked at 0', 'asked at 12', 'newer at 13'])
})

test('a response counts when the time is up, too, but not after the end', async () => {
  const slowly = () => after(25, 'late')
  const late = start(slowly)
  await pass(40)
  // Questions go out at 0, 12 and 24, so the answers are due at 25, 37 and 49.
  expect(late.log.slice(-2)).toEqual(['given up at 30', 'late at 37'])
  const ended = start(slowly)
  await pass(1)
  ended.end()
  await pass(60)
  expect(ended.log).toEqual(['asked at 0'])
})
