import { searchZeltoAssistant } from '@zelto/utils/searchZeltoAssistant'
import { login } from '../../app/actions/session/login'
import { graphqlClientOf } from '../../app/api/graphqlLink'
import { connectApp } from '../connectApp'
import { findPerson, SAMPLE_PASSWORD } from '../people'

const open = async (email: string) => {
  const { store, context } = connectApp()
  await store.dispatch(login(email, SAMPLE_PASSWORD))
  const { auth, config } = store.getState()
  const client = graphqlClientOf(auth.token, config.websiteURL)
  await client.clearStore()
  const { zeltoId } = findPerson(context.people, email)!
  return (query: string, id = zeltoId) => searchZeltoAssistant(client, query, id)
}

test('pizza is in everything that can be searched', async () => {
  const search = await open('reversal@example.com')
  const { content } = await search('Pizza')
  const kinds = content.map(({ type }) => type)
  expect(new Set(kinds)).toEqual(new Set(['recipe', 'food', 'article', 'community-post', 'chat-message']))
  const comment = content.find(({ communityPost }) => communityPost?.type === 'comment')!.communityPost
  expect(comment).toMatchObject({ id: 'pizza-night', commentPostId: 'pizza-night-1' })
  expect(content.find(({ chatMessage }) => chatMessage)!.chatMessage).toMatchObject({ isToUser: false })
})

test('each popular term finds something, and nobody searches for somebody else', async () => {
  const search = await open('nonclinical@example.com')
  const terms = ['Keto bread', 'Weight', 'Dessert', 'Ketones', 'Salad', 'Glucose', 'Pizza', 'Cravings']
  for (const term of terms) expect([term, (await search(term)).content.length > 1]).toEqual([term, true])
  expect((await search('Submarine')).content).toEqual([])
  await expect(search('Pizza', 'somebody-else')).rejects.toThrow('error retrieving Zelto Assistant content')
})
