/*
 * Starts the real Sentry library with `fetch` replaced, so the first test can read the bodies of
 * the requests. Its steps build on each other: the sink, the user and the breadcrumbs stay set,
 * and show up in later reports until the logout. The second test does without Sentry and checks
 * which fatal flag reaches the handler that was there before.
 */
import * as Sentry from '@sentry/react-native'
import { waitFor } from '@testing-library/react-native'
import {
  addBreadcrumb,
  captureException,
  setReportedUser,
  startCrashReporter,
  startSpan,
  continueAfterUncaughtErrors,
} from '.'

test("reports are sent without secrets in addresses and without a server's words", async () => {
  // The library starts an interval that it never clears.
  const timer = jest.spyOn(globalThis, 'setInterval').mockReturnValue(0 as never)
  // Has to come before the start, when Sentry wraps the console. A mock set later would replace
  // that wrapper, and the log below would leave no breadcrumb.
  jest.spyOn(console, 'log').mockImplementation(() => {})
  const send = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response())
  // There is no sink yet, so this report waits in the queue until the first start passes it on.
  captureException(new Error('Too early'))
  const settings = {
    dsn: 'https://0123456789abcdef0123456789abcdef@reports.example.com/1234567',
    environment: 'production',
    ignoredErrors: ['Aborted'],
    tracingOrigins: [],
    traceSampleRate: 1,
  }
  startCrashReporter({ ...settings, release: 'app-1.0.0' })
  startCrashReporter({ ...settings, release: 'app-1.0.0-update' })
  timer.mockRestore()
  // Native code sends native crashes, and gets these options. Its notes of requests would contain whole addresses.
  expect(Sentry.getClient()!.getOptions()).toHaveProperty('enableNetworkBreadcrumbs', false)
  setReportedUser('someone')
  addBreadcrumb({
    message: 'opened',
    data: { url: 'https://my.example.com/reset/SECRET', 'http.query': '?SECRET' },
  })
  console.log('See https://my.example.com/a?SECRET', { url: 'https://my.example.com/b?SECRET' })
  captureException(new Error('Aborted'))
  captureException(new Error('No answer from https://my.example.com/c?SECRET'), {
    extra: { tried: ['zeltohealth:confirm/SECRET'] },
  })
  const refusal = Object.assign(new Error('SECRET'), {
    errors: [{ message: 'SECRET', path: ['createNote'] }],
  })
  // The app's own error comes before the refusal in the chain of causes, so its text is kept. Of
  // the refusal, just the path "createNote" remains.
  captureException(new Error('The note is not saved', { cause: refusal }))
  captureException({ status: 422, error: 'SECRET' }, { extra: { tries: 2 } })
  // As the library does with what nobody has caught.
  Sentry.captureException(Object.assign(new Error('SECRET'), { status: 409 }))
  startSpan('login').end()
  // As the library does for the requests in a span.
  Sentry.startSpan({ name: 'today' }, () =>
    Sentry.startInactiveSpan({ name: 'GET https://my.example.com/d?SECRET' }).end(),
  )

  // Five errors and two traces, "login" and "today". The error "Aborted" is dropped because of
  // `ignoredErrors`.
  await waitFor(() => expect(send).toHaveBeenCalledTimes(7))
  const sent = send.mock.calls.map(([, init]) => init?.body).join()
  for (const expected of [
    '"value":"Too early"',
    '"value":"No answer from https://my.example.com/c"',
    '"tried":["zeltohealth:confirm/…"]',
    '"url":"https://my.example.com/reset/…"',
    '"message":"See https://my.example.com/a [object Object]"',
    '"value":"The note is not saved"',
    '"paths":["createNote"]',
    '"tries":2,"causes":[],"status":422',
    '"status":409',
    '"user":{"id":"someone"}',
    '"release":"app-1.0.0-update"',
    '"transaction":"login"',
    '"description":"GET https://my.example.com/d"',
  ])
    expect(sent).toContain(expected)
  expect(sent).not.toContain('SECRET')
  expect(sent).not.toContain('Aborted')

  // After a logout, nothing tells what this person has seen.
  setReportedUser(undefined)
  captureException(new Error('Later'))
  await waitFor(() => expect(send).toHaveBeenCalledTimes(8))
  expect(send.mock.lastCall![1]?.body).not.toMatch(/opened|someone/)
})

test.each([
  ['is only reported', false],
  ['shows as ever in development', true],
])('once the app has started, an error that nobody has caught %s', (_what, isDevelopment) => {
  const handle = jest.fn()
  ErrorUtils.setGlobalHandler(handle)
  jest.replaceProperty(globalThis as unknown as { __DEV__: boolean }, '__DEV__', isDevelopment)
  // Reads the current handler and `__DEV__` when called, so both must be set before.
  continueAfterUncaughtErrors()
  const error = new Error('Nobody has caught it')
  ErrorUtils.getGlobalHandler()(error, true)
  // The error came in as fatal. Outside development the flag arrives as false; in development the
  // handler wasn't replaced, and it stays true.
  expect(handle).toHaveBeenCalledWith(error, isDevelopment)
})
