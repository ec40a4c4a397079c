/*
 * Checks what a lost session, a refusal or a damaged answer from the portal does to the caller and
 * to the store. Each test first creates the store that the requests then act on, and sets the
 * portal's answers by method and path.
 */
import { answerWith, refusal } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { epPatch, epPost } from './enrollmentClient'
import { epLogin } from './epLogin'

const LEADS = 'POST /api/v1/leads'

test('a refused session ends once, and Login says why', async () => {
  const store = testStore()
  answerWith({ [LEADS]: refusal(401, {}) })
  const send = () => expect(epPost('/leads', {})).rejects.toMatchObject({ status: 401 })
  // Both requests carry the same token, so each 401 starts a logout; the slower one finds the
  // session changed and adds no second alert.
  await Promise.all([send(), send()])
  await new Promise(resolve => setTimeout(resolve))
  expect(store.getState().auth.token).toBeNull()
  expect(store.getState().alerts.errors).toEqual([expect.stringContaining('has expired')])
})

test('whoever signs up stays there when they are refused', async () => {
  const store = testStore({ auth: undefined })
  answerWith({ [LEADS]: refusal(401, {}) })
  await expect(epPost('/leads', {})).rejects.toMatchObject({ status: 401 })
  // The logout isn't awaited by `epPost`, so without this pause an alert could still come after
  // the check.
  await new Promise(resolve => setTimeout(resolve))
  expect(store.getState().alerts.errors).toEqual([])
})

test.each([
  ['whose answer loses its text on the way has an account', 201, 'token'],
  ['who is refused has none', 422, null],
])('somebody who signs up and %s', async (_name, status, token) => {
  const store = testStore({ auth: undefined })
  const headers = { 'content-type': 'application/json', ...(token && { 'x-zelto-token': token }) }
  // `epLogin` decides by the token header alone, not by the status.
  answerWith({ 'POST /api/v1/users': () => new Response('', { status, headers }) })
  const account = { user: { primary_email: 'ana@example.com' }, language: 'en' }
  await epLogin(account as Parameters<typeof epLogin>[0]).catch(() => {})
  expect(store.getState().auth.token).toBe(token)
})

test('a change is saved although its answer is empty, but not if a web page comes', async () => {
  testStore()
  // Taken in order, one per call, so the changes must run one after the other.
  const answers = [null, new Response(null, { status: 204 }), new Response('<html></html>')]
  answerWith({ 'PATCH /api/v1/users/self': () => answers.shift() })
  const change = () => epPatch('/users/self', { primaryPhone: '1' })
  expect([await change(), await change()]).toEqual([{}, {}])
  await expect(change()).rejects.toThrow('The request failed')
})
