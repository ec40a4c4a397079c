import { Calls } from './server/calls'
import { makeContext } from './server/context'
import { makeEnrollment } from './server/enrollment'
import { makeWebsite } from './server/website'

/** Starts both servers on this machine only. Port 0 takes any free one. */
export const startBackend = async ({ websitePort = 3000, enrollmentPort = 3011, language = 'en' } = {}) => {
  const calls = new Calls()
  const context = makeContext(language)
  const website = makeWebsite(calls, context)
  const enrollment = makeEnrollment(calls, context)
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
  return { websiteUrl: addressOf(website), enrollmentUrl: addressOf(enrollment), mails: context.mails, close }
}
