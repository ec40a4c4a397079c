import { type Quantity, type RecipeContent } from '@zelto/wire/content'

/**
 * Returns the description that a bookmark of the recipe gets: "1 cup, 12 g carbs, 20 g protein, 45 mins". Amounts of 0 and
 * unknown ones are left out, while 0.4 g is rounded to "0 g". The server stores the text as it is, so it is English in every
 * language.
 */
export const describeRecipe = ({ nutritionFacts, totalTime }: RecipeContent) =>
  [
    withUnit(nutritionFacts.servingSize),
    inGrams(nutritionFacts.carbohydrates, 'carbs'),
    inGrams(nutritionFacts.protein, 'protein'),
    withUnit(totalTime),
  ]
    .filter(Boolean)
    .join(', ')

const withUnit = (quantity?: Quantity) => {
  if (!quantity?.amount) return ''
  const { amount, unit } = quantity
  if (unit?.label) return `${amount} ${unit.label}${amount > 1 ? 's' : ''}`
  return unit?.abbreviation ? `${amount} ${unit.abbreviation}` : String(amount)
}

const inGrams = (quantity: Quantity | undefined, name: string) =>
  quantity?.amount ? `${Math.round(quantity.amount)} g ${name}` : ''
