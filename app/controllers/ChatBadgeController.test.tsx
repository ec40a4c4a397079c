import { act, screen } from '@testing-library/react-native'
import { push } from '@zelto/platform/push'
import { fetchChatMessages } from '../actions/chat/fetchChatMessages'
import { receivePushNotification } from '../actions/notifications/receivePushNotification'
import * as indicator from '../navigation/coachingTabIndicator'
import CoachingChat from '../screens/coaching/chat/CoachingChat'
import { initialChatState } from '../store/chatState'
import { setAssistantChatMessageId } from '../store/creators/chat'
import { initialAuthState } from '../store/slices/auth'
import { renderScreen } from '../testing/renderScreen'
import { serverChatMessage } from '../testing/serverChatMessage'
import { settle } from '../testing/settle'
import { ChatBadgeController } from './ChatBadgeController'

test('the dot for an unread message stays while the chat shows an old one', async () => {
  const showDot = jest.spyOn(indicator, 'setCoachingTabIndicator').mockReturnValue()
  const old = serverChatMessage({ id: 1, sent_on: '2026-01-01T10:00:00Z' })
  const { store } = renderScreen(<ChatBadgeController />, {
    state: { auth: { ...initialAuthState, token: 't' } },
    answers: {
      'GET /api/v1/chat': { messages: [serverChatMessage({ id: 9 })] },
      'GET /api/v1/chat/1': { messages: [old], previous: 'http://localhost:3000/api/v1/chat?after=1' },
      'GET /api/v1/chat_message_cursor': { cursor: '2026-06-01T10:00:00' },
    },
  })
  await settle()
  expect(showDot.mock.calls).toEqual([[true]])
  store.dispatch(setAssistantChatMessageId(1))
  await act(() => store.dispatch(fetchChatMessages('found')))
  expect(store.getState().chat.messages).toHaveLength(1)
  expect(showDot.mock.calls).toEqual([[true]])
})

test.each([
  ['while Today is open gets a dot', false],
  ['in the open chat is read there', true],
])(
  'a message that arrives %s, and a reminder leaves the phone its other notifications',
  async (_name, isChatOpen) => {
    const showDot = jest.spyOn(indicator, 'setCoachingTabIndicator').mockReturnValue()
    const setBadge = jest.spyOn(push, 'setBadge')
    const messages = [serverChatMessage({ id: 1, sent_on: '2026-01-01T10:00:00Z' })]
    const { store, requests } = renderScreen(
      <>
        <ChatBadgeController />
        <CoachingChat isVisible={isChatOpen} />
      </>,
      {
        state: { auth: { ...initialAuthState, token: 't' } },
        answers: {
          'GET /api/v1/chat': () => ({ messages }),
          'GET /api/v1/chat_message_cursor': { cursor: '2026-01-01T11:00:00' },
          'POST /api/v1/chat_message_cursor': {},
        },
      },
    )
    await settle()
    for (const mock of [showDot, setBadge, requests]) mock.mockClear()

    const content = "Don't take your glipizide tonight"
    messages.unshift(serverChatMessage({ id: 2, sent_on: '2026-01-01T12:00:00Z', content }))
    const notification = { foreground: true, message: content, badge: undefined, data: {} }
    await act(() => store.dispatch(receivePushNotification(notification)))
    await settle()
    expect(screen.getByText(content)).toBeTruthy()
    expect(showDot.mock.lastCall).toEqual([!isChatOpen])
    expect(requests.mock.calls.filter(([url]) => String(url).endsWith('/chat'))).toHaveLength(1)
    expect(setBadge).not.toHaveBeenCalled()
  },
)

test('an unread message whose load has failed gets its dot by a later one, and what was loaded is left alone', async () => {
  jest.useFakeTimers()
  const showDot = jest.spyOn(indicator, 'setCoachingTabIndicator').mockClear().mockReturnValue()
  let isOnline = false
  const { requests } = renderScreen(<ChatBadgeController />, {
    state: { auth: { ...initialAuthState, token: 't' } },
    answers: {
      'GET /api/v1/chat': () => (isOnline ? { messages: [serverChatMessage({ id: 1 })] } : undefined),
      'GET /api/v1/chat_message_cursor': { cursor: null },
    },
  })
  const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * 60_000))
  await pass(1.5)
  isOnline = true
  requests.mockClear()
  await pass(1)
  expect(showDot).not.toHaveBeenCalled()
  await pass(1)
  expect(showDot.mock.calls).toEqual([[true]])
  await pass(10)
  expect(requests.mock.calls.map(([url]) => new URL(String(url)).pathname)).toEqual(['/api/v1/chat'])
  jest.useRealTimers()
})

test.each([
  ['while the newest ones could not be loaded stays', true, 1],
  ['before the person came back makes room for the newest ones', false, 9],
])('an old message that was found %s', async (_name, isFoundNow, shownId) => {
  jest.useFakeTimers()
  let isOnline = false
  const newer = '/api/v1/chat?after=1'
  const { store, requests } = renderScreen(<ChatBadgeController />, {
    state: { auth: { ...initialAuthState, token: 't' }, chat: { ...initialChatState, newer, loadedAt: 0 } },
    answers: {
      'GET /api/v1/chat': () => (isOnline ? { messages: [serverChatMessage({ id: 9 })] } : undefined),
      'GET /api/v1/chat/1': { messages: [serverChatMessage({ id: 1 })], previous: newer },
      'GET /api/v1/chat_message_cursor': { cursor: null },
    },
  })
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
  await pass(1)
  isOnline = true
  store.dispatch(setAssistantChatMessageId(1))
  if (isFoundNow) await act(() => store.dispatch(fetchChatMessages('found')))
  requests.mockClear()
  await pass(60)
  expect(requests).toHaveBeenCalledTimes(1)
  expect(store.getState().chat.messages).toMatchObject([{ id: shownId }])
  jest.useRealTimers()
})
