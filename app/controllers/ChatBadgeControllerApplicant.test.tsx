/*
 * Drives the applicant's chat badge through fake time and a stubbed GraphQL answer, and records
 * the calls that set the dot. The app goes to the background and back, the pause before the load
 * restarts at each return, and the answer then decides whether the dot changes. The steps build on
 * one store, so their order matters.
 */
import { act } from '@testing-library/react-native'
import { type ApplicantMessage } from '@zelto/wire/chat'
import { markApplicantMessagesAsRead } from '../actions/chat/markApplicantMessagesAsRead'
import * as indicator from '../navigation/coachingTabIndicator'
import { backgroundApp, foregroundApp } from '../store/creators/appState'
import { initialAuthState } from '../store/slices/auth'
import { renderScreen } from '../testing/renderScreen'
import { testStore } from '../testing/testStore'
import { ChatBadgeControllerApplicant } from './ChatBadgeControllerApplicant'

const message = (id: number, toUser: boolean): ApplicantMessage => ({
  messageId: String(id),
  operator: null,
  user: null,
  toUser,
  content: 'Hello',
  zeltoId: 'z',
  state: 'UNREAD',
  sentOnTime: `2026-03-02T08:0${id}:00Z`,
})

test('the dot changes only with the first unread message and once all are read, and quick returns load the chat once', async () => {
  jest.useFakeTimers()
  const showDot = jest.spyOn(indicator, 'setCoachingTabIndicator').mockReturnValue()
  // The answer below reads this variable at the time of the request, so a later assignment changes
  // what the next load returns.
  let messages = [message(1, false)]
  const { store, requests } = renderScreen(<ChatBadgeControllerApplicant />, {
    state: {
      auth: { ...initialAuthState, token: 't' },
      appPreferences: { ...testStore().getState().appPreferences, hasUnreadChatMessages: true },
    },
    answers: {
      'POST /graphql': ({ body }: RequestInit) =>
        String(body).includes('markApplicantMessagesAsRead')
          ? { data: { markApplicantMessagesAsRead: { success: true } } }
          : { data: { applicantMessages: { messages, nextPageToken: null } } },
    },
  })
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  const comeBack = async () => {
    // Two acts let React render the background state in between. In one batch the controller would
    // see no change, and the pending timer would go on instead of starting its 1000 ms again.
    for (const change of [backgroundApp(), foregroundApp()]) act(() => void store.dispatch(change))
    await wait(900)
  }
  await comeBack()
  await comeBack()
  expect(requests).not.toHaveBeenCalled()
  // Until the chat is loaded, what an earlier start of the app has found still holds.
  expect(store.getState().appPreferences.hasUnreadChatMessages).toBe(true)
  // The last return was 900 ms ago, so this passes the 1000 ms. The timer of the return before it
  // was cleared at 900 ms.
  await wait(200)
  expect(requests).toHaveBeenCalledTimes(1)
  expect(showDot).not.toHaveBeenCalled()

  // Message 2 turns the dot on. Message 3 leaves the result at true, so no second call follows.
  for (const id of [2, 3]) {
    messages = [...messages, message(id, true)]
    await comeBack()
    await wait(200)
  }
  expect(showDot.mock.calls).toEqual([[true]])
  expect(store.getState().appPreferences.hasUnreadChatMessages).toBe(true)

  await act(() => store.dispatch(markApplicantMessagesAsRead()))
  expect(showDot.mock.calls).toEqual([[true], [false]])
  jest.useRealTimers()
})
