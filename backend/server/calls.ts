import type { OutgoingHttpHeaders } from 'node:http'
import type { FastifyInstance } from 'fastify'
import { HttpError } from './HttpError'
import { makePhoneLine, type TravelTimes } from './phoneLine'

/** A request that a server has received. */
export interface Call {
  method: string
  path: string
  /** The path with its query. */
  url: string
  headers: Record<string, unknown>
  body?: unknown
}

/**
 * How the next requests to a path are answered, to try out what the app does when things go wrong. `drop`, `stall` and a
 * response with `status` or `body` exclude each other, in this order of precedence.
 */
export interface Fault {
  method?: string
  path: string
  /** The name of a GraphQL operation, since all operations have the same path. */
  operation?: string
  status?: number
  body?: unknown
  delayMs?: number
  /** Closes the connection in place of an answer. */
  drop?: boolean
  /** Sends the headers and the first character of the body, and then nothing more. */
  stall?: boolean
  /** How many requests are answered like this. By default, all until the faults are deleted. */
  times?: number
}

const operationOf = ({ body }: Call) => (body as { operationName?: string } | undefined)?.operationName

/** The requests that a server has received, and the faults for the next ones. */
export class Calls {
  received: Call[] = []
  faults: Fault[] = []
  /** The requests whose answers are on their way. A fault that delays or stalls an answer takes its request out. */
  readonly underWay = new Set<Call>()
  private readonly line: ((name: string) => TravelTimes) | undefined

  /** With a seed, requests and answers take as long as on a phone's line (`phoneLine.ts`), or `lineFactor` times as long. */
  constructor(lineSeed?: string, lineFactor?: number) {
    if (lineSeed !== undefined) this.line = makePhoneLine(lineSeed, lineFactor)
  }

  travelTimesOf(call: Call): TravelTimes {
    const name = `${call.method} ${call.path} ${operationOf(call) ?? ''}`
    return this.line?.(name) ?? { there: 0, back: 0 }
  }

  /** Returns the fault for a request, and counts it as used once. */
  takeFault(call: Call) {
    const { method, path } = call
    const operation = operationOf(call)
    const fault = this.faults.find(
      each =>
        each.path === path &&
        (each.method ?? method) === method &&
        (each.operation ?? operation) === operation,
    )
    if (fault?.times !== undefined && --fault.times < 1)
      this.faults = this.faults.filter(each => each !== fault)
    return fault
  }
}

const isOptionalInteger = (value: unknown, min: number) =>
  value === undefined || (Number.isInteger(value) && Number(value) >= min)

const readFault = (body: unknown): Fault => {
  const fault = (body ?? {}) as Fault
  const { path, method, status, delayMs, times } = fault
  if (typeof path !== 'string' || !path.startsWith('/')) throw new HttpError(400, 'A fault needs a path')
  if (
    !isOptionalInteger(times, 1) ||
    !isOptionalInteger(delayMs, 0) ||
    !isOptionalInteger(status, 200) ||
    Number(status) > 599
  )
    throw new HttpError(400, 'times, delayMs and status are whole numbers; status lies between 200 and 599')
  return { ...fault, method: method?.toUpperCase() }
}

const isDevelopment = (path: string) => path.startsWith('/_dev/')

const wait = async (ms = 0) => {
  if (ms) await new Promise(resolve => setTimeout(resolve, ms).unref())
}

/** Records the requests of a server, applies the faults, and adds the `/_dev` routes that list and change them. */
export const addCalls = (app: FastifyInstance, calls: Calls) => {
  const entries = new WeakMap<object, Call>()
  const responseDelays = new WeakMap<object, number>()

  app.addHook('onRequest', async (request, reply) => {
    const path = request.url.split('?')[0]!
    if (request.method === 'OPTIONS' || isDevelopment(path)) return
    const entry: Call = { method: request.method, path, url: request.url, headers: request.headers }
    entries.set(request, entry)
    calls.received.push(entry)
    calls.underWay.add(entry)
    // Also comes if the caller gives up.
    reply.raw.once('close', () => calls.underWay.delete(entry))
  })
  app.addHook('preValidation', async (request, reply) => {
    const entry = entries.get(request)
    if (!entry) return
    if (request.body !== undefined && request.body !== null) entry.body = request.body
    // Decided when the request is sent, so that it doesn't depend on which one arrives first.
    const fault = calls.takeFault(entry)
    if (fault?.delayMs || fault?.stall) calls.underWay.delete(entry)
    const { there, back } = calls.travelTimesOf(entry)
    await wait(there)
    responseDelays.set(request, back + (fault?.delayMs ?? 0))
    if (!fault) return
    if (fault.drop) {
      await wait(fault.delayMs)
      reply.hijack()
      request.raw.socket.destroy()
      return
    }
    if (fault.stall) {
      await wait(fault.delayMs)
      reply.type('application/json').hijack()
      reply.raw.writeHead(fault.status ?? 200, reply.getHeaders() as OutgoingHttpHeaders).write('{')
      return
    }
    if (fault.status !== undefined || fault.body !== undefined) {
      const { status = 200, body = { message: 'This is not available right now.' } } = fault
      return reply.code(status).send(status === 204 ? undefined : body)
    }
  })
  // Only the response is late. The request takes effect at once, even if the caller gives up before the response comes.
  app.addHook('onSend', async request => wait(responseDelays.get(request)))

  app.get('/_dev/requests', async () => calls.received)
  app.post('/_dev/faults', async (request, reply) => {
    calls.faults.push(readFault(request.body))
    return reply.code(204).send()
  })
  app.delete('/_dev/faults', async (_request, reply) => {
    calls.faults = []
    return reply.code(204).send()
  })
}
