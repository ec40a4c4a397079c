/*
 * Runs the whole screener against a fake client and a fake clock, and checks what the patient
 * sees, what is posted and which callbacks the host gets in which order. `open` renders it and
 * records events and callbacks, `answer` presses a choice, and `pass` moves the time. The answers
 * in `submissions` outlive a render, which the tests that open a questionnaire twice rely on, and
 * which is why they are cleared before each test. The last test checks the size calculations
 * alone.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ScreenerAnswer, type WireItem } from '@zelto/wire/screeners'
import { type ComponentProps } from 'react'
import { Image } from 'react-native'
import { BehavioralRoviviScreener } from './BehavioralRoviviScreener'
import {
  calculateFollowUpViewBodyHeightInPixels,
  calculateImageDimensionsInPixels,
  calculateQuestionnaireBodyHeightInPixels,
} from './sizes'
import { submissions } from './submissions'

/**
 * The back end wraps each value like this, and `deserializeQuestionnaire` unwraps it.
 */
const wrap = <Value,>(value: Value) => ({ value })
/**
 * The text is the `linkId` unless `rest` replaces it, so a test can find a question by its id.
 * `code` is empty but must exist, because the conversion reads its first element.
 */
const item = (linkId: string, type: string, rest: Partial<WireItem> = {}): WireItem => ({
  code: [],
  linkId: wrap(linkId),
  type: wrap(type),
  text: wrap(linkId),
  ...rest,
})
/**
 * `fragment` names the value set with the choices. The types here and in `group` differ in case on
 * purpose of no test: the conversion turns them into lower case.
 */
const question = (linkId: string, fragment = 'often') =>
  item(linkId, 'CHOICE', { options: { fragment: wrap(fragment) } })
const group = (linkId: string, text: string, ...questions: WireItem[]) =>
  item(linkId, 'Group', { text: wrap(text), item: questions })
/**
 * Only "often" is a usable set of choices. "empty" has none and "blank" has one without a text,
 * for the questionnaires that must be refused. The code of a choice is its text in lower case, so
 * "Never" has the code "never".
 */
const screener = (...items: WireItem[]): ScreenerAnswer => ({
  id: wrap('mood'),
  title: wrap('How are you?'),
  item: items,
  contained: Object.entries({ often: ['Never', 'Always'], empty: [], blank: ['Never', ''] }).map(
    ([id, answers]) => ({
      valueSet: {
        id: wrap(id),
        immutable: wrap(true),
        compose: {
          include: [
            {
              concept: answers.map(display => ({
                code: wrap(display.toLowerCase()),
                display: wrap(display),
              })),
            },
          ],
        },
      },
    }),
  ),
})

beforeEach(() => {
  jest.useFakeTimers()
  // Nearly all tests use the same questionnaire and action, so answers kept by one would turn up
  // in the next.
  submissions.clear()
})
afterEach(() => void jest.useRealTimers())
/**
 * The async variant lets promises settle between the timers, and `act` applies the state updates
 * that follow. `pass(0)` therefore is enough for a reply that is already there.
 */
const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)))

/**
 * The ids "a/b" and "1&2" contain characters with a meaning in URLs. Unescaped, the slash would
 * start another path segment and the ampersand another parameter.
 */
const PATH = '/api/v1/screeners/a%2Fb'
const QUERY = '?patientActionId=1%262'

/** `send` takes the answers. */
const open = async (
  questionnaire: unknown,
  send: () => Promise<unknown> = async () => ({}),
  props: Partial<ComponentProps<typeof BehavioralRoviviScreener>> = {},
) => {
  const client = { get: jest.fn(async () => questionnaire), post: jest.fn(send), patch: jest.fn() }
  const events: [string, unknown][] = []
  // Clicks and views go to one list, so the tests can check their order across both kinds.
  const log = (element: string, properties: unknown) => void events.push([element, properties])
  const calls: string[] = []
  const { unmount } = render(
    <ZeltoContext
      theme={designTokens.base}
      client={client}
      analyticsClient={{ logClickEvent: log, logViewEvent: log }}
      zeltoId="me"
    >
      <BehavioralRoviviScreener
        fhirQuestionnaireId="a/b"
        patientActionId="1&2"
        imageMap={{ WOOP: { uri: 'woop' }, placeholder: { uri: 'other' } }}
        dismissFn={() => calls.push('closed')}
        onCompleted={() => calls.push('completed')}
        onFailed={step => calls.push(`${step} failed`)}
        {...props}
      />
    </ZeltoContext>,
  )
  // Lets the questionnaire arrive, so that callers find the first question on the screen.
  await pass(0)
  return { client, events, calls, unmount }
}

/**
 * The texts of the visible questions from top to bottom. It only finds questions named "a" to "d".
 */
const shown = () => screen.queryAllByText(/^[a-d]$/).map(({ children }) => children[0])
/**
 * All questions have the same choices, so the button is looked up within its own question.
 */
const press = (label: string, choice: string) =>
  fireEvent.press(within(screen.getByLabelText(label)).getByRole('button', { name: choice }))
const answer = async (label: string, choice: string) => {
  // Sooner it would count as the second press of a double one.
  await pass(250)
  press(label, choice)
  await pass(0)
}
const single = screener(group('g', 'Mood', question('q')))

test('questions come one by one, and the answers are sent in the order of the questionnaire', async () => {
  const questionnaire = screener(
    group('g1', 'Mood', question('a'), question('b')),
    group('g2', 'Sleep', question('c')),
    group('g3', 'Mood', question('d')),
  )
  // Has no `valueSet`, so the conversion has to skip it instead of failing.
  const ofAnotherKind = { codeSystem: {} }
  const contained = [ofAnotherKind, ...questionnaire.contained!]
  const { client, events, calls } = await open({ ...questionnaire, contained })
  expect(client.get).toHaveBeenCalledWith(PATH + QUERY)
  expect(shown()).toEqual(['a'])
  const emergencyNumber = () => screen.getByText('For urgent medical issues, call 911')
  expect(emergencyNumber()).toBeTruthy()
  await answer('a', 'Never')
  await answer('b', 'Never')
  expect(shown()).toEqual(['a', 'b', 'c'])
  // Changing an earlier answer neither reveals a question nor hides one, and the progress stays at
  // 2 of 4.
  await answer('a', 'Always')
  expect(shown()).toEqual(['a', 'b', 'c'])
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 2, max: 4 })
  await answer('c', 'Never')
  // Both groups called "Mood" are one section.
  expect(shown()).toEqual(['a', 'b', 'd', 'c'])
  expect(screen.getAllByText('Mood')).toHaveLength(1)
  await answer('d', 'Never')
  // "d" is answered with "Never" at 0 ms and, as `answer` waits for 250 ms itself, with "Always"
  // at 300 ms. The answers must not be sent before that, but by 400 ms. The press in between comes
  // right after "Always" and has to be ignored as the second one of a double press.
  await pass(50)
  await answer('d', 'Always')
  press('d', 'Never')
  await pass(100)

  expect(screen.getByText('Thanks')).toBeTruthy()
  expect(emergencyNumber()).toBeTruthy()
  const given = (linkId: string, display: string) => ({
    linkId,
    answer: [{ valueCoding: { code: display.toLowerCase(), display } }],
  })
  const patient = { reference: 'Patient/me' }
  // Comparing all calls also proves that the answers were posted only once. "d" is sent in its own
  // group "g3", although the screen shows it in the section of "g1".
  expect(client.post.mock.calls).toEqual([
    [
      `${PATH}/response${QUERY}`,
      {
        resourceType: 'QuestionnaireResponse',
        status: 'completed',
        source: patient,
        subject: patient,
        author: patient,
        questionnaire: { reference: 'Questionnaire/mood' },
        item: [
          { linkId: 'g1', item: [given('a', 'Always'), given('b', 'Never')] },
          { linkId: 'g2', item: [given('c', 'Never')] },
          { linkId: 'g3', item: [given('d', 'Always')] },
        ],
      },
    ],
  ])
  // Only one event may follow the last answer, so the ignored press must not have logged another
  // one before it.
  expect(events.at(-2)).toEqual([
    'Screener Answer',
    {
      screen_name: 'Behavioral Rovivi Screener',
      screen_path: '/actions/screener',
      patient_action_id: '1&2',
      screener_question_display: 'd',
      screener_answer_display: 'Always',
    },
  ])
  expect(calls).toEqual(['completed'])
  // The host hears of the completion at once, but the thanks stay for more than 3.5 seconds before
  // the screen closes.
  await pass(3500)
  expect(calls).toEqual(['completed'])
  await pass(100)
  expect(calls).toEqual(['completed', 'closed'])
})

test('a slow second press does not answer the next question, and the answers above can be changed at once', async () => {
  await open(screener(group('g', 'Mood', question('a'), question('b'))))
  await pass(1000)
  await answer('a', 'Never')
  // `fireEvent` presses a button even if another view covers it, so the test looks at the shields
  // themselves. One that renders nothing is down.
  const shielded = () =>
    screen.UNSAFE_getAllByType(DoublePressShield).map(({ children }) => children.length > 0)
  // "b" appeared when "a" was answered. After 900 ms its shield is still up, and the 250 ms within
  // the next `answer` take it to 1150 ms, past the first second.
  await pass(900)
  expect(shielded()).toEqual([false, true])
  await answer('a', 'Always')
  expect(shielded()).toEqual([false, false])
})

/**
 * Makes a `send` that replies after `ms`. An error thrown in a timer's callback would not reach
 * the promise, so it is caught and passed to `reject`.
 */
const later = (ms: number, end: () => unknown) => () =>
  new Promise((resolve, reject) => {
    setTimeout(() => {
      try {
        resolve(end())
      } catch (error) {
        reject(error)
      }
    }, ms)
  })
const refuse = () => {
  throw new Error('Refused')
}

// Without a skill to follow, the screen doesn't wait for a reply that takes 5 seconds: it closes
// first and reports the result later. With one it waits, since the skill comes with the reply, so
// the failure is reported before it closes.
test.each([
  ['accepted after the end', 5000, () => ({}), false, ['closed', 'completed']],
  ['refused', 0, refuse, false, ['send failed', 'closed']],
  ['refused after the end', 5000, refuse, false, ['closed', 'send failed']],
  ['refused when a skill was to follow', 5000, refuse, true, ['send failed', 'closed']],
])('answers that are %s', async (_name, ms, end, followUpActionsEnabled, expected) => {
  const { calls } = await open(single, later(ms, end), { followUpActionsEnabled })
  await answer('q', 'Never')
  await pass(3000)
  // No reply has accepted the answers by now, so the patient must not be thanked yet.
  expect(screen.queryByText('Thanks')).toBeNull()
  await pass(7000)
  expect(calls).toEqual(expected)
})

test('refused answers are there again for a day, and sent after the last question', async () => {
  const two = screener(group('g', 'Mood', question('a'), question('b')))
  // Answers of the first day are refused once more on the next day. They don't count as newer after that.
  for (const [hours, isKept] of [
    [0, false],
    [20, true],
    [20, false],
  ] as const) {
    // The hours add up, so the rounds happen at 0, 20 and 40 hours. In the second one the answers
    // are 20 hours old and kept. In the third they are 40 hours old and gone, although they were
    // sent again 20 hours ago.
    jest.setSystemTime(Date.now() + hours * 60 * 60_000)
    const { unmount } = await open(two, async () => refuse())
    expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: isKept ? 1 : 0, max: 2 })
    if (!isKept) await answer('a', 'Always')
    await answer('b', 'Never')
    await pass(400)
    unmount()
  }

  const { client, calls } = await open(two)
  // Both questions were answered in the last round, but only the first answer counts as given. The
  // last question has to be answered again, which keeps the restored answers from being sent
  // without a press.
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 1, max: 2 })
  await answer('b', 'Always')
  await pass(400)
  const given = expect.objectContaining({ answer: [{ valueCoding: { code: 'always', display: 'Always' } }] })
  // "Always" for "a" comes from the round before, and "Always" for "b" replaces the refused
  // "Never".
  expect(client.post.mock.calls).toEqual([
    [expect.any(String), expect.objectContaining({ item: [{ linkId: 'g', item: [given, given] }] })],
  ])
  expect(calls).toEqual(['completed'])
})

test('restored answers do not submit a questionnaire that has lost a question since then', async () => {
  const { unmount } = await open(screener(group('g', 'Mood', question('a'), question('b'))), async () =>
    refuse(),
  )
  await answer('a', 'Always')
  await answer('b', 'Always')
  await pass(400)
  unmount()
  // Now "a" is the last question. If its old answer were simply restored, the questionnaire would
  // be complete without a press.
  const { client } = await open(screener(group('g', 'Mood', question('a'))))
  await pass(5000)
  expect(client.post).not.toHaveBeenCalled()
  expect(shown()).toEqual(['a'])
})

test('a questionnaire opened again while its answers are on their way closes once they are accepted', async () => {
  const first = await open(
    single,
    later(9000, () => ({})),
  )
  await answer('q', 'Never')
  await pass(5000)
  first.unmount()
  // The reply is still about 4 seconds away. The second screen waits for it without loading the
  // questionnaire, and only closes. The completion is reported once, to the host of the first
  // screen.
  const second = await open(single)
  expect(second.calls).toEqual([])
  await pass(5000)
  expect(first.calls).toEqual(['closed', 'completed'])
  expect(second.calls).toEqual(['closed'])
  expect(second.client.get).not.toHaveBeenCalled()
})

test('answers are sent although the screen was left right after the last one', async () => {
  const { client, calls, unmount } = await open(single)
  await answer('q', 'Never')
  // This comes before the short delay after the last answer is over, so the sending must not
  // depend on the mounted screen. The host isn't asked to close what it has already removed.
  unmount()
  await pass(5000)
  expect(client.post).toHaveBeenCalledTimes(1)
  expect(calls).toEqual(['completed'])
})

// The first and the last case already throw during the conversion. The others convert without an
// error and have to be refused by a check of the content.
test.each([
  ['no answer', undefined],
  ['no questions', screener()],
  ['a section without questions', screener(group('g', 'Mood'))],
  ['a question outside of the sections', screener(question('a'), group('g', 'Mood', question('b')))],
  ['a question without choices', screener(group('g', 'Mood', question('a'), question('b', 'empty')))],
  ['a choice without a text', screener(group('g', 'Mood', question('a', 'blank')))],
  ['a section within a section', screener(group('g', 'Mood', group('h', 'Sleep', question('a'))))],
  ['a question that comes twice', screener(group('g', 'Mood', question('a'), question('a')))],
  ['an item without codes', screener(group('g', 'Mood', { ...question('a'), code: undefined! }))],
])('a questionnaire with %s closes and stays open to be answered', async (_name, questionnaire) => {
  const { calls } = await open(questionnaire)
  expect(calls).toEqual(['load failed', 'closed'])
})

test.each([
  [{ actionTitle: 'Wishes', activityTitle: 'WOOP' }, 'woop'],
  [undefined, 'other'],
])('the skill %j follows the answers', async (followUp, picture) => {
  const navigationFn = jest.fn()
  const { events, calls } = await open(single, async () => followUp, {
    followUpActionsEnabled: true,
    navigationFn,
  })
  await answer('q', 'Never')
  await pass(1000)
  // After these 4 seconds the plain thanks would have closed by themselves. A suggested skill
  // stays until it is dismissed.
  await pass(3000)
  expect(calls).toEqual(['completed'])
  expect(screen.UNSAFE_getByType(Image).props.source).toEqual({ uri: picture })
  fireEvent.press(screen.getByRole('button', { name: 'Learn about ZeltoLife' }))
  expect(navigationFn).toHaveBeenCalledWith('discover/content/learn-about-zeltolife')
  fireEvent.press(screen.getByRole('button', { name: 'Not right now' }))
  // Opening the article has not closed the view, only the second button does.
  expect(calls).toEqual(['completed', 'closed'])
  const skill = expect.objectContaining({ skill_name: followUp?.actionTitle ?? '' })
  expect(events.slice(-3)).toEqual([
    ['Screener Follow Up', skill],
    ['Skill Learn Button', skill],
    ['Skill Learn Dismiss Button', skill],
  ])
})

// The platform matters as well as the height: of a window 400 high, the suggestion gets 205 in a
// browser and 320 on Android.
test('sizes follow the window', () => {
  expect(calculateQuestionnaireBodyHeightInPixels(380, 'ios')).toBe(295)
  expect(calculateQuestionnaireBodyHeightInPixels(400, 'web')).toBe(205)
  expect(calculateFollowUpViewBodyHeightInPixels(400, 'web')).toBe(205)
  expect(calculateFollowUpViewBodyHeightInPixels(400, 'android')).toBe(320)
  // The values come in the order in which the function lists its properties, so reordering those
  // would fail the test.
  const pictureIn = (screenWidth: number, screenHeight: number) =>
    Object.values(calculateImageDimensionsInPixels({ screenWidth, screenHeight })).map(Math.round)
  expect(pictureIn(800, 400)).toEqual([320, 212])
  expect(pictureIn(400, 1000)).toEqual([240, 159])
  expect(pictureIn(700, 800)).toEqual([500, 331])
})
