/*
 * Calls tracking functions with a mock client and compares the complete arguments that it
 * receives. The calls cover clicks and a view, on the assistant's screen as well as in the chat.
 */
import {
  trackClickedAssistantBar,
  trackClickedAssistantCardFeedback,
  trackClickedAssistantInChatFeedback,
  trackViewedAssistantInChatSearchResults,
} from './assistantEvents'

test('events say where they happened and what was known', () => {
  const analyticsClient = { logClickEvent: jest.fn(), logViewEvent: jest.fn() }
  const search = { queryText: 'eggs', resultId: 'r1' }
  // Without an `activeTab` the event is still logged, with empty strings for the screen.
  trackClickedAssistantBar({ analyticsClient })
  trackClickedAssistantCardFeedback({
    analyticsClient,
    ...search,
    activeTab: 'discover',
    tabNavFilter: 'recipes',
    feedbackText: 'like',
    cardAttributes: { id: 7 },
  })
  trackClickedAssistantInChatFeedback({ analyticsClient, ...search, feedbackText: 'like' })
  trackViewedAssistantInChatSearchResults({ analyticsClient, ...search })
  // The calls in the chat pass no screen, because their events always add 'chat' themselves.
  const inChat = { screen_name: 'chat', screen_path: 'chat', ...search }
  // Clicks appear in the order of the calls above. The view is missing here, since it goes to the
  // client's other method.
  expect(analyticsClient.logClickEvent.mock.calls).toEqual([
    ['Assistant Bar', { screen_name: '', screen_path: '' }],
    [
      'Assistant Submit Card Feedback',
      {
        screen_name: 'discover',
        screen_path: 'discover',
        ...search,
        tabNavFilter: 'recipes',
        feedbackText: 'like',
        cardAttributes: { id: 7 },
      },
    ],
    ['Assistant Submit In-Chat Feedback', { ...inChat, feedbackText: 'like' }],
  ])
  expect(analyticsClient.logViewEvent.mock.calls).toEqual([['Assistant In-Chat Search Results', inChat]])
})
