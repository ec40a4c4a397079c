/*
 * Checks what recipes and foods show and how bookmarks describe them, by comparing texts with
 * figures worked out by hand. The records `recipe` and `food` are the starting points, and single
 * tests replace the fields they are about. Much of it concerns the difference between an amount of
 * 0 and an unknown one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { type Quantity, type RecipeContent } from '@zelto/wire/content'
import { type FoodItem } from '@zelto/wire/foods'
import { type ReactElement } from 'react'
import { Linking } from 'react-native'
import { ZeltoContext } from '../context/ZeltoContext'
import { FoodDetails } from './food/FoodDetails'
import { describeServing, getNutritionPerServing } from './food/nutritionPerServing'
import { describeRecipe } from './recipe/describeRecipe'
import { formatQuantity } from './recipe/formatQuantity'
import { Recipe } from './recipe/Recipe'

const show = (element: ReactElement) =>
  render(<ZeltoContext theme={designTokens.base}>{element}</ZeltoContext>)
/**
 * An element's children may be several pieces, such as a number and its unit, so they are joined
 * to one string. The pattern needs one character, which leaves empty texts out.
 */
const texts = () => screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''))

const of = (amount: number, label?: string, abbreviation?: string): Quantity => ({
  amount,
  unit: { label, abbreviation },
})
const grams = (amount: number) => of(amount, 'gram', 'g')

// An abbreviation stays as it is, while a label gets a plural: "1 1/2 cups", or "leaves" where the
// unit states its own. An amount that is 0 or missing gives no text at all.
test.each([
  [of(1.5, 'cup'), '1 1/2 cups'],
  [of(0.25, 'teaspoon', 'tsp'), '1/4 tsp'],
  [of(0.25, '', 'tsp'), '1/4'],
  [{ amount: 2, unit: { label: 'leaf', labelPlural: 'leaves' } }, '2 leaves'],
  [{ amount: 3 }, '3'],
  [of(0, 'cup'), ''],
  [{ unit: { label: 'cup' } }, ''],
])('%j reads %j', (quantity, text) => {
  expect(formatQuantity(quantity, { showFractions: true })).toBe(text)
})

const recipe: RecipeContent = {
  _id: 'r',
  _type: 'recipe',
  name: 'Salad',
  totalTime: of(45, 'min'),
  nutritionFacts: {
    servingSize: of(1, 'cup'),
    servingCount: 1,
    calorieCount: 370,
    carbohydrates: grams(0),
    fiber: grams(0),
    protein: grams(20),
    fat: grams(24),
  },
  ingredients: [
    { ingredient: 'salt', quantity: of(0) },
    { ingredient: 'oil', notes: 'to taste', quantity: of(0) },
  ],
  url: 'https://www.example.com/salad',
}

test('a recipe lists all ingredients and main nutrients, but nothing else that it has none of', () => {
  show(<Recipe data={recipe} isMobile />)
  const shown = texts()
  // Both have 0 grams, but carbohydrates are a main nutrient and keep their row, while fiber loses
  // its row.
  expect(shown).toEqual(expect.arrayContaining(['45 mins', '1 servings', 'Carbohydrates', '0 g']))
  expect(shown.slice(-4)).toEqual(['Salt', 'Oil', 'to taste', '0'])
  for (const text of ['Prep time', 'Fiber', 'Instructions', 'Does this look accurate?'])
    expect(shown).not.toContain(text)
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  fireEvent.press(screen.getByText('See instructions on example.com'))
  expect(openURL).toHaveBeenCalledWith(recipe.url)

  show(<Recipe data={{ ...recipe, url: 'no address' }} />)
  expect(screen.queryByText(/^See instructions/)).toBeNull()
})

test('what the editors left empty has no figure, and an ingredient is there by its name', () => {
  const unit = { label: 'gram', abbreviation: 'g' }
  show(
    <Recipe
      data={{
        ...recipe,
        nutritionFacts: { servingSize: { unit }, carbohydrates: { unit }, fiber: { unit } },
        servingDescription: '2 slices',
        ingredients: [{ ingredient: 'egg', quantity: { unit } }, { ingredient: '2 T honey' }],
      }}
    />,
  )
  const rows = texts().slice(texts().indexOf('Serving size'))
  const heading = expect.any(String)
  const nutrients = ['Carbohydrates', 'Protein', 'Fat', 'Calories']
  // Without an amount a row has its label alone, so a stray figure between the names would break
  // this comparison. The serving size is taken from `servingDescription`.
  expect(rows).toEqual(['Serving size', '2 slices', ...nutrients, heading, 'Egg', '2 T honey'])
  expect(screen.queryByText(/servings/)).toBeNull()
})

const food: FoodItem = {
  baseFoodData: { id: 'a&b', name: 'Yogurt' },
  nutritionalInformation: {
    servingSize: { amount: 240, unit: { label: 'cup' } },
    carbohydrate: { amount: 10, unit: { abbreviation: 'g' } },
    protein: { amount: 5, unit: { abbreviation: 'g' } },
    fat: null,
    calories: 60,
  },
}

test('a food tells what a serving of it has, and its feedback form gets its id', () => {
  show(<FoodDetails data={food} isMobile />)
  // The record's amounts are for 100 grams: 240 * 10 / 100 = 24 g, 240 * 5 / 100 = 12 g and 240 *
  // 60 / 100 = 144.
  expect(texts()).toEqual(expect.arrayContaining(['1 cup,\u00A0240 g', '24 g', '12 g', 'Fat', '144']))
  // The unknown fat must not read as 0. The word boundaries keep the zero in "240" from matching.
  expect(texts().join()).not.toMatch(/\b0\b/)
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  fireEvent.press(screen.getByText('Send feedback'))
  // Unescaped, the "&" of the id would start another parameter and cut the id to "a".
  expect(openURL.mock.lastCall![0]).toMatch(/\?usp=pp_url&entry\.1320641055=a%26b$/)
})

test.each([
  ['cup', 0, ['1 cup']],
  ['Gram', 154, ['154 g', '15 g', '8 g', '92']],
])('a serving with the measure %s and the weight %i', (label, amount, figures) => {
  const nutritionalInformation = { ...food.nutritionalInformation, servingSize: { amount, unit: { label } } }
  show(<FoodDetails data={{ ...food, nutritionalInformation }} />)
  expect(texts().filter(text => /\d/.test(text))).toEqual(figures)
})

test('a bookmark describes a serving as the page does', () => {
  const facts = food.nutritionalInformation
  expect(describeServing(getNutritionPerServing(facts))).toBe('240 g, 24 g carbs, 12 g protein')
  // An unknown part is left out together with its comma.
  expect(describeServing(getNutritionPerServing({ ...facts, carbohydrate: { amount: null } }))).toBe(
    '240 g, 12 g protein',
  )
  // Without a weight nothing can be calculated from the amounts for 100 grams.
  expect(describeServing(getNutritionPerServing({ ...facts, servingSize: null }))).toBe('')
  expect(describeRecipe(recipe)).toBe('1 cup, 20 g protein, 45 mins')
})
