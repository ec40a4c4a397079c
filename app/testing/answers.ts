/** Answers by "METHOD /path": the body, an Error for no answer, a Response for anything else, or a function. */
export type Answers = Record<string, unknown>

const json = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } })

export const refusal = (status: number, body: unknown) => () => json(body, status)

/**
 * Replaces `fetch`: requests that aren't in the table fail as if offline, except for a logout, which would be repeated
 * without end. Gives the mock, which records the calls.
 */
export const answerWith = (answers: Answers) => {
  const requests = jest.spyOn(globalThis, 'fetch')
  requests.mockClear()
  return requests.mockImplementation(async (url, init) => {
    const call = `${init?.method ?? 'GET'} ${new URL(String(url)).pathname}`
    const answer = call in answers || call !== 'POST /api/v1/logout' ? answers[call] : {}
    const result: unknown = typeof answer === 'function' ? await answer(init) : answer
    if (result === undefined || result instanceof Error)
      throw result ?? new TypeError('Network request failed')
    return result instanceof Response ? result : json(result)
  })
}
