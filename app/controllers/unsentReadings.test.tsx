/*
 * Follows readings of weight, glucose and ketones through ProcessBiomarkerQueue when the app
 * closes or the session ends before they are sent. A new testStore() plays a restart of the app:
 * the state is gone, but the copies in encryptedStorage remain. logIn names the person and then
 * mounts the queue, save adds readings, and setInternet changes the connection; each waits long
 * enough for the queue to act. The tests then compare the requests made with the readings still
 * queued. A reading whose request may have arrived isn't simply sent again, as that could record
 * it twice.
 */
import { act, render } from '@testing-library/react-native'
import { setReportSink } from '@zelto/platform/crashReporter'
import { encryptedStorage } from '@zelto/platform/encryptedStorage'
import { network } from '@zelto/platform/network'
import { Provider } from 'react-redux'
import { submitGlucose, submitKetones, submitWeight } from '../actions/readings/submitReadings'
import { logout } from '../actions/session/logout'
import { type AsyncAction } from '../store/actions'
import { type Store } from '../store/createStore'
import { authRequest, authSuccess, loginSuccess } from '../store/creators/auth'
import { dequeueBiometricReading } from '../store/creators/biometrics'
import { selectIsLoggedIn } from '../store/slices/auth'
import { selectQueuedBiomarkerReadings } from '../store/slices/biometrics'
import { answerWith, refusal } from '../testing/answers'
import { settle } from '../testing/settle'
import { testStore } from '../testing/testStore'
import { ProcessBiomarkerQueue } from './ProcessBiomarkerQueue'

// Uses the web version of the storage, whose contents outlive a store, so that a second store in
// the same test can find what the first has saved.
jest.mock('@zelto/platform/encryptedStorage', () =>
  jest.requireActual('@zelto/platform/encryptedStorage/index.web'),
)

const ANA = 1
const BEN = 2

/** The requests that are under way. */
const answers: (() => void)[] = []
/**
 * Leaves a request without an answer until giveAnswers is called, as if the connection were lost
 * after sending.
 */
const lateAnswer = () => new Promise(resolve => answers.push(() => resolve({})))
/**
 * Emptying the list gives each request its answer only once.
 */
const giveAnswers = () => act(async () => answers.splice(0).forEach(answer => answer()))

const weight = () => submitWeight('150', new Date())
const glucose = () => submitGlucose('96', 'FASTING', new Date())
const ketones = () => submitKetones({ ketones: '0.5', date: new Date() })

/** Longer than a reading waits before it is sent. */
const SENDING_MS = 150

/**
 * Does nothing until openToday puts the listener of the mounted queue in its place, so Today has
 * to be open before setInternet has an effect.
 */
let tell = (_isReachable: boolean | null) => {}
const setInternet = async (isReachable: boolean | null) => {
  act(() => tell(isReachable))
  await settle(SENDING_MS)
}

const openToday = async (store: Store) => {
  jest.spyOn(network, 'onChange').mockImplementation(listener => {
    // Null stands for a connection of which nobody knows yet whether it reaches the internet; only
    // false means there is none.
    tell = isReachable => listener({ type: isReachable === false ? 'none' : 'wifi', isReachable })
    return () => {}
  })
  const { unmount } = render(
    <Provider store={store}>
      <ProcessBiomarkerQueue />
    </Provider>,
  )
  // Gives the queue time to read the stored copies before a test looks at them.
  await settle(SENDING_MS)
  return unmount
}

/**
 * The person and the token are in the store before the queue is mounted. All of this happens
 * before the first wait, so a caller that doesn't await the result can step in while the copies
 * are still being read.
 */
const logIn = (store: Store, userId: number) => {
  store.dispatch(authRequest())
  store.dispatch(loginSuccess({ userId }))
  store.dispatch(authSuccess('token'))
  return openToday(store)
}

const save = async (store: Store, ...readings: AsyncAction<Promise<unknown>>[]) => {
  await act(async () => {
    // One after the other, so the order in the queue is the order of the arguments.
    for (const reading of readings) await store.dispatch(reading)
  })
  await settle(SENDING_MS)
}

const queue = (store: Store) => selectQueuedBiomarkerReadings(store.getState())
const statuses = (store: Store) => queue(store).map(({ type, status }) => `${type} ${status}`)

/**
 * Keeps the order of the requests, and compares paths without host or query.
 */
const posts = (requests: ReturnType<typeof answerWith>) =>
  requests.mock.calls
    .filter(([, init]) => init?.method === 'POST')
    .map(([url]) => new URL(String(url)).pathname)

test('what the end of the app interrupts is there at the next start, and is sent once', async () => {
  let store = testStore()
  let closeApp = await logIn(store, ANA)
  await setInternet(true)
  // The weight never gets an answer and the glucose is refused with a 503, so neither is known to
  // be saved.
  answerWith({ 'POST /api/v1/weight': lateAnswer, 'POST /api/v2/glucose': refusal(503, {}) })
  await save(store, weight(), glucose(), glucose())
  // The queue holds the weight and two glucose readings. The last one is deleted here and must not
  // return at the next start.
  act(() => void store.dispatch(dequeueBiometricReading(queue(store)[2]!)))
  await setInternet(false)
  // Saved without a connection, so this reading can't have arrived and may be sent at once after
  // the restart.
  await save(store, ketones())
  closeApp()

  store = testStore()
  const requests = answerWith({
    'POST /api/v1/weight': {},
    'POST /api/v2/ketones': {},
  })
  closeApp = await logIn(store, ANA)
  await setInternet(null)
  await setInternet(true)
  // The two others may have arrived.
  expect(posts(requests)).toEqual(['/api/v2/ketones'])
  expect(statuses(store)).toEqual(['weight-measurement WAITING', 'glucose-measurement WAITING'])

  // Today opens again in the same session, and a reading is deleted while the copies are being read.
  closeApp()
  const { getItem } = encryptedStorage
  // The text is read first and the glucose reading deleted afterwards, so the queue receives a
  // copy that still contains it. The deletion must win over that older copy.
  jest.spyOn(encryptedStorage, 'getItem').mockImplementationOnce(async name => {
    const text = await getItem(name)
    store.dispatch(dequeueBiometricReading(queue(store)[1]!))
    return text
  })
  closeApp = await openToday(store)
  await setInternet(true)
  expect(statuses(store)).toEqual(['weight-measurement WAITING'])

  // After the connection was lost and has come back, the weight that was held back is sent as
  // well.
  await setInternet(false)
  await setInternet(true)
  expect(posts(requests)).toEqual(['/api/v2/ketones', '/api/v1/weight'])
  closeApp()

  store = testStore()
  closeApp = await logIn(store, ANA)
  // What has been sent must also be gone from the storage, or this third start would bring it
  // back.
  expect(queue(store)).toEqual([])
  closeApp()
  await giveAnswers()
})

test('what the end of a session interrupts waits for the same person, and nobody else sees it', async () => {
  const store = testStore()
  let leaveToday = await logIn(store, ANA)
  await setInternet(true)
  // A 401 ends the session while the weight is still under way.
  answerWith({ 'POST /api/v1/weight': lateAnswer, 'POST /api/v2/glucose': refusal(401, {}) })
  await save(store, weight(), glucose())
  expect(selectIsLoggedIn(store.getState())).toBe(false)
  // A dialog that asks about the value may still be open.
  await act(async () => void (await store.dispatch(ketones())))
  leaveToday()

  const requests = answerWith({ 'POST /api/v1/weight': {}, 'POST /api/v2/ketones': {} })
  leaveToday = await logIn(store, BEN)
  await setInternet(true)
  // The same store is used for the next person, so the readings must be gone from the state and
  // not only from the screen.
  expect(queue(store)).toEqual([])
  await save(store, weight())
  expect(posts(requests)).toEqual(['/api/v1/weight'])
  await act(() => store.dispatch(logout()))
  await setInternet(false)
  leaveToday()

  // He is back before her readings have been read.
  const opening = logIn(store, ANA)
  // The copies for the first person are still being read when the second one takes over. They must
  // not end up in the second one's queue.
  act(() => void store.dispatch(loginSuccess({ userId: BEN })))
  leaveToday = await opening
  expect(queue(store)).toEqual([])
  leaveToday()

  requests.mockClear()
  leaveToday = await logIn(store, ANA)
  await setInternet(true)
  expect(statuses(store)).toEqual(['weight-measurement WAITING', 'glucose-measurement WAITING'])
  // Only the weight may have arrived.
  const sent = ['/api/v2/glucose', '/api/v2/ketones']
  // The glucose was refused with a 401 and the ketones were saved after the session, so both can
  // go out. The weight got no answer and has to wait.
  expect(posts(requests)).toEqual(sent)
  // The first weight request is answered only now, in a later session. That must neither send
  // anything again nor take a reading out of the queue.
  await giveAnswers()
  await settle(SENDING_MS)
  expect(posts(requests)).toEqual(sent)
  expect(queue(store)).toHaveLength(2)

  // The clock of the phone was set back.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Number(queue(store)[0]!.id))
  // The clock now gives the id of the first queued reading, so an id taken straight from it would
  // be a duplicate. The ketones still have to be sent and leave the queue without taking the older
  // reading along, so two remain.
  await save(store, ketones())
  clock.mockRestore()
  expect(posts(requests)).toEqual([...sent, '/api/v2/ketones'])
  expect(queue(store)).toHaveLength(2)
  leaveToday()
})

test('a reading that the end of the session has kept from arriving goes after the login, but ends no third session', async () => {
  const store = testStore()
  const requests = answerWith({ 'POST /api/v2/glucose': refusal(401, {}) })
  // Each row is one login: whether the session survives it, and how many glucose requests there
  // have been in total. The first two attempts each end their session with a 401; at the third
  // login nothing is sent, so the person stays logged in.
  for (const [isLoggedIn, sent] of [
    [false, 1],
    [false, 2],
    [true, 2],
  ] as const) {
    const leaveToday = await logIn(store, ANA)
    await setInternet(true)
    // Saved only in the first round; later rounds have to find the same reading again.
    if (!posts(requests).length) await save(store, glucose())
    expect(selectIsLoggedIn(store.getState())).toBe(isLoggedIn)
    expect(posts(requests).filter(path => path === '/api/v2/glucose')).toHaveLength(sent)
    leaveToday()
  }
  expect(statuses(store)).toContain('glucose-measurement WAITING')
})

test('without its storage the queue works as before, and reports name no values', async () => {
  const reports = jest.fn()
  setReportSink(reports)
  // The message quotes a reading, as an error of a storage might, to show that it doesn't get into
  // a report.
  const failure = new Error('No room for {"weight":"150"}')
  jest.spyOn(encryptedStorage, 'getItem').mockRejectedValue(failure)
  jest.spyOn(encryptedStorage, 'setItem').mockRejectedValue(failure)
  const store = testStore()
  const requests = answerWith({ 'POST /api/v1/weight': {} })
  const closeApp = await logIn(store, ANA)
  await setInternet(true)
  await save(store, weight())
  expect(posts(requests)).toEqual(['/api/v1/weight'])
  expect(queue(store)).toEqual([])
  // Joins the error and its details, so a value would be found in either of them.
  const texts = reports.mock.calls.map(([error, details]) => `${error} ${JSON.stringify(details)}`)
  expect(texts).toContain(
    'Error: Error setting encrypted item: unsentReadings {"extra":{"error":"REDACTED"}}',
  )
  expect(texts.filter(text => text.includes('150'))).toEqual([])
  closeApp()
})
