/*
 * Checks how loaded pages, sent messages and the read cursor come together in the chat. `pageOf`
 * and `listOf` try the joining of pages without a store. The later tests dispatch into one, and
 * some hold answers back so that loads and changes overlap. The joining cases keep one rule: the
 * list must not hide a gap, so a page that doesn't connect either replaces the list or is dropped.
 */
import { waitFor } from '@testing-library/react-native'
import { type ServerChatMessage } from '@zelto/wire/chat'
import { type ChatList } from '../../store/chatList'
import { addPage, APPLICANT_LINK, type ChatPage, type ChatPlace } from '../../store/chatPages'
import { fetchChatMessagesSuccess, sendChatMessageSuccess } from '../../store/creators/chat'
import { setAccountType } from '../../store/creators/user'
import { selectChatMessages, selectOlderLink } from '../../store/slices/chat'
import { answerWith, refusal } from '../../testing/answers'
import { serverChatMessage } from '../../testing/serverChatMessage'
import { testStore } from '../../testing/testStore'
import { fetchChatCursor, sendChatCursor } from './chatCursor'
import { fetchChatMessages } from './fetchChatMessages'
import { transformApplicantMessage } from './transformApplicantMessage'

const websiteURL = 'http://localhost:3000'

/** A message that was sent at this minute, which is also its id. */
const message = (id: number, more?: Partial<ServerChatMessage>) =>
  serverChatMessage({
    id,
    sent_on: `2026-12-01T10:${String(id).padStart(2, '0')}:00.123456+00:00`,
    content: `Message ${id}`,
    ...more,
  })

interface Loaded extends Partial<Omit<ChatPage, 'load' | 'messages'>> {
  /**
   * Newest first, as in the list. Each id is also the minute of sending, so it has to stay below
   * 60.
   */
  ids: number[]
  place?: ChatPlace
  link?: string
  isOutdated?: boolean
}

/**
 * Unless told otherwise, this is the newest page of a patient's chat, with no link to either side.
 * The times of the load are 1, long before any real clock time.
 */
const pageOf = ({ ids, place = 'newest', link = '', ...more }: Loaded): ChatPage => ({
  load: { place, link, startedAt: 1, firstTriedAt: 1 },
  source: 'patient',
  messages: ids.map(id => message(id, { source: more.source })),
  websiteURL,
  older: null,
  newer: null,
  ...more,
})

/**
 * Adds the pages one after another to an empty list, so each row of the table below is a short
 * history of loads. `isOutdated` is split off because `addPage` takes it as an option, not as part
 * of the page.
 */
const listOf = (...pages: Loaded[]) => {
  const empty: ChatList = { messages: [], older: null, newer: null, loadedUntil: 0 }
  const { messages, older, newer } = pages.reduce(
    (list, { isOutdated = false, ...page }) => addPage(list, pageOf(page), { isOutdated }),
    empty,
  )
  return { ids: messages.map(({ id }) => id), older, newer }
}

const first: Loaded = { ids: [9, 8], older: 'page 2' }
/**
 * Its `link` is the `older` of `first`, without which the page would be refused. Both pages
 * contain 8, which must appear once.
 */
const second: Loaded = { ids: [8, 7], place: 'older', link: 'page 2', older: 'page 3' }
const found: Loaded = { ids: [4, 3], place: 'found', older: 'before 3', newer: 'after 4' }
const applicant = { source: 'applicant' } as const

// A patient's newest page replaces the list: after 9, 8, 7 the page 9, 8 leaves just 9, 8 and
// `page 2`. An outdated one doesn't touch a list with a `newer` link and drops nothing from a list
// that shares a message with it, but replaces one that shares none. An applicant's newest page is
// joined to the list if they share a message, and the list's older link stays. If it has no older
// link, it is the whole chat, so messages that it lacks are gone, unless it is empty.
test.each<[string, Loaded[], ReturnType<typeof listOf>]>([
  ['older messages', [first, second], { ids: [9, 8, 7], older: 'page 3', newer: null }],
  [
    'newer messages',
    [found, { ids: [5], place: 'newer', link: 'after 4', newer: 'after 5' }],
    { ids: [5, 4, 3], older: 'before 3', newer: 'after 5' },
  ],
  [
    'older messages of a list that has begun anew: there would be a gap',
    [first, second, { ids: [30, 29], older: 'page 2 now' }, { ids: [6], place: 'older', link: 'page 3' }],
    { ids: [30, 29], older: 'page 2 now', newer: null },
  ],
  ['a found message', [first, found], { ids: [4, 3], older: 'before 3', newer: 'after 4' }],
  [
    'the newest page, which was asked for before a found message',
    [found, { ...first, isOutdated: true }],
    { ids: [4, 3], older: 'before 3', newer: 'after 4' },
  ],
  ['the newest page again', [first, second, first], { ids: [9, 8], older: 'page 2', newer: null }],
  [
    'the newest page with a link to newer messages, which there are none of',
    [{ ...first, newer: 'after 9' }],
    { ids: [9, 8], older: 'page 2', newer: null },
  ],
  [
    'the newest page again, which the list has outrun',
    [first, second, { ...first, isOutdated: true }],
    { ids: [9, 8, 7], older: 'page 3', newer: null },
  ],
  [
    'the newest page after a long time: there are others between it and the list',
    [first, second, { ids: [30, 29], older: 'page 2 now', isOutdated: true }],
    { ids: [30, 29], older: 'page 2 now', newer: null },
  ],
  [
    'the newest page after a found message that was the newest when it was asked for: there are others between them',
    [first, { ...found, newer: null }, { ...first, isOutdated: true }],
    { ids: [9, 8], older: 'page 2', newer: null },
  ],
  [
    'the newest page to an applicant, who keeps the older ones',
    [
      { ...first, ...applicant },
      { ...second, ...applicant },
      { ids: [10, 9], older: 'page 2 now', ...applicant },
    ],
    { ids: [10, 9, 8, 7], older: 'page 3', newer: null },
  ],
  [
    'the whole chat to an applicant, without a message that was deleted',
    [
      { ids: [9, 8], ...applicant },
      { ids: [9], ...applicant },
    ],
    { ids: [9], older: null, newer: null },
  ],
  [
    'an answer without messages to an applicant',
    [
      { ids: [9, 8], ...applicant },
      { ids: [], ...applicant },
    ],
    { ids: [9, 8], older: null, newer: null },
  ],
  [
    'the newest page to an applicant after a long time',
    [
      { ...first, ...applicant },
      { ids: [30, 29], older: 'page 2 now', ...applicant },
    ],
    { ids: [30, 29], older: 'page 2 now', newer: null },
  ],
])('a load brings %s', (_, pages, expected) => {
  expect(listOf(...pages)).toEqual(expected)
})

/** Each load waits here until it gets its messages. */
const latePages = () => {
  const pages: ((messages: ServerChatMessage[]) => void)[] = []
  // Each request gets its own promise and puts its resolver into `pages`, so `pages[0]` answers
  // the request that came first, whenever a test calls it.
  const answer = () =>
    new Promise(resolve => pages.push(messages => resolve({ messages, next: null, previous: null })))
  answerWith({ 'GET /api/v1/chat': answer })
  return pages
}

test('of two newest pages under way the one that was asked for later counts, and neither drops what was sent', async () => {
  const store = testStore()
  const pages = latePages()
  const shown = () =>
    selectChatMessages(store.getState()).map(({ content, isLoading }) => (isLoading ? '…' : content))
  store.dispatch(sendChatMessageSuccess(message(5, { is_assistant_eligible: true }), websiteURL))
  const loads = [store.dispatch(fetchChatMessages())]
  store.dispatch(sendChatMessageSuccess(message(6), websiteURL))
  loads.push(store.dispatch(fetchChatMessages()))
  await waitFor(() => expect(pages).toHaveLength(2))
  pages[0]!([message(5)])
  await loads[0]
  // The first page was asked for before message 6 was sent, so its lack of 6 doesn't mean that 6
  // is gone. The assistant's placeholder stays too.
  expect(shown()).toEqual(['…', 'Message 6', 'Message 5'])
  pages[1]!([message(6), message(5, { content: 'Results' })])
  await loads[1]
  // The second page was asked for after both messages were sent, so it counts in full: the text of
  // 5 is replaced and the placeholder goes.
  expect(shown()).toEqual(['Message 6', 'Results'])
})

test('of messages without a time only that which was just sent is in sight; one without a zone is in UTC', async () => {
  const store = testStore()
  const timeless = (id: number) => Object.assign(message(id), { sent_on: null })
  const messages = [timeless(6), timeless(5), message(4, { sent_on: '2026-12-01T10:04:00.123456' })]
  store.dispatch(sendChatMessageSuccess(timeless(6), websiteURL))
  const sentOn = selectChatMessages(store.getState())[0]!.sentOn
  answerWith({ 'GET /api/v1/chat': { messages, next: null, previous: null } })
  await store.dispatch(fetchChatMessages())
  // Message 6 keeps the time that it got in the store when it was sent. An array in
  // `toMatchObject` must have the same length, so this also proves that 5 is left out. The
  // microseconds of 4 are cut to .123.
  expect(selectChatMessages(store.getState())).toMatchObject([
    { id: 6, sentOn },
    { id: 4, sentOn: new Date('2026-12-01T10:04:00.123Z') },
  ])
})

test('whoever writes before the messages of a long time have come can still load all of them', () => {
  const store = testStore()
  store.dispatch(fetchChatMessagesSuccess(pageOf({ ids: [9, 8], ...applicant })))
  store.dispatch(sendChatMessageSuccess(message(30, applicant), websiteURL))
  // The page shares 30 with the list, but only because 30 was just sent. Joining them would give
  // 31, 30, 9, 8 and hide what lies between 9 and 30, so the list begins anew with the link of the
  // page.
  store.dispatch(fetchChatMessagesSuccess(pageOf({ ids: [31, 30], older: 'page 2 now', ...applicant })))
  const { messages, older } = store.getState().chat
  expect([messages.map(({ id }) => id), older]).toEqual([[31, 30], 'page 2 now'])
})

test('an older page that comes after the list was replaced leaves no gap', async () => {
  const store = testStore()
  const pages = latePages()
  store.dispatch(fetchChatMessagesSuccess(pageOf({ ids: [8, 7], older: '/api/v1/chat?before=7' })))
  const loading = store.dispatch(fetchChatMessages('older'))
  // Replaces 8, 7 while the page before them is under way. Message 6 right behind 9 would hide 8
  // and 7, so it is dropped, but `isFetching` still has to end.
  store.dispatch(fetchChatMessagesSuccess(pageOf({ ids: [9], older: 'page 2' })))
  await waitFor(() => expect(pages).toHaveLength(1))
  pages[0]!([message(6)])
  await loading
  const { messages, older, isFetching } = store.getState().chat
  expect([messages.map(({ id }) => id), older, isFetching]).toEqual([[9], 'page 2', false])
})

test.each([
  ['again if there was one', [1], APPLICANT_LINK],
  ['once if there was none', [], null],
])(
  'the only page of a treatment leads on to the talk with the enrollment advisor, and %s',
  async (_, ids, linkAfterwards) => {
    const store = testStore()
    const olderLink = () => selectOlderLink(store.getState())
    answerWith({ 'GET /api/v1/chat': { messages: [message(9)], next: null, previous: null } })
    await store.dispatch(fetchChatMessages())
    expect(olderLink()).toBe(APPLICANT_LINK)
    const talk = pageOf({ ids, place: 'older', link: APPLICANT_LINK, ...applicant })
    store.dispatch(fetchChatMessagesSuccess(talk))
    expect(olderLink()).toBeNull()
    // The reload begins the list anew. The link comes back if the talk had message 1, while an
    // empty talk is remembered and not offered again.
    await store.dispatch(fetchChatMessages())
    expect(olderLink()).toBe(linkAfterwards)
  },
)

test('who writes to the enrollment advisor for the first time can still load that as a patient', async () => {
  const store = testStore()
  store.dispatch(setAccountType('applicant'))
  store.dispatch(fetchChatMessagesSuccess(pageOf({ ids: [], link: APPLICANT_LINK, ...applicant })))
  // The empty answer above meant that there is no talk with the advisor. This message has to undo
  // that, or the link would stay null as in the test before.
  store.dispatch(sendChatMessageSuccess(message(5, applicant), websiteURL))
  store.dispatch(setAccountType('patient'))
  answerWith({ 'GET /api/v1/chat': { messages: [message(9)], next: null, previous: null } })
  await store.dispatch(fetchChatMessages())
  expect(selectOlderLink(store.getState())).toBe(APPLICANT_LINK)
})

test.each([
  ['who has never read the chat has read nothing', { cursor: null }, new Date(0)],
  ['whose mark could not be loaded may have read all', refusal(500, {}), null],
])('a patient %s', async (_, answer, expected) => {
  const store = testStore()
  answerWith({ 'GET /api/v1/chat_message_cursor': answer })
  // Null in the store means that the cursor isn't known, and the epoch that nothing was read. A
  // failed load must leave the null, or the chat would count as never read.
  await store.dispatch(fetchChatCursor())
  expect(store.getState().chat.chatCursor).toEqual(expected)
})

test('messages that were read while the mark was loaded stay read', async () => {
  const store = testStore()
  let answer = () => {}
  const late = () => new Promise(resolve => (answer = () => resolve({ cursor: '2020-01-01T00:00:00' })))
  answerWith({ 'GET /api/v1/chat_message_cursor': late, 'POST /api/v1/chat_message_cursor': {} })
  const loading = store.dispatch(fetchChatCursor())
  // The chat is empty, so this sets the cursor to the epoch. The late answer from 2020 is later
  // than that, but `updateCursor` finds another `Date` in the store than before the load and
  // ignores the answer.
  await store.dispatch(sendChatCursor())
  const read = store.getState().chat.chatCursor
  answer()
  await loading
  expect(store.getState().chat.chatCursor).toBe(read)
})

test('messages that were read stay read if the back end could not be told, and it is told again', async () => {
  const store = testStore()
  store.dispatch(sendChatMessageSuccess(message(5), websiteURL))
  // No answer is set up for the POST, so the back end isn't told. The store still moves on to
  // 10:05:01, the first whole second after message 5.
  answerWith({})
  await store.dispatch(sendChatCursor())
  const read = store.getState().chat.chatCursor!
  const [GET, POST] = ['GET /api/v1/chat_message_cursor', 'POST /api/v1/chat_message_cursor']
  const requests = answerWith({ [GET]: { cursor: '2020-01-01T00:00:00' }, [POST]: {} })
  await store.dispatch(fetchChatCursor())
  expect(store.getState().chat.chatCursor).toEqual(read)
  // `fetchChatCursor` doesn't wait for the repeated POST, so that request may come after the load
  // has ended.
  await waitFor(() => expect(requests).toHaveBeenCalledTimes(2))
  expect(requests.mock.lastCall![1]!.body).toBe(JSON.stringify({ cursor: read.toISOString() }))

  // Read on another device.
  answerWith({ [GET]: { cursor: '2030-01-01T00:00:00' } })
  // 2030 is later than the stored time in 2026, so now the cursor of the back end is taken over.
  await store.dispatch(fetchChatCursor())
  expect(store.getState().chat.chatCursor).toEqual(new Date('2030-01-01T00:00:00Z'))
})

test('what was read stays read for a back end that keeps whole seconds, and later messages unread on a phone whose clock is fast', async () => {
  const store = testStore()
  answerWith({ 'POST /api/v1/chat_message_cursor': {} })
  await store.dispatch(sendChatCursor())
  expect(store.getState().chat.chatCursor).toEqual(new Date(0))
  for (const [sent_on, cursor] of [
    ['2026-12-01T10:05:00.123456Z', '2026-12-01T10:05:01Z'],
    ['2026-12-01T10:06:00Z', '2026-12-01T10:06:01Z'],
  ]) {
    // The id made from the time keeps the two messages apart. A time on a whole second also moves
    // on, from 10:06:00 to 10:06:01, because only messages from before the cursor count as read.
    store.dispatch(sendChatMessageSuccess(message(5, { id: Date.parse(sent_on!), sent_on }), websiteURL))
    await store.dispatch(sendChatCursor())
    expect(store.getState().chat.chatCursor).toEqual(new Date(cursor!))
  }
})

test('messages of both chats may have the same id', () => {
  const patientPage: Loaded = { ids: [5], older: APPLICANT_LINK }
  const applicantPage: Loaded = { ids: [5], place: 'older', link: APPLICANT_LINK, ...applicant }
  // If both pages had the same source, 5 would appear once, as 8 does when `first` and `second`
  // are joined.
  expect(listOf(patientPage, applicantPage).ids).toEqual([5, 5])
})

test('the assistant stands behind a message that it can answer, also when the clock of the phone is slow', () => {
  // The phone now takes the time for 1970. A placeholder with that time would fall below the
  // message from 2026 instead of standing before it.
  jest.spyOn(Date, 'now').mockReturnValue(0)
  const store = testStore()
  store.dispatch(sendChatMessageSuccess(message(5, { is_assistant_eligible: true }), websiteURL))
  expect(selectChatMessages(store.getState()).map(({ isLoading = false }) => isLoading)).toEqual([
    true,
    false,
  ])
  jest.restoreAllMocks()
})

test('only results that can be shown are kept', () => {
  const food = { id: '3', name: 'Tofu', picture: null }
  const store = testStore()
  const results = {
    result_id: 'r',
    query: 'soup',
    search_result_content_items: [
      { type_: 'article', article_content_item: { id: '1', title: 'Soups', hero_image: null } },
      {
        type_: 'recipe',
        recipe_content_item: { baseFoodData: { id: '2', name: 'Miso', picture: 'https://x/2' } },
      },
      { type_: 'food', food_content_item: { foodItem: null, restaurantMeal: { baseFoodData: food } } },
      { type_: 'food', food_content_item: {} },
      { type_: 'video' },
    ],
  }
  const answered = message(5, { assistant_response_data: { assistant_search_result: { results } } })
  store.dispatch(fetchChatMessagesSuccess({ ...pageOf({ ids: [] }), messages: [answered] }))
  // Two of the five items are dropped: the food without content and the unknown type. The meal is
  // found although `foodItem` is null, and a null picture gives no `imageUrl`.
  expect(selectChatMessages(store.getState())[0]!.assistantSearchData).toEqual({
    resultId: 'r',
    query: 'soup',
    searchResults: [
      { id: '1', title: 'Soups', typeInfo: 'Article', typeIcon: 'read' },
      { id: '2', title: 'Miso', typeInfo: 'Recipe', typeIcon: 'recipe', imageUrl: { uri: 'https://x/2' } },
      { id: '3', title: 'Tofu', typeInfo: 'Food', typeIcon: 'food' },
    ],
  })
})

// The letters are capitals even if the name isn't, a missing first name leaves no space before the
// last one, and without a user both values fall back to fixed texts.
test.each([
  [
    { firstName: 'ana', lastName: 'Ruiz' },
    { user_fullname: 'ana Ruiz', user_avatar_letters: 'AR' },
  ],
  [
    { firstName: null, lastName: 'Ruiz' },
    { user_fullname: 'Ruiz', user_avatar_letters: 'R' },
  ],
  [null, { user_fullname: 'Zelto Applicant', user_avatar_letters: 'ZA' }],
])('an applicant with the names %j', (user, names) => {
  // An unread message that doesn't go to the user is unread by the coach. The id comes as text and
  // becomes a number, and a missing operator gets the advisor's general title as a name.
  const own = {
    messageId: '7',
    operator: null,
    user,
    toUser: false,
    content: 'Hello',
    zeltoId: 'z',
    state: 'UNREAD',
    sentOnTime: '2026-03-05T10:00:00Z',
  }
  expect(transformApplicantMessage({ message: own })).toMatchObject({
    ...names,
    id: 7,
    coach_fullname: 'Enrollment Advisor',
    dt_formatted: '05 Mar, 2026',
    unread_by_coach: true,
  })
})
