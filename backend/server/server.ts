import { type FastifyError, type FastifyInstance, type FastifyRequest, fastify } from 'fastify'
import { addCalls, type Calls } from './calls'
import { Refusal } from './refusal'

/** Both sides of an insurance card, each with the 25 MB that a file may have. */
const LARGEST_BODY = 51 * 1024 * 1024

/** Chromium never asks for `User-Agent`: it drops it. Safari and Firefox send nothing if it may not come along. */
const ALLOWED_HEADERS = /^(x-mobile-.+|x-zelto-gql-.+|authorization|cache-control|content-type|user-agent)$/i

const THIS_MACHINE = ['localhost', '127.0.0.1', '[::1]']
/** What the emulator of Android calls the machine that it runs on. */
const AROUND_EMULATOR = '10.0.2.2'

const isOnThisMachine = (origin: string) =>
  URL.canParse(origin) && THIS_MACHINE.includes(new URL(origin).hostname)

/** Otherwise a website could have its own name lead to this machine, and read all answers as its own. */
const refuseOtherNames = (app: FastifyInstance) => {
  app.addHook('onRequest', async ({ hostname }) => {
    if (![...THIS_MACHINE, AROUND_EMULATOR].includes(hostname))
      throw new Refusal(403, 'Only localhost has a back end here')
  })
}

/** In a browser the app has another port, and so another origin. With cookies, the answer has to name it exactly. */
const allowOtherPorts = (app: FastifyInstance) => {
  app.addHook('onRequest', async (request, reply) => {
    const { origin } = request.headers
    reply.header('Vary', 'Origin')
    if (!origin || !isOnThisMachine(origin)) return
    reply.headers({
      'Access-Control-Allow-Origin': origin,
      'Access-Control-Allow-Credentials': 'true',
      'Access-Control-Expose-Headers': 'x-zelto-token',
    })
    if (request.method !== 'OPTIONS') return
    const requested = String(request.headers['access-control-request-headers'] ?? '').split(/\s*,\s*/)
    return reply
      .headers({
        'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
        'Access-Control-Allow-Headers': requested.filter(name => ALLOWED_HEADERS.test(name)).join(', '),
        'Access-Control-Max-Age': '600',
      })
      .code(204)
      .send()
  })
}

/** Makes a server with everything that the website and the enrollment portal have in common. */
export const makeServer = (calls: Calls, toErrorBody: (message: string) => unknown) => {
  const app = fastify({ forceCloseConnections: true, bodyLimit: LARGEST_BODY })

  // An empty body counts as none. The default parser would refuse it.
  app.removeContentTypeParser('application/json')
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, text, done) => {
    try {
      done(null, text ? JSON.parse(String(text)) : undefined)
    } catch {
      done(new Refusal(400, 'The body is not JSON'))
    }
  })
  app.addContentTypeParser(
    'multipart/form-data',
    { parseAs: 'buffer' },
    (request: FastifyRequest, body: Buffer) =>
      new Response(new Uint8Array(body), {
        headers: { 'content-type': request.headers['content-type']! },
      }).formData(),
  )
  app.setErrorHandler<FastifyError | Refusal>((error, _request, reply) => {
    if (error instanceof Refusal)
      return reply.code(error.status).send(error.body ?? toErrorBody(error.message))
    const status = error.statusCode ?? 500
    if (status >= 500) console.error(error)
    return reply.code(status).send(toErrorBody(status >= 500 ? 'Something went wrong' : error.message))
  })
  app.setNotFoundHandler((_request, reply) => reply.code(404).send(toErrorBody('Not found')))

  refuseOtherNames(app)
  allowOtherPorts(app)
  addCalls(app, calls)
  return app
}
