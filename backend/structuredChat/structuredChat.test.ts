import { waitFor } from '@testing-library/react-native'
import { login } from '../../app/actions/session/login'
import { fetchHasUsedStructuredChat } from '../../app/actions/structuredChat/fetchHasUsedStructuredChat'
import {
  fetchMoreConversations,
  fetchStructuredChatConversations,
} from '../../app/actions/structuredChat/fetchStructuredChatConversations'
import { sendStructuredChatMessage } from '../../app/actions/structuredChat/sendStructuredChatMessage'
import { startStructuredChatConversation } from '../../app/actions/structuredChat/startStructuredChatConversation'
import { selectHasUsedStructuredChat } from '../../app/store/slices/appPreferences'
import { connectApp } from '../connectApp'
import { sayIn } from '../language'
import { SAMPLE_PASSWORD } from '../samplePeople'
import { makeTopics } from './flows'
import { StructuredChatSession } from './StructuredChatSession'

jest.mock('@zelto/utils/wait', () => ({ wait: async () => {} }))

const openApp = async (account: string) => {
  const { dispatch, getState } = connectApp().store
  await dispatch(login(`${account}@example.com`, SAMPLE_PASSWORD))
  await dispatch(fetchStructuredChatConversations())
  return { dispatch, getState, chat: () => getState().structuredChat }
}

test('each "Load more" brings the sessions of one more month', async () => {
  const { dispatch, getState, chat } = await openApp('reversal')
  const counts = [chat().conversations.length]
  for (let month = 1; month <= 3; month++) {
    await dispatch(fetchMoreConversations())
    counts.push(chat().conversations.length)
  }
  expect(counts).toEqual([1, 2, 3, 3])
  await dispatch(fetchHasUsedStructuredChat())
  expect(selectHasUsedStructuredChat(getState())).toBe(true)
})

test('a session leads from quick replies and cards to the care team', async () => {
  const { dispatch, chat } = await openApp('spanish')
  await dispatch(startStructuredChatConversation('meter_sync'))
  const newest = () => chat().conversations[0]!.activities.activities[0]!
  const { conversation, suggestedActions } = newest()
  expect(suggestedActions!.actions.map(({ title }) => title)).toEqual(['Sí, está activado', 'No lo sé'])

  const answer = (content: Parameters<typeof sendStructuredChatMessage>[0]) =>
    dispatch(sendStructuredChatMessage(content, conversation))
  const card = () => newest().attachments?.[0]?.content
  await answer({ text: 'Sí, está activado' })
  await waitFor(() => expect(card()?.body?.[0]?.text).toBe('¿Está encendido su medidor?'))
  await answer({ value: { step: 'note' } })
  await answer({ value: { step: 'care team', note: 'Nada' } })
  const action = { type: 'Action.SubmitOpenUrl', title: 'Escribir a mi equipo de atención', url: '/chat' }
  await waitFor(() => expect(card()?.actions).toEqual([action]))
})

test('what takes the bot longer comes only with the second load', () => {
  const [topic] = makeTopics(sayIn('en'), 'https://help.example')
  const session = new StructuredChatSession(topic!.flows[0]!)
  session.answer({ text: 'Yes, it is on' })
  const newest = () => session.load().activities.activities[0]!
  expect([newest().attachments, newest().attachments, newest().attachments]).toEqual([
    undefined,
    [expect.anything()],
    [expect.anything()],
  ])
})

test('every answer in every flow leads to a step', () => {
  for (const language of ['en', 'es'] as const) {
    const flows = makeTopics(sayIn(language), 'https://help.example').flatMap(topic => topic.flows)
    expect(flows).toHaveLength(6)
    for (const { steps } of flows) {
      const named = [...JSON.stringify(steps).matchAll(/"(?:step|next)":"([^"]+)"/g)].map(([, name]) => name)
      const replied = Object.values(steps).flatMap(step => Object.values(step?.replies ?? {}))
      expect(Object.keys(steps)).toEqual(expect.arrayContaining([...named, ...replied]))
    }
  }
})
