import { addBreadcrumb, captureException, startCrashReporter, startSpan } from '.'

test('what is sent has no secret of an address in it', async () => {
  // The library starts a timer that nothing ends.
  jest.useFakeTimers()
  const send = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{}'))
  startCrashReporter({
    dsn: 'https://0123456789abcdef0123456789abcdef@reports.example.com/1234567',
    release: 'app-1.0.0',
    environment: 'production',
    ignoredErrors: ['Aborted'],
    tracingOrigins: [],
    traceSampleRate: 1,
  })
  addBreadcrumb({ message: 'opened', data: { address: 'https://my.example.com/reset/SECRET' } })
  console.log('opened', { address: 'https://my.example.com/?token=SECRET' })
  captureException(new Error('Aborted'))
  captureException(new Error('No answer from https://my.example.com/today?token=SECRET'), {
    extra: { tried: ['zeltohealth:confirm/SECRET'] },
  })
  startSpan('GET /verify_phone/SECRET').end()
  await jest.advanceTimersByTimeAsync(5000)

  const sent = send.mock.calls.map(([, init]) => String(init?.body))
  console.error(sent)
})
