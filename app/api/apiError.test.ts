import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { setReportSink } from '@zelto/platform/crashReporter'
import { errorText, reportProgramError } from './apiError'
import { RequestFailure } from './request'

test.each([
  ['what the server says', { error: 'Too high', status: 422 }, 'Too high', 0],
  ['it in a refused query', new RequestFailure({ status: 422, body: { message: 'Too low' } }), 'Too low', 0],
  ['errors of GraphQL', new CombinedGraphQLErrors({ errors: [{ message: 'Not now' }] }), 'Not now', 0],
  ['nothing of a lost connection', new RequestFailure({ isConnectionLost: true }), 'Own', 0],
  ['nothing of a program error, which is reported', new TypeError('x is undefined'), 'Own', 1],
])('people read %s', (_name, thrown, text, reports) => {
  const report = jest.fn()
  setReportSink(report)
  reportProgramError(thrown)
  expect(errorText(thrown, 'Own')).toBe(text)
  expect(report).toHaveBeenCalledTimes(reports)
})
