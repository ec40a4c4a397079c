/*
 * Opens the modals that follow a reading in a navigation shell, with a test store and prepared
 * replies of the back end, and compares the texts on the screen. `open` logs in a new person,
 * registers the screens and shows what the feedback leads to. A test then sets the replies with
 * `answerWith`, presses buttons by their name and reads `texts()`. `lastPerson` links a test to
 * the stored guidance of the person whom `open` has just logged in. The last two tests render a
 * single modal without the shell.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { setReportSink } from '@zelto/platform/crashReporter'
import { openModalIds, registerComponents, setRoot } from '@zelto/platform/navigation'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { goBack } from '@zelto/platform/navigation/goBack'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { network } from '@zelto/platform/network'
import { wait } from '@zelto/utils/wait'
import { type BiomarkerFeedbackItem } from '@zelto/wire/readings'
import { AccessibilityInfo, View } from 'react-native'
import { choosePageAfterReading } from '../../actions/readings/choosePageAfterReading'
import { chooseResponse } from '../../actions/readings/chooseResponse'
import { guidanceToRead } from '../../actions/readings/guidanceToRead'
import { openResponse } from '../../actions/readings/openResponse'
import { noteValues, showGuidance } from '../../actions/readings/showGuidance'
import { endSession } from '../../actions/session/logout'
import { navigateToBiomarkerResponseModal, ownGuidanceAbout } from '../../navigation/biomarkerModals'
import {
  REFLECTION_MODAL_NAME,
  REFLECTION_RESPONSE_MODAL_NAME,
  TODAY_SCREEN_NAME,
} from '../../navigation/screenIds'
import { knownValueOf } from '../../readings/KnownValue'
import { type QueuedReading } from '../../readings/QueuedReading'
import { within } from '../../registration/within'
import { changeUnread, getUnread } from '../../storage/unreadGuidance'
import { type Store } from '../../store/createStore'
import { authSuccess } from '../../store/creators/auth'
import { initialUserState } from '../../store/slices/user'
import { answerWith, refusal } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import { TestSession } from '../../testing/TestSession'
import { testStore } from '../../testing/testStore'
import BiometricsMessagesModal from './BiometricsMessagesModal'
import GlucoseGuidanceModal from './GlucoseGuidanceModal'
import ReflectionModal from './ReflectionModal'
import ReflectionResponseModal from './ReflectionResponseModal'

// Jest moves this call above the imports, so the modules imported above it already get the web
// implementation of the storage.
jest.mock('@zelto/platform/encryptedStorage', () =>
  jest.requireActual('@zelto/platform/encryptedStorage/index.web'),
)

/** Also begins the app anew. */
const openToday = () => act(async () => void setRoot({ root: { component: { name: TODAY_SCREEN_NAME } } }))

/**
 * Rises over the whole run and is never reset, so guidance stored for the person of one test can't
 * turn up in the next. After `open` it is the id of the person in the current store.
 */
let lastPerson = 0

/** Opens what follows a reading with this feedback, for another person each time. */
const open = async (feedback: BiomarkerFeedbackItem[], reading?: QueuedReading) => {
  const store = testStore({ user: { ...initialUserState, userId: ++lastPerson } })
  registerComponents({
    [TODAY_SCREEN_NAME]: View,
    [REFLECTION_MODAL_NAME]: within(TestSession, ReflectionModal),
    [REFLECTION_RESPONSE_MODAL_NAME]: within(TestSession, ReflectionResponseModal),
  })
  render(<ShellView />)
  await openToday()
  // With a reading, the page is chosen through the store and knows the value, which then stands
  // above the content. Without one, only the feedback decides, and the page shows no value.
  const page = reading
    ? store.dispatch(choosePageAfterReading({ feedback }, reading, { isTooLateForBadge: false }))
    : chooseResponse({ feedback })
  // `openResponse` is started but not awaited. The act ends once `showGuidance` has settled, so a
  // test that continues after `open` finds the page on the screen.
  await act(async () => {
    void store.dispatch(openResponse(page!, reading))
    // Not after the animation of the form.
    await showGuidance()
  })
  return store
}

// Restores the clock here and not at the end of each test, because a test that fails halfway would
// otherwise leave its fake timers to the next one.
afterEach(() => void jest.useRealTimers())

/**
 * The accessible name of a button ends in "button", so `press('Yes')` looks for "Yes button". It
 * throws if there is no such button or more than one. The async act also lets a reply that is
 * ready at once take effect.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name: `${name} button` })))
/**
 * Goes down to the strings, so a text with other texts nested in it gives one joined string.
 */
const textOf = (node: ReturnType<typeof screen.getByText> | string): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('')
/**
 * The pattern needs at least one character, so empty texts are left out. The Today screen is a
 * bare `View` here, so an empty list means that no modal shows any text.
 */
const texts = () => screen.queryAllByText(/./).map(textOf)

/** The programme replies to an answer only once the returned function is called. */
const replyLater = () => {
  // Does nothing until the request is made, because only then does the handler put the real
  // function here. So a test has to press an answer before it calls the reply.
  let reply = () => {}
  answerWith({
    'POST /api/v1/reflection': () =>
      new Promise(resolve => {
        reply = () => resolve({ feedback: [guidance] })
      }),
  })
  // Looks up `reply` when it is called. Returning `reply` itself would hand out the empty function
  // from above.
  return () => reply()
}

const QUESTION = 'Did you have any symptoms, like shakiness?'

/**
 * The key decides what happens without a reply: with this one the app's own guidance opens, with
 * the blood pressure keys the question stays and gets "Done". Tests for those spread this item and
 * replace the key.
 */
const lowGlucose: BiomarkerFeedbackItem = {
  type: 'reflection',
  key: 'reflection_hypoglycemia',
  content: [{ question: QUESTION, answer_options: [{ label: 'Yes' }, { label: 'No' }] }],
  biomarker: 'glucose',
  biomarker_context: { glucose: '62' },
}

const response = (key: string, content: string, title?: string): BiomarkerFeedbackItem => ({
  type: 'static_response',
  key,
  content,
  title,
})

/**
 * The "1)" and "2)" turn the text into a list, so "Drink juice." is a text of its own, which tests
 * can look for by itself.
 */
const guidance = response(
  'static_response_hypoglycemia_reflection_dmoc_symptoms',
  'Do this now: 1) Drink juice. 2) Measure again in 15 minutes.',
)

/**
 * Checks that the app's own guidance is in front before leaving it. This fits only tests that open
 * without a reading, because with one the heading of the value would be the first text.
 */
const leaveOwnGuidance = async () => {
  expect(texts()[0]).toBe('If this reflects your most recent glucose reading...')
  await act(async () => fireEvent.press(screen.getByText('Next')))
}

test('the question about a low value stays until the programme has said what to do', async () => {
  await open([lowGlucose])
  // The question has answers to choose, so the modal blocks going back, and all three texts are
  // still there afterwards.
  act(() => void goBack())
  expect(texts()).toEqual([QUESTION, 'Yes', 'No'])
  // The reply has two parts under the English key and none under the Spanish one. The page has to
  // show the English reply, and of it only the part that belongs to the patient's answer.
  const answer = { feedback: [guidance, response('static_response_glucose_under_50', 'Not shown')] }
  const requests = answerWith({ 'POST /api/v1/reflection': { en_us: answer, es_us: { feedback: [] } } })
  await press('Yes')
  expect(JSON.parse(String(requests.mock.lastCall![1]!.body))).toEqual({
    title: ' ',
    theme: 'reflection_hypoglycemia',
    biomarker: 'glucose',
    biomarker_context: { glucose: '62' },
    answers: { [QUESTION]: 'yes' },
  })
  expect(texts()).toEqual(['Do this now:', '1', 'Drink juice.', '2', 'Measure again in 15 minutes.', 'Done'])
  await press('Done')
  expect(texts()).toEqual([])
})

// Each row has a reply and the number of error alerts that it may leave. The late reply is a
// function, so its 4 seconds begin when the request is made, which is under the fake clock.
test.each<[string, reply: unknown, errors: number]>([
  ['comes too late', () => wait(4000).then(() => ({ feedback: [guidance] })), 0],
  ['says nothing', {}, 0],
  ['has no text', { feedback: [{ key: 'static_response_new' }] }, 0],
  // The answer is sent again.
  ['gets lost', undefined, 0],
  ['refuses the answer', refusal(422, {}), 1],
])(
  'if the programme’s reply about a low value %s, only the app says what to do',
  async (_, reply, errors) => {
    const store = await open([lowGlucose])
    // `nextTick` and `queueMicrotask` stay real, so awaited code goes on without the clock being
    // moved.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] })
    answerWith({ 'POST /api/v1/reflection': reply })
    await press('Yes')
    // Five seconds also cover the reply that comes after four. So the empty list at the end shows
    // that it opened nothing, neither over the guidance nor after it.
    await act(async () => jest.advanceTimersByTimeAsync(5000))
    await leaveOwnGuidance()
    expect([texts(), store.getState().alerts.errors.length]).toEqual([[], errors])
  },
)

// The rows lie on both sides of the limit. Guidance read 14 minutes ago still counts, so the reply
// doesn't open. After 16 minutes it no longer counts, and the reply is shown.
test.each([
  [14, [] as string[]],
  [16, ['Drink juice.']],
])(
  '%d minutes after somebody has read what to do about a low value, their answer brings %j',
  async (minutes, opened) => {
    const reading = glucoseReading('62')
    await open([lowGlucose], reading)
    // Marks the value of this very reading as one whose guidance has been read. For 14 minutes,
    // `readAt` is 840,000 ms before now.
    const value = {
      ...knownValueOf(reading)!,
      guidance: 'read',
      readAt: Date.now() - minutes * 60_000,
    } as const
    changeUnread(lastPerson, unread => ({ ...unread, values: [value] }))
    const requests = answerWith({ 'POST /api/v1/reflection': { feedback: [guidance] } })
    await press('Yes')
    // The answer is sent in both rows. What differs is whether the reply opens, while the question
    // closes either way.
    expect(requests).toHaveBeenCalledTimes(1)
    expect(texts().filter(text => text === 'Drink juice.')).toEqual(opened)
    expect(texts()).not.toContain(QUESTION)
  },
)

/**
 * A glucose reading taken now that is still being sent. Tests about ketones or blood pressure
 * replace type and payload as a whole, so they pass an empty glucose, which never gets into their
 * reading.
 */
const glucoseReading = (glucose: string): QueuedReading => ({
  id: String(Date.now()),
  type: 'glucose-measurement',
  endpoint: '/api/v2/glucose',
  payload: { glucose, date: new Date().toISOString() },
  status: 'SENDING',
  needsAttention: false,
})

test('what nobody has gone through opens again after the end of the app, always with the value that it is about', async () => {
  await open([lowGlucose], glucoseReading('62'))
  // `openToday` sets a new root, which drops the open modals. `showGuidance` then opens what is
  // still stored as unread.
  const restart = async () => {
    await openToday()
    await act(showGuidance)
  }
  // The first five texts belong to the value: name, unit, number, level and time. The sixth is
  // where the content begins. The time is matched by its beginning, because the rest depends on
  // when the test runs.
  const seeValueAbove = (text: string) => {
    const time = expect.stringMatching(/^Today/)
    expect(texts().slice(0, 6)).toEqual(['Blood Glucose', 'mg/dl', '62', 'Low', time, text])
  }
  await restart()
  seeValueAbove(QUESTION)
  answerWith({})
  await press('Yes')
  seeValueAbove('If this reflects your most recent glucose reading...')
  // The app's own guidance was open but not finished. After the restart the question is back,
  // which is why "Yes" can be pressed again.
  await restart()
  answerWith({ 'POST /api/v1/reflection': { feedback: [guidance] } })
  await press('Yes')
  await restart()
  seeValueAbove('Do this now:')
  expect(texts()).toContain('Drink juice.')
  // "Done" marks the end of the whole chain, so the next restart has nothing left to open.
  await press('Done')
  await restart()
  expect(texts()).toEqual([])
})

// All rows use the question about low glucose. So the level has to come from the number: 75 gets
// none, and 201 gets "High" in spite of the theme.
test.each([
  ['75', ['75']],
  ['201', ['201', 'High']],
  ['310', ['310', 'High']],
])('a question about %s calls it low or high only if it is', async (glucose, expected) => {
  await open([lowGlucose], glucoseReading(glucose))
  expect(texts().filter(text => ['Low', 'High', glucose].includes(text))).toEqual(expected)
})

test('after more than a day away guidance and questions close', async () => {
  await open([lowGlucose])
  const comeBackAfter = async (hours: number) => {
    // `Date.now()` in the argument still returns the real time, because the spy calls through
    // until it has a return value. The spy is removed each time, so the second call means 25 hours
    // from now and not 23 + 25.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + hours * 60 * 60_000)
    await act(showGuidance)
    clock.mockRestore()
    return texts().length
  }
  // The three texts after 23 hours are the question and its two answers.
  expect([await comeBackAfter(23), await comeBackAfter(25)]).toEqual([3, 0])
})

test('for a second no late press for what was there before answers a question or closes guidance', async () => {
  // Comes before `open`, because the second begins when the page appears and has to run on the
  // fake clock.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] })
  answerWith({})
  // A shield that has ended renders no children, so one with children is still catching presses.
  // The waits add up: the first check is at 900 ms and the second at 1000 ms.
  const isShieldedAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms))
    return screen.UNSAFE_getAllByType(DoublePressShield).some(({ children }) => children.length)
  }
  const content = [{ question: QUESTION, answer_options: [{ label: 'Maybe' }] }]
  // The order matters, since each step starts from the page that the one before has left. "Yes"
  // gets no reply and so adds a third button. "Maybe" belongs to a second question on top of the
  // first, and "Next" closes the guidance and uncovers the first question.
  for (const change of [
    () => open([{ ...lowGlucose, key: 'reflection_high_blood_pressure' }]),
    // Brings "Done".
    () => press('Yes'),
    () =>
      act(async () =>
        navigateToBiomarkerResponseModal(chooseResponse({ feedback: [{ ...lowGlucose, content }] })!),
      ),
    // Opens the app's own guidance.
    () => press('Maybe'),
    // The first question is there again.
    () => act(async () => fireEvent.press(screen.getByText('Next'))),
  ]) {
    await change()
    expect([isShieldedAfter(900), isShieldedAfter(100)]).toEqual([true, false])
  }
})

// With a touch every 900 ms, 5400 is six steps: the buttons are still covered after 4500 ms and
// free at the next check past five seconds. 1800 is two steps, so a touch that turned into
// scrolling prolongs nothing beyond its own second.
test.each([
  ['presses again and again answers nothing for five seconds', 'responderRelease', 5400],
  ['scrolls may press after one', 'responderTerminate', 1800],
] as const)('whoever %s, also below guidance', async (_, touchEnd, expectedMs) => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] })
  answerWith({})
  // Picks the shields that presses can prolong, which are those whose `ms` is below `maxMs`. Gives
  // undefined once such a shield has ended and renders nothing.
  const findShield = () =>
    screen
      .UNSAFE_getAllByType(DoublePressShield)
      .filter(({ props }) => props.ms < props.maxMs)
      .flatMap(({ children }) => children)[0] as ReturnType<typeof screen.getByText> | undefined
  /** Somebody touches the page each 0.9 seconds. Returns how long the buttons were covered. */
  const touchUntilUsable = () => {
    let ms = 0
    // The shield is looked up anew after each step, because the page has rendered since. The bound
    // of 9000 ends the loop with a wrong result if a shield never goes away.
    for (let shield = findShield(); shield && ms < 9000; shield = findShield()) {
      fireEvent(shield, touchEnd)
      act(() => jest.advanceTimersByTime(900))
      ms += 900
    }
    return ms
  }
  await open([lowGlucose])
  expect(touchUntilUsable()).toBe(expectedMs)
  // Opens the app's own guidance.
  await press('Yes')
  expect(touchUntilUsable()).toBe(expectedMs)
})

test('for a second the back button, meant for the page before, leaves guidance open', async () => {
  await open([guidance])
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] })
  // Puts a second response on top of the first, so a back press that gets through lowers the count
  // from 2 to 1. At 900 ms it is ignored, and at 1000 ms it closes the upper page.
  await act(async () => navigateToBiomarkerResponseModal(chooseResponse({ feedback: [guidance] })!))
  const isOpenAfter = async (ms: number) => {
    act(() => jest.advanceTimersByTime(ms))
    await act(async () => void goBack())
    return openModalIds().length
  }
  expect([await isOpenAfter(900), await isOpenAfter(100)]).toEqual([2, 1])
})

test('an answer that is slow closes its own question, not that about the next reading', async () => {
  await open([lowGlucose])
  const reply = replyLater()
  // The second press comes while the first answer is still waiting for its reply, so it must not
  // send another request.
  for (const answer of ['Yes', 'No']) await press(answer)
  expect(fetch).toHaveBeenCalledTimes(1)
  const content = [{ question: 'Do you have a headache?', answer_options: [{ label: 'No' }] }]
  const highPressure = { ...lowGlucose, key: 'reflection_high_blood_pressure', content }
  // This question opens above the first one, whose answer is still under way. The reply then has
  // to close the lower question and leave this one, which shows again after "Done".
  await act(async () => navigateToBiomarkerResponseModal(chooseResponse({ feedback: [highPressure] })!))
  await act(async () => reply())
  expect(texts()).toContain('Drink juice.')
  await press('Done')
  expect(texts()).toEqual(['Do you have a headache?', 'No'])
})

test('a reply about a low value ends like any guidance about it', async () => {
  await open([lowGlucose], glucoseReading('62'))
  answerWith({ 'POST /api/v1/reflection': { feedback: [guidance] } })
  await press('Yes')
  expect(texts()).toContain('Drink juice.')
  // Ten minutes after the low value, so 110 is the newer one. It ends the reply that is open, just
  // as it would end the app's own guidance.
  const measuredAt = Date.now() + 10 * 60_000
  const later = {
    kind: 'glucose',
    value: 110,
    occurred_on: measuredAt,
    measuredAt,
    notedAt: measuredAt,
  } as const
  await act(async () => noteValues(lastPerson, [later]))
  expect(texts()).toEqual([])
})

test('what follows high ketones shows them, and ends nothing that is to be said about glucose', async () => {
  const payload = { ketones: '3.2', date: new Date().toISOString() }
  const question = { ...lowGlucose, key: 'reflection_high_blood_pressure' }
  await open([question], { ...glucoseReading(''), type: 'ketone-measurement', payload })
  const time = expect.stringMatching(/^Today/)
  expect(texts()).toEqual(['Ketones', 'mmol/L', '3.2', 'High', time, QUESTION, 'Yes', 'No'])
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] })
  const reply = replyLater()
  await press('Yes')
  // Within these three seconds no reply comes, so the question offers "Done" while the answer is
  // still pending.
  await act(async () => jest.advanceTimersByTime(3000))
  await press('Done')
  const measuredAt = Date.now() - 60_000
  const high = {
    kind: 'glucose',
    value: 450,
    occurred_on: measuredAt,
    measuredAt,
    notedAt: measuredAt,
  } as const
  // A high glucose is noted between the answer about ketones and its reply. The reply that comes
  // next must not remove it.
  await act(async () => noteValues(lastPerson, [{ ...high, answer: 'failed' }]))
  await act(async () => reply())
  const toRead = guidanceToRead(getUnread(lastPerson), { now: Date.now() })
  // An entry has its value either directly or, if it is a reply, in `about`. Both have to be left,
  // the reply about 3.2 before the guidance about 450.
  expect(toRead.map(({ value, response: reply }) => (value ?? reply?.about)?.value)).toEqual([3.2, 450])
})

test('a question about a blood pressure and its reply show it with its time, and never take it for glucose', async () => {
  const payload = {
    blood_pressure_top: '85',
    blood_pressure_bottom: '55',
    date: new Date(2025, 11, 28, 7, 5).toISOString(),
  }
  const question = { ...lowGlucose, key: 'reflection_low_blood_pressure' }
  await open([question], { ...glucoseReading(''), type: 'blood-pressure-measurement', payload })
  const reading = ['Blood Pressure', 'mm Hg', '85/55', '12/28  -  7:05AM']
  expect(texts()).toEqual([...reading, QUESTION, 'Yes', 'No'])
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] })
  const reply = replyLater()
  await press('Yes')
  await act(async () => jest.advanceTimersByTime(3000))
  await press('Done')
  await act(async () => reply())
  expect(texts().slice(0, 5)).toEqual([...reading, 'Do this now:'])
  // Matching against an array also checks its length, so the reply is the only entry and no
  // guidance about glucose has been added.
  expect(guidanceToRead(getUnread(lastPerson), { now: Date.now() })).toMatchObject([{ rank: 'reply' }])
})

test('whoever has symptoms with their blood pressure is told the emergency number if the answer gets lost', async () => {
  await open([{ ...lowGlucose, key: 'reflection_high_blood_pressure' }])
  // Set up after `open` and cleared, so it records only what is said after the answer. The number
  // is announced by itself, without the question being read again, and is queued behind speech
  // that is still going on.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear()
  answerWith({})
  await press('Yes')
  const number = 'For urgent medical issues, call 911'
  expect(texts()).toEqual([QUESTION, number, 'Yes', 'No', 'Done'])
  expect(announce.mock.calls).toEqual([[number, { queue: true }]])
})

const HIGH_PRESSURE = 'reflection_high_blood_pressure'
const REPLY = 'Drink juice.'

/**
 * Both dispatches happen in one act, so the new person is logged in while the answer of the
 * previous one is still waiting to be sent again.
 */
const letOthersLogIn = ({ dispatch }: Store) =>
  act(async () => {
    void dispatch(endSession())
    dispatch(authSuccess('token of somebody else'))
  })

// `sent` lists the answers in the order of the requests, and `opened` what the reply finally
// shows. In the first row, "yes" fails twice within 20 seconds and arrives the third time. In the
// third row, "no" replaces the earlier answer, which is never sent again.
test.each<[string, theme: string, next: (store: Store) => unknown, sent: string[], opened: string[]]>([
  ['until it arrives', HIGH_PRESSURE, () => press('Done'), ['yes', 'yes', 'yes'], [REPLY]],
  [
    'but nobody is told twice to take sugar',
    'reflection_hypoglycemia',
    leaveOwnGuidance,
    ['yes', 'yes', 'yes'],
    [],
  ],
  [
    'unless the patient has answered anew',
    HIGH_PRESSURE,
    () => press('No'),
    ['yes', 'no', 'no', 'no'],
    [REPLY],
  ],
  ['unless somebody else has logged in', HIGH_PRESSURE, letOthersLogIn, ['yes'], []],
])('an answer that got lost is sent again, %s', async (_, theme, next, sent, opened) => {
  const store = await open([{ ...lowGlucose, key: theme }])
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] })
  const answers: unknown[] = []
  // Read anew for each request, so the back end fails until the test assigns another function
  // further down.
  let respond: () => unknown = refusal(503, {})
  answerWith({
    'POST /api/v1/reflection': ({ body }: RequestInit) => {
      answers.push(...Object.values(JSON.parse(String(body)).answers))
      return respond()
    },
  })
  await press('Yes')
  await next(store)
  // Taken after the first failure. The comparison below shows that the repeated failures add no
  // further alerts.
  const { errors } = store.getState().alerts
  await act(async () => jest.advanceTimersByTimeAsync(20_000))
  expect(store.getState().alerts.errors).toEqual(errors)

  respond = () => ({ feedback: [guidance] })
  await act(async () => jest.advanceTimersByTimeAsync(60_000))
  expect(answers).toEqual(sent)
  expect(texts().filter(text => text === REPLY)).toEqual(opened)
})

// Offline, ten minutes hold 600 / 15 = 40 repeats, which makes 41 with the first request. With a
// network, the growing pauses leave room for only seven repeats.
test.each([
  ['ever more rarely to a back end that fails', 'wifi', 8],
  ['every 15 seconds as long as the phone is offline', 'none', 41],
])('an answer that got lost is sent again %s', async (_, type, count) => {
  await open([{ ...lowGlucose, key: HIGH_PRESSURE }])
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] })
  jest.spyOn(network, 'getState').mockResolvedValue({ type, isReachable: null })
  const requests = answerWith({ 'POST /api/v1/reflection': refusal(503, {}) })
  await press('Yes')
  // The additional second makes sure that the repeat due at exactly ten minutes is counted.
  await act(async () => jest.advanceTimersByTimeAsync(10 * 60_000 + 1000))
  expect(requests).toHaveBeenCalledTimes(count)
})

// For low glucose, such replies open the app's own guidance. For blood pressure, the question just
// closes, without an alert.
test.each<[string, reply: object]>([
  ['an empty list', { feedback: [] }],
  ['nothing', {}],
  ['no text', { feedback: [{ key: 'static_response_new' }] }],
])('with %s in reply to an answer about blood pressure the question closes', async (_name, reply) => {
  const store = await open([{ ...lowGlucose, key: 'reflection_low_blood_pressure' }])
  answerWith({ 'POST /api/v1/reflection': reply })
  await press('Yes')
  // The answer has arrived, so it isn't sent again.
  expect(texts()).toEqual([])
  expect(store.getState().alerts.errors).toEqual([])
})

// A theme that the app doesn't know hides its answers, so the question gets "Done" instead, as it
// does with no answers at all. The two parts about ketones share one heading, and their view
// leaves "1) Rest" as plain text.
test.each<[BiomarkerFeedbackItem[], texts: string[]]>([
  [[{ ...lowGlucose, key: 'reflection_new' }], [QUESTION, 'Done']],
  [[{ ...lowGlucose, content: [{ question: QUESTION, answer_options: [] }] }], [QUESTION, 'Done']],
  [
    [
      response('static_response_glucose_under_50', '1) Eat'),
      response('static_response_blood_pressure_new', 'Sit down'),
    ],
    ['1', 'Eat', 'Sit down', 'Done'],
  ],
  [
    [
      response('static_response_low_ketone_illness_reflection_symptoms', '1) Rest', 'Illness'),
      response('static_response_low_ketone_too_many_carbs_reflection_symptoms', 'Eat less', 'Carbs'),
    ],
    ['Understand Your Ketones', 'Illness', '1) Rest', 'Carbs', 'Eat less', 'Done'],
  ],
])('what follows a reading always has a way out: %#', async (feedback, expected) => {
  await open(feedback)
  expect(texts()).toEqual(expected)
  await press('Done')
  expect(texts()).toEqual([])
})

test('the text of a response shows also if its key is new to the app, which is reported', async () => {
  const reports = jest.fn()
  setReportSink(reports)
  // A new sink also gets the earlier reports.
  reports.mockClear()
  // `constructor` exists on every plain object through its prototype, so a careless lookup would
  // take this key for a known one. The key of `guidance` is known and must not be reported.
  await open([response('constructor', 'Measure again.'), guidance])
  expect(reports.mock.calls.map(([report]) => report)).toEqual([
    'Unhandled Biometric Reflection key: constructor',
  ])
  expect(texts()).toEqual(expect.arrayContaining(['Measure again.', 'Drink juice.']))
})

test('of several texts about a reading, those that are missing leave no gap on the page and in what is announced', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear()
  // The missing text has to disappear together with its heading. The page shows the other key as a
  // heading in title case, while the announcement has it unchanged.
  const messages = { now: null!, 'when this happens': 'Drink water.' }
  renderScreen(<BiometricsMessagesModal componentId="/biometrics_messages" messages={messages} />)
  expect(texts()).toEqual(['When This Happens', 'Drink water.', 'Done'])
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['when this happens\nDrink water.'])
})

// 5 still gets the milder page, and 5.1 the emergency one. All three phrases are searched in both
// rows, so a page that mixed the two kinds of advice would fail.
test.each([
  [5, ['can be normal', '4 tall glasses']],
  [5.1, ['please dial 911']],
])('about ketones of %d the app says %j', (value, expected) => {
  const times = { occurred_on: Date.now(), measuredAt: Date.now(), notedAt: Date.now() }
  const { passProps } = ownGuidanceAbout({ kind: 'ketones', value, ...times })!
  renderScreen(<GlucoseGuidanceModal componentId="/glucose_guidance" {...passProps} />)
  const said = ['can be normal', '4 tall glasses', 'please dial 911'].filter(text =>
    texts().join().includes(text),
  )
  expect(said).toEqual(expected)
})
