/*
 * Runs the chat's sending, resending and loading actions against a small back end in memory, and
 * checks which rows the chat shows and which messages have arrived. `answerWith` sets the answers
 * to requests; by default `store` takes posts into `stored`, and `page` lists them from there.
 * With `isDeaf` set, a post is stored but its answer gets lost. Time is faked: `pass` runs the
 * retries, while `jest.setSystemTime` moves just the clock. `showPage` puts a page into the store
 * without a request, and `logIn` goes through a login including the return of kept messages.
 */
import { type AssistantDialog } from '@zelto/chat/dialog/AssistantDialog'
import { convertDialogToResponse } from '@zelto/chat/dialog/dialogOnWire'
import { updateDialogWithResponses } from '@zelto/chat/dialog/responses'
import { FormDialogData, StructuredOptionDialogData } from '@zelto/chat/samples/dialogs'
import * as keptPictures from '@zelto/platform/keptPictures'
import { initTranslationHelpers, intlFor } from '@zelto/utils/messages'
import { cloneDeep } from '@zelto/utils/values'
import { type ServerChatMessage } from '@zelto/wire/chat'
import { type AccountType } from '@zelto/wire/session'
import { CHAT_ASSISTANT_DIALOG_ENDPOINT } from '../../api/endpoints'
import { graphqlClientOf } from '../../api/graphqlLink'
import { type Store } from '../../store/createStore'
import { authRequest, authSuccess, loginSuccess } from '../../store/creators/auth'
import {
  fetchChatMessagesRequest,
  fetchChatMessagesSuccess,
  queueChatMessage,
  sendChatMessageSuccess,
  setChatInView,
} from '../../store/creators/chat'
import { setAccountType } from '../../store/creators/user'
import { selectChatRows, selectUnsentMessages } from '../../store/slices/chat'
import { initialUserState } from '../../store/slices/user'
import { isUnsent } from '../../store/unsentMessages'
import { type Answers, answerWith, refusal } from '../../testing/answers'
import { serverChatMessage } from '../../testing/serverChatMessage'
import { testStore } from '../../testing/testStore'
import { logout } from '../session/logout'
import { fetchChatMessages } from './fetchChatMessages'
import { keepUnsentChatMessages } from './keepUnsentChatMessages'
import { removeUnsentMessage } from './removeUnsentMessage'
import { confirmHiddenMessages, resendChatMessage } from './resendChatMessage'
import { sendAssistantConversationDialog } from './sendAssistantConversationDialog'
import { sendChatMessage } from './sendChatMessage'

// Jest hoists these mocks above the imports, so that the actions under test already get the web
// implementations when they are loaded.
jest.mock('@zelto/platform/encryptedStorage', () =>
  jest.requireActual('@zelto/platform/encryptedStorage/index.web'),
)
jest.mock('@zelto/platform/keptPictures', () => jest.requireActual('@zelto/platform/keptPictures/index.web'))
// The form gets the address of the picture as plain text instead of the file. That is enough for
// `store`, which just looks at whether there is a `photo`.
jest.mock('@zelto/platform/fileTransfer', () => ({
  appendFile: async (form: FormData, name: string, uri: string) => form.append(name, uri),
  disposeTransferSession: async () => {},
}))

/**
 * Kept messages outlive a store, and `beforeEach` doesn't clear them. So each test that logs
 * people in has ids of its own, or it would find what an earlier test left behind.
 */
const ROSA = 1
const BEN = 2
const CARLA = 3
const DORA = 4
const ELI = 5
const FAY = 6
const GIL = 7
const HAL = 8
const IDA = 9
const JAN = 10
const CHAT = '/api/v1/chat'

/** The messages that the back end has stored, by their tokens. */
let stored = new Map<string, ServerChatMessage>()
/** Whether answers get lost, although the message has arrived. */
let isDeaf = false

/**
 * `more` comes last and wins, so a test can even turn the message into one to the user with
 * `is_to_user: true`.
 */
const ownMessage = (id: number, more?: Partial<ServerChatMessage>) =>
  serverChatMessage({ id, is_to_user: false, ...more })

/**
 * Takes both kinds of request: a form, which carries a picture, and JSON, which carries a text. A
 * form without text counts as an empty message.
 */
const store = (init: RequestInit) => {
  const {
    message = '',
    client_token,
    photo,
  } = init.body instanceof FormData
    ? Object.fromEntries(init.body as unknown as Iterable<[string, string]>)
    : JSON.parse(String(init.body))
  // A known token gives the message that is stored already, so a repeated post adds nothing. Ids
  // count up: the first message gets 1, the second 2, and a repeat of the first gets 1 again.
  const sent =
    stored.get(client_token) ??
    ownMessage(stored.size + 1, { content: message, pictures: photo ? ['/photo'] : [] })
  // Setting a token again keeps its place in the map, so `arrived` lists the messages in the order
  // of their first arrival.
  stored.set(client_token, sent)
  // Comes after the message is stored. The sender sees a broken connection, although the back end
  // has the message.
  if (isDeaf) throw new TypeError('Network request failed')
  return { message: sent }
}

/**
 * Pages have the newest message first, while the map has the oldest first. The page is built anew
 * at each call, so it shows what is stored at that moment.
 */
const page = () => ({ messages: [...stored.values()].reverse(), next: null, previous: null })
const answers: Answers = { [`GET ${CHAT}`]: page, [`POST ${CHAT}`]: store }

/** The newest page comes, and has these messages. */
const showPage = ({ dispatch }: Store, ...messages: ServerChatMessage[]) => {
  // The request and its success carry the same `load`, as they would for a real load of the newest
  // page.
  const load = { place: 'newest', link: CHAT, startedAt: 1, firstTriedAt: 1 } as const
  // The source of the first message counts for the whole page, so at least one message has to be
  // given.
  const source = messages[0]!.source ?? 'patient'
  dispatch(fetchChatMessagesRequest(load))
  dispatch(fetchChatMessagesSuccess({ load, source, messages, websiteURL: '', older: null, newer: null }))
}

/**
 * A message on its way looks the same here as a confirmed one. To tell these two apart, a test has
 * to look at `selectUnsentMessages` as well.
 */
const shownIn = ({ getState }: Store) =>
  selectChatRows(getState()).map(
    row => `${row.content || 'photo'}${isUnsent(row) && row.state === 'failed' ? ' (failed)' : ''}`,
  )
const arrived = () => [...stored.values()].map(({ content }) => content || 'photo')
const write = (to: Store, text: string, picture?: string) =>
  to.dispatch(sendChatMessage(text, new Date(), picture))
/**
 * The async variant also lets promises settle between the timers. So `pass(0)` finishes work that
 * is waiting for nothing but promises.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000)

/**
 * The kept messages are brought back after the user and the token are set, and the login waits for
 * that. A test can look at the rows right afterwards.
 */
const logIn = async (to: Store, userId: number, more?: { zeltoId: string; accountType: AccountType }) => {
  to.dispatch(authRequest())
  to.dispatch(loginSuccess({ userId, ...more }))
  to.dispatch(authSuccess(`token ${userId}`))
  await keepUnsentChatMessages(to)
}

// The map and the flag are shared by all tests here, so they start afresh for each one.
beforeEach(() => {
  jest.useFakeTimers()
  stored = new Map()
  isDeaf = false
  answerWith(answers)
})
afterEach(() => jest.useRealTimers())

test('a text and a picture are two messages, the text first, even if they are sent within one millisecond', async () => {
  const chat = testStore()
  // Neither call is awaited, so both are written at the same faked time, and the order can't come
  // from the clock alone.
  const sending = [write(chat, 'Look', 'file:///a.jpg'), write(chat, 'Nice')]
  expect(shownIn(chat)).toEqual(['Look', 'photo', 'Nice'])
  expect(await Promise.all(sending)).toEqual([true, true])
  await pass(0)
  // 'Nice' is left out, because its place among the arrivals doesn't matter here. The text just
  // has to come before the picture that was written with it.
  expect(arrived().filter(text => text !== 'Nice')).toEqual(['Look', 'photo'])
  expect(stored.size).toBe(3)
  expect(selectUnsentMessages(chat.getState())).toEqual([])
})

test('a message is tried for 90 seconds, then fails, and can be sent again as the same one', async () => {
  const chat = testStore()
  const requests = answerWith({ ...answers, [`POST ${CHAT}`]: refusal(503, {}) })
  // The result is true although the back end refused the first try: the message stays in the queue
  // and is tried again.
  expect(await write(chat, 'Hello')).toBe(true)
  await pass(89)
  expect(shownIn(chat)).toEqual(['Hello'])
  // 89 and 2 seconds make 91, just past the limit of 90.
  await pass(2)
  expect(shownIn(chat)).toEqual(['Hello (failed)'])
  expect(requests).toHaveBeenCalledTimes(6)

  // The message is stored at the resend, but its answer is lost, so a later try has to repeat it.
  // If that try had a new token, `arrived` would hold 'Hello' twice.
  isDeaf = true
  answerWith({ [`POST ${CHAT}`]: store })
  await chat.dispatch(resendChatMessage(selectUnsentMessages(chat.getState())[0]!))
  expect(shownIn(chat)).toEqual(['Hello'])
  isDeaf = false
  answerWith(answers)
  await pass(15)
  expect(arrived()).toEqual(['Hello'])
  expect(shownIn(chat)).toEqual(['Hello'])
})

test('a message whose answer got lost stands there once, and is tried until it is confirmed', async () => {
  const chat = testStore()
  await write(chat, 'Hello')
  await pass(1)
  isDeaf = true
  await write(chat, 'Hello')
  await write(chat, '', 'file:///a.jpg')
  await chat.dispatch(fetchChatMessages())
  // The page lists three messages and the queue still holds two of them. The queued ones are
  // hidden, or there would be five rows.
  expect(shownIn(chat)).toEqual(['Hello', 'Hello', 'photo'])
  // 200 seconds are far beyond the 90 after which an unlisted message fails. Both are still in the
  // queue, and the next 15 seconds are enough to get them confirmed.
  await pass(200)
  expect(selectUnsentMessages(chat.getState())).toHaveLength(2)
  isDeaf = false
  await pass(15)
  expect(selectUnsentMessages(chat.getState())).toEqual([])
  expect(arrived()).toEqual(['Hello', 'Hello', 'photo'])
})

const HOUR_MS = 3_600_000

// The third value is the time between writing and resending. 0.1 hours are 360,000 ms, so 6
// minutes. 50 hours are 2 days and 2 hours, and the text names just the days. 300,000 hours are
// about 34 years, too long to be believed.
test.each([
  ['minutes', 'en', 0.1 * HOUR_MS, 'May I eat? (Written 6 minutes earlier)'],
  ['an hour', 'es', HOUR_MS, 'May I eat? (Escrito 1 hora antes)'],
  ['days', 'en', 50 * HOUR_MS, 'May I eat? (Written 2 days earlier)'],
  ['no time, since the clock was set back', 'en', -2 * HOUR_MS, 'May I eat?'],
  ['no time, since the clock was decades slow', 'en', 300_000 * HOUR_MS, 'May I eat?'],
])(
  'a text that has waited says so, and stands there once although its answer got lost: %s',
  async (_, language, waitedMs, expected) => {
    const chat = testStore()
    initTranslationHelpers(intlFor(language))
    await chat.dispatch(fetchChatMessages())
    answerWith({ [`POST ${CHAT}`]: refusal(503, {}) })
    await write(chat, 'May I eat?')
    // Past the 90 seconds, so the message has failed, and goes out again just when the test
    // resends it.
    await pass(100)
    // `pass(100)` has moved the clock by 100,000 ms. Taking these off leads back to the time of
    // writing, so the message is exactly `waitedMs` old when it is sent again.
    jest.setSystemTime(Date.now() - 100_000 + waitedMs)
    isDeaf = true
    answerWith(answers)
    await chat.dispatch(resendChatMessage(selectUnsentMessages(chat.getState())[0]!))
    await chat.dispatch(fetchChatMessages())
    // The listed text has the note about its age, the queued one doesn't. They have to be
    // recognised as the same message, or there would be two rows.
    expect(shownIn(chat)).toEqual([expected])
  },
)

test.each([
  ['that has waited says so below it', false, ['photo', '(This photo is from 10 hours earlier)']],
  ['that came in time does not, although its answer is late', true, ['photo']],
])('a photo %s, and each arrives once', async (_, isInTime, expected) => {
  const chat = testStore()
  // In the first case the refusal keeps the photo from arriving before the clock jumps. In the
  // second it is stored at once, and just the answer is missing.
  isDeaf = true
  answerWith(isInTime ? answers : { [`POST ${CHAT}`]: refusal(503, {}) })
  await write(chat, '', 'file:///a.jpg')
  // Moving the clock runs no timers. The next try comes with `pass(15)`, when the photo seems to
  // be 10 hours old.
  jest.setSystemTime(Date.now() + 10 * HOUR_MS)
  answerWith(answers)
  await pass(15)
  // As long as the photo isn't confirmed, the text about its age isn't sent, so the photo stands
  // alone here in both cases.
  expect(arrived()).toEqual(['photo'])
  isDeaf = false
  await pass(30)
  expect([shownIn(chat), selectUnsentMessages(chat.getState())]).toEqual([expected, []])
})

test('a late photo is not sent again because the text about its age fails, but that text is', async () => {
  const chat = testStore()
  answerWith({ [`POST ${CHAT}`]: refusal(503, {}) })
  await write(chat, '', 'file:///a.jpg')
  jest.setSystemTime(Date.now() + 10 * HOUR_MS)
  // A picture comes as a form and a text as JSON, so the type of the body tells which one to
  // refuse. `refusal` returns a function, hence the second call.
  const takePhoto = (init: RequestInit) => (init.body instanceof FormData ? store(init) : refusal(503, {})())
  answerWith({ ...answers, [`POST ${CHAT}`]: takePhoto })
  await pass(15)
  // The text about the age has been refused by now, but isn't listed as an unsent message. The
  // photo counts as done without it.
  expect([arrived(), selectUnsentMessages(chat.getState())]).toEqual([['photo'], []])
  answerWith(answers)
  await pass(15)
  expect(arrived()).toEqual(['photo', '(This photo is from 10 hours earlier)'])
})

test('an own message without text and pictures hides no other, and the chat goes on', () => {
  const chat = testStore()
  void write(chat, 'Hello')
  // The type doesn't allow null, but the chat has to cope with it, and shows it as an empty text.
  const empty = ownMessage(1, { content: null as unknown as string })
  showPage(chat, serverChatMessage({ id: 2, content: 'Any pain?' }), empty)
  expect(selectChatRows(chat.getState()).map(({ content }) => content)).toEqual(['', 'Any pain?', 'Hello'])
})

test.each([
  ['says so', false, 1],
  ['says nothing there to who reads it in the chat', true, 0],
])('a message that did not get through to the care team %s', async (_, isInChat, banners) => {
  const chat = testStore()
  // With the chat in view, the message itself shows its label, so no banner is needed.
  chat.dispatch(setChatInView(isInChat))
  answerWith({
    [`POST ${CHAT}`]: { message: ownMessage(1, { content: 'Hi', error_label: 'Not delivered' }) },
  })
  await write(chat, 'Hi')
  expect(chat.getState().alerts.errors).toHaveLength(banners)
})

test.each([
  ['has arrived all the same', store, ['Hello']],
  ['has not arrived', () => undefined, ['Hello (failed)']],
])('a message stays if the answer holds none, also when it %s', async (_, receive, expected) => {
  const chat = testStore()
  // `receive` decides whether the message is stored. The answer is a success without a message in
  // both cases.
  const withoutMessage = (init: RequestInit) => {
    receive(init)
    return {}
  }
  const requests = answerWith({ ...answers, [`POST ${CHAT}`]: withoutMessage })
  await write(chat, 'Hello')
  expect(shownIn(chat)).toEqual(['Hello'])
  await pass(100)
  expect(shownIn(chat)).toEqual(expected)
  // Loads of the chat go through the same mock, so just the posts count. The stored message is
  // posted once, the other one 6 times until it fails.
  const tries = requests.mock.calls.filter(([, init]) => init?.method === 'POST').length
  expect(tries).toBe(stored.size ? 1 : 6)
})

test('a message that another one was taken for fails in view', async () => {
  const chat = testStore()
  answerWith({ [`POST ${CHAT}`]: refusal(503, {}) })
  await write(chat, 'Yes')
  await pass(100)
  // An equal text that was written on another device. It isn't in `stored`, so the own message has
  // still not arrived.
  const fromTablet = ownMessage(50, { content: 'Yes' })
  showPage(chat, fromTablet)
  // One row for two messages: the listed 'Yes' hides the failed one, because it could be the same.
  expect(shownIn(chat)).toEqual(['Yes'])
  chat.dispatch(confirmHiddenMessages())
  chat.dispatch(sendChatMessageSuccess(fromTablet, ''))
  // The own one is on its way again.
  expect(shownIn(chat)).toEqual(['Yes', 'Yes'])
  // The back end still refuses the own message, so it fails once more, and now stands beside the
  // other one.
  await pass(100)
  expect(shownIn(chat)).toEqual(['Yes', 'Yes (failed)'])
})

test('an old message like it is not taken for one that was sent before the first page came', async () => {
  const chat = testStore()
  void write(chat, 'Thanks')
  const old = ownMessage(1, { content: 'Thanks', sent_on: '2026-01-01T10:00:00Z' })
  showPage(chat, old)
  expect(shownIn(chat)).toEqual(['Thanks', 'Thanks'])
  // Lets the write that nobody awaited finish before the real timers come back.
  await pass(0)
})

test.each([
  ['the line is broken', 'z'],
  ['the profile is not loaded yet', null],
])('an answer to a dialog stands there as unsent until the dialog is answered: %s', async (_, zeltoId) => {
  const chat = testStore({ user: { ...initialUserState, zeltoId } })
  // The endpoint for dialogs has no answer, but ordinary messages would be taken. If the dialog's
  // answer were sent as one of those, `arrived` would show it at the end.
  answerWith({ [`POST ${CHAT}`]: store })
  const open = StructuredOptionDialogData
  const skip = [{ responseType: 'structured', responseValue: 'Skip' }]
  // The answers go into a deep copy, because `open` is shown again below and must still be without
  // an answer.
  const answered = updateDialogWithResponses(cloneDeep(open), { [open.prompts[0]!.dialogPromptId]: skip })
  const show = (dialog: AssistantDialog) => {
    const assistant_conversation_dialog = { dialog_data: convertDialogToResponse(dialog) }
    const messages = [
      ownMessage(2, {
        content: 'Log it?',
        is_to_user: true,
        assistant_response_data: { assistant_conversation_dialog },
      }),
      ownMessage(1, { content: 'Skip' }),
    ]
    // The page has an older own 'Skip' too. For an ordinary message that equal text would be
    // enough to hide the unsent one.
    showPage(chat, ...messages)
    // Hidden messages are sent again here, so this would reveal a dialog's answer that is wrongly
    // treated as a hidden message.
    chat.dispatch(confirmHiddenMessages())
    return shownIn(chat)
  }
  show(open)
  await chat.dispatch(sendAssistantConversationDialog(answered, new Date()))
  // The older 'Skip' doesn't hide the unsent answer. What removes it from view is the dialog
  // coming back as answered, as the next line shows.
  expect(show(open)).toEqual(['Skip', 'Log it?', 'Skip (failed)'])
  expect(show(answered)).toEqual(['Skip', 'Log it?'])
  await pass(0)
  // As a message of its own it would stand there twice.
  expect(arrived()).toEqual([])
})

test('an unsent answer to a dialog shows its photo, not the address of the file', async () => {
  const chat = testStore({ user: { ...initialUserState, zeltoId: 'z' } })
  // The form's prompt is made the first one of the dialog, since the chat takes the unsent answer
  // from the first response of the first prompt.
  const form = FormDialogData.prompts[1]!
  const photo = { responseType: 'image', responseValue: 'file:///lunch.jpg' }
  const answered = { ...FormDialogData, prompts: [{ ...form, responses: [photo] }] }
  await chat.dispatch(sendAssistantConversationDialog(answered, new Date()))
  const [unsent] = selectUnsentMessages(chat.getState())
  expect(unsent).toMatchObject({ content: '', pictureURLs: ['file:///lunch.jpg'] })

  // The open form still needs the file, to send the answer again.
  const deletion = jest.spyOn(keptPictures, 'deletePicture')
  chat.dispatch(removeUnsentMessage(unsent!))
  expect(selectUnsentMessages(chat.getState())).toEqual([])
  expect(deletion).not.toHaveBeenCalled()
})

test('a message that was confirmed while the person was asked what to do is not sent again', async () => {
  const chat = testStore()
  answerWith({ [`POST ${CHAT}`]: refusal(503, {}) })
  await write(chat, '', 'file:///a.jpg')
  await pass(100)
  const [asked] = selectUnsentMessages(chat.getState())
  answerWith(answers)
  await chat.dispatch(resendChatMessage(asked!))
  await pass(0)
  // `asked` still says that it failed, but the queue has no message with its id any more. Without
  // waiting, the next line sees at once whether anything was queued again.
  void chat.dispatch(resendChatMessage(asked!))
  expect(selectUnsentMessages(chat.getState())).toEqual([])
})

test('a listed photo that did not reach the care team is sent from a copy on the device, or not at all', async () => {
  const chat = testStore()
  const downloadPicture = jest.spyOn(keptPictures, 'downloadPicture')
  // The message is listed, so it isn't in the queue. Resending it means downloading its picture
  // and sending a new message.
  showPage(chat, ownMessage(1, { content: '', pictures: ['/photo.jpg'], error_label: 'Not delivered' }))
  const [photo] = selectChatRows(chat.getState())
  // No copy could be made. The person gets an alert, and no message goes out without its picture.
  downloadPicture.mockResolvedValueOnce(undefined)
  await chat.dispatch(resendChatMessage(photo!))
  expect(arrived()).toEqual([])
  expect(chat.getState().alerts.errors).toHaveLength(1)

  downloadPicture.mockResolvedValueOnce('file:///copy.jpg')
  const sending = chat.dispatch(resendChatMessage(photo!))
  await pass(0)
  await sending
  expect(arrived()).toEqual(['photo'])
})

test('a message from when the clock was fast gives no later one its time: that may be used up', async () => {
  const chat = testStore()
  // 1,000,000 ms are nearly 17 minutes ahead of the clock.
  const id = Date.now() + 1_000_000
  chat.dispatch(queueChatMessage({ id, sentOn: new Date(id), content: 'Old' }))
  void write(chat, 'New')
  // The lower id stands first. If the new message had simply continued from the old one, with `id
  // + 1`, the old one would be first, and the check would fail.
  expect(selectUnsentMessages(chat.getState())[0]!.id).toBeLessThan(id)
  await pass(0)
})

test('a page that was asked for before a message arrived does not take it off the list', async () => {
  const chat = testStore()
  // Taken before the message is written, so it is an empty page, however late it is delivered.
  const old = page()
  let answer = () => {}
  answerWith({
    ...answers,
    // The answer is held back until the test calls `answer`.
    [`GET ${CHAT}`]: () => new Promise(resolve => (answer = () => resolve(old))),
  })
  const loading = chat.dispatch(fetchChatMessages())
  await pass(0)
  // Another load would put its own function into `answer`, so the one of the first request is kept
  // aside.
  const answerFirst = answer
  await write(chat, 'Hello')
  answerFirst()
  await loading
  expect(shownIn(chat)).toEqual(['Hello'])
})

test('an unsent message waits for its writer, whoever uses the phone meanwhile', async () => {
  const phone = testStore()
  await logIn(phone, ROSA)
  const requests = answerWith({ [`POST ${CHAT}`]: refusal(503, {}), [`GET ${CHAT}`]: page })
  await write(phone, 'Private', 'blob:photo')
  await pass(0)
  await phone.dispatch(logout())

  await logIn(phone, BEN)
  // Forgets the requests made so far, so that the posts counted below all come from the time when
  // Ben is logged in.
  requests.mockClear()
  await pass(200)
  expect(shownIn(phone)).toEqual([])
  expect(requests.mock.calls.filter(([, init]) => init?.method === 'POST')).toEqual([])
  await write(phone, 'Mine')
  await phone.dispatch(logout())

  // Ben is back before her photo could be read.
  jest.spyOn(keptPictures, 'restorePicturesAndCleanUp').mockImplementationOnce(async (_owner, uris) => {
    // While Rosa's login waits for her pictures, she logs out and Ben logs in. It applies once, so
    // Ben's own login inside it uses the real function.
    await pass(1)
    await phone.dispatch(logout())
    await logIn(phone, BEN)
    return uris
  })
  await logIn(phone, ROSA)
  // Rosa's messages were read for a session that has ended by then. They must not get into Ben's
  // chat, nor be lost, as her next login shows.
  expect(shownIn(phone)).toEqual(['Mine (failed)'])
  await phone.dispatch(logout())

  await logIn(phone, ROSA)
  expect(shownIn(phone)).toEqual(['Private (failed)', 'photo (failed)'])
  answerWith(answers)
  for (const entry of selectUnsentMessages(phone.getState())) await phone.dispatch(resendChatMessage(entry))
  await pass(0)
  // Sorted, because the order of arrival isn't what this test is about.
  expect(arrived().toSorted()).toEqual(['Private', 'photo'])
})

test('a message that is written after the back end has ended the session waits for the login', async () => {
  const phone = testStore()
  await logIn(phone, JAN)
  answerWith({ ...answers, [`POST ${CHAT}`]: refusal(401, {}) })
  await write(phone, 'Hello')
  expect(phone.getState().auth.token).toBeNull()
  // The message was kept under the user id, and comes back although this login also brings a
  // `zeltoId` and an account type.
  await logIn(phone, JAN, { zeltoId: 'jan', accountType: 'patient' })
  expect(shownIn(phone)).toEqual(['Hello (failed)'])

  // The dialog itself keeps its answer as a draft.
  answerWith({ [`POST ${CHAT_ASSISTANT_DIALOG_ENDPOINT}`]: refusal(401, {}) })
  await phone.dispatch(sendAssistantConversationDialog(FormDialogData, new Date()))
  expect(phone.getState().auth.token).toBeNull()
})

test('who logs in again at once decides what becomes of the messages that could not be sent', async () => {
  const phone = testStore()
  await logIn(phone, IDA)
  answerWith({ [`POST ${CHAT}`]: refusal(503, {}) })
  await write(phone, 'Refused')
  let lose = () => {}
  answerWith({ [`POST ${CHAT}`]: () => new Promise((_, reject) => (lose = () => reject(new TypeError()))) })
  void write(phone, 'On its way')
  // The request has to be under way before the logout, or `lose` would still be the empty
  // function.
  await pass(0)
  await phone.dispatch(logout())
  await logIn(phone, IDA)
  // The request of the earlier session fails when the new one has begun. It must not start further
  // tries.
  lose()
  answerWith(answers)
  // The back end would take both messages now. That they still stand as failed after 100 seconds
  // shows that nothing is sent without the person.
  await pass(100)
  expect(shownIn(phone)).toEqual(['Refused (failed)', 'On its way (failed)'])
})

test('a message that arrived although its writer had logged out does not come back beside itself', async () => {
  const phone = testStore()
  await logIn(phone, CARLA)
  isDeaf = true
  await write(phone, 'Hello')
  await phone.dispatch(logout())
  // The steps of `logIn` one by one, because here the page has to come before the kept messages
  // are brought back.
  phone.dispatch(authRequest())
  phone.dispatch(loginSuccess({ userId: CARLA }))
  phone.dispatch(authSuccess('token'))
  await phone.dispatch(fetchChatMessages())
  await keepUnsentChatMessages(phone)
  expect(shownIn(phone)).toEqual(['Hello'])
})

test.each([
  ['has not arrived', GIL, refusal(503, {}), ['Call me', 'Call me (failed)']],
  ['has arrived, but its answer got lost', HAL, store, ['Call me', 'Call me']],
])(
  'who writes a failed message again, which %s, finds it so after a new start',
  async (_, person, first, shown) => {
    let phone = testStore()
    await logIn(phone, person)
    isDeaf = true
    answerWith({ [`POST ${CHAT}`]: first })
    await write(phone, 'Call me')
    await pass(100)
    isDeaf = false
    answerWith({ [`POST ${CHAT}`]: store })
    await write(phone, 'Call me')
    await pass(1)

    // A new store is like a new start of the app: what it knows of the earlier messages comes from
    // the device and from the back end.
    phone = testStore()
    answerWith(answers)
    await logIn(phone, person)
    await phone.dispatch(fetchChatMessages())
    // The page has one 'Call me' for the first person, which is the second writing, so the first
    // one stays failed beside it. For the other person it has both, and none may be left as
    // failed.
    expect(shownIn(phone)).toEqual(shown)
  },
)

test('what an applicant could not send waits for the same person as a patient, and for nobody else', async () => {
  const phone = testStore()
  const applicant = { zeltoId: 'dora', accountType: 'applicant' } as const
  const patient = { ...applicant, accountType: 'patient' } as const
  // Both applicants log in with the user id 0, so the `zeltoId` has to tell them apart.
  await logIn(phone, 0, applicant)
  await write(phone, 'Begun in the app')
  // The applicant becomes a patient without a logout. The user id changes, but the `zeltoId` stays
  // and leads to the message.
  phone.dispatch(loginSuccess({ userId: DORA, ...patient }))
  await keepUnsentChatMessages(phone)
  expect(shownIn(phone)).toEqual(['Begun in the app (failed)'])
  await phone.dispatch(logout())

  await logIn(phone, 0, { ...applicant, zeltoId: 'eli' })
  await write(phone, 'Begun elsewhere')
  await phone.dispatch(logout())
  await logIn(phone, FAY)
  expect(shownIn(phone)).toEqual([])
  await phone.dispatch(logout())
  await logIn(phone, ELI, { ...patient, zeltoId: 'eli' })
  expect(shownIn(phone)).toEqual(['Begun elsewhere (failed)'])
  await phone.dispatch(logout())
  await logIn(phone, DORA, patient)
  expect(shownIn(phone)).toEqual(['Begun in the app (failed)'])
})

test.each<AccountType>(['applicant', 'patient'])(
  "an applicant's message is tried once, and leaves the queue when a page brings it to the %s",
  async later => {
    const chat = testStore({ user: { ...initialUserState, accountType: 'applicant' } })
    const sending = write(chat, 'Hello', 'file:///a.jpg')
    // The picture gets no row of its own here, unlike that of a patient.
    expect(shownIn(chat)).toEqual(['Hello'])
    expect(await sending).toBe(false)
    expect(shownIn(chat)).toEqual(['Hello (failed)'])
    chat.dispatch(setAccountType(later))
    const arrivedMessage = ownMessage(1, { content: 'Hello', source: 'applicant' })
    showPage(chat, arrivedMessage)
    chat.dispatch(confirmHiddenMessages())
    // The page itself takes the message out of the queue. A patient's message would stay there,
    // hidden, until an answer confirms it.
    expect(selectUnsentMessages(chat.getState())).toEqual([])
    expect(shownIn(chat)).toEqual(['Hello'])
  },
)

test.each([
  ['arrived', ['Hello'], []],
  ['not arrived', [], ['Hello']],
])(
  "an applicant's failed message that has %s is sent again only once the chat shows that it has to be",
  async (_, inChat, expected) => {
    const chat = testStore({ user: { ...initialUserState, accountType: 'applicant' } })
    graphqlClientOf('token', 'http://localhost:3000')
    await write(chat, 'Hello')
    const messages = inChat.map(content => ({
      messageId: '1',
      operator: null,
      user: null,
      toUser: false,
      content,
      zeltoId: 'z',
      state: 'READ',
      sentOnTime: new Date().toISOString(),
    }))
    const sent: string[] = []
    const resend = async (page: unknown) => {
      // Answers the load of the chat with the given page, and notes the text of any other
      // operation without confirming it.
      const answer = ({ body }: RequestInit) => {
        const { operationName, variables } = JSON.parse(String(body))
        if (operationName === 'GetApplicantMessages') return page
        sent.push(variables.content)
        return undefined
      }
      answerWith({ 'POST /graphql': answer })
      const [failed] = selectUnsentMessages(chat.getState())
      // The first press marks the message as on its way before it waits for anything, so the
      // second finds it no longer failed. Otherwise 'Hello' could be sent twice.
      const presses = [1, 2].map(() => chat.dispatch(resendChatMessage(failed!)))
      await pass(1)
      await Promise.all(presses)
    }
    // The chat can't be loaded, so it stays unknown whether the message has arrived. It isn't
    // sent, and goes back to failed.
    await resend(undefined)
    expect(sent).toEqual([])
    expect(shownIn(chat)).toEqual(['Hello (failed)'])
    await resend({ data: { applicantMessages: { messages, nextPageToken: null } } })
    expect(sent).toEqual(expected)
  },
)

test.each([
  ['an answer', 1],
  ['only a page', 2],
])(
  'of two equal messages of an applicant, one of which %s confirms, the other one fails in view',
  async (_, written) => {
    // With 1, the answer stands for the equal message and a single one is left in the queue. With
    // 2, both are queued, and the page has to settle one of them.
    const chat = testStore({ user: { ...initialUserState, accountType: 'applicant' } })
    const yes = ownMessage(1, { content: 'Yes', source: 'applicant' })
    const sending = Array.from({ length: written }, () => write(chat, 'Yes'))
    if (written === 1) chat.dispatch(sendChatMessageSuccess(yes, ''))
    await Promise.all(sending)
    // The same page comes twice. One listed message may account for one written message, so the
    // second showing must not remove the other.
    for (let time = 1; time <= 2; time++) showPage(chat, yes)
    expect(shownIn(chat)).toEqual(['Yes', 'Yes (failed)'])
  },
)

test('a message that has arrived does not come back when the list is too short for it', async () => {
  const chat = testStore()
  isDeaf = true
  await write(chat, 'Hello')
  await chat.dispatch(fetchChatMessages())
  // The list no longer reaches back to the message, although it is stored.
  answerWith({ [`GET ${CHAT}`]: { ...page(), messages: [] } })
  await chat.dispatch(fetchChatMessages())
  expect(shownIn(chat)).toEqual([])
  // Still queued, since no answer has confirmed it, but it stays hidden even without the listed
  // message that hid it.
  expect(selectUnsentMessages(chat.getState())).toHaveLength(1)
})
