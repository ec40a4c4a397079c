/*
 * Runs `getUserProfile` against a test store with scripted answers, and looks at what ends up in
 * the store, the alerts and the crash reports. `start` logs in with the token 'old' and installs
 * the answers, keyed by method and path; `load` then dispatches the action with `resetCache`, so
 * that a repeated load on the same store asks the back end again. An answer may be a function,
 * which lets a test change the session or start another load while a request is under way.
 */
import { setReportSink } from '@zelto/platform/crashReporter'
import { wait } from '@zelto/utils/wait'
import { graphqlClientOf } from '../../api/graphqlLink'
import { authSuccess, loginSuccess, logoutRequest } from '../../store/creators/auth'
import { setAccountType } from '../../store/creators/user'
import { initialUserState, selectCurrentPlanDefinitionName } from '../../store/slices/user'
import { type Answers, answerWith, refusal } from '../../testing/answers'
import { testStore } from '../../testing/testStore'
import { getUserProfile } from './getUserProfile'

const GRAPHQL = 'POST /graphql'
const patientUser = {
  __typename: 'PatientUser',
  userId: 7,
  zeltoId: 'z',
  name: 'Ana Lake',
  primaryMobilePhone: '+1 415-555-0132',
  emergencyContact: null,
  currentPlanDefinition: { __typename: 'Plan', name: { __typename: 'Name', value: 'reversal' } },
  adaptedOn: '2026-03-02',
}
/**
 * Names of fields whose value doesn't matter to these tests. They are split at the spaces and
 * answered as null, so that the answer still has their keys.
 */
const fields =
  'nickname personalGoal primaryEmail timezone preferredLanguage billableCondition versionId daysOnZelto coach permanentCoachId participantSubtype participantType participantFeatures pendingPhone registeredOn hasCompletedZeltoBasics hasZeltoMeterDevice photoUrl'
const profile = { ...Object.fromEntries(fields.split(' ').map(name => [name, null])), ...patientUser }

/**
 * The default expiration is far in the future, so the old token is sent as it is. A test that
 * wants a renewal before the query passes 1.
 */
const start = (answers: Answers, tokenExpiration = 4_000_000_000) => {
  const store = testStore()
  store.dispatch(authSuccess('old', tokenExpiration, 'refresh'))
  graphqlClientOf('old', store.getState().config.websiteURL)
  return { store, requests: answerWith(answers) }
}
/**
 * Alerts are off unless a test asks for them, the opposite of the default of `getUserProfile`.
 */
const load = (store: ReturnType<typeof testStore>, showAlert = false) =>
  store.dispatch(getUserProfile(showAlert, true))

test('a profile fills the store', async () => {
  const { store, requests } = start({ [GRAPHQL]: { data: { patientUser: profile } } })
  await load(store)
  // The phone number '+1 415-555-0132' loses its country code and punctuation, and the contact
  // that was null becomes one with an empty number.
  expect(store.getState().user).toMatchObject({
    fetchStatus: 'loaded',
    fullName: 'Ana Lake',
    phone: '4155550132',
    emergencyContact: { primaryMobilePhone: '' },
    adapted_on: '2026-03-02',
  })
  expect(new Headers(requests.mock.calls[0]![1]!.headers).get('authorization')).toBe('old')
})

test.each([
  ['an error of the query', { errors: [{ message: 'No' }] }],
  ['nobody', { data: { patientUser: null } }],
])('%s is a failure', async (_name, answer) => {
  const { store } = start({ [GRAPHQL]: answer })
  await load(store)
  expect(store.getState().user.fetchStatus).toBe('error')
  expect(store.getState().alerts.errors).toEqual([])
})

test('a record without a care plan makes no patient of an applicant', async () => {
  // With no plan the profile isn't usable, so `success` returns before it dispatches
  // `becomePatient` or stores the ids.
  const record = { ...profile, currentPlanDefinition: null }
  const { store } = start({ [GRAPHQL]: { data: { patientUser: record } } })
  store.dispatch(setAccountType('applicant'))
  await load(store)
  expect(store.getState().user).toMatchObject({
    accountType: 'applicant',
    userId: null,
    fetchStatus: 'error',
  })
})

/** Nothing of the profile is taken. */
const FAILED = { ...initialUserState, fetchStatus: 'error' }

// Each gap is laid over the full profile, and the answer carries an error as well. The first row
// needs no gap, because the coach is null in `profile` already.
test.each([
  ['the coach costs only that', {}, { fullName: 'Ana Lake', fetchStatus: 'loaded' }],
  ["the plan's name is a failure", { currentPlanDefinition: { __typename: 'Plan', name: null } }, FAILED],
  ['an id is a failure', { zeltoId: null }, FAILED],
  ['the other id is a failure', { userId: null }, FAILED],
])('an error about %s, and is reported', async (_name, gap, user) => {
  const report = jest.fn()
  setReportSink(report)
  const answer = { data: { patientUser: { ...profile, ...gap } }, errors: [{ message: 'No' }] }
  const { store } = start({ [GRAPHQL]: answer })
  await load(store)
  expect(store.getState().user).toMatchObject(user)
  expect(report).toHaveBeenCalled()
})

test('an error about the id that the login has told keeps nobody out', async () => {
  const answer = { data: { patientUser: { ...profile, userId: null } }, errors: [{ message: 'No' }] }
  const { store } = start({ [GRAPHQL]: answer })
  // This login makes the difference to the row about the other id above: the store knows the 7
  // already, so a null `userId` in the answer is no obstacle.
  store.dispatch(loginSuccess({ userId: 7 }))
  await load(store)
  expect(store.getState().user).toMatchObject({ userId: 7, fullName: 'Ana Lake', fetchStatus: 'loaded' })
})

test('a care plan that cannot be read is no lost one', async () => {
  const { store } = start({ [GRAPHQL]: { data: { patientUser: profile } } })
  await load(store)
  const gap = { patientUser: { ...profile, currentPlanDefinition: null } }
  // The same null plan is sent twice. Together with an error it means that the plan couldn't be
  // read, so 'reversal' from the first load stays; without one it is taken at its word and clears
  // the plan.
  answerWith({ [GRAPHQL]: { data: gap, errors: [{ message: 'No plan' }] } })
  await load(store)
  expect(selectCurrentPlanDefinitionName(store.getState())).toBe('reversal')
  // Without an error, the patient has none any more.
  answerWith({ [GRAPHQL]: { data: gap } })
  await load(store)
  expect(selectCurrentPlanDefinitionName(store.getState())).toBeUndefined()
})

test('a session that the back end refuses ends, and the person hears why', async () => {
  // Both the query and the renewal of the token are refused. It takes the second refusal to end
  // the session, as the next test shows.
  const { store } = start({
    [GRAPHQL]: refusal(401, { message: 'No' }),
    'POST /api/v1/refresh_token': refusal(401, {}),
  })
  await load(store)
  expect(store.getState().auth.token).toBeNull()
  // The alert appears although this load was started with `showAlert` false.
  expect(store.getState().alerts.errors).toEqual([
    'Your session is invalid or has expired. Please login again.',
  ])
})

test('a lost connection while the token is renewed does not end the session', async () => {
  const report = jest.fn()
  setReportSink(report)
  // Forgets whatever the sink has received so far, so that the last expectation is about this load
  // alone.
  report.mockClear()
  // The renewal has no scripted answer here, which plays the part of the lost connection.
  const { store } = start({ [GRAPHQL]: refusal(401, { message: 'No' }) })
  await load(store, true)
  expect(store.getState().auth.token).toBe('old')
  expect(store.getState().alerts.errors).toEqual(["Couldn't retrieve profile information"])
  expect(report).not.toHaveBeenCalled()
})

test('an answer that arrives after a logout is dropped', async () => {
  const { store } = start({
    [GRAPHQL]: () => {
      store.dispatch(logoutRequest())
      return { data: { patientUser: profile } }
    },
  })
  // Alerts are on, so the empty list below shows that the late answer is dropped without a
  // message.
  await load(store, true)
  expect(store.getState().user).toMatchObject({ zeltoId: null, fetchStatus: 'idle' })
  expect(store.getState().alerts.errors).toEqual([])
})

test('a token that has run out is renewed first', async () => {
  const { store, requests } = start(
    {
      'POST /api/v1/refresh_token': { token: 'new', refreshToken: 'r', expiration: 4_000_000_000 },
      [GRAPHQL]: { data: { patientUser: profile } },
    },
    1,
  )
  await load(store)
  // The query is the last request, after the renewal, and has to carry the token that the renewal
  // returned.
  expect(new Headers(requests.mock.calls.at(-1)![1]!.headers).get('authorization')).toBe('new')
})

test('a load that empties the cache asks anew, and lets an earlier one end', async () => {
  let later: Promise<boolean> | undefined
  const { store } = start({
    [GRAPHQL]: async () => {
      // The name is chosen before `later` is set: the first request finds it undefined and answers
      // 'Ana Lake', the second finds it set and answers 'Ana Hill'. In the other order both would
      // say 'Ana Hill'. `??=` keeps the second request from starting a third load.
      const name = later ? 'Ana Hill' : 'Ana Lake'
      later ??= load(store)
      // Keeps the first request open while the second load begins, so that the two overlap.
      await wait(20)
      return { data: { patientUser: { ...profile, name } } }
    },
  })
  // The array is evaluated from left to right, so `later` is read after the first load has ended,
  // when the handler has set it.
  expect([await load(store), await later]).toEqual([true, true])
  expect(store.getState().user.fullName).toBe('Ana Hill')
})
