/*
 * Tests the bookmark button from the search for an existing bookmark to the answer of a request,
 * with a mock GraphQL client as the server. `show` renders the button and has to run first;
 * `press` then operates it and reports its labels and the number of requests. The last test checks
 * the names of the content types without rendering anything.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { ZeltoContext } from '../context/ZeltoContext'
import { BookmarkButton } from './BookmarkButton'
import {
  bookmarkTypeToContentName,
  bookmarkTypeToContentType,
  contentTypeToBookmarkType,
} from './bookmarkTypes'

const query = jest.fn()
const mutate = jest.fn()
const logClickEvent = jest.fn()
const showBookmarkToast = jest.fn()
const gqlClient = { query, mutate } as unknown as GraphQLClient
// Clears the recorded calls, since all tests share these mocks. Implementations stay, but `show`
// and `press` set them anew.
beforeEach(() => jest.clearAllMocks())

const show = async (bookmark: object | null) => {
  query.mockResolvedValue({ data: { bookmark } })
  render(
    <ZeltoContext
      theme={designTokens.base}
      gqlClient={gqlClient}
      analyticsClient={{ logClickEvent, logViewEvent: jest.fn() }}
    >
      <BookmarkButton
        contentType="article"
        contentId="a1"
        title="Eggs"
        description="Six ideas"
        showBookmarkToast={showBookmarkToast}
      />
    </ZeltoContext>,
  )
  // Lets the search finish and React render its result. Until then there is only the placeholder,
  // and `getByRole('button')` would throw.
  await act(async () => {})
}

/** Presses the button twice, and gives what it says before and after the answer. */
const press = async (answer: () => Promise<unknown>) => {
  // Replaced by the `resolve` of the pending request once `mutate` is called. This holds the
  // answer back until the label in between has been read.
  let arrive = () => {}
  mutate.mockImplementation(() => new Promise<void>(resolve => (arrive = resolve)).then(answer))
  fireEvent.press(screen.getByRole('button'))
  // This press falls into the pending request, when the button is disabled, so it must not send
  // another one.
  fireEvent.press(screen.getByRole('button'))
  const label = () => screen.getByRole('button').props.accessibilityLabel
  const before = label()
  await act(async () => arrive())
  // The count runs on within a test: it is 1 after the first `press` and 2 after the second.
  return [before, label(), mutate.mock.calls.length]
}

const created = async () => ({ data: { createBookmark: { bookmark: { bookmarkId: 7 } } } })
/**
 * A refusal is a fulfilled promise whose result has an `error`, whereas a lost connection rejects.
 * Both have to end in the old state.
 */
const refused = async () => ({ error: new Error('refused') })

test('a bookmark is added once, with its toast, and removed again', async () => {
  await show(null)
  expect(await press(created)).toEqual(['Bookmarked', 'Bookmarked', 1])
  // The server gets its own name for the type, 'sanity_article', while the analytics below get
  // 'article'.
  expect(mutate.mock.lastCall![0].variables).toEqual({
    contentType: 'sanity_article',
    contentId: 'a1',
    title: 'Eggs',
    description: 'Six ideas',
  })
  expect(showBookmarkToast).toHaveBeenCalledTimes(1)
  expect(logClickEvent.mock.calls).toEqual([
    [
      'Create Bookmark',
      {
        screen_name: 'article',
        screen_path: 'article',
        contentId: 'a1',
        contentType: 'article',
        bookmarkTitle: 'Eggs',
      },
    ],
  ])

  const deleted = async () => ({ data: { deleteBookmarks: { deletedBookmarkIds: [7] } } })
  expect(await press(deleted)).toEqual(['Bookmark', 'Bookmark', 2])
  expect(mutate.mock.lastCall![0].variables).toEqual({ bookmarkIds: [7] })
  // Still one call, from the creation: removing a bookmark shows no toast.
  expect(showBookmarkToast).toHaveBeenCalledTimes(1)
})

// Each row gives the bookmark at the start, the server's answer, and the labels and count that
// `press` returns. The first label is the state hoped for, the second the old one. In the last row
// the request succeeds, but the empty list of deleted ids means that the bookmark still exists.
test.each([
  ['a refused one', null, refused, ['Bookmarked', 'Bookmark', 1]],
  ['a lost one', null, () => Promise.reject(new Error('offline')), ['Bookmarked', 'Bookmark', 1]],
  [
    'one that was not removed',
    { bookmarkId: 7 },
    async () => ({ data: { deleteBookmarks: { deletedBookmarkIds: [] } } }),
    ['Bookmark', 'Bookmarked', 1],
  ],
])('%s turns back without a toast', async (_, bookmark, answer, expected) => {
  await show(bookmark)
  expect(await press(answer)).toEqual(expected)
  expect(showBookmarkToast).not.toHaveBeenCalled()
})

test('each kind of content has its kind of bookmark, and all others are foods', () => {
  const kinds = ['article', 'recipe', 'communityPost', 'food', 'grocery', 'restaurant']
  const types = kinds.map(contentTypeToBookmarkType)
  expect(types).toEqual(['sanity_article', 'sanity_recipe', 'community_post', 'food', 'food', 'food'])
  // Only the first four kinds survive the way there and back. 'grocery' and 'restaurant' become
  // 'food', from which they can't be recovered.
  expect(types.slice(0, 4).map(bookmarkTypeToContentType)).toEqual(kinds.slice(0, 4))
  // 'poll' is no known type, so it gets the name of the fallback.
  expect(['community_post', 'poll'].map(bookmarkTypeToContentName)).toEqual(['Community Post', 'Food'])
})
