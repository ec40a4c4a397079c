import {
  CREATE_PATIENT_FLAG,
  DISMISS_PATIENT_FLAG,
  GET_PATIENT_FLAGS,
} from '@zelto/experiences/patientFlags/patientFlagQueries'
import { GET_PATIENT_OVERVIEW_AND_OBSERVATIONS } from '@zelto/experiences/patientOverview/patientOverviewQuery'
import type { PatientFlag } from '@zelto/wire/staffPatient'
import { SAMPLE_PASSWORD } from '../samplePeople'
import { setDate } from '../testing'
import { startWithStaff } from './startWithStaff'

test('what staff correct is in the app, and what the app logs is in the overview', async () => {
  const { call, callApp, logIn, ask, idOf } = await startWithStaff()
  const { token } = await logIn('diabetes@example.com')
  const { status, body } = await call('PATCH', `/identity/users/${idOf('diabetes')}`, {
    usual_name: 'Case',
    primary_phone: '415-555-0199',
    addresses: [
      { address_1: '9 New Street', city: 'Denver', province: 'CO', postal_code: '80202', type: 'shipping' },
    ],
  })
  expect([status, body.last_name, body.primary_phone]).toEqual([200, 'Brook', '415-555-0199'])
  const query = `{ patientUser { nickname primaryMobilePhone }
    requestSuppliesForm(zeltoId: "${idOf('diabetes')}") { address { street1 state } } }`
  const { data } = (await callApp('POST', '/graphql', { query }, token)).body
  expect(data).toEqual({
    patientUser: { nickname: 'Case', primaryMobilePhone: '+14155550199' },
    requestSuppliesForm: { address: { street1: '9 New Street', state: 'CO' } },
  })

  // An editor in the app was opened before.
  const edit = `mutation { updatePatientProfile(zeltoId: "${idOf('diabetes')}", versionId: "1", nickname: "Cas") {
    patientUser { nickname } } }`
  expect((await callApp('POST', '/graphql', { query: edit }, token)).body.errors).toHaveLength(1)

  const glucoseOn = async (day: string) => {
    const variables = { id: '1002', start: `${day} 00:00:00`, end: `${day} 23:59:59` }
    const { user } = await ask(GET_PATIENT_OVERVIEW_AND_OBSERVATIONS, variables)
    return user.glucoseObservations
  }
  const reading = { glucose: '111', measurement_time: 'FASTING', date: '2020-05-01T23:30:00-07:00' }
  expect(await glucoseOn('2020-05-01')).toEqual([])
  await callApp('POST', '/api/v2/glucose', reading, token)
  expect(await glucoseOn('2020-05-01')).toEqual([{ effective: reading.date, value: { value: 111 } }])
})

test('an email address that staff correct is the one for logins and mails, unless somebody else has it', async () => {
  const { call, callApp, idOf, context } = await startWithStaff()
  const correct = (address: string) =>
    call('PATCH', `/identity/users/${idOf('diabetes')}`, { last_name: 'Brooke', primary_email: { address } })
  const logInStatus = async (email: string) =>
    (await callApp('POST', '/api/v1/login', { email, password: SAMPLE_PASSWORD })).status
  const mailsTo = async (email: string) => {
    await callApp('POST', '/api/v1/password/forgot', { email })
    return context.mails.sent.filter(({ to }) => to === email).length
  }
  expect((await correct('Reversal@example.com')).status).toBe(422)
  expect((await call('GET', `/identity/users?identifier=${idOf('diabetes')}`)).body).toMatchObject([
    { last_name: 'Brook', primary_email: { address: 'diabetes@example.com' } },
  ])
  expect((await correct('Casey@example.com')).body.primary_email).toEqual({ address: 'casey@example.com' })
  for (const [email, status, mails] of [
    ['casey@example.com', 200, 1],
    ['diabetes@example.com', 401, 0],
  ] as const)
    expect([await logInStatus(email), await mailsTo(email)]).toEqual([status, mails])
})

test('a link that waits at a wrong address goes to the corrected one, and works only there', async () => {
  const { call, callApp, idOf, context } = await startWithStaff()
  await callApp('POST', '/api/v1/password/forgot', { email: 'diabetes@example.com' })
  for (const [account, text] of [
    ['diabetes', 'Set a new password'],
    ['new', 'Activate your account'],
  ] as const) {
    const { sent } = context.mails
    const old = sent.find(({ to }) => to === `${account}@example.com`)!
    const address = `right-${account}@example.com`
    await call('PATCH', `/identity/users/${idOf(account)}`, { primary_email: { address } })
    expect(sent.at(-1)).toMatchObject({ to: address, text })
    expect(() => context.mails.requireRecipient(old.link)).toThrow('no longer valid')
    expect(context.mails.requireRecipient(sent.at(-1)!.link).zeltoId).toBe(idOf(account))
  }
})

test('staff see the last session after its end, and none of who never had one', async () => {
  setDate('2026-03-02T12:00:00Z')
  const { callApp, logIn, ask } = await startWithStaff()
  const lastSession = async (id: string) => {
    const day = '2026-03-02 00:00:00'
    return (await ask(GET_PATIENT_OVERVIEW_AND_OBSERVATIONS, { id, start: day, end: day })).user
      .lastAppSession
  }
  const { token } = await logIn('diabetes@example.com')
  await callApp('POST', '/api/v1/logout', undefined, token)
  expect([await lastSession('1002'), await lastSession('1005')]).toEqual(['2026-03-02T12:00:00', null])
  jest.useRealTimers()
})

test('a trait is dismissed only in the version that staff have seen', async () => {
  const { ask, idOf } = await startWithStaff()
  const flags = async (): Promise<PatientFlag[]> =>
    (await ask(GET_PATIENT_FLAGS, { userId: '1003' })).user.flags
  await ask(CREATE_PATIENT_FLAG, { zeltoId: idOf('nonclinical'), codeText: 'Vegan' })
  const [{ id: flagId, status, meta }] = (await flags()) as [PatientFlag]
  expect(status).toBe('ACTIVE')
  const dismissal = { flagId, versionId: meta!.versionId }
  expect(await ask(DISMISS_PATIENT_FLAG, dismissal)).toEqual({ updateFlagStatus: { ok: true } })
  expect(await ask(DISMISS_PATIENT_FLAG, dismissal)).toMatch('Somebody else')
  expect((await flags())[0]!.status).toBe('inactive')
})

test('without a baseline of its own, the overview has the first A1c that staff have typed in', async () => {
  const { call, ask, idOf } = await startWithStaff()
  const baseline = async () => {
    const day = '2026-03-02 00:00:00'
    return (await ask(GET_PATIENT_OVERVIEW_AND_OBSERVATIONS, { id: '1003', start: day, end: day })).user
      .baselineA1c
  }
  expect(await baseline()).toBeNull()
  for (const [month, value] of [3, 1, 2].map(each => [each, 9.4 - each])) {
    const a1c = { code: { coding: [{ code: '4548-4' }] }, valueQuantity: { value } }
    const effective = new Date(2026, month!, 5).toISOString()
    const subject = { reference: `Patient/${idOf('nonclinical')}` }
    await call('POST', '/labs/lab_results', {
      lab_result: { subject, effective, result: [{ hasMember: [a1c] }] },
    })
  }
  expect(await baseline()).toEqual({ value: { value: 8.4 }, effective: '2026-02-05' })
})
