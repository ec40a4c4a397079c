import { render, waitFor } from '@testing-library/react-native'
import { network, type NetworkState } from '@zelto/platform/network'
import { dayKey } from '@zelto/utils/days'
import { wait } from '@zelto/utils/wait'
import { Provider } from 'react-redux'
import { fetchActivityIfNeeded, fetchMoreActivity } from '../../app/actions/activityActions'
import { fetchBiomarkerActions } from '../../app/actions/fetchBiomarkerActions'
import { fetchGraphData } from '../../app/actions/graphData'
import { fetchPrevious4WeeksPatientActions } from '../../app/actions/patientActionsApi'
import { sendBiometricRequest } from '../../app/actions/readings/sendBiometricRequest'
import { submitGlucose, submitWeight } from '../../app/actions/readings/submitReadings'
import { login } from '../../app/actions/session/login'
import { completeTask, fetchTasks } from '../../app/actions/taskActions'
import { REFRESH_TOKEN_API_ENDPOINT, WEIGHT_API_ENDPOINT } from '../../app/api/endpoints'
import { ProcessBiomarkerQueue } from '../../app/controllers/ProcessBiomarkerQueue'
import { authSuccess } from '../../app/store/creators/auth'
import { selectActivityEntries } from '../../app/store/slices/activity'
import { selectBiomarkerActionsByIdMap } from '../../app/store/slices/biomarkerActions'
import { selectQueuedBiomarkerReadings } from '../../app/store/slices/biometrics'
import { getPastMonth } from '../../app/store/slices/graphData'
import { selectDailyCompletionStatusInformation } from '../../app/store/slices/patientActions'
import { selectGoalTasks } from '../../app/store/slices/tasks'
import { connectApp } from '../connectApp'
import { findPersonByEmail } from '../people'
import { SAMPLE_PASSWORD } from '../samplePeople'
import { readingsOf } from './storedReadings'

// React renders at once, as in the app, and not only at the end of an act().
beforeAll(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))

const start = async (email: string) => {
  const { store, context } = connectApp()
  await store.dispatch(login(email, SAMPLE_PASSWORD))
  return { ...store, store, person: findPersonByEmail(context.people, email)! }
}

/** Puts a line between the app and the back end, which can be cut. */
const interruptible = () => {
  let isUp = true
  let cuts = 0
  const listeners: ((state: NetworkState) => void)[] = []
  const notify = () => listeners.forEach(listener => listener({ type: 'cellular', isReachable: isUp }))
  jest.spyOn(network, 'onChange').mockImplementation(listener => {
    listeners.push(listener)
    notify()
    return () => {}
  })

  /** Fails at once, or only when the line is back. */
  const fail = async () => {
    await wait(cuts % 2 ? 0 : 200)
    throw new TypeError('Network request failed')
  }
  /** The weights that have arrived, but whose answers were lost. */
  const unanswered: string[] = []
  let answers = () => {}
  const firstAnswer = new Promise<void>(resolve => (answers = resolve))
  const requests = jest.mocked(fetch)
  const send = requests.getMockImplementation()!
  requests.mockImplementation(async (url, init) => {
    // If the answer to a renewal gets lost, the session ends, and with it the queue.
    if (String(url).endsWith(REFRESH_TOKEN_API_ENDPOINT)) return send(url, init)
    const cutsBefore = cuts
    await wait(20)
    if (!isUp) return fail()
    const answer = await send(url, init)
    const isWeight = String(url).endsWith(WEIGHT_API_ENDPOINT)
    if (isWeight) answers()
    await wait(20)
    if (cuts === cutsBefore) return answer
    if (isWeight) unanswered.push(JSON.parse(String(init!.body)).weight)
    return fail()
  })

  /** The phone notices both the end and the return of the line a little later than the requests. */
  const cut = async () => {
    for (const state of [false, true]) {
      isUp = state
      if (!isUp) cuts++
      await wait(20)
      notify()
      await wait(60)
    }
  }
  return { cut, firstAnswer, unanswered }
}

test('60 readings arrive, each once, over a line that comes and goes', async () => {
  const { store, dispatch, getState, person } = await start('nonclinical@example.com')
  const { cut, firstAnswer, unanswered } = interruptible()
  // The token has expired, so the session is renewed under way.
  const { token, refreshToken } = getState().auth
  dispatch(authSuccess(token, 1, refreshToken))
  render(
    <Provider store={store}>
      <ProcessBiomarkerQueue />
    </Provider>,
  )

  const weights = Array.from({ length: 60 }, (_, index) => String(100 + index))
  for (const [index, weight] of weights.entries()) {
    await dispatch(submitWeight(weight, new Date()))
    if (index % 6) continue
    // The first answer always gets lost. After this time more readings are under way.
    await (index ? wait(130) : firstAnswer)
    await cut()
  }
  await waitFor(() => expect(selectQueuedBiomarkerReadings(getState())).toEqual([]), { timeout: 60_000 })

  expect(unanswered.length).toBeGreaterThan(0)
  const stored = readingsOf(person).map(({ body }) => String(body.weight))
  expect(stored.sort()).toEqual(weights)
})

test('the app can read what the back end has, and change it', async () => {
  const { dispatch, getState } = await start('reversal@example.com')

  await dispatch(fetchActivityIfNeeded())
  await dispatch(fetchMoreActivity())
  const days = selectActivityEntries(getState())
  expect(days).toHaveLength(28)
  expect(days.flatMap(day => Object.values(day).flat()).filter(({ createdOn }) => !createdOn)).toEqual([])

  await dispatch(fetchTasks())
  const [task, ...others] = selectGoalTasks(getState())
  await dispatch(completeTask(task!.id))
  expect(selectGoalTasks(getState())).toEqual(others)

  await dispatch(fetchPrevious4WeeksPatientActions())
  expect(selectDailyCompletionStatusInformation(getState(), dayKey(Date.now()))).toEqual({
    completedActionCount: 1,
    totalActionCount: 5,
  })

  const countGlucose = async () => {
    await dispatch(fetchBiomarkerActions())
    const actions = Object.values(selectBiomarkerActionsByIdMap(getState()))
    return actions.find(({ type }) => type === 'fasting blood glucose')!.completions!.length
  }
  const before = await countGlucose()
  await dispatch(submitGlucose('95', 'FASTING', new Date()))
  await dispatch(sendBiometricRequest(selectQueuedBiomarkerReadings(getState())[0]!))
  expect(await countGlucose()).toBe(before + 1)
  await dispatch(fetchGraphData('month'))
  expect(getPastMonth(getState()).bloodGlucoseMorningFasting!.at(-1)).toEqual({
    dt: dayKey(Date.now()),
    val: 95,
  })
})
