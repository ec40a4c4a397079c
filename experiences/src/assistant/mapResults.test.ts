/*
 * Checks the cards that `mapResults` makes from the assistant's results. The builders below make
 * small payloads, and the table sends one result per row through `map`, comparing just the fields
 * that the row names. A separate test passes several results at once, because leaving out, repeats
 * and the filter by kind show only in a whole list.
 */
import { type AssistantKind, type AssistantResult } from '@zelto/wire/assistant'
import { type FoodItem, type FoodQuantity } from '@zelto/wire/foods'
import { mapResults } from './mapResults'

const KINDS: AssistantKind[] = ['recipe', 'food', 'article', 'community-post', 'chat-message']

/**
 * Allows the five kinds above, so the filter drops no result of the table. The photo is the
 * patient's, which a message of their own must show.
 */
const map = (result: AssistantResult) => mapResults([result], KINDS, 'me.png')[0]

const grams = (amount: number): FoodQuantity => ({ amount, unit: { abbreviation: 'g', label: 'gram' } })

/**
 * The expected cards take these nutrients as amounts per 100 g: a serving of 30 g has 10 × 0.3 = 3
 * g of carbohydrates and 25 × 0.3 = 7.5 g of protein, shown as 8 g. `more` comes last, so it
 * replaces whole top-level fields.
 */
const food = (serving: number | null, more?: Partial<FoodItem>, carbohydrate = grams(10)): FoodItem => ({
  baseFoodData: { id: 'f', name: 'Bread' },
  nutritionalInformation: {
    carbohydrate,
    protein: grams(25),
    fat: null,
    calories: null,
    servingSize: serving ? grams(serving) : null,
  },
  ...more,
})
/**
 * Without `subType` the recipe counts as one of another website, and its amounts are divided by
 * `servings`: 800 / 4 = 200 g, and 10 / 4 = 2.5 g, rounded to 3. With "sanity-recipe" they are
 * shown undivided.
 */
const recipe = (
  serving: FoodQuantity,
  recipeData: object,
  subType?: string,
  carbohydrate?: FoodQuantity,
): AssistantResult => {
  // An undefined `carbohydrate` still gets the 10 g that `food` has as its default.
  const { baseFoodData, nutritionalInformation } = food(null, {}, carbohydrate)
  const nutrition = { ...nutritionalInformation, servingSize: serving }
  return {
    type: 'recipe',
    subType,
    recipeContentItem: { baseFoodData, recipeData, nutritionalInformation: nutrition },
  }
}
const brandData = { brandName: 'Corner Bakery' }
/**
 * Counts back from the current time, so that "2d ago" stays right whenever the tests run.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString()

const post = { id: 'p', content: 'One\r\ntwo', likesCount: 1, commentsCount: 0, author: 'Sam' }
/**
 * Longer than the 100 characters that a card keeps, so the preview must end in "...".
 */
const message = { id: '7', content: 'x'.repeat(150), sentOnDateUtc: daysAgo(2) }
const coach = { id: 'c', fullName: 'Alex', photoUrl: 'alex.png' }

test.each<[string, AssistantResult, object]>([
  [
    'a food: what a serving of 30 g has',
    { type: 'food', foodContentItem: { foodItem: food(30) } },
    { type: 'food', brandName: '', servingSize: '30 g', carbs: '3 g', protein: '8 g' },
  ],
  [
    'a food whose carbohydrates nobody knows',
    { type: 'food', foodContentItem: { foodItem: food(30, {}, { amount: null }) } },
    { servingSize: '30 g', carbs: '', protein: '8 g' },
  ],
  [
    'a packaged food of a brand, without a serving',
    { type: 'food', foodContentItem: { packagedFoodItem: food(null, { brandData }) } },
    { type: 'restaurant', brandName: 'Corner Bakery', carbs: undefined },
  ],
  [
    'a meal of a restaurant before the other payloads',
    { type: 'food', foodContentItem: { foodItem: food(30), restaurantMeal: food(200) } },
    { type: 'restaurant', servingSize: '200 g' },
  ],
  [
    'a recipe of another website: a quarter of it',
    recipe(grams(800), { servings: 4, totalTime: 45, url: 'https://www.kitchen.example/x' }),
    { type: 'thirdPartyRecipe', brandName: '45 mins · kitchen.example', servingSize: '200 g', carbs: '3 g' },
  ],
  [
    'a recipe that describes its serving, and has no number of servings',
    recipe(grams(800), { servings: 0, servingDescription: '2 slices' }),
    { brandName: 'Recipe', servingSize: '2 slices', carbs: '', protein: '' },
  ],
  [
    'a recipe of the programme, whose amounts are for a serving',
    recipe({ amount: 2, unit: { label: 'generously filled cup' } }, {}, 'sanity-recipe'),
    { type: 'recipe', servingSize: '2 generously f...', carbs: '10 g' },
  ],
  ...[undefined, 'sanity-recipe'].map((subType): [string, AssistantResult, object] => [
    `a recipe (${subType}) whose carbohydrates nobody knows`,
    recipe(grams(200), { servings: 1 }, subType, { amount: null, unit: { abbreviation: 'g' } }),
    { servingSize: '200 g', carbs: '', protein: '25 g' },
  ]),
  [
    'a post',
    { type: 'community-post', communityPost: { ...post, createdDateUtc: daysAgo(2) } },
    { id: 'p', title: 'One two', previewText: '1 like · Sam · 2d ago', brandName: 'Community Post' },
  ],
  [
    'a comment, which has the id of its post',
    {
      type: 'community-post',
      communityPost: {
        ...post,
        type: 'comment',
        commentPostId: 'own',
        likesCount: 2,
        commentsCount: 3,
        createdDateUtc: null,
      },
    },
    { id: 'p#own', previewText: '2 likes, 3 comments · Sam', brandName: 'Community Comment' },
  ],
  [
    'a message of the care team',
    { type: 'chat-message', chatMessage: { ...message, isToUser: true, coach } },
    { subType: 'toUser', heroImage: 'alex.png', brandName: 'Care Team Message · 2d ago', coachName: 'Alex' },
  ],
  [
    'an own message',
    { type: 'chat-message', chatMessage: { ...message, isToUser: false, coach } },
    { subType: 'fromUser', heroImage: 'me.png', previewText: `${'x'.repeat(100)}...` },
  ],
])('%s', (_, result, expected) => {
  // `toMatchObject` fails for an expected `carbs: undefined` if the card lacks the key, as it does
  // for a food without a serving weight. The key is therefore added first, and a card's own
  // `carbs` overrides it.
  expect({ carbs: undefined, ...map(result) }).toMatchObject(expected)
})

test('results without their payload are left out, and those that come twice are shown once', () => {
  const article = (id: string, title: string): AssistantResult => ({
    type: 'article',
    articleContentItem: { id, title },
  })
  // The second "a" must give way to the first, and the recipe has no payload. The empty title must
  // stay, since only a missing payload drops a result.
  const results = [
    article('a', 'First'),
    { type: 'recipe' as const },
    article('a', 'Again'),
    article('b', ''),
  ]
  expect(mapResults(results, KINDS).map(({ title }) => title)).toEqual(['First', ''])
  expect(mapResults(results, ['food'])).toEqual([])
})
