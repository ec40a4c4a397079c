import { answerWith, refusal } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { epPatch, epPost } from './enrollmentClient'

const LEADS = 'POST /api/v1/leads'

test('a refused session ends, and Login says why', async () => {
  const store = testStore()
  answerWith({ [LEADS]: refusal(401, {}) })
  await expect(epPost('/leads', {})).rejects.toMatchObject({ status: 401 })
  await new Promise(resolve => setTimeout(resolve))
  expect(store.getState().auth.token).toBeNull()
  expect(store.getState().alerts.errors).toEqual([expect.stringContaining('has expired')])
})

test('whoever signs up stays there when they are refused', async () => {
  const store = testStore({ auth: undefined })
  answerWith({ [LEADS]: refusal(401, {}) })
  await expect(epPost('/leads', {})).rejects.toMatchObject({ status: 401 })
  await new Promise(resolve => setTimeout(resolve))
  expect(store.getState().alerts.errors).toEqual([])
})

test.each([[null], [[]], [{}]])('a change that is answered with %j is not saved', async answer => {
  testStore()
  answerWith({ 'PATCH /api/v1/users/self': answer })
  await expect(epPatch('/users/self', { primaryPhone: '1' })).rejects.toThrow('no record')
})
