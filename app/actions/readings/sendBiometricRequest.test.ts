/*
 * Sends single readings through a test store whose requests get prepared answers, and checks which
 * page follows, what remains in the queue and which alerts appear. `start` does the setup: it
 * registers the answer, submits a reading so that it enters the queue, and hands back `send`,
 * which sends the first queued reading. The tables then vary the answer, the value or both,
 * because the choice of page depends on the two together. The last tests turn to the queue itself:
 * unreadable answers, a refusal followed by a second try, and a logout during a request.
 */
import { type BiomarkerSubmitResponse } from '@zelto/wire/readings'
import { logoutRequest } from '../../store/creators/auth'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { initialUserState } from '../../store/slices/user'
import { answerWith, refusal } from '../../testing/answers'
import { testStore } from '../../testing/testStore'
import { sendBiometricRequest } from './sendBiometricRequest'
import {
  type Submission,
  submitBloodPressure,
  submitGlucose,
  submitKetones,
  submitWeight,
} from './submitReadings'

/**
 * One answer is registered for all four paths, so a table can mix kinds of readings without naming
 * their paths. Every call makes its own store, so no queue or alert carries over between cases.
 */
const start = async (answer: unknown, submit = submitWeight('150', new Date())) => {
  // With this language, an answer that is split into `en_us` and `es_us` has to be read from its
  // `es_us` part.
  const store = testStore({ user: { ...initialUserState, preferredLanguage: 'es' } })
  const paths = ['v1/weight', 'v2/glucose', 'v2/ketones', 'v1/blood-pressure']
  answerWith(Object.fromEntries(paths.map(path => [`POST /api/${path}`, answer])))
  await store.dispatch(submit)
  const queue = () => selectQueuedBiomarkerReadings(store.getState())
  // The queue is read at the time of the call, so a second `send` passes on the reading as the
  // first one left it, such as `WAITING` after a refusal. It needs a reading that is still queued.
  const send = () => store.dispatch(sendBiometricRequest(queue()[0]!))
  return { ...store, queue, send }
}

const legacy = { type: 'achievement', key: 'streak', content: 'Three days' } as const
const reflection = {
  type: 'reflection' as const,
  key: 'glucose',
  content: [{ question: 'How are you?', answer_options: [] }],
}
/**
 * A question with nothing to ask. After a weight it is passed over for the next part of the
 * answer, but after dangerous glucose it leads to the app's own guidance.
 */
const emptyReflection = { ...reflection, content: [] }
const safety = { type: 'static_response', key: 'low', content: 'Eat something' } as const
const achievement = { icon: 'star', title: 'Well done', description: 'A week' }
const primaryCta = { topicKey: 'fasting', forwardedUri: '/structured_chat' }
const messages = { weight: 'Down' }

// The rows go down the order of precedence: badge, question, advice, messages, link. In the third
// row the older badge is empty, so icon and text come from the newer one, yet the button still
// says "Got it!" and there is no title, since both follow from the older badge being present.
// `toEqual` treats the undefined `title` as absent.
test.each<[BiomarkerSubmitResponse, string, object]>([
  [
    { feedback: [safety, reflection, legacy], achievement },
    '/universal_achievement',
    { achievement: 'streak', content: 'Three days', buttonLabel: 'Got it!', isLegacyAchievement: true },
  ],
  [
    { achievement, messages },
    '/universal_achievement',
    {
      achievement: 'star',
      content: 'A week',
      title: 'Well done',
      buttonLabel: 'Continue',
      isLegacyAchievement: false,
    },
  ],
  [
    { feedback: [{ type: 'achievement', key: '', content: '' }], achievement },
    '/universal_achievement',
    { achievement: 'star', content: 'A week', buttonLabel: 'Got it!', isLegacyAchievement: true },
  ],
  [{ feedback: [safety, reflection] }, '/reflection_modal', { reflectionTemplate: reflection }],
  [{ feedback: [safety], messages }, '/reflection_response_modal', { reflectionTemplate: [safety] }],
  [{ feedback: [emptyReflection], messages, primaryCta }, '/biometrics_messages', { messages }],
  [{ messages: {}, primaryCta }, '/structured_chat', { topicKey: 'fasting' }],
  [{ messages: { weight: null! }, primaryCta }, '/structured_chat', { topicKey: 'fasting' }],
])('what follows a reading: %#', async (answer, location, passProps) => {
  // The English part is empty, so a page can only come from the Spanish one.
  const { send, queue, getState } = await start({ en_us: {}, es_us: answer })
  expect(await send()).toEqual({ hasResponse: true, nextLocation: { location, passProps } })
  expect(queue()).toEqual([])
  expect(getState().alerts).toEqual({ successes: ['Weight submitted successfully.'], errors: [] })
})

const question = { question: 'Are you shaky?', answer_options: [{ label: 'Yes' }, { label: 'No' }] }
/**
 * A complete question, of which the rows below each spoil one part. Its `type` is a plain string
 * here, without `as const`, which is why a later table has to cast it.
 */
const low = { type: 'reflection', key: 'reflection_hypoglycemia', content: [question] }

// A single missing text or answer makes the whole question unusable, whereas advice is judged item
// by item: one complete item is enough. With no feedback at all, no page is expected, not even the
// app's own.
test.each([
  ['a question', [low], '/reflection_modal'],
  ['a question without a kind', [{ ...low, key: null }], '/glucose_guidance'],
  [
    'a question without a text',
    [{ ...low, content: [{ ...question, question: null }] }],
    '/glucose_guidance',
  ],
  [
    'a question without answers',
    [{ ...low, content: [{ ...question, answer_options: null }] }],
    '/glucose_guidance',
  ],
  [
    'a question without one of its answers',
    [{ ...low, content: [{ ...question, answer_options: [{ label: null }, { label: 'No' }] }] }],
    '/glucose_guidance',
  ],
  ['guidance without a text', [{ ...safety, content: null }], '/glucose_guidance'],
  ['guidance with and without a text', [{ ...safety, content: null }, safety], '/reflection_response_modal'],
  ['a question of another form', [{ ...low, content: question }], '/glucose_guidance'],
  ['nothing', null, undefined],
])('low glucose that is answered with %s', async (_name, feedback, location) => {
  const { send } = await start({ feedback }, submitGlucose('62', 'FASTING', new Date()))
  expect((await send()).nextLocation?.location).toBe(location)
})

// One missing text among the messages brings up the app's own guidance, but complete messages
// still win over advice that has no text.
test.each([
  ['guidance without a text', { feedback: [{ ...safety, content: null }] }, '/glucose_guidance'],
  ['a question without a text', { feedback: [emptyReflection] }, '/glucose_guidance'],
  ['messages of which one has no text', { messages: { ...messages, now: null } }, '/glucose_guidance'],
  ['guidance of another form', { feedback: 'none' }, '/glucose_guidance'],
  [
    'messages beside guidance without a text',
    { feedback: [{ ...safety, content: null }], messages },
    '/biometrics_messages',
  ],
  ['nothing', {}, undefined],
])('glucose above 400 that is answered with %s', async (_name, answer, location) => {
  const { send } = await start(answer, submitGlucose('450', 'FASTING', new Date()))
  expect((await send()).nextLocation?.location).toBe(location)
})

const now = new Date()
const glucose = (value: string) => submitGlucose(value, 'FASTING', now)

// These values lie close to the limits. At 401 the messages displace the badge, while at 400 the
// badge wins even over messages and advice. With nothing else in the answer, 54 still gets its
// badge, but 53 gets guidance instead.
test.each<[string, Submission, BiomarkerSubmitResponse, string]>([
  ['62', glucose('62'), { feedback: [low as never] }, '/reflection_modal'],
  ['72', glucose('72'), { feedback: [low as never] }, '/reflection_modal'],
  ['69', glucose('69'), { feedback: [safety] }, '/reflection_response_modal'],
  ['401', glucose('401'), { messages }, '/biometrics_messages'],
  ['400', glucose('400'), { messages, feedback: [safety] }, '/universal_achievement'],
  ['54', glucose('54'), {}, '/universal_achievement'],
  // Nobody is congratulated on such a value.
  ['53', glucose('53'), {}, '/glucose_guidance'],
  ['ketones of 7.5', submitKetones({ ketones: '7.5', date: now }), { messages }, '/biometrics_messages'],
  ['ketones of 1', submitKetones({ ketones: '1', date: now }), {}, '/universal_achievement'],
  ['190/125', submitBloodPressure('190', '125', now), { feedback: [safety] }, '/reflection_response_modal'],
])('a badge for %s beside other feedback', async (_name, submission, answer, location) => {
  // The badge is added to every answer here, so the rows only list what competes with it.
  const { send } = await start({ ...answer, achievement }, submission)
  expect((await send()).nextLocation?.location).toBe(location)
})

// The reading has arrived, whatever the answer looks like. If it stayed in the queue or raised an
// error, the patient might send it twice.
test.each([
  ['is empty', () => new Response(null, { status: 204 })],
  ['makes no sense', { feedback: 'none' }],
])('a reading has been sent, even if the answer %s', async (_name, answer) => {
  const { send, queue, getState } = await start(answer)
  expect(await send()).toEqual({ hasResponse: true })
  expect(queue()).toEqual([])
  expect(getState().alerts.errors).toEqual([])
})

test.each<[BiomarkerSubmitResponse, string | undefined]>([
  [{ feedback: [legacy, reflection], achievement }, '/reflection_modal'],
  [{ achievement, messages }, '/biometrics_messages'],
  [{ achievement }, undefined],
])(
  'a reading that failed stays, and when it is sent later only its badge is left out: %#',
  async (answer, location) => {
    const { send, queue, getState } = await start(refusal(503, {}))
    // A refusal counts as a response too, so `hasResponse` is true although the reading stays in
    // the queue.
    expect(await send()).toEqual({ hasResponse: true })
    expect(queue()).toMatchObject([{ status: 'WAITING', needsAttention: true }])
    expect(getState().alerts.errors).toEqual(['Failed to submit reading'])
    answerWith({ 'POST /api/v1/weight': answer })
    expect((await send()).nextLocation?.location).toBe(location)
    expect(queue()).toEqual([])
  },
)

test('an answer that arrives after a logout is dropped', async () => {
  // Holds the `resolve` function of each pending request, so that the test decides when the answer
  // arrives.
  const answers: ((answer: unknown) => void)[] = []
  const { send, getState, dispatch } = await start(() => new Promise(resolve => answers.push(resolve)))
  const sending = send()
  // Lets the request get as far as the prepared answer. Before that, `answers[0]` doesn't exist.
  await new Promise(resolve => setTimeout(resolve))
  dispatch(logoutRequest())
  // Taken after the logout, whose own changes therefore don't count. `toBe` then asks for the very
  // same object, so even a copy with equal contents would fail.
  const state = getState()
  answers[0]!({ achievement })
  expect(await sending).toEqual({ hasResponse: false })
  expect(getState()).toBe(state)
})
