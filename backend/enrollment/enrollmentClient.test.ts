import { shellState } from '@zelto/platform/navigation/shellState'
import { messages } from '@zelto/translations/enrollment'
import { confirmPhone } from '../../app/actions/confirmPhone'
import { epGet, epPatch, epPost } from '../../app/actions/enrollmentClient'
import { epLogin } from '../../app/actions/epLogin'
import { login } from '../../app/actions/session/login'
import { errorText } from '../../app/api/apiError'
import { PRE_LOGIN_DATA_LOAD_SCREEN_NAME } from '../../app/navigation/screenIds'
import { connectApp } from '../connectApp'
import { SAMPLE_PASSWORD } from '../samplePeople'

const account = {
  user: {
    primary_email: 'kim@example.com',
    first_name: 'Kim',
    last_name: 'Ray',
    // May 1 in Guam.
    date_of_birth: '1970-04-30T14:00:00.000Z',
    tos_accepted: true,
    addresses: [{ type: 'home' as const }],
    primary_phone: '4155550123',
    password: SAMPLE_PASSWORD,
  },
  early_qualification_task: { is_complete: false, is_paying_out_of_pocket: false, referrer_url: '' },
  language: 'es' as const,
}

test('who creates an account is logged in, and reads the own statuses', async () => {
  const { store } = connectApp()
  await epLogin(account)
  expect(store.getState().auth.token).toMatch(/^\w{40,}$/)
  expect(store.getState().user.accountType).toBe('applicant')
  for (const path of ['all-enrollment-statuses', '/api/v1/all-enrollment-statuses'])
    expect(await epGet(path)).toMatchObject({
      tasks: { earlyQualification: { isComplete: false } },
      user: { communication: [{ languageCode: 'es' }], dateOfBirth: '1970-05-01' },
    })
})

test('without a token in the answer nobody is logged in', async () => {
  const { store, calls } = connectApp()
  // The store first restores what the one before it has kept.
  await new Promise(resolve => setTimeout(resolve))
  const before = store.getState()
  calls.faults.push({ path: '/api/v1/users', status: 201, body: {} })
  await expect(epLogin(account)).rejects.toThrow('no token')
  expect(store.getState()).toEqual(before)
})

test('only a clear answer says that a code is wrong', async () => {
  const { store, calls } = connectApp()
  await epLogin(account)
  const enter = () => store.dispatch(confirmPhone({ verificationCode: 'wrong' }))
  await expect(enter()).rejects.toBe(messages.couldNotConfirmPhone)
  calls.faults.push({ path: '/api/v1/auth/phone/verify/confirm', body: null })
  await expect(enter()).rejects.toBe(messages.apiError)
})

test('a refusal has the text, the status and the address', async () => {
  connectApp()
  await epLogin(account)
  const refusal = await epLogin(account).catch((thrown: unknown) => thrown)
  expect(refusal).toMatchObject({
    name: 'NetworkError',
    message: 'There is an account with this email already.',
    status: 422,
    url: 'http://localhost:3011/api/v1/users',
  })
  expect(errorText(refusal, '')).toBe('There is an account with this email already.')
})

const STATUSES = '/api/v1/all-enrollment-statuses'

test('bodies are sent in snake case, and answers to them stay as they are', async () => {
  const { store, calls } = connectApp()
  await store.dispatch(login('applicant@example.com', SAMPLE_PASSWORD))
  calls.faults.push({ path: '/api/v1/forms', body: { next_step: 1 } })
  for (const send of [epPost, epPatch])
    expect(await send('forms', { homeAddress: [{ zipCode: '1' }] })).toEqual({ next_step: 1 })
  const photos = new FormData()
  photos.append('front', new Blob(['jpg']), 'front.jpg')
  await epPost('forms', photos)
  expect(calls.received.slice(1)).toMatchObject([
    { method: 'POST', body: { home_address: [{ zip_code: '1' }] } },
    { method: 'PATCH', body: { home_address: [{ zip_code: '1' }] } },
    { headers: { 'content-type': expect.stringMatching(/^multipart\/form-data; boundary=/) } },
  ])
})

test('the portal corrects the cities that it knows, and finds the doctors near a postal code', async () => {
  const { store } = connectApp()
  await store.dispatch(login('applicant@example.com', SAMPLE_PASSWORD))
  const address = (city: string, postal_code: string) => ({
    address_1: '1 Mill Road',
    address_2: '',
    city,
    province: 'OR',
    postal_code,
  })
  for (const [sent, suggested] of [
    [address('Portlnd', '97210'), address('Portland', '97210')],
    [address('portland', '1'), address('Portland', '97205')],
    [address('Salem', '97301'), address('Salem', '97301')],
  ])
    expect(await epPost('api/v1/address-validation', sent)).toEqual({ original: sent, suggested })

  const { data } = await epGet('/physicians?search=SMITH&postal_code=94105&limit=3')
  expect(data).toHaveLength(3)
  expect(data[0]).toMatchObject({
    lastName: 'Smith',
    address: { city: 'San Francisco', address2: 'Suite 1' },
  })
  expect(await epGet('/physicians?search=smith&postal_code=10001&limit=3')).toEqual({ data: [] })
})

test('a refused token is renewed, and only if that is refused too does the session end', async () => {
  const { store, calls } = connectApp()
  const tokenOf = () => store.getState().auth.token
  await store.dispatch(login('applicant@example.com', SAMPLE_PASSWORD))
  const first = tokenOf()
  calls.faults.push({ path: STATUSES, status: 401, times: 1 })
  expect(await epGet(STATUSES)).toHaveProperty('user.zeltoId')
  expect([tokenOf() === first, !!tokenOf()]).toEqual([false, true])

  let shownAtLogout: unknown
  store.subscribe(() => {
    if (!tokenOf()) shownAtLogout ??= shellState.get().root
  })
  calls.faults.push({ path: STATUSES, status: 401 }, { path: '/api/v1/refresh_token', status: 401 })
  await expect(Promise.all([epGet(STATUSES), epGet(STATUSES)])).rejects.toMatchObject({
    name: 'NetworkError',
    status: 401,
  })
  while (!shownAtLogout) await new Promise(resolve => setTimeout(resolve, 5))
  expect(shownAtLogout).toMatchObject({ children: [{ name: PRE_LOGIN_DATA_LOAD_SCREEN_NAME }] })
})
