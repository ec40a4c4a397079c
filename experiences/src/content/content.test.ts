/*
 * Checks how a link turns into a content identifier, how an identifier turns into loaded content,
 * and how a recipe is converted for display. The loading tests share one mocked `get`, whose
 * answer stays in force until the next `mockResolvedValue`, so the order of steps within a test
 * matters.
 */
import { type RestClient } from '@zelto/components/context/clients'
import { type RecipeItem } from '@zelto/wire/foods'
import { resolveContentIdentifierFromUrl } from './contentLinks'
import { convertEdamamItemToContent } from './convertEdamamItemToContent'
import { loadContent } from './loadContent'

const SITE = 'https://my.example.com'
const UUID = '0f8fad5b-d9cb-469f-a165-70867728950e'

// A UUID counts as an id only in lower case; in capitals it is expected as a slug. Appended to
// `SITE`, the last path gives another host that merely begins with the same text, so comparing
// prefixes isn't enough.
test.each([
  ['/resources/123', { wordpressId: '123' }],
  ['/resources/guides/keto-basics', { contentSlug: 'keto-basics' }],
  ['/resources/guides/keto-basics/', { contentSlug: 'keto-basics' }],
  [`/discover/content/${UUID}`, { contentId: UUID }],
  [`/discover/content/${UUID.toUpperCase()}`, { contentSlug: UUID.toUpperCase() }],
  ['/discover/content/keto-basics', { contentSlug: 'keto-basics' }],
  ['/discover/food/food_abc123', { foodId: 'food_abc123' }],
  // The router reads these.
  ['/resources/123/', undefined],
  ['/discover/content/keto-basics/', undefined],
  ['/discover/content/keto-basics?a=b', undefined],
  ['/discover/content/keto-basics#a', undefined],
  ['/today', undefined],
  ['.evil.example/resources/123', undefined],
])('a link to %s of the website leads to %j', (path, content) => {
  expect(resolveContentIdentifierFromUrl(SITE + path, SITE)).toEqual(content)
  // A path without the site in front leads nowhere, even where the full link does.
  expect(resolveContentIdentifierFromUrl(path, SITE)).toBeUndefined()
})

const get = jest.fn()
const client = { get } as unknown as RestClient

const food = { base_food_data: { name: 'Yogurt' }, nutritional_information: { calories: 60 } }
const recipe: RecipeItem = {
  baseFoodData: { id: 'recipe_1', name: 'Pizza' },
  nutritionalInformation: {
    calories: 1000,
    carbohydrate: { amount: 50, unit: { abbreviation: 'g' } },
    protein: null,
    fat: null,
    servingSize: null,
  },
  recipeData: { servings: 4, totalTime: 45 },
}

test('content is asked for by its first identifier, and has the name that the person knows', async () => {
  const block = { _type: 'block', children: [{ _type: 'span', text: '' }] }
  // Null stands for what was left empty.
  const body = [{ ...block, style: null }]
  // Keys come out in camel case, and nulls are dropped inside the blocks too.
  get.mockResolvedValue({ _type: 'article', preview_text: 'Eggs', hero_image: null, body })
  expect(await loadContent(client, { contentSlug: 'a&b', foodId: 'food_1' })).toEqual({
    _type: 'article',
    previewText: 'Eggs',
    body: [block],
  })
  // The slug wins over the food id. Its `&` is encoded, or it would begin another query parameter.
  expect(get).toHaveBeenLastCalledWith('/api/v1/content?sanitySlug=a%26b')

  get.mockResolvedValue(food)
  // Gives false for content that isn't a food, so a wrong type fails the comparisons below.
  const name = async (title?: string) => {
    const content = await loadContent(client, { foodId: 'food_1', title })
    return content._type === 'food' && content.data.baseFoodData.name
  }
  expect([await name('Greek yogurt'), await name('')]).toEqual(['Greek yogurt', 'Yogurt'])
  // The title can stand in for missing base data, but not for missing nutritional information, as
  // the empty answer below shows.
  get.mockResolvedValue({ nutritional_information: { calories: 59 } })
  expect(await name('Greek yogurt')).toBe('Greek yogurt')
  get.mockResolvedValue({})
  await expect(name('Greek yogurt')).rejects.toThrow('incomplete')

  get.mockResolvedValue(recipe)
  expect(await loadContent(client, { recipeId: 'recipe_1' })).toMatchObject({
    _type: 'recipe',
    name: 'Pizza',
  })
})

// The podcast has a body but an unsupported type, and the article has the right type but no body.
test.each([[null], [{}], [{ _type: 'podcast', body: [] }], [{ _type: 'article' }]])(
  'the answer %j can not be shown',
  async answer => {
    get.mockResolvedValue(answer)
    await expect(loadContent(client, { contentId: 'a' })).rejects.toThrow('can not be shown')
  },
)

// For 4 servings, 1000 calories become 250 each, and 50 g of carbohydrates become 12.5, rounded to
// 13. With 0 servings there is nothing to divide by, so the amounts stay undefined.
test.each([
  [4, { calorieCount: 250, servingCount: 4, carbohydrates: 13 }],
  [0, { calorieCount: undefined, servingCount: undefined, carbohydrates: undefined }],
])(
  'a recipe for %s tells the amounts of one serving, unless their number is unknown',
  (servings, { carbohydrates, ...facts }) => {
    const item = { ...recipe, recipeData: { ...recipe.recipeData, servings } }
    expect(convertEdamamItemToContent(item).nutritionFacts).toMatchObject({
      ...facts,
      carbohydrates: { amount: carbohydrates },
      protein: { amount: undefined },
    })
  },
)
