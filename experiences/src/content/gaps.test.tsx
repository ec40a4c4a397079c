/*
 * Renders `ContentPage` with damaged variants of an answer, and checks that the texts which the
 * damage left intact still appear. `show` passes an answer through a fake client and returns the
 * drawn texts, first for the whole answer and then for each variant from `gapsIn`. The last tests
 * call `withoutGaps` directly, with values that look empty but have to survive.
 */
import { act, render, screen } from '@testing-library/react-native'
import { type RestClient } from '@zelto/components/context/clients'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { gapsIn } from '@zelto/utils/testing/gapsIn'
import { ContentPage } from './ContentPage'
import { withoutGaps } from './withoutGaps'

type Drawn = ReturnType<typeof screen.toJSON> | string

/**
 * Collects strings from `children` only, so props such as an image's address don't count. An empty
 * screen, for which `toJSON` returns null, gives [].
 */
const textsOf = (drawn: Drawn | Drawn[]): string[] => {
  if (typeof drawn === 'string') return [drawn]
  return Array.isArray(drawn) ? drawn.flatMap(textsOf) : textsOf(drawn?.children ?? [])
}

const show = async (identifiers: object, answer: unknown) => {
  const client = { get: async () => answer } as unknown as RestClient
  render(
    <ZeltoContext theme={designTokens.base} client={client}>
      <ContentPage isMobile {...identifiers} />
    </ZeltoContext>,
  )
  // Lets the client's promise settle and the page draw the result. Otherwise the texts would be
  // read before the answer has arrived.
  await act(async () => {})
  return textsOf(screen.toJSON())
}

const span = (text: string, ...marks: string[]) => ({ _type: 'span', text, marks })
const block = (own: object, ...children: object[]) => ({ _type: 'block', style: 'normal', children, ...own })
const url = 'https://a.example/b'

const article = {
  _type: 'article',
  title: 'Title',
  preview_text: 'Preview',
  hero_image: { image_url: url },
  body: [
    block(
      { markDefs: [{ _key: 'a', _type: 'link', href: url }] },
      span('Linked', 'a'),
      span('Bold', 'strong'),
    ),
    block({ listItem: 'bullet', level: 1 }, span('Item')),
    { _type: 'image', image_source_url: url, caption: 'Caption' },
    { _type: 'calloutBlock', color: 'green', title: 'Note', contents: [block({}, span('Noted'))] },
    { _type: 'tableField', table: { rows: [{ cells: ['A1', 'B1'] }, { cells: ['A2', 'B2'] }] } },
    { _type: 'video', url },
  ],
}

const some = { amount: 3, unit: { label: 'cup' } }
const recipe = {
  _type: 'recipe',
  name: 'Name',
  prep_time: some,
  nutrition_facts: { serving_size: some, serving_count: 2, carbohydrates: some, calorie_count: 90 },
  nutrition_notes: 'Notes',
  ingredients: [{ ingredient: 'Egg', notes: 'Large', quantity: some }, { ingredient: 'Oil' }],
  instructions: ['Wash', 'Cook'],
}

const baseFoodData = { id: 'a', name: 'Food', picture: url }
const nutritionalInformation = { carbohydrate: some, protein: some, calories: 50, servingSize: some }
const food = { baseFoodData, nutritionalInformation, brandData: { brandName: 'Brand' } }
const recipeData = { ingredientLines: ['Egg', 'Oil'], totalTime: 45, servings: 2, url }
/**
 * With `servings: 2`, the amounts are halved: 50 calories become 25, and an amount of 3 becomes
 * Math.round(1.5), which is 2.
 */
const outside = { baseFoodData, nutritionalInformation, recipeData }

// The `title` matters when `baseFoodData` is the gap: `withName` then builds a new one from it,
// and `readItem` doesn't throw.
test.each([
  ['an article', { contentId: 'a' }, article],
  ['a recipe', { contentId: 'a' }, recipe],
  ['a food', { foodId: 'a', title: 'Food' }, food],
  ['a recipe of others', { recipeId: 'a', title: 'Food' }, outside],
])('a gap in %s takes nothing else away', async (_name, identifiers, answer) => {
  jest.spyOn(console, 'warn').mockReturnValue()
  const whole = await show(identifiers, answer)
  // If `whole` were empty, the first expectation in the loop would hold for any screen.
  expect(whole.length).toBeGreaterThan(8)
  for (const { path, broken, left } of gapsIn(answer)) {
    // Without its type, `readContent` rejects the whole answer, so this gap does take everything
    // away.
    if (path === '_type') continue
    const texts = await show(identifiers, broken)
    // `path` stands on both sides so that a failure names the gap.
    expect([path, texts]).toEqual([path, expect.arrayContaining(whole.filter(text => left.has(text)))])
    expect(texts.join()).not.toMatch(/undefined|null|NaN/)
  }
})

// The blank spans carry a mark because `withoutGaps` would drop an empty `marks` list, and the
// copy would differ.
test.each([
  ['a blank line', { children: [span('', 'em'), span('\n', 'em')] }],
  ['a cell without a text', { rows: [{ cells: ['', 'B'] }, { cells: ['', ''] }] }],
  ['an ingredient that stands only in the notes', { ingredients: [{ notes: 'Pepper to taste' }] }],
  ['a stated 0', { carbohydrates: { amount: 0 }, locked: false }],
])('%s is no gap', (_name, answer) => {
  expect(withoutGaps(answer)).toEqual(answer)
})
