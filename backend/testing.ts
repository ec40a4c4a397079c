import type { LoginResponse } from '@zelto/wire/session'
import { SAMPLE_PASSWORD } from './samplePeople'
import { Calls } from './server/calls'
import { makeContext } from './server/context'
import { makeWebsite } from './server/website'

/** Creates a website with its own sample accounts for one test. */
export const startWebsite = () => {
  const context = makeContext()
  const website = makeWebsite(new Calls(), context)
  const call = async <T = any>(
    method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE',
    url: string,
    payload?: object,
    authorization?: string,
  ) => {
    const headers = authorization ? { authorization } : {}
    const answer = await website.inject({ method, url, payload, headers })
    return { status: answer.statusCode, body: (answer.payload ? answer.json() : undefined) as T }
  }
  const logIn = async (email = 'reversal@example.com', password = SAMPLE_PASSWORD) =>
    (await call<LoginResponse>('POST', '/api/v1/login', { email, password })).body
  /** Returns the data of a GraphQL query, or the message of its first error. */
  const ask = async (token: string, query: string, variables?: object) => {
    const { body } = await call('POST', '/graphql', { query, variables }, token)
    return body.errors?.[0].message ?? body.data
  }
  const mailedToken = () => context.mails.sent.at(-1)!.link.split('/').at(-1)!
  return { website, context, call, logIn, ask, mailedToken }
}

/** Stops the clock at a date. Timers go on, because the server needs them. */
export const setDate = (now: number | string) =>
  jest.useFakeTimers({
    now: new Date(now),
    doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setInterval', 'setTimeout'],
  })
