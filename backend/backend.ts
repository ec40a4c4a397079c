import { Calls } from './calls'
import { makeEnrollment } from './enrollment'
import { makeWebsite } from './website'

/** Starts both servers on this machine only. Port 0 takes any free one. `language` is what most sample people read. */
export const startBackend = async ({ websitePort = 3000, enrollmentPort = 3011, language = 'en' } = {}) => {
  const calls = new Calls()
  const website = makeWebsite(calls, language)
  const enrollment = makeEnrollment(calls)
  const close = async () => {
    await Promise.all([website.close(), enrollment.close()])
  }
  try {
    await website.listen({ port: websitePort, host: 'localhost' })
    await enrollment.listen({ port: enrollmentPort, host: 'localhost' })
  } catch (error) {
    await close()
    throw error
  }
  const addressOf = (server: typeof website) => `http://localhost:${server.addresses()[0]!.port}`
  return { websiteUrl: addressOf(website), enrollmentUrl: addressOf(enrollment), close }
}
