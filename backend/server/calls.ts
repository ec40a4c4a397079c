import type { OutgoingHttpHeaders } from 'node:http'
import type { FastifyInstance } from 'fastify'
import { Refusal } from './refusal'

export interface Call {
  method: string
  path: string
  /** The path with its query. */
  url: string
  headers: Record<string, unknown>
  body?: unknown
}

/** How the next calls to a path are answered, for trying what the app does when things go wrong. */
export interface Fault {
  method?: string
  path: string
  /** Only this operation of GraphQL, since all of them have the same path. */
  operation?: string
  status?: number
  body?: unknown
  delayMs?: number
  /** Closes the connection in place of an answer. */
  drop?: boolean
  /** Sends the headers and the first character of the body, and then nothing more. */
  stall?: boolean
  /** How many calls it is for; without it, all until the faults are deleted. */
  times?: number
}

export class Calls {
  received: Call[] = []
  faults: Fault[] = []

  takeFault({ method, path, body }: Call) {
    const operation = (body as { operationName?: string } | undefined)?.operationName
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
  if (typeof path !== 'string' || !path.startsWith('/')) throw new Refusal(400, 'A fault needs a path')
  if (
    !isOptionalInteger(times, 1) ||
    !isOptionalInteger(delayMs, 0) ||
    !isOptionalInteger(status, 200) ||
    Number(status) > 599
  )
    throw new Refusal(400, 'times, delayMs and status are whole numbers; status lies between 200 and 599')
  return { ...fault, method: method?.toUpperCase() }
}

const isDevelopment = (path: string) => path.startsWith('/_dev/')

const wait = async (ms = 0) => {
  if (ms) await new Promise(resolve => setTimeout(resolve, ms).unref())
}

/** Keeps a list of the calls, answers as the faults say, and offers both under /_dev. */
export const addCalls = (app: FastifyInstance, calls: Calls) => {
  const entries = new WeakMap<object, Call>()
  const delays = new WeakMap<object, number | undefined>()

  app.addHook('onRequest', async request => {
    const path = request.url.split('?')[0]!
    if (request.method === 'OPTIONS' || isDevelopment(path)) return
    const entry: Call = { method: request.method, path, url: request.url, headers: request.headers }
    entries.set(request, entry)
    calls.received.push(entry)
  })
  app.addHook('preValidation', async (request, reply) => {
    const entry = entries.get(request)
    if (!entry) return
    if (request.body !== undefined && request.body !== null) entry.body = request.body
    const fault = calls.takeFault(entry)
    if (!fault) return
    if (fault.drop || fault.stall) await wait(fault.delayMs)
    else delays.set(request, fault.delayMs)
    if (fault.drop) {
      reply.hijack()
      request.raw.socket.destroy()
    } else if (fault.stall) {
      reply.type('application/json').hijack()
      reply.raw.writeHead(fault.status ?? 200, reply.getHeaders() as OutgoingHttpHeaders).write('{')
    } else if (fault.status !== undefined || fault.body !== undefined) {
      const { status = 200, body = { message: 'As asked for' } } = fault
      return reply.code(status).send(status === 204 ? undefined : body)
    }
  })
  // Only the answer is late. What was sent has arrived, even if the caller has given up by then.
  app.addHook('onSend', async request => wait(delays.get(request)))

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
