import { act } from '@testing-library/react-native'
import { fetchChatMessages } from '../actions/chat/fetchChatMessages'
import * as indicator from '../navigation/coachingTabIndicator'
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
