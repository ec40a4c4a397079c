import { SAMPLE_PASSWORD } from '../people'
import { start } from '../testing'

export const STAFF = { email: 'staff@example.com', password: SAMPLE_PASSWORD }

/** A website for one test, with somebody of the staff who has logged in. */
export const startWithStaff = async () => {
  const { website, context, call: callApp, logIn } = start()
  const login = await website.inject({
    method: 'POST',
    url: '/staff/login',
    payload: STAFF,
  })
  const cookie = String(login.headers['set-cookie']).split(';')[0]!
  const call = async (
    method: 'GET' | 'POST' | 'PATCH',
    url: string,
    payload?: object,
    sentCookie = cookie,
  ) => {
    const answer = await website.inject({ method, url, payload, headers: { cookie: sentCookie } })
    const isJson = String(answer.headers['content-type']).includes('json')
    return {
      status: answer.statusCode,
      headers: answer.headers,
      text: answer.payload,
      body: isJson ? answer.json() : undefined,
    }
  }
  return {
    website,
    context,
    cookie,
    csrfToken: login.json().csrf_token as string,
    call,
    callApp,
    logIn,
    idOf: (account: string) =>
      context.people.find(({ sampleEmail }) => sampleEmail.startsWith(account))!.zeltoId,
    /** Gives the data of a GraphQL query, or the text of its first error. */
    ask: async ({ loc }: { loc?: { source: { body: string } } }, variables: object) => {
      const { body } = await call('POST', '/graphql', { query: loc!.source.body, variables })
      return body.errors?.[0].message ?? body.data
    },
  }
}
