import { LOGOUT_API_ENDPOINT, USER_CHANNELS_ENDPOINT } from '../api/endpoints'

/** Answers by "METHOD /path": the body, an Error for no answer, a Response for anything else, or a function. */
export type Answers = Record<string, unknown>

const json = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } })

export const refusal = (status: number, body: unknown) => () => json(body, status)

/** The calls of a logout are repeated until they work, so that a test without an answer to them would never end. */
const REPEATED = [`POST ${LOGOUT_API_ENDPOINT}`, `DELETE ${USER_CHANNELS_ENDPOINT}`]

/**
 * Replaces `fetch`: requests that aren't in the table fail as if offline, except for those of a logout. Gives the mock, which
 * records the calls.
 */
export const answerWith = (answers: Answers) => {
  const requests = jest.spyOn(globalThis, 'fetch')
  requests.mockClear()
  return requests.mockImplementation(async (url, init) => {
    const call = `${init?.method ?? 'GET'} ${new URL(String(url)).pathname}`
    const answer = call in answers || !REPEATED.includes(call) ? answers[call] : {}
    const result: unknown = typeof answer === 'function' ? await answer(init) : answer
    if (result === undefined || result instanceof Error)
      throw result ?? new TypeError('Network request failed')
    return result instanceof Response ? result : json(result)
  })
}
