import { mapResults } from '@zelto/experiences/assistant/mapResults'
import { searchZeltoAssistant } from '@zelto/utils/searchZeltoAssistant'
import { login } from '../../app/actions/session/login'
import { graphqlClientOf } from '../../app/api/graphqlLink'
import { parseAssistantSearchData } from '../../app/store/assistantResults'
import { makeSearchResults } from '../chat/searchResults'
import { connectApp } from '../connectApp'
import { makeLocale } from '../content/Locale'
import { findPersonByEmail } from '../people'
import { SAMPLE_PASSWORD } from '../samplePeople'

const open = async (email: string) => {
  const { store, context } = connectApp()
  await store.dispatch(login(email, SAMPLE_PASSWORD))
  const { auth, config } = store.getState()
  const client = graphqlClientOf(auth.token, config.websiteURL)
  await client.clearStore()
  const { zeltoId } = findPersonByEmail(context.people, email)!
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

test.each([
  ['reversal', 'en'],
  ['spanish', 'es'],
] as const)('what the chat of %s shows is also among all results', async (account, language) => {
  const search = await open(`${account}@example.com`)
  const shown = makeSearchResults(makeLocale(language, { site: '', outsideUrl: '' }))
  const found = mapResults((await search(shown.query)).content, ['article', 'recipe', 'food'])
  const titles = parseAssistantSearchData(shown).searchResults.map(({ id, title }) => ({ id, title }))
  expect(titles).toHaveLength(3)
  expect(found).toEqual(expect.arrayContaining(titles.map(each => expect.objectContaining(each))))
})

test('each popular term finds something, and nobody searches for somebody else', async () => {
  const search = await open('nonclinical@example.com')
  const terms = ['Keto bread', 'Weight', 'Dessert', 'Ketones', 'Salad', 'Glucose', 'Pizza', 'Cravings']
  for (const term of terms) expect([term, (await search(term)).content.length > 1]).toEqual([term, true])
  expect((await search('Submarine')).content).toEqual([])
  await expect(search('Pizza', 'somebody-else')).rejects.toThrow('error retrieving Zelto Assistant content')
})
