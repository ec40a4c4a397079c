import { mockServicesUrl } from '@zelto/platform/configuration/externalServices'
import { LOCAL_ENROLLMENT_PORTAL_URL, LOCAL_WEBSITE_URL } from '../app/settings'
import { testStore } from '../app/testing/testStore'
import { Calls } from './server/calls'
import { makeContext } from './server/context'
import { makeEnrollmentPortal } from './server/enrollmentPortal'
import { makeOutsideServices } from './server/outsideServices'
import { makeWebsite } from './server/website'

/** For tests: sends the app's requests to a simulated back end of its own, and returns a store to run the app's actions on. */
export const connectApp = () => {
  const context = makeContext()
  context.outsideUrl = mockServicesUrl!
  const calls = new Calls()
  const servers: Record<string, ReturnType<typeof makeWebsite>> = {
    [LOCAL_WEBSITE_URL]: makeWebsite(calls, context),
    [LOCAL_ENROLLMENT_PORTAL_URL]: makeEnrollmentPortal(calls, context),
    [mockServicesUrl!]: makeOutsideServices(new Calls(), context),
  }
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const request = new Request(input, init)
    const answer = await servers[new URL(request.url).origin]!.inject({
      method: request.method as 'GET',
      // The whole address, because the back end uses its host and port in links.
      url: request.url,
      headers: Object.fromEntries(request.headers),
      payload: Buffer.from(await request.arrayBuffer()),
    })
    const { statusCode: status, rawPayload } = answer
    return new Response(status === 204 ? null : new Uint8Array(rawPayload), {
      status,
      headers: answer.headers as Record<string, string>,
    })
  })
  return { store: testStore(), context, calls }
}
