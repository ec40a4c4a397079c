import { request } from 'node:http'
import type { ChatPageResponse, SendChatAnswer } from '@zelto/wire/chat'
import { fetchCarePlan } from '../../app/actions/carePlan'
import { fetchChatMessages } from '../../app/actions/chat/fetchChatMessages'
import { markApplicantMessagesAsRead } from '../../app/actions/chat/markApplicantMessagesAsRead'
import { sendAssistantConversationDialog } from '../../app/actions/chat/sendAssistantConversationDialog'
import { sendChatMessage } from '../../app/actions/chat/sendChatMessage'
import { getUserProfile } from '../../app/actions/profile/getUserProfile'
import { login } from '../../app/actions/session/login'
import { graphqlClientOf } from '../../app/api/graphqlLink'
import { connectApp } from '../connectApp'
import { SAMPLE_PASSWORD } from '../samplePeople'
import { setDate, startWebsite } from '../testing'

jest.mock('@zelto/platform/fileTransfer', () => ({
  appendFile: async (form: FormData, field: string, uri: string, name: string, type: string) =>
    form.append(field, new File([uri], name, { type })),
}))

afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

const openApp = async (account: string) => {
  const { store, context } = connectApp()
  const { dispatch, getState } = store
  await dispatch(login(`${account}@example.com`, SAMPLE_PASSWORD))
  await graphqlClientOf(getState().auth.token, getState().config.websiteURL).clearStore()
  if (account !== 'applicant') await dispatch(getUserProfile())
  return { dispatch, getState, context, chat: () => getState().chat }
}

/** Talks to a website without the app. */
const openChat = async (account = 'reversal') => {
  const server = startWebsite()
  const { token } = await server.logIn(`${account}@example.com`)
  const call = async <Answer>(method: 'GET' | 'POST', url: string, body?: object) =>
    (await server.call<Answer>(method, url, body, token)).body
  const send = async (message: string, client_token = message) =>
    (await call<SendChatAnswer>('POST', '/api/v1/chat', { message, client_token })).message
  const load = (url = '/api/v1/chat') => call<ChatPageResponse>('GET', url)
  return { ...server, token, call, send, load }
}

const idsOf = ({ messages }: ChatPageResponse) => messages.map(({ id }) => id)

test('the app loads 40 messages on three pages, and then those from before the treatment', async () => {
  const { dispatch, chat } = await openApp('reversal')
  await dispatch(fetchChatMessages())
  const sizes = [chat().messages.length]
  while (chat().older && sizes.length < 10) {
    await dispatch(fetchChatMessages('older'))
    sizes.push(chat().messages.length)
  }
  expect(sizes).toEqual([15, 30, 40, 48, 52])
  const times = chat().messages.map(({ sentOn }) => sentOn.getTime())
  expect(times).toEqual(times.toSorted((a, b) => b - a))
})

test('the pages stay the same while new messages come', async () => {
  const { send, load } = await openChat()
  const newest = await load()
  expect(newest.next).toBe('http://localhost:80/api/v1/chat?before=26')
  const [{ id }] = [await send('Hello')]
  expect(id).toBe(41)
  const second = await load(newest.next!)
  expect(idsOf(second)).toEqual(Array.from({ length: 15 }, (_, index) => 25 - index))
  const back = await load(second.previous!)
  expect([idsOf(back).at(-1), idsOf(back)[0]]).toEqual([26, 40])
  expect(idsOf(await load(back.previous!))).toEqual([42, 41])
  const around = await load('/api/v1/chat/20?num_adjacent_messages=2')
  expect(idsOf(around)).toEqual([22, 21, 20, 19, 18])
  expect(idsOf(await load(around.next!))[0]).toBe(17)
  expect(idsOf(await load(around.previous!)).at(-1)).toBe(23)
})

test('a message arrives once, although its answer comes too late and it is sent again', async () => {
  const { website, call, send, load, token } = await openChat('nonclinical')
  await call('POST', '/_dev/faults', { path: '/api/v1/chat', delayMs: 12_000, times: 1 })
  const address = await website.listen({ port: 0, host: '127.0.0.1' })
  const headers = { authorization: token, 'content-type': 'application/json' }
  await new Promise(resolve => {
    const sent = request(`${address}/api/v1/chat`, { method: 'POST', headers, timeout: 2000 })
    sent.on('timeout', () => sent.destroy())
    sent.on('error', () => {})
    sent.on('close', resolve)
    sent.end(JSON.stringify({ message: 'Hello', client_token: '1' }))
  })
  const { messages } = await load()
  const again = await Promise.all([send('Hello', '1'), send('Hello', '1')])
  const after = await load()
  await website.close()
  expect(messages.map(({ content, is_to_user }) => [content, is_to_user])).toEqual([
    [expect.any(String), true],
    ['Hello', false],
  ])
  expect(again.map(({ id }) => id)).toEqual([1, 1])
  expect(after.messages).toEqual(messages)
})

test('the coach answers each message in other words, and writes once more after 20 seconds', async () => {
  const { send, load, call } = await openChat('spanish')
  const state = async () => (await load()).messages.filter(each => each.state === 'unread').length
  expect(await state()).toBe(2)
  const answers = new Set<string>()
  for (let number = 1; number <= 14; number++) {
    await send(`Mensaje ${number}`)
    answers.add((await load()).messages[0]!.content.replace(`“Mensaje ${number}”`, ''))
  }
  expect([...answers].filter(answer => !answer.includes('Mensaje'))).toHaveLength(14)
  await call('POST', '/api/v1/chat_message_cursor', { cursor: new Date(Date.now() + 100).toISOString() })
  expect(await state()).toBe(0)
  setDate(Date.now() + 19_000)
  expect(await state()).toBe(0)
  setDate(Date.now() + 1_100)
  const [second, first] = (await load()).messages
  expect(second).toMatchObject({ state: 'unread', is_to_user: true, coach_fullname: 'Elena Duarte' })
  expect(second!.id).toBe(first!.id + 1)
})

test.each([
  ['I walked for an hour', 'great to hear'],
  ['Can I go for a walk?', '“Can I go for a walk?”'],
  ['¿Cómo veo mi medición?', '“¿Cómo veo mi medición?”'],
  ['¿Cómo tomo mis medicinas?', 'clinician'],
  ['Can I stop my insulin?', 'the doctor who prescribed it', 'nonclinical'],
  ['My arm is numb', '911'],
  ['I painted under a breathtaking chestnut tree', '“I painted'],
  ['My blood sugar is 45', 'what to do about a low'],
  ['I have low blood sugar', 'what to do about a low'],
  ['I think I am having a hypo', 'what to do about a low'],
  ['My blood pressure is 190/125', 'what to do about a low'],
  ['Tengo 62 de glucosa y me siento mal', 'what to do about a low'],
  ['Which foods are low in sugar?', '“Which foods are low in sugar?”'],
])('the answer to "%s" fits it', async (message, words, account = 'reversal') => {
  const { send, load } = await openChat(account)
  await send(message)
  expect((await load()).messages[0]!.content).toContain(words)
})

test('the assistant looks for what could help, but not with a pain', async () => {
  const { send, load, call } = await openChat()
  expect(await send('I have chest pain after I eat')).toMatchObject({ is_assistant_eligible: false })
  expect((await load()).messages[0]!.content).toContain('911')
  const { id, is_assistant_eligible } = await send('Do you have a recipe?')
  expect(is_assistant_eligible).toBe(true)
  const search = () => call('POST', '/api/v1/chat/assistant', { message_id: id })
  await Promise.all([search(), search()])
  const [found, question] = (await load()).messages
  expect(question!.id).toBe(id)
  const { results } = found!.assistant_response_data!.assistant_search_result!
  expect(results!.search_result_content_items!.map(({ type_ }) => type_)).toEqual([
    'article',
    'recipe',
    'food',
  ])
})

test('a meal is added to the food log once, and everybody who has the address of its picture sees it', async () => {
  const { dispatch, chat } = await openApp('diabetes')
  await dispatch(sendChatMessage('Please log my lunch', new Date()))
  await dispatch(fetchChatMessages())
  const dialog = chat().messages[0]!.assistantDialogData!
  const [choice, form] = dialog.prompts
  const structured = { responseType: 'structured', responseValue: 'Add to food log' }
  const answered = {
    ...dialog,
    prompts: [
      { ...choice!, responses: [structured] },
      {
        ...form!,
        responses: [
          { responseType: 'image', responseValue: 'file:///lunch.jpg' },
          { responseType: 'free_text', responseValue: 'Soup' },
        ],
      },
    ],
  }
  for (let time = 1; time <= 2; time++) {
    expect(await dispatch(sendAssistantConversationDialog(answered, new Date()))).toBe(true)
    await dispatch(fetchChatMessages())
    const [thanks, meal, question] = chat().messages
    expect(thanks!.content).toContain('Soup')
    expect(meal).toMatchObject({ content: 'Soup', isToUser: false })
    expect(question!.assistantDialogData!.prompts[0]!.responses).toEqual([structured])
    const picture = await fetch(meal!.pictureURLs[0]!)
    expect(await picture.text()).toBe('file:///lunch.jpg')
  }
})

test('an applicant with a low value, which they can’t add, is told to call 911, and gets no small talk', async () => {
  const { dispatch, chat } = await openApp('applicant')
  await dispatch(sendChatMessage('I have low blood sugar', new Date()))
  setDate(Date.now() + 20_100)
  await dispatch(fetchChatMessages())
  const [second, first] = chat().messages
  expect(first!.content).toContain('sorry to hear that. If this is urgent, please call 911')
  expect(second!.content).toContain('how you are doing now')
})

test('the coach writes once to whoever wants to talk about the symptoms of a daily log', async () => {
  const { call, load } = await openChat('nonclinical')
  const log = { symptoms: { fainting: '1' }, date: '2024-05-01T08:30:00-07:00' }
  const sendLog = (wouldLikeCoachFollowup: boolean) =>
    call('POST', '/api/v1/daily_log', { ...log, wouldLikeCoachFollowup })
  for (const isWanted of [false, true, true]) await sendLog(isWanted)
  const { messages } = await load()
  expect(messages.map(({ content }) => content)).toEqual([expect.stringContaining('911')])
})

test('applicants write to their advisor', async () => {
  const { dispatch, chat, getState } = await openApp('applicant')
  await dispatch(fetchCarePlan())
  expect(getState().userCareTeam.data?.permanentCoach?.fullname).toBe('Dana Rivera')
  await dispatch(sendChatMessage('When do we start?', new Date()))
  await dispatch(fetchChatMessages())
  const [answer, question] = chat().messages
  expect(answer).toMatchObject({ isToUser: true, userHasSeen: false, source: 'applicant' })
  expect(question).toMatchObject({ content: 'When do we start?', userFullname: 'Taylor Hill' })
  await dispatch(markApplicantMessagesAsRead())
  await dispatch(fetchChatMessages())
  expect(chat().messages.every(({ userHasSeen }) => userHasSeen)).toBe(true)
})

test.each([
  ['reversal', 'Alex Moreno', undefined, 30],
  ['spanish', 'Alex Moreno', 'Elena Duarte', 30],
  ['diabetes', 'Alex Moreno', undefined, 130],
  ['nonclinical', undefined, undefined, 130],
])(
  'the care plan of the %s patient names the coach of the profile',
  async (account, name, covering, carbs) => {
    const { dispatch, getState } = await openApp(account)
    await dispatch(fetchCarePlan())
    const { userCareTeam, userNutrition, user } = getState()
    expect(user.coach?.fullName).toBe(name)
    expect(userCareTeam.data?.permanentCoach?.fullname).toBe(name)
    expect(userCareTeam.data?.coveringCoach?.fullname).toBe(covering)
    expect(userNutrition.data?.carbTargetGrams).toBe(carbs)
  },
)
