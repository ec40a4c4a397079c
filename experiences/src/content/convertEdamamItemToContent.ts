import { mapAmount, statedAmount } from '@zelto/utils/amounts'
import { type Quantity, type RecipeContent } from '@zelto/wire/content'
import { type FoodQuantity, type RecipeItem } from '@zelto/wire/foods'

/**
 * Converts a recipe of Edamam, an outside service with nutrition data, into the form of the programme's own recipes. All
 * amounts of Edamam are totals for the whole recipe, also `servingSize`. The result has the amounts for one serving.
 */
export const convertEdamamItemToContent = ({
  baseFoodData,
  nutritionalInformation,
  recipeData,
}: RecipeItem): RecipeContent => {
  const { id, name, picture } = baseFoodData
  const { calories, carbohydrate, fat, protein, servingSize } = nutritionalInformation ?? {}
  const { ingredientLines, servingDescription, totalTime, url, source } = recipeData ?? {}

  // If the number of servings is unknown, so are all amounts for one.
  const servings = recipeData?.servings || undefined
  const divideByServings = (total: number | null | undefined) =>
    servings && mapAmount(total, amount => Math.round(amount / servings))
  const perServing = (total: FoodQuantity | null | undefined): Quantity => ({
    amount: divideByServings(total?.amount),
    unit: { label: total?.unit?.label ?? undefined, abbreviation: total?.unit?.abbreviation ?? undefined },
  })

  return {
    // The programme's id of the content, by which people bookmark it. These recipes have none, and so no bookmark button.
    _id: '',
    _type: 'recipe',
    // The id in the nutrition data.
    id: id ?? undefined,
    name,
    previewText: '',
    heroImage: { imageUrl: picture ?? '', altText: '', caption: '' },
    totalTime: { amount: statedAmount(totalTime), unit: { label: 'min' } },
    nutritionFacts: {
      calorieCount: divideByServings(calories),
      servingCount: servings,
      servingSize: perServing(servingSize),
      carbohydrates: perServing(carbohydrate),
      fat: perServing(fat),
      protein: perServing(protein),
    },
    ingredientLines: ingredientLines ?? undefined,
    servingDescription: servingDescription ?? undefined,
    instructions: [],
    url: url ?? undefined,
    source: source ?? undefined,
  }
}
