import type { AddressInfo } from 'node:net'
import { PACE } from './enrollment/enrollmentTeam'
import { Calls } from './server/calls'
import { makeContext } from './server/context'
import { makeEnrollment } from './server/enrollment'
import { makeOutside } from './server/outside'
import { makeWebsite } from './server/website'

/** Starts all servers on this machine only. Port 0 takes any free one. `folder` is a mark of the folder they belong to. */
export const startBackend = async ({
  websitePort = 3000,
  enrollmentPort = 3011,
  outsidePort = 3012,
  language = 'en',
  pace = PACE,
  folder = '',
} = {}) => {
  const calls = new Calls()
  const context = makeContext(language, pace)
  const website = makeWebsite(calls, context)
  website.get('/_dev/addresses', async () => {
    const { enrollmentUrl, outsideUrl } = context
    return { folder, enrollmentUrl, outsideUrl }
  })
  const enrollment = makeEnrollment(calls, context)
  const outside = makeOutside(new Calls(), context)
  const close = async () => {
    await Promise.all([website.close(), enrollment.close(), outside.close()])
  }
  const portOf = (server: typeof website) => (server.addresses()[0] as AddressInfo).port
  try {
    await website.listen({ port: websitePort, host: 'localhost' })
    await enrollment.listen({ port: enrollmentPort, host: 'localhost' })
    // Under another name, because cookies don't tell ports apart.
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
    close,
  }
}
