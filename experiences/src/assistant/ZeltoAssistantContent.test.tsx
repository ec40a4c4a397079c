/*
 * Tests the assistant's page as people see it, with fake timers, a GraphQL client that is answered
 * by hand and a store in memory. `start` renders the page without a term and returns helpers.
 * `search` renders it again with a new term, whose query then waits until `answer` resolves it, so
 * each test decides when answers arrive and in which order. A term must be searched before it can
 * be answered.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { type AssistantKind, type AssistantResult } from '@zelto/wire/assistant'
import { AccessibilityInfo } from 'react-native'
import { RECENT_SEARCHES_KEY } from './recentSearchesKey'
import { ZeltoAssistantContent } from './ZeltoAssistantContent'

const article = (id: string): AssistantResult => ({
  type: 'article',
  articleContentItem: { id, title: `Article ${id}` },
})
const chatMessage: AssistantResult = {
  type: 'chat-message',
  chatMessage: { id: '7', content: 'Hello', sentOnDateUtc: null, isToUser: true, coach: null },
}

/**
 * The id contains the number of results, so events can be matched to an answer: two results give
 * "answer of 2".
 */
const answerTo = (results: AssistantResult[], kinds: AssistantKind[] | null = null) => ({
  data: {
    assistantSearchResults: {
      resultId: `answer of ${results.length}`,
      patientPhotoUrl: null,
      contentTypesToDisplay: kinds,
      searchResultContentItems: results,
    },
  },
})

/**
 * `own` is spread last and so replaces the default properties. `recentSearches` is what the store
 * holds before the page first reads it.
 */
const start = (own: Partial<Parameters<typeof ZeltoAssistantContent>[0]> = {}, recentSearches?: object) => {
  // Keyed by the term exactly as the query sends it, so "Salad " is found only with its trailing
  // space.
  const answers = new Map<string, (answer: object) => void>()
  // The promise stays pending until `answer` calls its resolver, which keeps the page loading.
  const query = ({ variables }: { variables: { query: string } }) =>
    new Promise(resolve => answers.set(variables.query, resolve))
  const stored = new Map<string, any>([[RECENT_SEARCHES_KEY, recentSearches]])
  const store = {
    getJSONObject: async (key: string) => ({ result: 'success', value: stored.get(key) }),
    setJSONObject: async (key: string, value: unknown) => void stored.set(key, value),
  }
  const logClickEvent = jest.fn()
  const tree = (searchTerm: string) => (
    <ZeltoContext
      theme={designTokens.base}
      analyticsClient={{ logClickEvent, logViewEvent: jest.fn() }}
      gqlClient={{ query } as unknown as GraphQLClient}
      zeltoId="z"
    >
      <ZeltoAssistantContent
        searchTerm={searchTerm}
        handleSearch={jest.fn()}
        handleOpenContent={jest.fn()}
        parentComponentName="TODAY_TAB"
        zeltoClientStore={store}
        captureException={jest.fn()}
        cardFeedbackEnabled
        chatMessagesEnabled
        {...own}
      />
    </ZeltoContext>
  )
  render(tree(''))
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  return {
    logClickEvent,
    wait,
    // Undefined as long as nothing has been stored.
    recent: () => stored.get(RECENT_SEARCHES_KEY)?.history,
    search: async (term: string) => {
      screen.rerender(tree(term))
      // Moves the clock by nothing, but lets effects and settled promises run, so that the query
      // has been sent afterwards.
      await wait(0)
    },
    answer: async (term: string, answer: object) => {
      answers.get(term)!(answer)
      // These 100 ms count towards the delays that the tests measure.
      await wait(100)
    },
  }
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByText(name))

// `void` drops the returned object, because Jest accepts only undefined or a promise from a hook.
beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test('a late answer to an earlier search changes nothing', async () => {
  const { search, answer } = start()
  await search('salad')
  await search('pizza')
  await answer('pizza', answerTo([article('pizza')]))
  // Two results, so that the count in "All (1)" would also reveal the late answer.
  await answer('salad', answerTo([article('salad'), article('more')]))
  expect(screen.getByText('Article pizza')).toBeTruthy()
  expect(screen.queryByText('Article salad')).toBeNull()
  expect(screen.getByText('All (1)')).toBeTruthy()
})

test('hidden messages of the chat count under "All", but are listed nowhere', async () => {
  const { search, answer } = start({ chatMessagesEnabled: false })
  await search('hello')
  await answer('hello', answerTo([article('a'), chatMessage]))
  expect(screen.getByText('All (2)')).toBeTruthy()
  expect(screen.getByText('Article a')).toBeTruthy()
  expect(screen.queryByText('Hello')).toBeNull()
  expect(screen.queryByText(/^Messages/)).toBeNull()
})

test('the community is searched from its tab, unless the answer has none; the tabs outlast a failure', async () => {
  const { search, answer } = start({ parentComponentName: 'COMMUNITY_TAB' })
  const selected = () => screen.getByRole('tab', { selected: true })
  expect(selected()).toHaveTextContent('Community')
  await search('a')
  // The second argument leaves out the community, so the selection falls back to "All". "Food"
  // gets a tab without having a result.
  await answer('a', answerTo([article('a')], ['article', 'food']))
  expect(selected()).toHaveTextContent('All (1)')
  expect(screen.getByText('Food')).toBeTruthy()
  await search('b')
  await answer('b', { error: new Error() })
  expect(screen.getByText('Something went wrong')).toBeTruthy()
  expect(screen.getByText('Food')).toBeTruthy()
})

test('a term is remembered once its results have been on show for three seconds', async () => {
  const { search, answer, wait, recent, logClickEvent } = start()
  // With the 100 ms of `answer`, "Pizza" is on show for 2900 ms, just too short, and the others
  // for 3100 ms. "nothing" has no results and isn't remembered either.
  for (const [term, ms] of [
    ['Pizza', 2800],
    ['Salad ', 3000],
    ['nothing', 3000],
    ['pizza', 3000],
    ['salad', 3000],
  ] as const) {
    await search(term)
    await answer(term, answerTo(term === 'nothing' ? [] : [article('a')]))
    await wait(ms)
  }
  // "Salad " and "salad" make one entry, and the latest term comes first.
  expect(recent()).toEqual(['salad', 'pizza'])
  // Each of the five searches lasts longer than the 1000 ms after which it is tracked, including
  // the one without results.
  expect(logClickEvent.mock.calls.filter(([name]) => name === 'Assistant Submit Query')).toHaveLength(5)
  for (const term of ['1', '2', '3', '4', '5']) {
    await search(term)
    await answer(term, answerTo([article('a')]))
    await wait(3000)
  }
  // Six terms are kept. The five new ones and "salad" fill the list, so "pizza", the oldest, drops
  // out.
  expect(recent()).toEqual(['5', '4', '3', '2', '1', 'salad'])
})

// The page runs with the id "z". A history of another owner is neither shown nor extended: the
// next remembered term replaces it.
test.each([
  ['z', ['salad', 'rice']],
  ['somebody else in another tab', ['salad']],
])('recent searches of %s', async (owner, expected) => {
  const { search, answer, wait, recent } = start({}, { owner, history: ['rice'] })
  await wait(0)
  expect(!!screen.queryByText('rice')).toBe(expected.includes('rice'))
  await search('salad')
  await answer('salad', answerTo([article('a')]))
  await wait(3000)
  expect(recent()).toEqual(expected)
})

test('a card that was no help stays marked under the other tabs, and only that one', async () => {
  const { search, answer, logClickEvent } = start()
  await search('a')
  await answer('a', answerTo([article('a'), article('b')]))
  fireEvent.press(screen.getAllByText('Not helpful?')[0]!)
  press('Articles (2)')
  // The second press hits the tab that is already selected, and must not send a second event.
  press('Articles (2)')
  expect(screen.getAllByText('Submitted')).toHaveLength(1)
  expect(screen.getAllByText('Not helpful?')).toHaveLength(1)
  const shared = {
    screen_name: 'TODAY_TAB',
    screen_path: 'TODAY_TAB',
    queryText: 'a',
    resultId: 'answer of 2',
  }
  // The complete list of calls. The search itself isn't in it, since only 100 ms have passed since
  // the answer.
  expect(logClickEvent.mock.calls).toEqual([
    [
      'Assistant Submit Card Feedback',
      {
        ...shared,
        tabNavFilter: 'all',
        feedbackText: 'Not helpful?',
        cardAttributes: { id: 'a', title: 'Article a', type: 'article' },
      },
    ],
    ['Assistant Tab Nav Filter', { ...shared, tabNavFilter: 'articlesTab' }],
  ])
})

test('a screen reader says the emergency number after each search, also after one that has failed', async () => {
  // Clears calls that the spy may have recorded before this test.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear()
  const { search, answer } = start()
  await search('My sugar is 45')
  await answer('My sugar is 45', answerTo([]))
  await search('Help')
  await answer('Help', { error: new Error() })
  const number = 'For urgent medical issues, call 911'
  const heard = announce.mock.calls.map(([text]) => text)
  // The number is heard twice although its text is the same, because the text is empty while the
  // second search loads.
  expect(heard).toEqual(['0 results', number, 'Something went wrong', number])
})
