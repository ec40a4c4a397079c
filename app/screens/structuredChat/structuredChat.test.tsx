/*
 * Tests the chat from the outside, by what it shows and what it sends. openChat renders the modal
 * with a small bot behind it, which keeps its activities in a list: a sent message is added there,
 * and the next load of the conversations brings it back. The timers are fake, so time only moves
 * on through `pass`, which openChat and `press` also call. The last test does without the bot and
 * renders single rows.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { type StructuredChatActivity, type StructuredChatConversation } from '@zelto/wire/structuredChat'
import { AccessibilityInfo, Linking } from 'react-native'
import { startStructuredChatConversation } from '../../actions/structuredChat/startStructuredChatConversation'
import { NavigationRouter } from '../../navigation/router'
import { backgroundApp, foregroundApp } from '../../store/creators/appState'
import { fetchStructuredChatConversationsSuccess } from '../../store/creators/structuredChat'
import { selectConversations } from '../../store/slices/structuredChat'
import { answerWith, refusal } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import StructuredChatModal from './StructuredChatModal'
import { StructuredChatRow } from './StructuredChatRow'

const ROOT = '/api/v1/structured_chat'

type Step = Partial<StructuredChatActivity>

/** A bot with one conversation. What a person sends comes back as the next activity, and after it those in `answer`. */
const openChat = async (
  steps: Step[],
  { answer = [], ...props }: { answer?: Step[]; topicKey?: string } = {},
) => {
  const activities: StructuredChatActivity[] = []
  // Puts each step in front, since the app expects the newest activity first. The ids count up
  // from '0' in the order of adding. The step is spread last, so it can replace any default, such
  // as `from`.
  const add = (step: Step, role: 'bot' | 'user' = 'bot') =>
    activities.unshift({
      id: String(activities.length),
      type: 'message',
      from: { id: role, role },
      conversation: { id: 'low' },
      ...step,
    })
  for (const step of steps) add(step)
  // Built anew for each request, with a copy of the list, so that later steps don't change what
  // the store already has.
  const conversation = (): StructuredChatConversation => ({
    user_flow: { user_flow_id: 'low', started_on: '2026-12-01T10:00:00Z' },
    flow_history: [{ flow_name: 'Low ketones' }],
    activities: { activities: [...activities] },
  })
  const sent: { text?: string; value?: object }[] = []
  // While this is true, both POST requests are refused, but the conversations can still be loaded.
  const bot = { isResting: false }
  const rest = refusal(503, { message: 'The bot is resting' })
  const send = ({ body }: RequestInit) => {
    if (bot.isResting) return rest()
    const { text, value } = JSON.parse(String(body))
    // A refused message gets neither here nor into the conversation.
    sent.push({ text, value })
    // The message goes in before the answer, so that the answer is the newer one.
    add({ text, value }, 'user')
    for (const step of answer) add(step)
    return {}
  }
  const answers = {
    [`GET ${ROOT}/conversations`]: () => ({ conversations: [conversation()] }),
    [`GET ${ROOT}/activities`]: { activities: [{}] },
    [`GET ${ROOT}/topics`]: { topics: [] },
    [`POST ${ROOT}/low/activities`]: send,
    [`POST ${ROOT}/conversations`]: () => (bot.isResting ? rest() : {}),
  }
  const rendered = renderScreen(<StructuredChatModal componentId="/structured_chat" {...props} />, {
    answers,
  })
  await pass(20)
  // Counts refused attempts too, since it reads the requests and not their results. The method has
  // to be checked because the conversations are loaded from the same path.
  const started = () =>
    rendered.requests.mock.calls
      .filter(([url, init]) => init?.method === 'POST' && String(url).endsWith('/conversations'))
      .map(([, init]) => init!.body)
  return { ...rendered, bot, sent, started }
}
/**
 * The async variant also lets promises settle between the timers, which the simulated requests
 * need.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }))
  await pass(20)
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a topic starts one conversation, however often the chat loads', async () => {
  const { store, started } = await openChat([], { topicKey: 'ketones' })
  // Each action has an act of its own, so that the screen renders in the background before it
  // returns. Only that change makes the chat load again.
  for (const action of [backgroundApp(), foregroundApp()]) act(() => void store.dispatch(action))
  await pass(60_000)
  expect(started()).toEqual(['{"conversationTopic":"ketones"}'])
})

test('a conversation that could not be started is started by "Try Again"; till then no other one stands there', async () => {
  const { bot, store, started } = await openChat([{ text: 'Better?' }])
  bot.isResting = true
  await act(() => store.dispatch(startStructuredChatConversation('ketones')))
  // This load succeeds, as only POST requests are refused. The error must stay nevertheless.
  for (const action of [backgroundApp(), foregroundApp()]) act(() => void store.dispatch(action))
  await pass(20)
  screen.getByText('The bot is resting')
  expect(screen.queryByText('Better?')).toBeNull()
  bot.isResting = false
  await press('Try Again button')
  // The first request is the refused one, the second comes from the button, with the topic that
  // the store has remembered.
  expect(started()).toEqual(Array(2).fill('{"conversationTopic":"ketones"}'))
  screen.getByText('Better?')
})

test('"Try Again" brings the earlier conversations that "Load more" could not', async () => {
  const { store } = await openChat([{ text: 'Better?' }])
  const [latest] = selectConversations(store.getState())
  // From here on, loading the conversations itself fails, unlike with `isResting`.
  answerWith({ [`GET ${ROOT}/conversations`]: refusal(503, { message: 'The bot is resting' }) })
  await press('Load more')
  const earlier = {
    ...latest,
    user_flow: { user_flow_id: 'high' },
    flow_history: [{ flow_name: 'High glucose' }],
  }
  answerWith({ [`GET ${ROOT}/conversations`]: { conversations: [latest, earlier] } })
  await press('Try Again button')
  expect(screen.getByText('High glucose')).toBeVisible()
})

test('a refused answer keeps what was typed; the choice starts anew', async () => {
  // The type 'constructor' is a name that plain objects inherit. It has to count as unknown, like
  // any other type without a component.
  const card = {
    body: [{ type: 'Input.Text', id: 'note' }, { type: 'constructor' }],
    actions: [
      { type: 'Action.Submit', title: 'Send', data: { a: 1, note: 'none' } },
      { type: 'Action.SubmitOpenUrl', title: 'Ask your coach', url: '/chat' },
    ],
  }
  const { bot, sent } = await openChat([{ attachments: [{ content: card }] }])
  fireEvent.changeText(screen.getByPlaceholderText('Your answer'), 'Tired')
  bot.isResting = true
  await press('Send')
  screen.getByText('The bot is resting')
  bot.isResting = false
  await press('Try Again button')
  expect(screen.getByPlaceholderText('Your answer').props.value).toBe('Tired')
  await press('Ask your coach')
  // Only the second press is here, since the first was refused. Its action has no data, so the
  // value is just the typed text. toEqual ignores that `text` is undefined.
  expect(sent).toEqual([{ value: { note: 'Tired' } }])
  // One choice disables all buttons of the card, not just the pressed one.
  for (const name of ['Send', 'Ask your coach']) expect(screen.getByRole('button', { name })).toBeDisabled()
})

test('the chat with the coach opens with the name of the flow', async () => {
  // The mock keeps the app on this screen and records where it would have gone. The name in the
  // expected body is the flow_name from openChat.
  const open = jest.spyOn(NavigationRouter, 'navigateTo').mockReturnValue()
  const card = { actions: [{ type: 'Action.SubmitOpenUrl', title: 'Ask your coach', url: '/chat' }] }
  await openChat([{ attachments: [{ content: card }] }])
  await press('Ask your coach')
  expect(open.mock.calls).toEqual([
    [{ id: '/chat', passProps: { body: '{From Quick Answers} Low ketones' } }],
  ])
})

test('a quick reply becomes what the person said, once; the answer is typed, then shown and announced', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
  const replies = { actions: ['Yes', 'No'].map(title => ({ type: 'imBack', title })) }
  // The answer below has empty lists of attachments and actions. They have to count as none, or
  // its text wouldn't show.
  const { sent } = await openChat([{ text: 'Better?' }, { suggestedActions: replies }], {
    answer: [
      { text: 'Good to [hear](https://a.example).', attachments: [], suggestedActions: { actions: [] } },
    ],
  })
  await press('Yes')
  expect(sent).toEqual([{ text: 'Yes' }])
  // With the 20 ms in `press`, this is 540 ms after the press: the answer is loaded by then, but
  // still held back.
  await pass(520)
  screen.getByLabelText('The assistant is typing')
  expect(screen.queryByText(/Good to/)).toBeNull()
  await pass(60_000)
  screen.getByText('Good to hear.')
  // The pressed reply stays in the list, so the message 'Yes' that came back from the bot must not
  // get a row of its own.
  expect(screen.getAllByText('Yes')).toHaveLength(1)
  // Neither the activities from before nor the person's own message are announced, and the address
  // of the link is left out.
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Good to hear.'])
})

test('opened again, the chat asks only what is still open; a past conversation asks nothing', async () => {
  const replies = (...titles: string[]) => ({
    suggestedActions: { actions: titles.map(title => ({ type: 'imBack', title })) },
  })
  const card = (title: string) => ({
    attachments: [{ content: { actions: [{ type: 'Action.Submit', title }] } }],
  })
  const from = { id: 'user', role: 'user' } as const
  // The replies 'Yes' and 'No' are followed by a matching text, and the card 'Send' by a message
  // without text, so both count as answered. After 'Ask again' comes another step of the bot, and
  // after the last replies nothing, so these two stay open.
  const { store } = await openChat([
    replies('Yes', 'No'),
    { from, text: 'Yes' },
    card('Send'),
    { from, value: {} },
    card('Ask again'),
    replies('Better', 'Worse'),
  ])
  const open = () =>
    ['Yes', 'No', 'Send', 'Ask again', 'Better', 'Worse'].filter(name =>
      screen.queryByRole('button', { name, disabled: false }),
    )
  expect(open()).toEqual(['Ask again', 'Better', 'Worse'])
  // This is now the message of the person, as the answered quick replies are left out.
  screen.getByText('Yes')

  const past = selectConversations(store.getState())[0]!
  // An empty conversation in first place is enough to make the other one a past one, in which
  // nothing can be answered.
  const next = {
    ...past,
    user_flow: { ...past.user_flow, user_flow_id: 'high' },
    activities: { activities: [] },
  }
  act(() => void store.dispatch(fetchStructuredChatConversationsSuccess([next, past])))
  expect(open()).toEqual([])
})

test('the first link of a text leads out of the app, and only to allowed addresses', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  // The first address has brackets of its own, which must not end the link early. The second link
  // of that text stands there as it was written.
  const texts = ['See [this](https://a.example/b_(c)) (or [that](/d)).', '[Run](javascript:alert(1))']
  renderScreen(
    <>
      {texts.map(text => (
        <StructuredChatRow key={text} messageSource="Coach">
          {text}
        </StructuredChatRow>
      ))}
    </>,
  )
  screen.getByText('See this (or [that](/d)).')
  fireEvent.press(screen.getByText('this'))
  fireEvent.press(screen.getByText('Run'))
  // The press on 'Run' has opened nothing, so only one call is recorded.
  expect(open.mock.calls).toEqual([['https://a.example/b_(c)']])
})
