import type { CollectionsAnswer } from '@zelto/wire/collections'
import { startWebsite } from '../testing'

const open = async (account: string) => {
  const { call, logIn } = startWebsite()
  const { token } = await logIn(`${account}@example.com`)
  return (path: string) => call('GET', path, undefined, token)
}

test.each([
  ['spanish', 'contentId=a-quiet-evening', { _id: 'a-quiet-evening-es', _type: 'article' }],
  ['spanish', 'contentId=a-quiet-evening-en', { _id: 'a-quiet-evening-en', title: 'End the day quietly' }],
  [
    'reversal',
    'contentId=dce3abf1-c1ba-4874-805c-5d0f4bb9e86a',
    { _id: 'what-moves-your-fasting-glucose-en' },
  ],
  ['reversal', 'sanitySlug=salmon-salad', { _type: 'recipe', nutrition_facts: expect.any(Object) }],
  ['reversal', 'wordpressId=104', { _id: 'portion-sizes-en' }],
  ['reversal', 'wordpressSlug=portion-sizes', { _id: 'portion-sizes-en' }],
  ['reversal', 'foodId=food_walnuts', { base_food_data: { id: 'food_walnuts', name: 'Walnuts' } }],
  ['reversal', 'recipeId=recipe_greeksalad', { recipe_data: expect.objectContaining({ servings: 2 }) }],
])('%s reads by %s', async (account, query, found) => {
  const get = await open(account)
  expect(await get(`/api/v1/content?${query}`)).toMatchObject({ status: 200, body: found })
})

test('what is not there is refused', async () => {
  const get = await open('reversal')
  for (const query of ['', '?contentId=nothing', '?foodId=a-quiet-evening'])
    expect((await get(`/api/v1/content${query}`)).status).toBe(404)
})

test('each card of a collection opens its content', async () => {
  const get = await open('diabetes')
  const { collections } = (await get('/api/v1/collections')).body as CollectionsAnswer
  const ids = collections.flatMap(({ content_items }) => content_items.map(({ _id }) => _id))
  for (const id of ids) expect((await get(`/api/v1/content?contentId=${id}`)).body._id).toBe(id)
})
