/*
 * Renders the chat screen, and in some tests one of its parts, against a made-up back end, and
 * checks what the person sees and what is requested. `messages` is the back end's data: `add`
 * appends to it, and `page` serves it as it stands when a request comes, so a test can change the
 * data or flip its `isDown` and load again. `show` renders the screen with default answers that a
 * test can override, and hands back the store and the request log. The data starts over with a
 * single message before each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { type AssistantDialog } from '@zelto/chat/dialog/AssistantDialog'
import { convertDialogToResponse } from '@zelto/chat/dialog/dialogOnWire'
import { StructuredOptionDialogData } from '@zelto/chat/samples/dialogs'
import { marketing } from '@zelto/platform/marketing'
import { type ServerChatMessage } from '@zelto/wire/chat'
import { AccessibilityInfo, Alert, StyleSheet } from 'react-native'
import { fetchChatMessages } from '../../../actions/chat/fetchChatMessages'
import { NavigationRouter } from '../../../navigation/router'
import { PATIENT_WEBSITE_URL } from '../../../settings'
import { initialChatState } from '../../../store/chatState'
import { setHasUnreadChatMessages } from '../../../store/creators/appPreferences'
import { backgroundApp, foregroundApp } from '../../../store/creators/appState'
import { logoutRequest } from '../../../store/creators/auth'
import { fetchChatMessagesFailure, setAssistantChatMessageId } from '../../../store/creators/chat'
import { type RootState } from '../../../store/rootReducer'
import { initialUserState } from '../../../store/slices/user'
import { type Answers, refusal } from '../../../testing/answers'
import { renderScreen } from '../../../testing/renderScreen'
import { serverChatMessage } from '../../../testing/serverChatMessage'
import { settle } from '../../../testing/settle'
import { ChatMessageRow } from './ChatMessageRow'
import CoachingChat from './CoachingChat'
import { MessageText } from './MessageText'
import { UrgencyBanner } from './UrgencyBanner'

const CHAT = '/api/v1/chat'
const CURSOR = '/api/v1/chat_message_cursor'
const NOT_SENT = 'We could not send your message at this time'
const DIALOG = `${CHAT}/assistant/conversation/dialog`

let messages: ServerChatMessage[] = []

/** Puts a message of the coach into the back end. */
const add = (content: string, more?: Partial<ServerChatMessage>) => {
  // The id is also the minute of the time: the first message gets id 1 and 8:01, the second id 2
  // and 8:02. So the order by id and the order by time agree, unless `more`, which is spread last,
  // overrides one of them.
  const id = messages.length + 1
  const sent_on = new Date(2026, 2, 2, 8, id).toISOString()
  messages.push(serverChatMessage({ id, content, sent_on, ...more }))
}
/**
 * These fields can go into `add`, or be merged into a message that is already there to replace its
 * dialog.
 */
const asking = (dialog: AssistantDialog) => ({
  is_from_chatbot: true,
  assistant_response_data: {
    assistant_conversation_dialog: { dialog_data: convertDialogToResponse(dialog) },
  },
})

/**
 * The newest message comes first. `reverse` works in place, so it gets a copy: otherwise each load
 * would flip the array, and `messages[1]` might no longer be the second message added.
 */
const page = () => ({ messages: [...messages].reverse(), next: null, previous: null })
const ON_FOR_ALL = { value: true, reason: { kind: 'FALLTHROUGH' } }

/**
 * Resolves once the first load has settled, unless the test holds its answer back. `state` and
 * `answers` merge only at the top level: a test that passes `user` replaces the whole user, so it
 * has to start from `initialUserState` again.
 */
const show = async (answers: Answers = {}, state?: Partial<RootState>, isVisible = true) => {
  const shown = renderScreen(<CoachingChat isVisible={isVisible} />, {
    state: { user: { ...initialUserState, accountType: 'patient', zeltoId: 'z' }, ...state },
    answers: {
      [`GET ${CHAT}`]: page,
      [`POST ${CURSOR}`]: {},
      'GET /flags': { 'block-chatinput-when-user-is-prompted': ON_FOR_ALL },
      ...answers,
    },
  })
  await settle()
  // Counts from the first render on, so the tests compare running totals and not the requests
  // since their last step.
  const cursors = () => shown.requests.mock.calls.filter(([url]) => String(url).endsWith(CURSOR)).length
  const reload = async () => {
    await act(() => shown.store.dispatch(fetchChatMessages()))
    await settle()
  }
  return { ...shown, cursors, reload }
}

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text))
  await settle()
}

beforeEach(() => {
  messages = []
  add('Good morning')
})

test('what arrives while the chat is on show is announced and counts as read, once', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue()
  const { store, cursors, reload } = await show()
  // What was there when the chat opened is reported as read, but it isn't news.
  expect(cursors()).toBe(1)
  expect(announce).not.toHaveBeenCalled()

  add('How are you?')
  await reload()
  // This load brings nothing new. A second report or announcement of the same message would raise
  // the counts below.
  await reload()
  expect(cursors()).toBe(2)
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['New message: How are you?'])

  // In the background `ChatVisit` is unmounted, so the message gets into the store without a
  // report. Coming back mounts it again, which sends the third report. The message is in the store
  // by then, so it isn't announced.
  act(() => void store.dispatch(backgroundApp()))
  add('Are you there?')
  await reload()
  expect(cursors()).toBe(2)
  act(() => void store.dispatch(foregroundApp()))
  await settle()
  expect(cursors()).toBe(3)
  expect(announce).toHaveBeenCalledTimes(1)

  // Two that come at once are both said.
  add('Hello')
  add('Good night')
  await reload()
  expect(announce.mock.lastCall?.[0]).toBe('New message: Hello\nNew message: Good night')
})

test('a message that the assistant asks for during a load is shown, and one that is gone is given up', async () => {
  let answer = () => {}
  // The request stays open until the test calls `answer`. Each new request replaces that function,
  // so a call settles the latest one.
  const late = () => new Promise(resolve => (answer = () => resolve(page())))
  const found = { ...page(), messages: [serverChatMessage({ id: 70, content: 'An old message' })] }
  const { store } = await show({
    [`GET ${CHAT}`]: late,
    [`GET ${CHAT}/70`]: found,
    [`GET ${CHAT}/80`]: refusal(404, {}),
  })
  // The first load is still open here. If the id only mattered at the start of a load, message 70
  // would not be asked for.
  act(() => void store.dispatch(setAssistantChatMessageId(70)))
  answer()
  await settle()
  expect(screen.getByText('An old message')).toBeTruthy()

  act(() => void store.dispatch(setAssistantChatMessageId(80)))
  for (const change of [backgroundApp, foregroundApp]) act(() => void store.dispatch(change()))
  await settle()
  // The load that this starts waits for `answer`, so it is the one of the list. Asking for message
  // 80 again would be refused at once.
  await press('Try Again')
  answer()
  await settle()
  expect(screen.getByText('Good morning')).toBeTruthy()
})

test('nothing counts as read that nobody saw', async () => {
  expect((await show({}, {}, false)).cursors()).toBe(0)
  screen.unmount()
  let isDown = true
  // `refusal` returns a function that gives the answer. As an entry of `answers` it is passed on
  // as it is, but inside another function it has to be called, hence the second parentheses.
  const { cursors, reload } = await show({ [`GET ${CHAT}`]: () => (isDown ? refusal(503, {})() : page()) })
  expect(cursors()).toBe(0)
  isDown = false
  await reload()
  expect(cursors()).toBe(1)
})

test('who looks at an old message, which the assistant has found, has read the newer ones only once they are loaded', async () => {
  const after = 'http://localhost:3000/api/v1/chat?after=70'
  // `previous` leads to newer messages, so a page that has it doesn't reach the end of the chat,
  // and nothing is reported yet. The default `page` has null there, so loading it brings the count
  // from 0 to 1.
  const found = { ...page(), messages: [serverChatMessage({ id: 70, content: 'Old' })], previous: after }
  const { store, cursors } = await show(
    { [`GET ${CHAT}/70`]: found },
    { chat: { ...initialChatState, zeltoAssistantChatMessageId: 70 } },
  )
  screen.getByText('Old')
  expect(cursors()).toBe(0)
  expect(store.getState().chat.chatCursor).toBeNull()
  await act(() => store.dispatch(fetchChatMessages('newer')))
  screen.getByText('Good morning')
  expect(cursors()).toBe(1)
})

test('each visit loads the name of the coach, and opens no dialog if that fails', async () => {
  const alert = jest.spyOn(Alert, 'alert')
  let fullname = 'Ana Rivera'
  // The first two requests fail. Later ones read `fullname` when they come, so changing the
  // variable renames the coach for the next visit.
  const plan = jest.fn((): unknown => ({ user_care_team: { permanent_coach: { fullname } } }))
  // The first is that of the input.
  plan.mockReturnValueOnce(new TypeError()).mockImplementationOnce(refusal(500, {}))
  const { store } = await show({ 'GET /api/v2/care_plan': plan })
  // The two changes end one visit and begin another, because `ChatVisit` is only mounted in the
  // foreground. Its effect then asks for the care plan again.
  const visit = async () => {
    for (const change of [backgroundApp, foregroundApp]) act(() => void store.dispatch(change()))
    await settle()
  }
  expect(screen.queryByLabelText('Message Ana...')).toBeNull()
  await visit()
  expect(screen.getByLabelText('Message Ana...')).toBeTruthy()
  fullname = 'Ben Cole'
  await visit()
  expect(screen.getByLabelText('Message Ben...')).toBeTruthy()
  expect(alert).not.toHaveBeenCalled()
})

test.each([
  ['stands in a line below the messages', true],
  ['covers a chat without messages, and a draft lasts below it', false],
])('a failed load %s', async (_, hasMessages) => {
  if (!hasMessages) messages = []
  let isDown = false
  const { reload } = await show({
    [`GET ${CHAT}`]: () => (isDown ? refusal(503, { error: 'Down' })() : page()),
  })
  fireEvent.changeText(screen.getByTestId('message-input'), 'My draft')
  isDown = true
  await reload()
  screen.getByText('Down')
  for (const text of ['Good morning', 'For urgent medical issues, call 911'])
    expect(!!screen.queryByText(text)).toBe(hasMessages)
  // Under the error the message box is hidden from this query but stays mounted. That is how the
  // draft typed before the failure is still there after the retry.
  expect(!!screen.queryByTestId('message-input')).toBe(hasMessages)
  isDown = false
  await press('Try Again')
  expect(screen.queryByText('Down')).toBeNull()
  expect(screen.getByTestId('message-input').props.value).toBe('My draft')
})

test('older messages that could not be loaded are what "Try Again" loads', async () => {
  const next = 'http://localhost:3000/api/v1/chat?before=1'
  let isDown = false
  const { requests } = await show({
    [`GET ${CHAT}`]: () => (isDown ? refusal(503, {})() : { ...page(), next }),
  })
  isDown = true
  await press('Load Older')
  await press('Try Again')
  // The question mark leaves out the first load, which has no query. What remains is the press on
  // "Load Older" and the retry, both for `next`.
  const asked = requests.mock.calls.map(([url]) => String(url)).filter(url => url.includes(CHAT + '?'))
  expect(asked).toEqual([next, next])
})

test('"Try Again" loads the newest messages if the list no longer leads to the page that failed', async () => {
  const { store } = await show()
  // The loaded page has null as `previous`, so there is no newer page to ask for again. The
  // failure is put into the store directly, as no button would lead to it here.
  act(() => void store.dispatch(fetchChatMessagesFailure('Down', 'newer')))
  await press('Try Again')
  expect(screen.queryByText('Down')).toBeNull()
})

test('a dialog keeps the input shut until it is answered, and stays as it is while the answer is refused', async () => {
  const prompts = StructuredOptionDialogData.prompts.map(prompt => ({
    ...prompt,
    responses: [{ responseType: 'structured', responseValue: 'Skip' }],
  }))
  add('Would you like that?', asking(StructuredOptionDialogData))
  let isDown = true
  const answer = () => {
    if (isDown) return refusal(503, {})()
    // Index 1 is the dialog, after the "Good morning" of `beforeEach`. It is changed in the back
    // end's data, so later loads serve it as answered. The reply to the POST itself carries no
    // messages.
    Object.assign(messages[1]!, asking({ ...StructuredOptionDialogData, prompts }))
    return { messages: null }
  }
  await show({ [`POST ${DIALOG}`]: answer })
  screen.getByText('Select an option above to continue')

  await press('Skip')
  screen.getByText(NOT_SENT)
  isDown = false
  fireEvent.press(screen.getByTestId('structuredOption-Skip'))
  await settle()
  expect(screen.queryByText(NOT_SENT)).toBeNull()
  expect(screen.queryByTestId('structuredOption-Skip')).toBeNull()
  expect(screen.getByTestId('message-input').props.editable).toBe(true)
})

test('a dialog of a kind that the app does not show leaves the input open', async () => {
  // Only the kind of response differs from the dialog that shuts the input. If this one shut it
  // too, the person would have neither an option to press nor a way to write.
  const prompts = StructuredOptionDialogData.prompts.map(prompt => ({ ...prompt, responseType: 'slider' }))
  add('How much would you like that?', asking({ ...StructuredOptionDialogData, prompts }))
  await show()
  expect(screen.getByTestId('message-input').props.editable).toBe(true)
})

test.each([
  ['an unsent message', { state: 'failed' }, ['Resend', 'Delete', 'Cancel']],
  ['an answer to a dialog', { state: 'failed', conversationDialogId: 1 }, ['Delete', 'Cancel']],
  ['a loaded message', { isToUser: false }, ['Resend', 'Cancel']],
  ['a message of the coach', { isToUser: true }, undefined],
])('what can be done about %s that was not sent', (_, more, expected) => {
  // `spyOn` returns a spy that is already in place, so without `mockClear`, `calls[0]` could be
  // the dialog of an earlier row.
  const alert = jest.spyOn(Alert, 'alert').mockClear().mockReturnValue()
  const message = { id: 1, content: 'Hi', sentOn: new Date(), pictureURLs: [], error: 'Failed', ...more }
  renderScreen(<ChatMessageRow message={message as never} />)
  fireEvent(screen.getByTestId('chat-message'), 'longPress')
  // The third argument of `Alert.alert` is the list of buttons. The coach's message has no long
  // press handler, so there is no call and the chain gives undefined.
  expect(alert.mock.calls[0]?.[2]?.map(({ text }) => text)).toEqual(expected)
})

test('a text looks like a sent one only once it has arrived', () => {
  const message = { id: 1, content: 'Hi', sentOn: new Date(), pictureURLs: [], error: null }
  const colorOf = (more: object) => {
    renderScreen(<ChatMessageRow message={{ ...message, ...more } as never} />)
    return StyleSheet.flatten(screen.getByTestId('chat-bubble').props.style).backgroundColor
  }
  expect(colorOf({ state: 'sending' })).not.toBe(colorOf({ isToUser: false }))
})

test.each([
  ['www.example.com', 'http://www.example.com'],
  ['care@example.com', 'mailto:care@example.com'],
  [`${PATIENT_WEBSITE_URL}/history`, `${PATIENT_WEBSITE_URL}/history`],
])('the link %s opens where the router finds it', (link, id) => {
  const navigate = jest.spyOn(NavigationRouter, 'navigateTo').mockClear().mockReturnValue()
  // The full stop tests where the link ends: `getByText` looks for an element with the link alone
  // as its text, so a link that took in the stop wouldn't be found.
  renderScreen(<MessageText source="Coach" text={`See ${link}.`} selectable />)
  fireEvent.press(screen.getByText(link))
  expect(navigate.mock.calls).toEqual([[{ id }]])
})

test('the marketing service hears of a message, but not once its author has logged out', async () => {
  const logEvent = jest.spyOn(marketing, 'logCustomEvent')
  let answer = () => {}
  const late = () => new Promise(resolve => (answer = () => resolve(messages[0])))
  const { store } = await show({ [`POST ${CHAT}`]: late })
  const send = async () => {
    // The placeholder can go on with the coach's name, as in "Message Ana...", so only its start
    // is matched.
    fireEvent.changeText(screen.getByPlaceholderText(/^Message/), 'Hello')
    fireEvent.press(screen.getByRole('button', { name: 'Send' }))
    await settle()
  }
  await send()
  answer()
  await settle()
  await send()
  // The second message is still on its way at the logout, and its answer arrives afterwards. If
  // that were logged too, there would be two events instead of one.
  act(() => void store.dispatch(logoutRequest()))
  answer()
  await settle()
  expect(logEvent.mock.calls).toEqual([['Message sent to coach']])
})

test('an applicant has the same chat without the support line, and no read cursor', async () => {
  const message = {
    messageId: '1',
    operator: null,
    user: null,
    toUser: false,
    content: 'Hello',
    zeltoId: 'z',
    state: 'READ',
    sentOnTime: '2026-03-02T08:00:00Z',
  }
  const answers: Record<string, unknown> = {
    FetchApplicantCarePlan: { applicantOperatorInfo: null },
    GetApplicantMessages: { applicantMessages: { messages: [message], nextPageToken: null } },
    markApplicantMessagesAsRead: { markApplicantMessagesAsRead: { success: true } },
  }
  const operations: string[] = []
  // The operations share one path, so the name in the body picks the answer. The names are kept to
  // check later that the messages were marked as read.
  const graphql = ({ body }: RequestInit) => {
    const { operationName } = JSON.parse(String(body))
    operations.push(operationName)
    return { data: answers[operationName] }
  }
  const user = { ...initialUserState, accountType: 'applicant' } as const
  const { store, cursors } = await show({ 'POST /graphql': graphql }, { user })
  act(() => void store.dispatch(setHasUnreadChatMessages(true)))
  await settle()
  screen.getByText('Hello')
  screen.getByTestId('applicant-placeholder')
  expect(screen.queryByTestId('chat-sla-banner-container')).toBeNull()
  screen.getByText(/call 911/)
  expect(cursors()).toBe(0)
  expect(operations).toContain('markApplicantMessagesAsRead')
  expect(store.getState().appPreferences.hasUnreadChatMessages).toBe(false)
})

test('the urgency banner stays away for two days once it was pressed', async () => {
  const DAY_MS = 24 * 60 * 60 * 1000
  const isShownAt = async (time: number) => {
    // Sets the clock to `time`, and `advanceTimers` lets it run on with real time, so that waiting
    // in `settle` can end. Real timers are back before the return, because `press` runs between
    // two calls.
    jest.useFakeTimers({ now: time, advanceTimers: true })
    renderScreen(<UrgencyBanner />)
    await settle()
    const isShown = !!screen.queryByText(/call 911/)
    jest.useRealTimers()
    return isShown
  }
  const now = Date.now()
  expect(await isShownAt(now)).toBe(true)
  screen.getByRole('button', { name: 'For urgent medical issues, call 911, close button' })
  await press('For urgent medical issues, call 911')
  expect(screen.queryByText(/call 911/)).toBeNull()
  // The dismissal outlasts the render: 1.9 days later the banner is still away, after 2.1 days it
  // is back. With the clock a day behind, the dismissal lies in the future and doesn't count, or
  // the banner would stay away for longer than two days.
  expect(await isShownAt(now + 1.9 * DAY_MS)).toBe(false)
  expect(await isShownAt(now + 2.1 * DAY_MS)).toBe(true)
  expect(await isShownAt(now - DAY_MS)).toBe(true)
})
