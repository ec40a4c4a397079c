import { type Quantity, type RecipeContent } from '@zelto/wire/content'

/** With the name of its unit, and an "s" for more than one. */
const counted = (quantity?: Quantity) => {
  if (!quantity?.amount) return ''
  const { amount, unit } = quantity
  const word = unit?.label ? `${unit.label}${amount > 1 ? 's' : ''}` : unit?.abbreviation
  return word ? `${amount} ${word}` : String(amount)
}

const grams = (quantity: Quantity | undefined, name: string) =>
  quantity?.amount ? `${Math.round(quantity.amount)} g ${name}` : ''

/** How a bookmark describes the recipe: "1 cup, 12 g carbs, 20 g protein, 45 mins". */
export const describeRecipe = ({ nutritionFacts, totalTime }: RecipeContent) =>
  [
    counted(nutritionFacts.servingSize),
    grams(nutritionFacts.carbohydrates, 'carbs'),
    grams(nutritionFacts.protein, 'protein'),
    counted(totalTime),
  ]
    .filter(Boolean)
    .join(', ')
