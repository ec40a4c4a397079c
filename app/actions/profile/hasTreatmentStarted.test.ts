/*
 * Checks that `hasTreatmentStarted` resolves to false when its care plan query fails, and that
 * only an error of the program gets reported. Each case fails the query in its own way, while a
 * fresh sink collects the reports. All cases share one store.
 */
import { setReportSink } from '@zelto/platform/crashReporter'
import { graphqlClient } from '../../api/graphqlClient'
import { graphqlClientOf } from '../../api/graphqlLink'
import { logoutRequest } from '../../store/creators/auth'
import { loadEnrollmentStatusesSuccess } from '../../store/creators/enrollment'
import { answerWith } from '../../testing/answers'
import { testStore } from '../../testing/testStore'
import { hasTreatmentStarted } from './hasTreatmentStarted'

const store = testStore()
const programError = new TypeError('x is undefined')

const loseConnection = () => answerWith({})
const logOutMeanwhile = () =>
  answerWith({
    'POST /graphql': () => {
      // The logout comes first, so the session has already changed when `clearStore` makes the
      // running query fail.
      store.dispatch(logoutRequest())
      return graphqlClient.clearStore()
    },
  })
const failInApp = () => jest.spyOn(graphqlClient, 'query').mockRejectedValueOnce(programError)

test.each<[string, () => unknown, unknown[]]>([
  ['a lost connection, which is not reported', loseConnection, []],
  ['a logout, which is not reported', logOutMeanwhile, []],
  ['an error of the program, which is reported', failInApp, [programError]],
])('an applicant stays one after %s', async (_name, prepare, expectedReports) => {
  const reports: unknown[] = []
  setReportSink(report => void reports.push(report))
  graphqlClientOf('token', 'https://my.example.com')
  // Without a complete history, the function would return false before it sends a query.
  store.dispatch(
    loadEnrollmentStatusesSuccess({ user: null, tasks: { roviviHistory: { isComplete: true } } }),
  )
  prepare()
  expect(await store.dispatch(hasTreatmentStarted())).toBe(false)
  expect(reports).toEqual(expectedReports)
})
