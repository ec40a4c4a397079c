/*
 * Gives the same wrong answers to each of the `loads` and expects a failure, unless the answer
 * equals the least that this load accepts. `hasFailed` reduces the ways of failing to one boolean
 * and takes a new store for each answer, so that no error is left over from the one before.
 */
import { setReportSink } from '@zelto/platform/crashReporter'
import { isDeepEqual } from '@zelto/utils/values'
import { graphqlClientOf } from '../api/graphqlLink'
import { loadPatientActionsSuccess } from '../store/creators/patientActions'
import { type PatientAction } from '../store/patientAction'
import { answerWith } from '../testing/answers'
import { HABIT_ID, type LoadRow, loads } from '../testing/loads'
import { testStore } from '../testing/testStore'

const TIME = 'Wed, 01 May 2024 17:00:00 GMT'
const action = { patientActionId: HABIT_ID, startDateUtc: TIME } as PatientAction

const hasFailed = async ([path, load, , errorOf]: LoadRow, answer: unknown) => {
  const { dispatch, getState } = testStore()
  graphqlClientOf(String(Math.random()), getState().config.websiteURL)
  dispatch(loadPatientActionsSuccess([action], { after: TIME, before: TIME }))
  answerWith({ [`${path === '/graphql' ? 'POST' : 'GET'} ${path}`]: answer })
  try {
    // A load can fail by resolving to false, by leaving an error in the state or by throwing. The
    // state is read only after the load has settled, and awaiting inside `try` lets `catch` see a
    // rejection.
    return (await dispatch(load)) === false || !!errorOf?.(getState())
  } catch {
    return true
  }
}

/**
 * Makes a new `Response` for each request, because a body can be read only once.
 */
const page = (type: string) => () => new Response('\n<!doctype html>', { headers: { 'content-type': type } })
const wrongAnswers = {
  null: null,
  'a list': [],
  'an empty record': {},
  'an empty answer': () => new Response(''),
  'a web page': page('text/html'),
  'a web page that is called JSON': page('application/json'),
}

test.each(Object.entries(loads))(
  '%s: an answer without what it is for is a failed load',
  async (_name, row) => {
    setReportSink(() => {})
    const [, , least] = row
    // If the least of a load is an empty record, that answer has to succeed while the other five
    // fail.
    for (const [wrong, answer] of Object.entries(wrongAnswers))
      expect([wrong, await hasFailed(row, answer)]).toEqual([wrong, !isDeepEqual(answer, least)])
  },
)

// The whole answers of the other two stand in tests of their own.
const withLeast = Object.entries(loads).filter(([, [, , least]]) => least)

test.each(withLeast)('%s: what an answer may lack is no failure', async (_name, row) => {
  expect(await hasFailed(row, row[2])).toBe(false)
})
