import { mapAmount, statedAmount } from '@zelto/utils/amounts'
import { type Quantity, type RecipeContent } from '@zelto/wire/content'
import { type FoodQuantity, type RecipeItem } from '@zelto/wire/foods'

/** A recipe of the nutrition-data service, whose amounts are for all of it, as one with the amounts of a serving. */
export const convertEdamamItemToContent = ({
  baseFoodData,
  nutritionalInformation,
  recipeData,
}: RecipeItem): RecipeContent => {
  const { id, name, picture } = baseFoodData
  const { calories, carbohydrate, fat, protein, servingSize } = nutritionalInformation ?? {}
  const { ingredientLines, servingDescription, totalTime, url, source } = recipeData ?? {}
  // Without their number nobody knows what one serving has.
  const servings = recipeData?.servings || undefined
  const perServing = (amount: number | null | undefined) =>
    servings && mapAmount(amount, total => Math.round(total / servings))
  const ofServing = (total: FoodQuantity | null | undefined): Quantity => ({
    amount: perServing(total?.amount),
    unit: { label: total?.unit?.label ?? undefined, abbreviation: total?.unit?.abbreviation ?? undefined },
  })
  return {
    _id: '',
    _type: 'recipe',
    id: id ?? undefined,
    name,
    previewText: '',
    heroImage: { imageUrl: picture ?? '', altText: '', caption: '' },
    totalTime: { amount: statedAmount(totalTime), unit: { label: 'min' } },
    nutritionFacts: {
      calorieCount: perServing(calories),
      servingCount: servings,
      servingSize: ofServing(servingSize),
      carbohydrates: ofServing(carbohydrate),
      fat: ofServing(fat),
      protein: ofServing(protein),
    },
    ingredientLines: ingredientLines ?? undefined,
    servingDescription: servingDescription ?? undefined,
    instructions: [],
    url: url ?? undefined,
    source: source ?? undefined,
  }
}
