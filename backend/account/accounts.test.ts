import { makeEnrollment } from '../server/enrollment'
import { Calls } from '../server/calls'
import { makeContext } from '../server/context'
import { start } from '../testing'

const startWithMails = () => {
  const context = makeContext()
  const site = start(context)
  /** The token of the last mail. */
  const mailedToken = () => context.mails.sent.at(-1)!.link.split('/').at(-1)!
  const logInStatus = async (email: string, password: string) =>
    (await site.call('POST', '/api/v1/login', { email, password })).status
  /** The data, or the text of the first error. */
  const ask = async (token: string, query: string, variables?: object) => {
    const { body } = await site.call('POST', '/graphql', { query, variables }, token)
    return body.errors?.[0].message ?? body.data
  }
  return { ...site, context, mailedToken, logInStatus, ask }
}

test('a forgotten password is replaced by the link of the mail, once', async () => {
  const { call, context, mailedToken, logInStatus } = startWithMails()
  const forget = async (email: string) => (await call('POST', '/api/v1/password/forgot', { email })).status
  const before = context.mails.sent.length
  expect([await forget('nobody@example.com'), context.mails.sent.length]).toEqual([204, before])
  expect([await forget('Reversal@example.com '), context.mails.sent.length]).toEqual([204, before + 1])

  const reset_token = mailedToken()
  const reset = (again: string) =>
    call('POST', '/api/v1/password/reset', {
      reset_token,
      new_password: 'Better-1234',
      new_password_confirmation: again,
    })
  expect((await reset('Other-1234')).status).toBe(422)
  expect(await reset('Better-1234')).toEqual({ status: 200, body: { message: expect.any(String) } })
  expect((await reset('Better-1234')).status).toBe(410)
  expect([
    await logInStatus('reversal@example.com', 'Sample-1234'),
    await logInStatus('reversal@example.com', 'Better-1234'),
    await logInStatus('diabetes@example.com', 'Sample-1234'),
  ]).toEqual([401, 200, 200])
})

test('a new account is activated once, with all consents', async () => {
  const { call, mailedToken, logInStatus } = startWithMails()
  const token = mailedToken()
  const path = `/api/v1/account/confirm/${token}`
  const form = { token, tos_account: true, tos_text: true, pwd: 'Brand-new-1', pwd_verify: 'Brand-new-1' }
  expect(await logInStatus('new@example.com', 'Sample-1234')).toBe(401)
  for (const wrong of [{ tos_account: false }, { tos_text: false }, { pwd_verify: 'x' }, { pwd: '' }])
    expect((await call('POST', path, { ...form, ...wrong })).status).toBe(422)
  expect((await call('GET', path)).status).toBe(200)
  expect(await call('POST', path, form)).toEqual({
    status: 200,
    body: { message: { email: 'new@example.com' } },
  })
  expect([(await call('GET', path)).status, (await call('POST', path, form)).status]).toEqual([410, 410])
  expect(await logInStatus('new@example.com', 'Brand-new-1')).toBe(200)
})

test('an edit needs the latest version of the own profile', async () => {
  const { ask, logIn } = startWithMails()
  const { token, zelto_id: zeltoId } = await logIn()
  const edit = (values: object) =>
    ask(
      token,
      `mutation Edit($zeltoId: String!, $versionId: String!, $nickname: String) {
        updatePatientProfile(zeltoId: $zeltoId, versionId: $versionId, nickname: $nickname) {
          patientUser { nickname versionId }
        }
      }`,
      { zeltoId, versionId: '1', ...values },
    )
  expect(await edit({ nickname: 'Jo' })).toEqual({
    updatePatientProfile: { patientUser: { nickname: 'Jo', versionId: '2' } },
  })
  expect(await edit({ nickname: 'J' })).toBe(
    'There was a problem with the request: StatusCode.FAILED_PRECONDITION',
  )
  expect(await edit({ versionId: '2', zeltoId: 'foreign' })).toBe('This is not your profile.')
  expect(await ask(token, '{ patientUser { nickname } }')).toEqual({ patientUser: { nickname: 'Jo' } })
})

test('a new phone number is confirmed by the person who changed it', async () => {
  const { call, context, mailedToken, ask, logIn } = startWithMails()
  const [{ token, zelto_id }, other] = [await logIn(), await logIn('diabetes@example.com')]
  const pending = () => ask(token, '{ patientUser { pendingPhone } }')
  await ask(
    token,
    `mutation { updatePatientProfile(zeltoId: "${zelto_id}", versionId: "1", primaryMobilePhone: "4155550100") {
      patientUser { zeltoId }
    } }`,
  )
  expect(context.mails.sent.at(-1)!.to).toBe('4155550100')
  expect(await pending()).toEqual({ patientUser: { pendingPhone: '4155550100' } })
  const confirm = async (authorization: string) =>
    (await call('GET', `/verify_phone/${mailedToken()}`, undefined, authorization)).status
  expect([await confirm(other.token), await confirm(token), await confirm(token)]).toEqual([403, 204, 410])
  expect(await pending()).toEqual({ patientUser: { pendingPhone: null } })
})

test('a photo can be seen at the address in the profile', async () => {
  const { website, ask, logIn } = startWithMails()
  const { token } = await logIn()
  const photo = Buffer.from([0xff, 0xd8, 0, 13, 10, 0xff])
  const { statusCode } = await website.inject({
    method: 'POST',
    url: '/user_profile/photo',
    headers: { authorization: token, 'content-type': 'multipart/form-data; boundary=cut' },
    payload: Buffer.concat([
      Buffer.from(
        '--cut\r\nContent-Disposition: form-data; name="photo"; filename="photo.jpg"\r\nContent-Type: image/jpeg\r\n\r\n',
      ),
      photo,
      Buffer.from('\r\n--cut--\r\n'),
    ]),
  })
  expect(statusCode).toBe(204)
  const { patientUser } = await ask(token, '{ patientUser { photoUrl } }')
  const shown = await website.inject(patientUser.photoUrl)
  expect([shown.headers['content-type'], shown.rawPayload]).toEqual(['image/jpeg', photo])
})

test('who applies is known to both servers, and becomes a patient', async () => {
  const { call, context, ask, logIn } = startWithMails()
  const portal = makeEnrollment(new Calls(), context)
  const apply = () =>
    portal.inject({
      method: 'POST',
      url: '/api/v1/users',
      payload: {
        user: {
          primary_email: 'Kim@example.com',
          password: 'Sample-1234',
          first_name: 'Kim',
          last_name: 'Ray',
        },
        language: 'es',
      },
    })
  const token = (await apply()).headers['x-zelto-token'] as string
  const again = await apply()
  expect([again.statusCode, again.json(), again.headers['x-zelto-token']]).toEqual([
    422,
    { error: { message: expect.any(String) } },
    undefined,
  ])

  const statuses = await portal.inject({
    url: '/api/v1/all-enrollment-statuses',
    headers: { authorization: token },
  })
  expect(statuses.json()).toMatchObject({
    tasks: { early_qualification: { is_complete: false } },
    user: { communication: [{ preferred: true, language_code: 'es' }] },
  })

  const { zelto_id, account_type } = await logIn('kim@example.com')
  const become = async (id: string, authorization?: string) =>
    (await call('POST', '/user/transition', { zelto_id: id }, authorization)).status
  expect([account_type, await become(zelto_id), await become('foreign', token)]).toEqual([
    'applicant',
    401,
    403,
  ])
  expect(await become(zelto_id, token)).toBe(204)
  expect(await ask(token, '{ patientUser { zeltoId name preferredLanguage } }')).toEqual({
    patientUser: { zeltoId: zelto_id, name: 'Kim Ray', preferredLanguage: 'es' },
  })
  expect((await logIn('kim@example.com')).account_type).toBe('patient')
})

test('a device is bound until its own person removes it', async () => {
  const { call, logIn } = start()
  const [{ token }, other] = [await logIn(), await logIn('diabetes@example.com')]
  const send = (method: 'POST' | 'DELETE', authorization = token, address: string | null = 'device-1') =>
    call(
      method,
      '/api/v1/user_channels/device_bindings',
      { token: address, platform_type: 'FCM' },
      authorization,
    )
  expect((await send('POST')).body.channel).toMatchObject({ address: 'device-1', channel_type: 'FCM' })
  expect((await send('DELETE', other.token)).status).toBe(404)
  expect((await send('DELETE', token, null)).status).toBe(404)
  expect([(await send('DELETE')).status, (await send('DELETE')).status]).toEqual([204, 404])
})

test('supplies go to the main address, which an order may change', async () => {
  const { ask, logIn } = startWithMails()
  const { token, zelto_id: zeltoId } = await logIn()
  const order = (street1: string, makeDefault: boolean) =>
    ask(
      token,
      `mutation Order($requestData: CreateSuppliesRequestInput!) {
        createSuppliesRequest(requestData: $requestData) { supplyRequestId }
      }`,
      { requestData: { zeltoId, versionId: '1', lancets: true, street1, makeDefault } },
    )
  expect(await order('1 Main Street', true)).toEqual({
    createSuppliesRequest: { supplyRequestId: expect.any(String) },
  })
  await order('2 Side Street', false)
  expect(
    await ask(
      token,
      `{
        requestSuppliesForm(zeltoId: "${zeltoId}") { firstName address { street1 } devices { type } }
        questionnaire(name: "request-starter-kit", zeltoId: "${zeltoId}") { fhirJson initialAnswers { linkId } }
      }`,
    ),
  ).toEqual({
    requestSuppliesForm: {
      firstName: 'Jordan',
      address: { street1: '1 Main Street' },
      devices: [{ type: 'ketone' }],
    },
    questionnaire: { fhirJson: expect.stringContaining('shippingAddress.street'), initialAnswers: [] },
  })
})
