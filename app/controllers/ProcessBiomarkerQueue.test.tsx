/*
 * Runs the queue of readings against a store and a navigation view, with stubbed answers, a
 * network state that the tests set, and mostly fake time. A reading is entered, waits in the queue
 * or is sent, and its answer or the app's own guidance opens a modal, which the tests find through
 * `openModalIds` and the text on the screen. Opening the app anew replaces the store but not what
 * the phone has stored, so tests empty the queue where old readings would get in the way.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import * as crashReporter from '@zelto/platform/crashReporter'
import { openModalIds, registerComponents, setRoot } from '@zelto/platform/navigation'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { network, type NetworkState } from '@zelto/platform/network'
import { wait } from '@zelto/utils/wait'
import { Text, View } from 'react-native'
import { submitBloodPressure, submitGlucose, submitWeight } from '../actions/readings/submitReadings'
import { dismissUniversalAchievementModal, navigateToAddWeightModal } from '../navigation/modals'
import {
  navigateToAddBiomarkerMenuOverlay,
  navigateToInAppWebBrowserOverlay,
  navigateToVideoOverlay,
} from '../navigation/overlays'
import * as names from '../navigation/screenIds'
import { within } from '../registration/within'
import GlucoseGuidanceModal from '../screens/responses/GlucoseGuidanceModal'
import { encryptedFlags, setEncryptedItem } from '../storage/encryptedItems'
import { type Store } from '../store/createStore'
import { logoutRequest } from '../store/creators/auth'
import { dequeueBiometricReading } from '../store/creators/biometrics'
import { selectQueuedBiomarkerReadings } from '../store/slices/biometrics'
import { initialUserState } from '../store/slices/user'
import { answerWith, refusal } from '../testing/answers'
import { settle } from '../testing/settle'
import { TestSession } from '../testing/TestSession'
import { testStore } from '../testing/testStore'
import { ProcessBiomarkerQueue } from './ProcessBiomarkerQueue'

// With the web implementation of the encrypted storage, readings and unread guidance are really
// written, and read back when a test opens the app again.
jest.mock('@zelto/platform/encryptedStorage', () =>
  jest.requireActual('@zelto/platform/encryptedStorage/index.web'),
)

const Messages = ({ messages }: { messages: object }) => <Text>{JSON.stringify(messages)}</Text>

/**
 * Does nothing until the queue subscribes through the mock below, which puts the listener here. A
 * later subscription overwrites it, so `setInternet` reaches the latest subscriber.
 */
let tell = (_state: NetworkState) => {}
/**
 * The two values are separate because a line can be up while the check of the internet fails, as
 * in `setInternet(false, 'wifi')`. A lone `false` means that there is no line at all, and `null`
 * that the check has no result yet.
 */
const setInternet = (isReachable: boolean | null, type = isReachable ? 'wifi' : 'none') =>
  act(async () => tell({ type, isReachable }))

afterEach(() => jest.useRealTimers())

/** Another one in each test: what they still have to read outlasts the app. */
let person = 0

beforeEach(() => {
  person++
  jest.spyOn(network, 'onChange').mockImplementation(listener => {
    tell = listener
    return () => {}
  })
  // The guidance modal is the real one, because the tests read its value and press its button. For
  // most of the stubs it only matters whether they are open.
  registerComponents({
    [names.TODAY_SCREEN_NAME]: within(TestSession, ProcessBiomarkerQueue),
    [names.BIOMETRICS_MESSAGES_MODAL_NAME]: Messages,
    [names.ADD_WEIGHT_NAME]: View,
    [names.ADD_BIOMARKER_MENU_NAME]: () => <Text>Menu</Text>,
    [names.VIDEO_OVERLAY_NAME]: () => <Text>Video</Text>,
    [names.IN_APP_WEB_BROWSER_NAME]: () => <Text>Web page</Text>,
    [names.REFLECTION_MODAL_NAME]: View,
    [names.REFLECTION_RESPONSE_MODAL_NAME]: View,
    [names.UNIVERSAL_ACHIEVEMENT_MODAL_NAME]: View,
    [names.GLUCOSE_GUIDANCE_MODAL_NAME]: within(TestSession, GlucoseGuidanceModal),
  })
})

/**
 * The async form lets promises settle between the timers, so an answer and a timer that it starts
 * can both fall into one call.
 */
const pass = (ms = 10) => act(() => jest.advanceTimersByTimeAsync(ms))

/** Begins anew with an empty store, as after an end of the app, which closes no modal. */
const openApp = async (pause: () => Promise<unknown> = settle) => {
  // The same `userId` as before lets the new store find what this person has stored.
  const store = testStore({ user: { ...initialUserState, userId: person } })
  await act(async () => void setRoot({ root: { component: { name: names.TODAY_SCREEN_NAME } } }))
  await pause()
  return store
}

/** The copies on the phone outlast the store, also from one test to the next. */
const emptyQueue = (store: Store) => {
  // The loop runs over the list as it was selected at the start, so removing readings on the way
  // skips none.
  for (const reading of selectQueuedBiomarkerReadings(store.getState()))
    act(() => void store.dispatch(dequeueBiometricReading(reading)))
}

test('a reading that is entered offline waits for the internet, and then its answer opens', async () => {
  const requests = answerWith({ 'POST /api/v1/weight': { messages: { weight: 'Two pounds less' } } })
  render(<ShellView />)
  const store = await openApp()

  await act(async () => void (await store.dispatch(submitWeight('150', new Date()))))
  expect(selectQueuedBiomarkerReadings(store.getState())).toMatchObject([
    { status: 'WAITING', needsAttention: false },
  ])
  expect(requests).not.toHaveBeenCalled()

  // An open web page doesn't hold the answer back, and the answer doesn't close it. Guidance for a
  // low value does close such pages, as a later test shows.
  await act(async () => void navigateToInAppWebBrowserOverlay({ uri: '' }))
  await setInternet(true)
  expect(await screen.findByText(/Two pounds less/)).toBeTruthy()
  expect(screen.getByText('Web page')).toBeTruthy()
  expect(selectQueuedBiomarkerReadings(store.getState())).toEqual([])
})

test('where only the check of the internet is blocked readings arrive, and an outage stops no later one', async () => {
  jest.useFakeTimers()
  render(<ShellView />)
  const store = await openApp(pass)
  const enter = async (reading: ReturnType<typeof submitWeight>) => {
    await act(async () => void (await store.dispatch(reading)))
    // Two acts of 2000 ms let React run its effects in between, so a timer that such an effect
    // starts gets time to finish, too.
    for (const wait of [2000, 2000]) await pass(wait)
    return selectQueuedBiomarkerReadings(store.getState()).map(
      ({ status, needsAttention }) => status + (needsAttention ? ', needs attention' : ''),
    )
  }
  const glucose = () => submitGlucose('96', 'FASTING', new Date())
  const lost = answerWith({})
  const posts = () => lost.mock.calls.filter(([, init]) => init?.method === 'POST').length
  await setInternet(false, 'wifi')
  expect(await enter(submitWeight('150', new Date()))).toEqual(['WAITING'])
  expect(await enter(glucose())).toEqual(['WAITING', 'WAITING'])
  // Two posts for two readings: the failing check doesn't stop the attempts, and they aren't
  // repeated on and on during these 8000 ms. No alert is raised either.
  expect(posts()).toBe(2)
  expect(store.getState().alerts.errors).toEqual([])

  // Any answer shows that the internet is there. What is refused isn't sent again.
  answerWith({ 'POST /api/v1/weight': {}, 'POST /api/v2/glucose': refusal(422, { message: 'Too old' }) })
  expect(await enter(glucose())).toEqual(['WAITING, needs attention', 'WAITING, needs attention'])
  // The three posts are the weight, which is accepted and leaves the queue, and the two glucose
  // readings, each refused once.
  expect(posts()).toBe(3)
  expect(store.getState().alerts.errors).toEqual(['Too old', 'Too old'])
})

test('a reading that Android tries before it has checked a new connection is sent once, also if the app ends', async () => {
  jest.useFakeTimers()
  const postsOf = (requests: ReturnType<typeof answerWith>, path: string) =>
    requests.mock.calls.filter(([url, init]) => init?.method === 'POST' && String(url).endsWith(path)).length
  render(<ShellView />)
  let store = await openApp(pass)
  emptyQueue(store)
  await setInternet(false)
  await act(async () => void (await store.dispatch(submitWeight('150', new Date()))))
  const refusing = answerWith({ 'POST /api/v1/weight': refusal(422, { message: 'Too old' }) })
  // Now there is a line, but its internet is still unchecked. An attempt may come in this gap,
  // before the check succeeds 500 ms later.
  await setInternet(false, 'cellular')
  await pass(500)
  await setInternet(true, 'cellular')
  // A refusal is final, so 20 more seconds with a good connection bring no second post and no
  // second alert.
  await pass(20_000)
  expect([postsOf(refusing, '/weight'), store.getState().alerts.errors]).toEqual([1, ['Too old']])

  // This answer never comes, so an attempt that is made now is still open when the app ends.
  answerWith({ 'POST /api/v2/glucose': () => new Promise(() => {}) })
  await setInternet(false, 'cellular')
  await act(async () => void (await store.dispatch(submitGlucose('96', 'FASTING', new Date()))))
  await pass(3000)
  store = await openApp(pass)
  const requests = answerWith({ 'POST /api/v2/glucose': {} })
  await setInternet(true, 'cellular')
  await pass(3000)
  expect(postsOf(requests, '/glucose')).toBe(1)
  // The glucose reading has left the queue. The refused weight stays in it and isn't lost with the
  // old store.
  expect(selectQueuedBiomarkerReadings(store.getState())).toMatchObject([{ type: 'weight-measurement' }])
})

test("a reading that is tried on a slow new connection is the patient's to send again, also if the app ends", async () => {
  jest.useFakeTimers()
  render(<ShellView />)
  let store = await openApp(pass)
  emptyQueue(store)
  // Each may have arrived, but its answer is lost.
  const requests = answerWith({ 'POST /api/v1/weight': () => wait(20_000) })
  const posts = () => requests.mock.calls.filter(([, init]) => init?.method === 'POST').length
  const queue = () => selectQueuedBiomarkerReadings(store.getState())
  // Leads to an attempt on a new line that is still unchecked. The answer takes 20 seconds, so the
  // outcome is open when the check succeeds after 3 seconds.
  const enterOnNewConnection = async () => {
    await setInternet(false)
    await setInternet(false, 'cellular')
    await act(async () => void (await store.dispatch(submitWeight('150', new Date()))))
    await pass(3000)
    await setInternet(true, 'cellular')
  }
  await enterOnNewConnection()
  await pass(30_000)
  // One post in about 33 seconds: the reading isn't sent again by itself, since a weight that did
  // arrive might then be recorded twice.
  expect([posts(), store.getState().alerts.errors.length]).toEqual([1, 1])
  expect(queue()).toMatchObject([{ status: 'WAITING', needsAttention: true }])
  act(() => void store.dispatch(dequeueBiometricReading(queue()[0]!)))

  await enterOnNewConnection()
  // The app ends about 3 seconds into the attempt. The new store must learn from the phone that
  // this reading was already tried, or it would send it again. The 2 posts below are one for each
  // round so far.
  store = await openApp(pass)
  await pass(30_000)
  expect(posts()).toBe(2)
  expect(queue()).toMatchObject([{ status: 'WAITING', needsAttention: true }])
  act(() => void store.dispatch(dequeueBiometricReading(queue()[0]!)))

  // This one is interrupted by an outage.
  await enterOnNewConnection()
  // Unlike in the two rounds before, the outage lets the reading go again by itself, and the new
  // answer then takes it off the queue.
  await setInternet(false)
  await setInternet(true)
  answerWith({ 'POST /api/v1/weight': {} })
  await pass(30_000)
  expect(queue()).toEqual([])
})

test('what is lost between Wi-Fi and mobile data goes again, but not what was refused while the line flickered', async () => {
  jest.useFakeTimers()
  render(<ShellView />)
  const store = await openApp(pass)
  emptyQueue(store)
  // Returns a function that counts, not a number, since a second post may come after this has
  // returned. The first attempt gets 1000 ms before the test goes on.
  const enter = async (answer: unknown) => {
    const requests = answerWith({ 'POST /api/v1/weight': answer })
    await act(async () => void (await store.dispatch(submitWeight('150', new Date()))))
    await pass(1000)
    return () => requests.mock.calls.filter(([, init]) => init?.method === 'POST').length
  }
  const queue = () => selectQueuedBiomarkerReadings(store.getState())

  // The failure comes before the system tells of the other connection, or after it.
  for (const [type, lostAfterMs] of [
    ['cellular', 500],
    ['wifi', 1500],
  ] as const) {
    // Starts on the other kind of line, so that the next `setInternet` is a real switch. It comes
    // 1000 ms after the entry: the failure at 500 ms is before it, the one at 1500 ms after it.
    await setInternet(true, type === 'wifi' ? 'cellular' : 'wifi')
    await enter(() => wait(lostAfterMs).then(() => Promise.reject(new TypeError())))
    // The attempt under way keeps its failing promise. This answer is for the next one.
    answerWith({ 'POST /api/v1/weight': {} })
    await setInternet(true, type)
    for (const ms of [1000, 1000]) await pass(ms)
    // The type is part of the comparison so that a failed test names its round.
    expect([type, queue()]).toEqual([type, []])
  }
  // The second failure, after the connection was lost, is no news: the reading was already on its way again.
  expect(store.getState().alerts.errors).toEqual(['Failed to submit reading'])

  // The refusal is due at 2000 ms. The line goes and comes back at 1000 ms, while the answer is
  // pending, and the refusal must still count when it arrives: one post, one alert.
  const posts = await enter(() => wait(2000).then(refusal(422, { message: 'Too old' })))
  await setInternet(false)
  await setInternet(true)
  for (const ms of [3000, 3000]) await pass(ms)
  expect([posts(), store.getState().alerts.errors.filter(text => text === 'Too old')]).toEqual([
    1,
    ['Too old'],
  ])
})

/** The value that the app's own guidance is about. */
const guidedValues = () => screen.queryAllByText(/^\d\d+$/).map(({ children }) => Number(children.join('')))

const content = [{ question: 'Are you shaky?', answer_options: [{ label: 'Yes' }, { label: 'No' }] }]
const question = { type: 'reflection', key: 'reflection_hypoglycemia', content }

test('guidance opens once for a low value that nobody answers, and stays until it was read, before the question about it', async () => {
  jest.useFakeTimers()
  // Praise comes too late by then.
  const answers: Partial<Record<string, unknown>> = {
    47: { feedback: [question], achievement: { icon: 'star' } },
    48: {},
    49: { feedback: [{ ...question, content: null }] },
  }
  answerWith({
    'POST /api/v1/weight': { achievement: { icon: 'star' } },
    'POST /api/v1/blood-pressure': { feedback: [{ ...question, key: 'reflection_high_blood_pressure' }] },
    'POST /api/v2/glucose': async ({ body }: RequestInit) => {
      const found = answers[JSON.parse(String(body)).glucose]
      // All others fail, but only after a while.
      if (!found) await wait(4000)
      return found
    },
  })
  render(<ShellView />)
  let store = await openApp(pass)
  await setInternet(true)
  // `agoMs` sets back the time of the measurement, not that of the entry, because guidance depends
  // on how fresh a value is.
  const enter = async (glucose: string, agoMs = 0) => {
    const date = new Date(Date.now() - agoMs)
    await act(async () => void (await store.dispatch(submitGlucose(glucose, 'FASTING', date))))
  }
  const openAfter = async (ms: number) => {
    await pass(ms)
    return openModalIds()
  }

  // Neither of these opens guidance: 70 isn't low enough, and the 45 was measured one second more
  // than 24 hours ago.
  await enter('70')
  await enter('45', 24 * 60 * 60_000 + 1000)
  expect(await openAfter(3500)).toEqual([])

  // The 52 was measured last, so the guidance is about it, although the 45 from a minute before is
  // lower.
  await enter('54', 60_000)
  await enter('45', 60_000)
  await enter('52')
  await act(async () => void navigateToAddWeightModal())
  expect(openModalIds()).toEqual([names.ADD_WEIGHT_ID])
  // The answers fail after 4000 ms, so at 3500 ms the guidance has opened without waiting for
  // that. The form for the weight stays open underneath.
  expect(await openAfter(3500)).toEqual([names.ADD_WEIGHT_ID, names.GLUCOSE_GUIDANCE_MODAL_ID])
  expect(guidedValues()).toEqual([52])
  await pass(1500)
  // The guidance wasn't read yet.
  store = await openApp(pass)
  expect(openModalIds()).toEqual([names.GLUCOSE_GUIDANCE_MODAL_ID])
  expect(guidedValues()).toEqual([52])
  // Pressing `Next` marks the guidance as read. Until then a new start of the app opens it again,
  // and afterwards it stays away.
  await act(async () => fireEvent.press(screen.getByText('Next')))
  expect(await openAfter(3500)).toEqual([])

  // The readings that failed are still queued and would be sent along with the next ones.
  emptyQueue(store)
  await act(async () => void navigateToAddBiomarkerMenuOverlay())
  await act(async () => void navigateToVideoOverlay({ source: { uri: '' } }))
  await act(async () => void navigateToInAppWebBrowserOverlay({ uri: '' }))
  expect(screen.getAllByText(/Menu|Video|Web page/)).toHaveLength(3)
  // Without a connection, nobody waits for an answer.
  await setInternet(false)
  await enter('48')
  expect(await openAfter(500)).toEqual([names.GLUCOSE_GUIDANCE_MODAL_ID])
  expect(screen.queryByText(/Menu|Video|Web page/)).toBeNull()
  // The session ends, and the person is back at once.
  act(() => void store.dispatch(logoutRequest()))
  store = await openApp(pass)
  expect(openModalIds()).toEqual([names.GLUCOSE_GUIDANCE_MODAL_ID])
  await setInternet(true)
  // The programme answers the 48 with an empty object. That takes the reading off the queue but
  // says nothing about the low value, so the guidance stays until it is read.
  expect(await openAfter(3500)).toEqual([names.GLUCOSE_GUIDANCE_MODAL_ID])
  expect(selectQueuedBiomarkerReadings(store.getState())).toEqual([])
  // Praise for another reading waits until the guidance is read.
  await act(async () => void (await store.dispatch(submitWeight('150', new Date()))))
  expect(await openAfter(1000)).toEqual([names.GLUCOSE_GUIDANCE_MODAL_ID])
  await act(async () => fireEvent.press(screen.getByText('Next')))
  expect(await openAfter(1000)).toEqual([names.UNIVERSAL_ACHIEVEMENT_MODAL_ID])
  await act(dismissUniversalAchievementModal)
  await setInternet(false)
  await enter('47')
  await pass(3500)
  // The answer to the 47 has both a question and praise. It arrives behind the unread guidance;
  // after `Next` the question opens, and the praise is left out.
  await setInternet(true)
  expect(await openAfter(1000)).toEqual([names.GLUCOSE_GUIDANCE_MODAL_ID])
  await act(async () => fireEvent.press(screen.getByText('Next')))
  expect(await openAfter(1000)).toEqual([names.REFLECTION_MODAL_ID])

  // What the programme says to it weeks later is about another day. The question about the blood pressure opens all the same.
  await setInternet(false)
  await enter('47')
  await act(async () => void (await store.dispatch(submitBloodPressure('190', '125', new Date()))))
  expect(await openAfter(3500)).toEqual([names.GLUCOSE_GUIDANCE_MODAL_ID])
  // This moves the clock without running timers, so the readings are three weeks old when the
  // connection returns. The unread guidance has gone by then as well.
  jest.setSystemTime(Date.now() + 21 * 24 * 60 * 60_000)
  await setInternet(true)
  expect(await openAfter(1000)).toEqual([names.REFLECTION_MODAL_ID])
  expect(selectQueuedBiomarkerReadings(store.getState())).toEqual([])

  // One that can't be asked is no reason to be silent.
  await enter('49')
  // The question that was open gives way to the guidance, and is there again once that is read.
  expect(await openAfter(1000)).toEqual([names.GLUCOSE_GUIDANCE_MODAL_ID])
  expect(guidedValues()).toEqual([49])
  await act(async () => fireEvent.press(screen.getByText('Next')))
  expect(await openAfter(1000)).toEqual([names.REFLECTION_MODAL_ID])
})

test('guidance that an earlier version of the app has stored without its value opens, too', async () => {
  jest.useFakeTimers()
  const response = { location: names.GLUCOSE_GUIDANCE_MODAL_ID, passProps: { danger: 'low' } }
  const sync = { records: [], guidance: [] }
  const unread = { values: [], responses: [{ response, since: Date.now() }], sync }
  // This is stored before the app renders, because unread guidance is looked up at the start. The
  // record says which modal to open and that the danger is a low value, but `values` is empty.
  await setEncryptedItem(encryptedFlags.unreadGuidance, unread, person)
  const reportView = jest.spyOn(crashReporter, 'addBreadcrumb')
  render(<ShellView />)
  const store = await openApp(pass)
  emptyQueue(store)
  // The advice opens once, with no number to show. The 46 that follows takes its place instead of
  // stacking a second modal on it.
  expect([screen.queryAllByText(/4 glucose tabs/).length, guidedValues()]).toEqual([1, []])
  await setInternet(false)
  await act(async () => void (await store.dispatch(submitGlucose('46', 'FASTING', new Date()))))
  await pass(3500)
  expect([openModalIds(), guidedValues()]).toEqual([[names.GLUCOSE_GUIDANCE_MODAL_ID], [46]])
  // That would tell who has a dangerous value.
  expect(reportView).not.toHaveBeenCalled()
})

test('whoever corrects 450 to 45 reads about low glucose, whatever the programme says to the 450', async () => {
  jest.useFakeTimers()
  const treat450 = { messages: { now: 'Continue taking any medications' } }
  answerWith({
    'POST /api/v2/glucose': async ({ body }: RequestInit) => {
      const { glucose } = JSON.parse(String(body))
      // The 450 is answered after 5000 ms, but the 46 gets its question and the 45 its empty
      // object at once. So a correction can overtake the value that it corrects.
      if (glucose === '450') await wait(5000)
      return { 450: treat450, 46: { feedback: [question] } }[glucose as string] ?? {}
    },
  })
  render(<ShellView />)
  let store = await openApp(pass)
  emptyQueue(store)
  const enter = (glucose: string) =>
    act(async () => void (await store.dispatch(submitGlucose(glucose, 'FASTING', new Date()))))
  const closeGuidance = () => act(async () => fireEvent.press(screen.getByText('Next')))
  const isAboutHigh = () => !!screen.queryByText(/above 400/)

  // The 45 is answered before the 450.
  await setInternet(true)
  await enter('450')
  await pass(3500)
  expect([openModalIds(), isAboutHigh()]).toEqual([[names.GLUCOSE_GUIDANCE_MODAL_ID], true])
  await closeGuidance()
  await enter('45')
  // An answer that says nothing isn't enough for such a value.
  for (const ms of [1000, 6000]) {
    // The first round ends about 4500 ms after the 450 was entered, before its answer. The second
    // ends at about 10,500 ms, long after it. In both, the page about the 45 has to be the one
    // that shows.
    await pass(ms)
    expect([openModalIds(), guidedValues()]).toEqual([[names.GLUCOSE_GUIDANCE_MODAL_ID], [45]])
  }
  expect(selectQueuedBiomarkerReadings(store.getState())).toEqual([])
  await closeGuidance()

  // The page for the 450 is still open.
  await setInternet(false)
  await enter('450')
  await pass(3500)
  await act(async () => void navigateToVideoOverlay({ source: { uri: '' } }))
  await enter('45')
  // The page about the 450 is replaced, not covered: one modal is left, and the video that was
  // opened over it is closed.
  await pass(3500)
  expect([openModalIds(), isAboutHigh()]).toEqual([[names.GLUCOSE_GUIDANCE_MODAL_ID], false])
  expect(guidedValues()).toEqual([45])
  expect(screen.queryByText('Video')).toBeNull()
  await closeGuidance()
  // Once the page for the 45 is read, the 450 is settled, too, and a new start brings back
  // neither.
  store = await openApp(pass)
  await pass(3500)
  expect(openModalIds()).toEqual([])

  // The page for the 450 hasn't opened yet, since an iPhone is still testing its connection.
  await setInternet(null, 'wifi')
  await enter('450')
  await pass(2000)
  await enter('45')
  await pass(2000)
  // Nothing is open 4000 ms after the 450, but that is just 2000 ms after the 45 that replaces it.
  expect(openModalIds()).toEqual([])
  await pass(2000)
  store = await openApp(pass)
  expect([openModalIds(), isAboutHigh()]).toEqual([[names.GLUCOSE_GUIDANCE_MODAL_ID], false])
  await closeGuidance()
  await setInternet(true)
  // Two rounds of 6000 ms outlast the 5000 ms that the 450 takes. Its answer must not open any
  // more, and both readings have to leave the queue.
  for (const ms of [6000, 6000]) await pass(ms)
  expect([openModalIds(), selectQueuedBiomarkerReadings(store.getState())]).toEqual([[], []])

  // A value that isn't low changes nothing.
  await setInternet(false)
  await enter('450')
  await pass(3500)
  await enter('390')
  await setInternet(true)
  // The 12 seconds leave room for the late answer to the 450, which opens as a message here
  // because no low value has replaced it.
  for (const ms of [6000, 6000]) await pass(ms)
  expect(openModalIds()).toEqual([names.BIOMETRICS_MESSAGES_MODAL_ID])

  // What was said about the 450 gives way to the guidance for a low value, which doesn't wait here.
  await setInternet(false)
  await enter('46')
  // The message about the 450 is closed as well, so that the guidance is the one open modal.
  await pass(500)
  expect([openModalIds(), isAboutHigh()]).toEqual([[names.GLUCOSE_GUIDANCE_MODAL_ID], false])

  // A 450 right after it may be sugar on the fingers. So the question about the low value comes first all the same.
  await enter('450')
  await pass(3500)
  await setInternet(true)
  // By now the 46 has been answered with its question, while the 450 still needs more than 3000
  // ms. The question waits behind the guidance and opens right after `Next`, with no further wait.
  await pass(1500)
  expect([openModalIds(), isAboutHigh()]).toEqual([[names.GLUCOSE_GUIDANCE_MODAL_ID], false])
  await closeGuidance()
  expect(openModalIds()).toEqual([names.REFLECTION_MODAL_ID])
})

const treatment = { type: 'static_response', key: 'low', content: 'Have 4 glucose tabs' }

// Once the guidance is read, a `static_response` would repeat what to do about the same value, so
// nothing opens for it. A question asks for something that the guidance doesn't settle, so it does
// open.
test.each([
  ['says what to do', treatment, []],
  ['asks for symptoms', question, [names.REFLECTION_MODAL_ID]],
])(
  'once somebody has read about a low value without a line, the programme %s: %j',
  async (_name, feedback, opened) => {
    jest.useFakeTimers()
    answerWith({ 'POST /api/v2/glucose': { feedback: [feedback] } })
    render(<ShellView />)
    const store = await openApp(pass)
    emptyQueue(store)
    await setInternet(false)
    // The order matters: a reading that is entered without a line gets the app's own guidance, and
    // the person has read it before the programme can answer.
    await act(async () => void (await store.dispatch(submitGlucose('45', 'FASTING', new Date()))))
    await pass(3500)
    await act(async () => fireEvent.press(screen.getByText('Next')))
    await setInternet(true)
    for (const ms of [1000, 1000]) await pass(ms)
    expect(openModalIds()).toEqual(opened)
  },
)
