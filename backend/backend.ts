import type { AddressInfo } from 'node:net'
import { PACE } from './enrollment/enrollmentTeam'
import { Calls } from './server/calls'
import { makeContext } from './server/context'
import { makeEnrollmentPortal } from './server/enrollmentPortal'
import { makeOutsideServices } from './server/outsideServices'
import { makeWebsite } from './server/website'

/**
 * Starts the simulated back end, which can be reached only from this machine. Port 0 stands for any free port. `folder` identifies
 * the copy of the project that this back end belongs to. `recipeSite` is the address that the recipes of other websites name in
 * place of the one that opens here. With a `lineSeed`, calls take as long as on a phone (`server/phoneLine.ts`), or `lineFactor`
 * times as long.
 */
export const startBackend = async ({
  websitePort = 3000,
  enrollmentPort = 3011,
  outsidePort = 3012,
  language = 'en',
  pace = PACE,
  folder = '',
  recipeSite = '',
  lineSeed = undefined as string | undefined,
  lineFactor = 1,
} = {}) => {
  const calls = new Calls(lineSeed, lineFactor)
  const context = makeContext(language, pace)
  context.recipeSite = recipeSite
  const website = makeWebsite(calls, context)
  website.get('/_dev/addresses', async () => {
    const { enrollmentUrl, outsideUrl } = context
    return { folder, enrollmentUrl, outsideUrl }
  })
  const enrollment = makeEnrollmentPortal(calls, context)
  const outsideCalls = new Calls(lineSeed, lineFactor)
  const outside = makeOutsideServices(outsideCalls, context)
  const close = async () => {
    await Promise.all([website.close(), enrollment.close(), outside.close()])
  }
  const portOf = (server: typeof website) => (server.addresses()[0] as AddressInfo).port
  try {
    await website.listen({ port: websitePort, host: 'localhost' })
    await enrollment.listen({ port: enrollmentPort, host: 'localhost' })
    // Another host name, because browsers send the cookies of a host to all its ports.
    await outside.listen({ port: outsidePort, host: '127.0.0.1' })
    context.outsideUrl = `http://127.0.0.1:${portOf(outside)}`
    context.enrollmentUrl = `http://localhost:${portOf(enrollment)}`
  } catch (error) {
    await close()
    throw error
  }
  return {
    websiteUrl: `http://localhost:${portOf(website)}`,
    enrollmentUrl: context.enrollmentUrl,
    outsideUrl: context.outsideUrl,
    mails: context.mails,
    /** How many calls all servers have received, and the paths of those whose answers are on their way. */
    readLine: () => ({
      received: calls.received.length + outsideCalls.received.length,
      underWay: [...calls.underWay, ...outsideCalls.underWay].map(({ path }) => path),
    }),
    close,
  }
}
