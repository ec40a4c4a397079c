import { type FastifyError, type FastifyInstance, type FastifyRequest, fastify } from 'fastify'
import { addCalls, type Calls } from './calls'
import { HttpError } from './HttpError'

/** Enough for photos of both sides of an insurance card, which may have 25 MB each. */
const MAX_BODY_SIZE = 51 * 1024 * 1024

/**
 * The headers that the app may send from a browser. Safari and Firefox ask for `User-Agent`, too, and send no request at all if
 * that isn't allowed.
 */
const ALLOWED_HEADERS = /^(x-mobile-.+|x-zelto-gql-.+|authorization|cache-control|content-type|user-agent)$/i

const LOCAL_NAMES = ['localhost', '127.0.0.1', '[::1]']
/** The name under which the Android emulator reaches the machine that it runs on. */
const HOST_OF_EMULATOR = '10.0.2.2'

const isOnThisMachine = (origin: string) =>
  URL.canParse(origin) && LOCAL_NAMES.includes(new URL(origin).hostname)

/** Prevents DNS rebinding: a website could make its own name lead to this machine, and then read all responses. */
const refuseForeignHostNames = (app: FastifyInstance) => {
  app.addHook('onRequest', async ({ hostname }) => {
    if (![...LOCAL_NAMES, HOST_OF_EMULATOR].includes(hostname))
      throw new HttpError(403, 'Only localhost has a back end here')
  })
}

/**
 * Allows requests from the app in a browser (CORS), since the app has another port on this machine. As requests can have cookies,
 * the response has to name the exact origin.
 */
const allowLocalOrigins = (app: FastifyInstance) => {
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

/** Creates a server with what all servers have in common: the parsing of bodies, the errors, CORS and the `/_dev` routes. */
export const makeServer = (calls: Calls, toErrorBody: (message: string) => unknown) => {
  const app = fastify({ forceCloseConnections: true, bodyLimit: MAX_BODY_SIZE })

  // The default parser would refuse an empty body.
  app.removeContentTypeParser('application/json')
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, text, done) => {
    try {
      done(null, text ? JSON.parse(String(text)) : undefined)
    } catch {
      done(new HttpError(400, 'The body is not JSON'))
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
  app.setErrorHandler<FastifyError | HttpError>((error, _request, reply) => {
    if (error instanceof HttpError)
      return reply.code(error.status).send(error.body ?? toErrorBody(error.message))
    const status = error.statusCode ?? 500
    if (status >= 500) console.error(error)
    return reply.code(status).send(toErrorBody(status >= 500 ? 'Something went wrong' : error.message))
  })
  app.setNotFoundHandler((_request, reply) => reply.code(404).send(toErrorBody('Not found')))

  refuseForeignHostNames(app)
  allowLocalOrigins(app)
  addCalls(app, calls)
  return app
}
