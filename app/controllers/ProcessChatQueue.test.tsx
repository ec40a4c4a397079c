/*
 * Runs the queue's controller on fake timers and reads the outcome from `alerts.errors` in the
 * store, where a banner leaves its text. The first test queues messages as if left over from
 * before a start and then loads the chat they are compared with. The second sends messages that
 * are given up while the app runs.
 */
import { act } from '@testing-library/react-native'
import { fetchChatMessages } from '../actions/chat/fetchChatMessages'
import { sendChatMessage } from '../actions/chat/sendChatMessage'
import CoachingChat from '../screens/coaching/chat/CoachingChat'
import { queueChatMessage } from '../store/creators/chat'
import { renderScreen } from '../testing/renderScreen'
import { serverChatMessage } from '../testing/serverChatMessage'
import { ProcessChatQueue } from './ProcessChatQueue'

const NOT_SENT = 'We could not send your message at this time'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['that the chat lacks, has one banner', [], [NOT_SENT]],
  ['that have arrived, although their answers got lost, have none', ['Hello', 'I feel dizzy'], []],
  ['that may have arrived, but the chat can’t be loaded, have one', undefined, [NOT_SENT]],
])('at a start, unsent messages %s', async (_, arrived, expected) => {
  const toMessage = (content: string, id: number) => serverChatMessage({ id, content, is_to_user: false })
  const { store } = renderScreen(<ProcessChatQueue />, {
    answers: { 'GET /api/v1/chat': () => arrived && { messages: arrived.map(toMessage) } },
  })
  for (const [id, content] of ['Hello', 'I feel dizzy'].entries())
    act(() => void store.dispatch(queueChatMessage({ id, content, sentOn: new Date() })))
  // Before the chat is loaded nothing shows whether the two have arrived, so no banner may appear
  // yet.
  expect(store.getState().alerts.errors).toEqual([])
  await act(() => store.dispatch(fetchChatMessages()))
  expect(store.getState().alerts.errors).toEqual(expected)
})

test.each([
  ['everywhere else', false, [NOT_SENT, NOT_SENT]],
  ['not in the chat, which says so itself', true, []],
])('a banner tells of each message that is given up: %s', async (_, isChatVisible, expected) => {
  const { store } = renderScreen(
    <>
      <ProcessChatQueue />
      <CoachingChat isVisible={isChatVisible} />
    </>,
  )
  await act(() => store.dispatch(fetchChatMessages()))
  for (const text of ['Hello', 'I feel dizzy']) {
    await act(() => store.dispatch(sendChatMessage(text, new Date())))
    // The first message has to be given up before the second is sent. So two banners are expected
    // here, while the leftovers of a start share one.
    await act(() => jest.advanceTimersByTimeAsync(100_000))
  }
  expect(store.getState().alerts.errors).toEqual(expected)
})
