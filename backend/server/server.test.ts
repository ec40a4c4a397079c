import { get } from 'node:http'
import type { FlagsAnswer } from '@zelto/wire/flags'
import type { RefreshAnswer } from '@zelto/wire/session'
import { startWebsite } from '../testing'
import { type Call, Calls, type Fault } from './calls'
import { makeEnrollmentPortal } from './enrollmentPortal'
import { makePhoneLine } from './phoneLine'

const PROFILE =
  'query FetchPatientUser { patientUser { zeltoId preferredLanguage currentPlanDefinition { name { value } } } }'

test.each([
  ['reversal@example.com', 'patient', 'reversal', 'en'],
  ['diabetes@example.com', 'patient', 'diabetes-management', 'en'],
  ['nonclinical@example.com', 'patient', 'diabetes-management-non-clinical', 'en'],
  ['spanish@example.com', 'patient', 'reversal', 'es'],
  ['applicant@example.com', 'applicant', undefined, undefined],
])('%s logs in and reads the profile', async (email, accountType, plan, language) => {
  const { call, logIn } = startWebsite()
  const session = await logIn(email)
  expect(session.account_type).toBe(accountType)
  const { patientUser } = (await call('POST', '/graphql', { query: PROFILE }, session.token)).body.data
  expect([patientUser?.currentPlanDefinition.name.value, patientUser?.preferredLanguage]).toEqual([
    plan,
    language,
  ])
})

test('a refresh ends the old tokens, a logout the new ones', async () => {
  const { call, logIn } = startWebsite()
  const read = async (token: string) => (await call('POST', '/graphql', { query: PROFILE }, token)).status
  const first = await logIn()
  const refresh = () =>
    call<RefreshAnswer>('POST', '/api/v1/refresh_token', { refresh_token: first.refresh_token })
  const { body: second } = await refresh()
  expect([await read(first.token), await read(second.token)]).toEqual([401, 200])
  expect((await refresh()).status).toBe(401)
  expect((await call('POST', '/api/v1/logout', {}, second.token)).status).toBe(204)
  expect(await read(second.token)).toBe(401)
})

test('refusals have the error bodies that the app reads', async () => {
  const { call, website } = startWebsite()
  const wrong = await call('POST', '/api/v1/login', { email: 'reversal@example.com', password: 'x' })
  expect(wrong).toEqual({ status: 401, body: { message: { error: expect.any(String) } } })
  expect((await call('POST', '/api/v1/login', { email: 5 })).status).toBe(400)
  expect(await call('POST', '/graphql', { query: PROFILE }, 'foreign')).toEqual({
    status: 401,
    body: { message: expect.any(String) },
  })
  const broken = await website.inject({
    method: 'POST',
    url: '/api/v1/login',
    payload: '{',
    headers: { 'content-type': 'application/json' },
  })
  expect([broken.statusCode, broken.json()]).toEqual([400, { message: expect.any(String) }])
  const missing = await makeEnrollmentPortal(new Calls()).inject('/api/v1/nothing')
  expect([missing.statusCode, missing.json()]).toEqual([404, { error: { message: expect.any(String) } }])
})

test('flags come with their reasons, and the assistant only to some accounts', async () => {
  const { call, context } = startWebsite()
  const read = async (key: string) => (await call<FlagsAnswer>('GET', `/flags?key=${key}`)).body
  const [reversal, diabetes] = context.people
  expect((await read('a-device'))['in-app-enrollment-mobile']).toEqual({
    value: true,
    reason: { kind: 'RULE_MATCH' },
  })
  expect((await read(reversal!.zeltoId)).assistant_enabled?.value).toBe(true)
  expect((await read(diabetes!.zeltoId)).assistant_enabled).toBeUndefined()
})

test('a browser on another port of this machine may call, with the headers of the app; other sites may not', async () => {
  const { website } = startWebsite()
  const ask = async (origin: string) =>
    (
      await website.inject({
        method: 'OPTIONS',
        url: '/api/v1/login',
        headers: {
          origin,
          'access-control-request-headers':
            'authorization,user-agent,x-mobile-app-version,x-zelto-gql-kind,x-other',
        },
      })
    ).headers
  expect(await ask('http://localhost:8081')).toMatchObject({
    'access-control-allow-origin': 'http://localhost:8081',
    'access-control-allow-credentials': 'true',
    'access-control-allow-headers': 'authorization, user-agent, x-mobile-app-version, x-zelto-gql-kind',
  })
  for (const origin of ['https://example.com', 'http://localhost.example.com', 'null'])
    expect(await ask(origin)).not.toHaveProperty('access-control-allow-origin')
})

test.each([
  ['localhost:3000', 200],
  ['127.0.0.1:3000', 200],
  ['[::1]:3000', 200],
  ['10.0.2.2:3000', 200],
  ['example.com:3000', 403],
  ['localhost.example.com', 403],
])('a call to %s is answered with %i: no website can lead its own name here', async (host, status) => {
  const answer = await startWebsite().website.inject({ url: '/_dev/requests', headers: { host } })
  expect(answer.statusCode).toBe(status)
})

test('faults answer the next matching calls, and every call is listed', async () => {
  const { call, logIn, website } = startWebsite()
  const fault = (body: Fault) => call('POST', '/_dev/faults', body)
  const logInStatus = async () =>
    (await call('POST', '/api/v1/login', { email: 'reversal@example.com', password: 'Sample-1234' })).status

  await fault({ method: 'post', path: '/api/v1/login', status: 503, times: 2 })
  expect([await logInStatus(), await logInStatus(), await logInStatus()]).toEqual([503, 503, 200])

  await fault({ path: '/api/v1/login', status: 500, body: { message: 'No' } })
  expect([await logInStatus(), await logInStatus()]).toEqual([500, 500])
  await call('DELETE', '/_dev/faults')
  expect(await logInStatus()).toBe(200)

  await fault({ path: '/flags', delayMs: 50, times: 1 })
  const before = Date.now()
  expect((await call('GET', '/flags')).status).toBe(200)
  expect(Date.now() - before).toBeGreaterThanOrEqual(45)

  expect((await fault({ path: 'flags', times: 0 })).status).toBe(400)
  const { token } = await logIn()
  const { body: calls } = await call<Call[]>('GET', '/_dev/requests', undefined, token)
  expect(calls.at(-1)).toMatchObject({
    method: 'POST',
    path: '/api/v1/login',
    headers: { 'content-type': 'application/json' },
    body: { email: 'reversal@example.com' },
  })
  await fault({ path: '/flags', drop: true })
  const address = await website.listen({ port: 0, host: '127.0.0.1' })
  const outcome = await new Promise(resolve => {
    get(`${address}/flags`, () => resolve('answered')).on('error', ({ message }) => resolve(message))
  })
  await website.close()
  expect(outcome).toBe('socket hang up')
})

test('on a phone’s line calls take 30 to 300 ms, and the same ones for the same seed', () => {
  const travel = (seed: string) => {
    const line = makePhoneLine(seed)
    return Array.from({ length: 200 }, (_, index) => line(`GET /flags ${index % 2}`))
  }
  const times = travel('1')
  expect(travel('1')).toEqual(times)
  expect(travel('2')).not.toEqual(times)
  const sums = times.map(({ there, back }) => there + back)
  expect(Math.min(...sums)).toBeGreaterThanOrEqual(30)
  expect(Math.max(...sums)).toBeLessThanOrEqual(300)
  // A call may arrive before one that was sent sooner.
  expect(Math.max(...times.map(({ there }) => there))).toBeGreaterThan(150)
})
