import { type DocumentNode, print } from 'graphql'
import { SAMPLE_PASSWORD } from '../samplePeople'
import { startWebsite } from '../testing'

export const STAFF = { email: 'staff@example.com', password: SAMPLE_PASSWORD }

/** Creates a website for one test, on which a member of the staff has logged in. */
export const startWithStaff = async () => {
  const { website, context, call: callApp, logIn } = startWebsite()
  const login = await website.inject({
    method: 'POST',
    url: '/staff/login',
    payload: STAFF,
  })
  const cookie = String(login.headers['set-cookie']).split(';')[0]!
  /** Sends a request as staff. */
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
    /** Sends a request as the app of a patient does. */
    callApp,
    /** Logs a patient in. */
    logIn,
    idOf: (account: string) =>
      context.people.find(({ sampleEmail }) => sampleEmail.startsWith(account))!.zeltoId,
    /** Sends a GraphQL query as staff. Returns its data, or the message of its first error. */
    ask: async (query: DocumentNode, variables: object) => {
      const { body } = await call('POST', '/graphql', { query: print(query), variables })
      return body.errors?.[0].message ?? body.data
    },
  }
}
