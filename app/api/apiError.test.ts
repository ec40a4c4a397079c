import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { setReportSink } from '@zelto/platform/crashReporter'
import { errorText, reportProgramError } from './apiError'
import { RequestFailure } from './RequestFailure'

const lostConnection = new RequestFailure({ networkProblem: 'connectionLost' })
const ownCause = new TypeError('x is undefined')
ownCause.cause = ownCause

test.each([
  ["the server's message", { error: 'Too high', status: 422 }, 'Too high', 0],
  [
    'that of a refused query',
    new RequestFailure({ status: 422, body: { message: 'Too low' } }),
    'Too low',
    0,
  ],
  ['a GraphQL error', new CombinedGraphQLErrors({ errors: [{ message: 'Not now' }] }), 'Not now', 0],
  ['the default for a lost connection', lostConnection, 'Default', 0],
  [
    'the default for what a lost connection has caused',
    new Error('No profile', { cause: new Error('No answer', { cause: lostConnection }) }),
    'Default',
    0,
  ],
  ['the default for a program error, which is reported', new TypeError('x is undefined'), 'Default', 1],
  ['the default for a program error that names itself as its cause', ownCause, 'Default', 1],
])('the text to show is %s', (_name, thrown, text, reports) => {
  const report = jest.fn()
  setReportSink(report)
  reportProgramError(thrown)
  expect(errorText(thrown, 'Default')).toBe(text)
  expect(report).toHaveBeenCalledTimes(reports)
})
