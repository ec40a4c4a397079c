import { runInThisContext } from 'node:vm'

// A test has only a copy of `process.env`. Node takes the time zone from the real one, outside of Jest's sandbox.
const { env } = runInThisContext('process') as typeof process
const usualZone = env.TZ

afterEach(() => {
  env.TZ = usualZone
})

/** Puts the device into another time zone, until the end of the test. */
export const setTimeZone = (zone: string) => {
  env.TZ = zone
}
