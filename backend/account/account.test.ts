import { startWebsite } from '../testing'

const startAccounts = () => {
  const site = startWebsite()
  const logInStatus = async (email: string, password: string) =>
    (await site.call('POST', '/api/v1/login', { email, password })).status
  return { ...site, logInStatus }
}

test('a forgotten password is replaced by the link of the mail, once', async () => {
  const { call, context, mailedToken, logInStatus } = startAccounts()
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
  const { call, mailedToken, logInStatus } = startAccounts()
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

test('a device is bound until its own person removes it', async () => {
  const { call, logIn } = startWebsite()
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
