/*
 * Runs the chat's actions against a test store, a faked back end and Jest's fake clock, and checks
 * which texts are on show at which millisecond. A test changes what the back end holds, dispatches
 * a load or sends a message, and then lets time pass. New steps of the latest session appear one
 * by one, while older sessions and earlier steps show at once. Other tests count the loads that
 * follow by themselves: after a new step, while the bot owes an answer, and after a logout, when
 * there must be none.
 */
import { wait } from '@zelto/utils/wait'
import { type StructuredChatActivity, type StructuredChatConversation } from '@zelto/wire/structuredChat'
import { authSuccess } from '../../store/creators/auth'
import { updateActivitiesFilterDate } from '../../store/creators/structuredChat'
import {
  selectConversations,
  selectStructuredChatError,
  selectStructuredChatIsLoadingIncomingChats,
} from '../../store/slices/structuredChat'
import { answerWith, refusal } from '../../testing/answers'
import { testStore } from '../../testing/testStore'
import { logout } from '../session/logout'
import { getBotActivityIds } from './activityQueue'
import { fetchMoreConversations, fetchStructuredChatConversations } from './fetchStructuredChatConversations'
import { getTimeBetweenSteps, getTimeForPlaceholder } from './pacing'
import { sendStructuredChatMessage } from './sendStructuredChatMessage'

const CONVERSATIONS = '/api/v1/structured_chat/conversations'

/**
 * The text is also the id, so the same text in two loads is the same activity, and a text given
 * twice to one session is a duplicate.
 */
const activity = (
  text: string,
  conversation: string,
  role: 'bot' | 'user' = 'bot',
): StructuredChatActivity => ({
  id: text,
  type: 'message',
  from: { id: role, role },
  conversation: { id: conversation },
  text,
})

/** The texts are the oldest first, as they are read. */
const session = (id: string, ...texts: string[]): StructuredChatConversation => ({
  user_flow: { user_flow_id: id, started_on: '2026-12-01T10:00:00Z' },
  flow_history: [{ flow_name: id }],
  activities: { activities: texts.map(text => activity(text, id)).reverse() },
})

/**
 * The answer is a function that reads `held` at each request, so a test changes the next answer by
 * assigning `held.conversations`. Nothing is loaded until the test dispatches something.
 */
const start = (...atBackEnd: StructuredChatConversation[]) => {
  const held = { conversations: atBackEnd }
  const requests = answerWith({
    [`GET ${CONVERSATIONS}`]: () => held,
    'POST /api/v1/structured_chat/low/activities': {},
  })
  const store = testStore()
  // Gives one string for each session: its id, then its texts from the oldest on, such as 'low a b
  // c'. The store has the newest first. `map` has already made a new array, so `reverse` leaves
  // the one in the store alone.
  const shown = () =>
    selectConversations(store.getState()).map(({ user_flow, activities }) =>
      [user_flow.user_flow_id, ...activities.activities.map(({ text }) => text).reverse()].join(' '),
    )
  return { store, held, requests, shown }
}
/**
 * The async variant also lets promises settle between the timers, so a load that a timer starts
 * can end, and set the next timer, within one `pass`.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// The times rise in steps: 44 characters still give 500 ms, 45 give 900. The placeholder takes
// three quarters of the wait, as in 900 * 0.75 = 675. In this test `wait` is a number of the row,
// not the imported function.
test.each([
  [14, 500, 375],
  [44, 500, 375],
  [45, 900, 675],
  [75, 1350, 1012.5],
])('after a text of %i characters the next step waits %i ms', (length, wait, dots) => {
  const message = activity('x'.repeat(length), 'low')
  expect([getTimeBetweenSteps(message), getTimeForPlaceholder(message)]).toEqual([wait, dots])
})

test('what is new in the latest session shows step by step, each once, and then the bot may go on', async () => {
  const { store, held, requests, shown } = start(session('low', 'a'))
  await store.dispatch(fetchStructuredChatConversations())
  expect(shown()).toEqual(['low a'])

  held.conversations = [session('low', 'a', 'b', 'c')]
  // Both loads bring the same b and c. The first new step shows as soon as they end, and c has to
  // follow once, after 1000 ms and not at 999.
  await Promise.all([1, 2].map(() => store.dispatch(fetchStructuredChatConversations())))
  expect(shown()).toEqual(['low a b'])
  await pass(999)
  expect(shown()).toEqual(['low a b'])
  await pass(1)
  expect(shown()).toEqual(['low a b c'])

  // No test code asks for d. The load that follows the last step finds it.
  held.conversations = [session('low', 'a', 'b', 'c', 'd')]
  await pass(1000)
  expect(shown()).toEqual(['low a b c d'])
  await pass(60_000)
  // The three above, one for "d" and one that brought nothing.
  expect(requests).toHaveBeenCalledTimes(5)
})

test('a new session begins empty; one that was still going on shows the rest at once, and not twice', async () => {
  const { store, held, shown } = start(session('low', 'a'))
  await store.dispatch(fetchStructuredChatConversations())
  held.conversations = [session('low', 'a', 'b', 'c')]
  await store.dispatch(fetchStructuredChatConversations())
  // At this moment c still waits for its turn in `low`. As `low` is no longer the latest session,
  // c shows at once, while `high` starts without texts and gets d and e as time passes.
  held.conversations = [session('high', 'd', 'e'), session('low', 'a', 'b', 'c')]
  await store.dispatch(fetchStructuredChatConversations())
  expect(shown()).toEqual(['high', 'low a b c'])
  // Long enough for the former step of c to come due, which must not add c again.
  await pass(60_000)
  expect(shown()).toEqual(['high d e', 'low a b c'])

  held.conversations = []
  await store.dispatch(fetchStructuredChatConversations())
  expect(shown()).toEqual([])
})

test('the bot may need a while for its answer; a load that fails meanwhile leaves the conversation on show', async () => {
  const { store, held, shown } = start(session('low', 'a'))
  await store.dispatch(fetchStructuredChatConversations())
  // A new mock, so that only the loads from here on count. It returns `unknown` because a refusal
  // has to fit in its place, too.
  const load = jest.fn((): unknown => held)
  answerWith({ [`GET ${CONVERSATIONS}`]: load, 'POST /api/v1/structured_chat/low/activities': {} })
  await store.dispatch(sendStructuredChatMessage({ text: 'Yes' }, { id: 'low' }))
  // Holds for a single load; the later ones return `held` again. The failure must neither set an
  // error nor stop the chat from asking.
  load.mockImplementationOnce(refusal(500, {}))
  await pass(2000)
  expect(load).toHaveBeenCalledTimes(2)
  expect(selectStructuredChatError(store.getState())).toBeNull()
  // With b the bot has answered, which ends the waiting: two loads came before, one brings b, and
  // one follows it.
  held.conversations = [session('low', 'a', 'b')]
  await pass(120_000)
  expect(shown()).toEqual(['low a b'])
  // The last one follows each new step.
  expect(load).toHaveBeenCalledTimes(4)

  // `mockClear` forgets the calls but keeps the implementation. This time the bot stays silent, so
  // the chat goes on asking, 31 times in these two minutes.
  load.mockClear()
  await store.dispatch(sendStructuredChatMessage({ text: 'Bye' }, { id: 'low' }))
  await pass(120_000)
  expect(load).toHaveBeenCalledTimes(31)
})

test('while the chat waits for the bot, it also gets what "Load more" could not', async () => {
  const { store, held, shown } = start(session('low', 'a'))
  await store.dispatch(fetchStructuredChatConversations())
  await store.dispatch(sendStructuredChatMessage({ text: 'Bye' }, { id: 'low' }))
  // A refused "Load more" does set the error, unlike a load that is refused while the chat waits
  // for the bot.
  answerWith({ [`GET ${CONVERSATIONS}`]: refusal(503, {}) })
  await store.dispatch(fetchMoreConversations())
  expect(selectStructuredChatError(store.getState())).toBeTruthy()
  // No load is dispatched after this. The one that the sent message has caused must bring `high`
  // and clear the error.
  held.conversations = [session('low', 'a'), session('high', 'd')]
  answerWith({ [`GET ${CONVERSATIONS}`]: held })
  await pass(2000)
  expect(selectStructuredChatError(store.getState())).toBeNull()
  expect(shown()).toEqual(['low a', 'high d'])
})

test('after a failed "Load more" the bot goes on step by step, too; earlier steps show at once', async () => {
  const { store, held, shown } = start(session('low', 'b'))
  await store.dispatch(fetchStructuredChatConversations())
  answerWith({ [`GET ${CONVERSATIONS}`]: refusal(503, {}) })
  await store.dispatch(fetchMoreConversations())
  answerWith({ [`GET ${CONVERSATIONS}`]: () => held })
  // Here a is older than the b on show, and `high` is an earlier session, so neither is delayed.
  // Of the new steps, c comes first and d 1000 ms later. The second d and the second e repeat an
  // id and don't show.
  held.conversations = [session('low', 'a', 'b', 'c', 'd', 'd'), session('high', 'e', 'e')]
  await store.dispatch(fetchStructuredChatConversations())
  expect(shown()).toEqual(['low a b c', 'high e'])
  await pass(1000)
  expect(shown()).toEqual(['low a b c d', 'high e'])
  held.conversations = [session('low', 'a', 'b', 'c', 'd', 'f'), session('high', 'e')]
  await pass(1000)
  expect(shown()).toEqual(['low a b c d f', 'high e'])
})

test('an answer that a newer one has overtaken takes nothing away', async () => {
  const { store, held, shown } = start(session('low', 'a'))
  await store.dispatch(fetchStructuredChatConversations())
  const overtaken = async () => {
    await wait(100)
    return { conversations: [session('low', 'a')] }
  }
  // The first request gets the old list after 100 ms and the next one gets `held` without a delay,
  // so the later load ends first.
  answerWith({ [`GET ${CONVERSATIONS}`]: jest.fn(() => held as unknown).mockImplementationOnce(overtaken) })
  // Not awaited, because its answer needs `pass(100)` to move the clock; an `await` here would
  // never end.
  void store.dispatch(fetchStructuredChatConversations())
  held.conversations = [session('high', 'b'), session('low', 'a')]
  await store.dispatch(fetchStructuredChatConversations())
  await pass(100)
  expect(shown()).toEqual(['high b', 'low a'])
})

test('earlier sessions come month by month, and show at once', async () => {
  const { store, held, requests, shown } = start(session('low', 'a'))
  await store.dispatch(fetchStructuredChatConversations())

  // Although b is new in the latest session, it isn't paced, because "Load more" brings it.
  held.conversations = [session('low', 'a', 'b'), session('high', 'c')]
  const months = []
  for (let page = 0; page < 2; page++) {
    await store.dispatch(fetchMoreConversations())
    months.push(store.getState().structuredChat.activitiesFilter.getMonth())
  }
  expect(shown()).toEqual(['low a b', 'high c'])
  const thisMonth = new Date().getMonth()
  // The first page leads to two months ago, the second to three. Adding 12 keeps the remainder
  // from being negative: in January, (0 - 2 + 12) % 12 is 10, which is November.
  expect(months).toEqual([2, 3].map(ago => (thisMonth - ago + 12) % 12))

  store.dispatch(updateActivitiesFilterDate(new Date('2024-01-31T10:20:30.456Z')))
  await store.dispatch(fetchStructuredChatConversations())
  // The date is sent to the millisecond, with its colons escaped as %3A.
  expect(String(requests.mock.lastCall![0])).toMatch(/conversations\?watermark=2024-01-31T10%3A20%3A30.456Z$/)
})

test('a logout stops the bot: nothing is loaded without a session, and the next person sees nothing of it', async () => {
  const { store, held, requests, shown } = start(session('low', 'a'))
  await store.dispatch(fetchStructuredChatConversations())
  held.conversations = [session('low', 'a', 'b', 'c')]
  await store.dispatch(sendStructuredChatMessage({ text: 'Yes' }, { id: 'low' }))
  await store.dispatch(logout())
  expect(getBotActivityIds(store.getState())).toEqual([])
  // Forgets the requests up to and including the logout, so that the check covers only the minute
  // after it.
  requests.mockClear()
  await pass(60_000)
  expect(requests).not.toHaveBeenCalled()

  // This second store shares its modules with the first, so steps kept outside a store would turn
  // up here.
  const next = start(session('low', 'a'))
  await next.store.dispatch(fetchStructuredChatConversations())
  await next.store.dispatch(fetchStructuredChatConversations())
  await pass(60_000)
  expect([shown(), next.shown()]).toEqual([[], ['low a']])
})

// At the logout c is still due, 600 ms later in the first row and 100 ms later in the second. Were
// that step to live on, it could upset the pace of the next person, whose f must come exactly 1000
// ms after e.
test.each([
  ['types', 400],
  ['pauses', 900],
])('whoever logs in while the bot still %s for the last person has their own pace', async (_name, ms) => {
  const { store, held, shown } = start(session('low', 'a'))
  const load = () => store.dispatch(fetchStructuredChatConversations())
  await load()
  held.conversations = [session('low', 'a', 'b', 'c')]
  await load()
  await pass(ms)
  await store.dispatch(logout())

  store.dispatch(authSuccess('token of the next person'))
  held.conversations = [session('high', 'd')]
  await load()
  held.conversations = [session('high', 'd', 'e', 'f')]
  await load()
  await pass(499)
  expect(selectStructuredChatIsLoadingIncomingChats(store.getState())).toBe(true)
  await pass(500)
  expect(shown()).toEqual(['high d e'])
  await pass(1)
  expect(shown()).toEqual(['high d e f'])
})

test('an answer carries a text or values; one that is refused says why', async () => {
  const { store, requests } = start(session('low', 'a'))
  await store.dispatch(sendStructuredChatMessage({ text: 'Yes' }, { id: 'low' }))
  // `start` makes no request, so the first call is the message itself.
  expect(JSON.parse(String(requests.mock.calls[0]![1]!.body))).toEqual({
    text: 'Yes',
    conversation: { id: 'low', role: 'user' },
    channelId: 'botstream',
    type: 'message',
    from: { id: 'default-user', role: 'user' },
    locale: 'en-US',
  })

  const path = 'POST /api/v1/structured_chat/low/activities'
  const errors = []
  // A message from the back end is shown as it is. The `TypeError`, which is what `fetch` rejects
  // with when the network fails, has no text here, so the general one takes its place.
  for (const answer of [refusal(503, { message: 'The bot is resting' }), new TypeError()]) {
    answerWith({ [path]: answer })
    await store.dispatch(sendStructuredChatMessage({ value: { note: 'x' } }, { id: 'low' }))
    errors.push(selectStructuredChatError(store.getState()))
  }
  expect(errors).toEqual(['The bot is resting', 'We were unable to load your chat history'])
})
