/*
 * Renders the whole Discover tab against servers that are played by one table, `answers`, and
 * checks the cards, the logged events and the reported errors. A test changes that table, acts
 * through `press`, `type` or `comeBack`, and lets the fake clock run so that promises, delays and
 * renders settle before it looks at the screen. Since an answer is looked up at the moment of a
 * request, a change made after `open` counts from the next load on. Two tests render a page by
 * itself instead, with less context around it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Carousel } from '@zelto/components/cards/Carousel'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { createScreenContext, ScreenContext } from '@zelto/platform/navigation/ScreenContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { type ComponentProps } from 'react'
import { RefreshControl } from 'react-native'
import { CategoryPage } from './CategoryPage'
import { DiscoverTab } from './DiscoverTab'
import { ExplorePage } from './ExplorePage'

// The ages of the bookmarks below are counted from this moment. `void` makes the hook return
// nothing, since Jest refuses a hook that returns a value other than a promise.
beforeEach(() => void jest.useFakeTimers({ now: new Date('2026-12-24T12:00:00Z') }))
afterEach(() => void jest.useRealTimers())
/**
 * With 0 ms it still lets promises that are ready settle, and `act` applies the renders that
 * follow. Without it a check would see the state before the answer.
 */
const pass = (ms = 0) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)))

/**
 * The id doubles as the title, so that one letter is enough to find a card and to recognise it in
 * a list of ids.
 */
const article = (id: string, more = {}) => ({ _id: id, _type: 'article', title: id, ...more })
const collection = (name: string, ...items: object[]) => ({ _id: name, name, content_items: items })
/**
 * Holds 'a' twice on purpose. Seven records give six cards, a to f, which is one more than the
 * carousel takes, and 'f' differs in its type.
 */
const MEALS = collection(
  'Meals',
  ...['a', 'b', 'a', 'c', 'd', 'e'].map(id => article(id)),
  article('f', { _type: 'food' }),
)

const COLLECTIONS = '/api/v1/collections'
const FOR_YOU = '/api/v1/content_recommendations'
/** What the servers answer, the search by its word. An error is thrown. */
let answers: Record<string, unknown>
// Builds the table anew for each test, because the tests overwrite its entries. By default there
// are no recommendations, so Meals comes first.
beforeEach(() => {
  const collections = [MEALS, collection('Sleep', article('z'))]
  answers = { [COLLECTIONS]: { collections }, [FOR_YOU]: [], bookmarks: [] }
})
/**
 * Serves paths, search words and 'bookmarks' alike. Because of the `await`, an entry can also be a
 * promise, with which a test decides when the answer comes or fails.
 */
const answerOf = async (name: string) => {
  const answer = await answers[name]
  if (answer instanceof Error) throw answer
  return answer
}

/**
 * Renders the tab, waits for the first loads and returns what the tests look at. `given` is spread
 * last, so it overrides the defaults, for instance to start on the bookmarks.
 */
const open = async (given: Partial<ComponentProps<typeof DiscoverTab>> = {}) => {
  const events: unknown[][] = []
  const log = (element: string, facts?: object) => void events.push([element, facts])
  const captureException = jest.fn()
  const handleOpenContent = jest.fn()
  // Only the query chooses the answer. The index and the options are declared so that the mock's
  // calls can be checked for them.
  const search = jest.fn(async (_index: number, query: string, _options?: object) => answerOf(query))
  const inView = createScreenContext({ key: 'discover', name: 'DiscoverScreen', isVisible: true })
  render(
    <ScreenContext.Provider value={inView}>
      <ZeltoContext
        theme={designTokens.base}
        client={{ get: answerOf, post: answerOf, patch: answerOf }}
        gqlClient={
          {
            // Answers whatever query it gets with the bookmarks, nested in the form that the
            // GraphQL response has.
            query: async () => ({ data: { bookmarks: { bookmarks: await answerOf('bookmarks') } } }),
          } as unknown as GraphQLClient
        }
        algoliaClient={{ search } as never}
        analyticsClient={{ logClickEvent: log, logViewEvent: log }}
      >
        <DiscoverTab
          showSearch
          showContentRecommendations
          bookmarksEnabled
          assistantEnabled={false}
          {...{ captureException, handleOpenContent }}
          {...given}
        />
      </ZeltoContext>
    </ScreenContext.Provider>,
  )
  await pass()
  return {
    events,
    captureException,
    handleOpenContent,
    search,
    // Hides the screen and shows it again. These are two separate `act` calls so that the hidden
    // state takes effect first; the screen has to become visible anew for failed loads to be
    // repeated.
    comeBack: async () => {
      act(() => inView.isVisible.set(false))
      act(() => inView.isVisible.set(true))
      await pass()
    },
  }
}

/** What the first carousel holds. It draws only the cards that fit, and nothing has a size here. */
const firstCarousel = (): string[] =>
  screen.UNSAFE_getAllByType(Carousel)[0]!.props.carouselItems.map(({ id }: { id: string }) => id)

/**
 * The 300 ms leave time for what a press sets off with a delay. A test that counts time has to
 * include them.
 */
const press = async (role: 'button' | 'tab', name: string) => {
  fireEvent.press(screen.getByRole(role, { name }))
  await pass(300)
}
const field = () => screen.getByPlaceholderText('Search all categories')
/**
 * Waits 500 ms, by which time the query for the typed text has been sent. Use
 * `fireEvent.changeText` directly to type again before that.
 */
const type = async (text: string) => {
  fireEvent.changeText(field(), text)
  await pass(500)
}
/** The texts that fit, by default the titles of cards. */
const shown = (pattern = /^[a-z]$/) =>
  screen
    .queryAllByText(pattern)
    .map(({ props }) => [props.children].flat(9).find(child => typeof child === 'string'))

// Of the six different cards the carousel holds the first five, and the category page holds all.
// Card 'f' has index 5 there and is logged with rank 6, so ranks count from 1 and after the
// repeated 'a' has been dropped. Each time the screen comes into view one more view is logged.
test('a carousel shows the first of a collection, and "See all" leads to the others', async () => {
  const { events, handleOpenContent, comeBack } = await open()
  const view = ['Explore', { screen_name: 'Discover', screen_path: '/discover' }]
  expect(events).toEqual([view])
  await comeBack()
  expect(events).toEqual([view, view])
  expect(firstCarousel()).toEqual(['a', 'b', 'c', 'd', 'e'])
  fireEvent.press(screen.getAllByRole('button', { name: /See all/ })[0]!)
  await pass()
  expect(screen.getByRole('tab', { name: 'Meals' })).toBeSelected()
  expect(shown()).toEqual(['a', 'b', 'c', 'd', 'e', 'f'])
  fireEvent.press(screen.getByText('f'))
  expect(handleOpenContent.mock.calls).toEqual([['f']])
  expect(events.at(-1)).toEqual(['Content', { screen_name: 'f', screen_path: 'f', origin: 'Meals', rank: 6 }])
})

// Neither a screen nor the app's context surrounds the page here, so it has to log the view
// without being told that it is visible.
test('on a website, which has no screens, a view counts as well', () => {
  const logViewEvent = jest.fn()
  const given = { collections: [], handleSeeAllPressed: jest.fn(), handleOpenContent: jest.fn() }
  render(<ExplorePage {...given} analyticsClient={{ logViewEvent, logClickEvent: jest.fn() }} isCompact />)
  expect(logViewEvent).toHaveBeenCalledTimes(1)
})

// No analytics client is passed, so the page has to manage without one.
test('a collection can be shown without the tab', async () => {
  const texts = { previewText: '', heroImage: '', timeToComplete: '' }
  render(
    <ZeltoContext theme={designTokens.base}>
      <CategoryPage
        content={[{ id: 'a', type: 'article', title: 'a', ...texts }]}
        category="Meals"
        handleOpenContent={jest.fn()}
      />
    </ZeltoContext>,
  )
  await pass()
  expect(shown()).toEqual(['a'])
})

const three = ['x', 'y', 'w'].map(id => article(id))
// Three recommendations are the minimum for "For You". They may come as a bare list or under
// `data`, and an answer with neither counts as an empty list, not as an error.
test.each([
  ['three', three, true],
  ['three in a record', { data: three }, true],
  ['two', three.slice(1), false],
  ['none', {}, false],
])('%s recommendations', async (_name, answer, areShown) => {
  answers[FOR_YOU] = answer
  const { captureException } = await open()
  expect(screen.queryAllByRole('tab', { name: 'For You' })).toHaveLength(areShown ? 1 : 0)
  expect(firstCarousel()[0]).toBe(areShown ? 'x' : 'a')
  expect(captureException).not.toHaveBeenCalled()
})

// Both loads fail at first, which makes two reports. On the first return the collections succeed
// and the recommendations fail again, hence three. On the second return only the recommendations
// are requested, so the error that now waits under the collections' path does no harm.
test('what could not be loaded is loaded again when the screen comes into view', async () => {
  answers[COLLECTIONS] = answers[FOR_YOU] = new Error('Offline')
  const { captureException, comeBack } = await open()
  expect(captureException.mock.calls).toEqual([[answers[COLLECTIONS]], [answers[FOR_YOU]]])
  expect(screen.getByText('An unexpected error occurred. Please try again later.')).toBeTruthy()
  answers[COLLECTIONS] = { collections: [MEALS] }
  await comeBack()
  expect(firstCarousel()[0]).toBe('a')
  expect(captureException).toHaveBeenCalledTimes(3)
  // What stands isn't loaded again.
  answers[COLLECTIONS] = new Error('Offline')
  answers[FOR_YOU] = three
  await comeBack()
  expect(firstCarousel()).toEqual(['x', 'y', 'w'])
  expect(screen.getByRole('tab', { name: 'Meals' })).toBeTruthy()
})

describe('the search', () => {
  const hit = (id: string, more = {}) => ({ objectID: id, _type: 'article', title: id, ...more })
  const isOffered = () => !!screen.queryByText('Try these popular searches')

  const openSearch = async (props?: Parameters<typeof open>[0]) => {
    const page = await open(props)
    fireEvent(field(), 'focus')
    await pass()
    return page
  }

  // 'k' and 'ke' follow each other without a pause, so only 'ke' is sent, and likewise only 'keto'
  // of the second pair. The answer to 'ke' is held back until 'keto' has been shown, and its hit
  // 'o' must not replace 'k'.
  test('sends one query for a word, and only the newest answer counts', async () => {
    const { search, events, handleOpenContent } = await openSearch()
    // The executor of a promise runs at once, so the real function is in place before the first
    // query. The empty one only gives the variable a value and a type.
    let answerSlowly = (_answer: object) => {}
    answers.ke = new Promise(resolve => {
      answerSlowly = resolve
    })
    answers.keto = { hits: [hit('k', { _type: 'food' })] }
    for (const text of ['k', 'ke']) fireEvent.changeText(field(), text)
    await pass(500)
    for (const text of ['ket', 'keto']) fireEvent.changeText(field(), text)
    await pass(500)
    expect(search.mock.calls.map(([, query]) => query)).toEqual(['ke', 'keto'])
    answerSlowly({ hits: [hit('o')] })
    await pass()
    expect(shown()).toEqual(['k'])

    fireEvent.press(screen.getByText('k'))
    expect(handleOpenContent.mock.calls).toEqual([['k', 'food']])
    expect(events.slice(-3).map(([name]) => name)).toEqual([
      'Discover Search Results',
      'Content',
      'Search Result',
    ])
    // An emptied field sends no query, so the count stays at two, and the popular searches return.
    await type('')
    expect(search).toHaveBeenCalledTimes(2)
    expect(isOffered()).toBe(true)
  })

  // The popular searches are offered in both cases, but "No Results" appears only for an answer
  // without hits. The queries are 'Snacks', 'b' and 'b' again, which makes three: a failed answer
  // isn't kept, and emptying the field in between sends nothing.
  test('tells nothing found from a failure, which can be tried again', async () => {
    const { captureException, search } = await openSearch()
    answers.Snacks = { hits: [] }
    await press('button', 'Snacks')
    await pass(500)
    expect([isOffered(), !!screen.queryByText('No Results')]).toEqual([true, true])

    answers.b = new Error('Offline')
    await type('b')
    expect([isOffered(), !!screen.queryByText('No Results')]).toEqual([true, false])
    expect(captureException.mock.calls).toEqual([[answers.b]])
    answers.b = { hits: [hit('b')] }
    fireEvent.changeText(field(), '')
    await type('b')
    expect(shown()).toEqual(['b'])
    expect(search).toHaveBeenCalledTimes(3)
  })

  // The failure is due 900 ms after the promise is made. `type` uses 500 of them, so the press on
  // Cancel comes first and the error arrives afterwards, when nobody may report it.
  test('hears nothing more of a search that was cancelled', async () => {
    const { captureException } = await openSearch()
    answers.b = new Promise((_, reject) => {
      setTimeout(reject, 900, new Error('Offline'))
    })
    await type('b')
    await press('button', 'Cancel')
    await pass(2000)
    expect(field().props.value).toBe('')
    expect(shown()).toContain('a')
    expect(captureException).not.toHaveBeenCalled()
  })

  // In Algolia's filters the entries of an inner list are alternatives, and the lists themselves
  // must all match. English is thus always accepted, and 'es-MX' adds both 'es-US' and itself. The
  // case of 'EN-us' makes no difference, while the plan's name is passed on as it was written.
  const ENGLISH = ['__i18n_lang:en-US']
  test.each([
    [
      'EN-us',
      undefined,
      [ENGLISH, ['care_protocols.name:reversal', 'care_protocols.name:-diabetes-management-non-clinical']],
    ],
    ['es-US', 'diabetes-management', [[...ENGLISH, '__i18n_lang:es-US']]],
    ['es-MX', 'diabetes-management', [[...ENGLISH, '__i18n_lang:es-US', '__i18n_lang:es-MX']]],
    [
      undefined,
      'Diabetes-Management-Non-Clinical',
      [ENGLISH, ['care_protocols.name:Diabetes-Management-Non-Clinical']],
    ],
  ])('in %s on the plan %s', async (preferredLanguage, careProtocol, facetFilters) => {
    const { search } = await openSearch({ preferredLanguage, careProtocol })
    answers.b = { hits: [] }
    await type('b')
    expect(search.mock.calls).toEqual([[0, 'b', { facetFilters }]])
  })
})

// The type also serves as id and title, so a row can be found by the raw type and its converted
// type can be read from the calls.
describe('the bookmarks', () => {
  const bookmark = (contentType: string, createdOnUtc: string | null) => ({
    contentId: contentType,
    contentType,
    createdOnUtc,
    title: contentType,
  })
  // A bookmark without a date has no "Saved" in its line, so the bare "Food" is matched too.
  const rows = () => shown(/Saved|^Food$/)

  // From 21 to 24 December are 3 days, and from 20 November 34 days, which are told as 1 month.
  // The unknown type 'else' is treated as food.
  test('tell what they are, and open by their type', async () => {
    const { handleOpenContent, comeBack } = await open({ activeTab: 'bookmarks' })
    expect(screen.getByText('No Bookmarks')).toBeTruthy()
    answers.bookmarks = [
      bookmark('sanity_article', '2026-12-21T12:00:00Z'),
      bookmark('community_post', '2026-11-20T12:00:00Z'),
      bookmark('else', null),
    ]
    await comeBack()
    expect(rows()).toEqual(['Article · Saved 3 days ago', 'Community Post · Saved 1 month ago', 'Food'])
    for (const name of ['sanity_article', 'community_post', 'else']) fireEvent.press(screen.getByText(name))
    expect(handleOpenContent.mock.calls).toEqual([
      ['sanity_article', 'article', 'sanity_article'],
      ['community_post', 'communityPost', 'community_post'],
      ['else', 'food', 'else'],
    ])
  })

  // The error is set after `open`, so it meets the load that the press on the tab starts.
  test('that could not be loaded say so, and keep the ones that stand', async () => {
    await open()
    const notice = () => !!screen.queryByText('Could not load content. Please try again.')
    answers.bookmarks = new Error('Offline')
    await press('tab', 'Bookmarks')
    expect([notice(), !!screen.queryByText('No Bookmarks')]).toEqual([true, false])
    answers.bookmarks = [bookmark('food', null)]
    await press('button', 'Try Again')
    expect([notice(), rows()]).toEqual([false, ['Food']])

    answers.bookmarks = new Error('Offline')
    // Reads the properties anew on each call, because every render makes new ones.
    const control = () => screen.UNSAFE_getByType(RefreshControl).props
    // `void` keeps `act` synchronous, so the next line sees the refresh while it is still running.
    // When it fails, the notice appears above all as an addition: the row from before stays.
    act(() => void control().onRefresh())
    expect(control().refreshing).toBe(true)
    await pass()
    expect([control().refreshing, notice(), rows()]).toEqual([false, true, ['Food']])
  })
})
