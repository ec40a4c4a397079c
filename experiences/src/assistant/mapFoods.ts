import { getNutritionPerServing } from '@zelto/components/content/food/nutritionPerServing'
import { amountText, mapAmount } from '@zelto/utils/amounts'
import { compact } from '@zelto/utils/collections'
import { unitWord } from '@zelto/utils/unitWord'
import { hostFromUrl } from '@zelto/utils/urls'
import { type FoodItem, type FoodQuantity, type RecipeItem } from '@zelto/wire/foods'
import { type ContentItem } from '../discover/ContentItem'
import { cutText } from './cutText'

/** A result without an id is shown all the same. */
const idOf = (id: string | null) => id || `no-id-${Math.random()}`

const wholeGrams = (amount: number | undefined) => amountText(mapAmount(amount, Math.round), 'g')

export const mapFood = (
  { baseFoodData, nutritionalInformation, brandData }: FoodItem,
  type: 'food' | 'restaurant',
): ContentItem => {
  const { weight, carbohydrates, protein } = getNutritionPerServing(nutritionalInformation)
  return {
    id: idOf(baseFoodData.id),
    type: brandData?.brandName ? 'restaurant' : type,
    title: baseFoodData.name,
    previewText: '',
    heroImage: baseFoodData.picture ?? '',
    timeToComplete: '',
    brandName: brandData?.brandName ?? '',
    // Without a serving, 0 g of carbs would be a wrong statement.
    ...(weight && {
      servingSize: wholeGrams(weight),
      carbs: wholeGrams(carbohydrates.amount),
      protein: wholeGrams(protein.amount),
    }),
  }
}

/** The amounts of the programme's own recipes are for one serving, those of others for the whole recipe. */
const outsideAmount = (quantity: FoodQuantity | null | undefined, servings: number | null | undefined) =>
  amountText(
    mapAmount(quantity?.amount, total => (servings ? Math.round(total / servings) : total)),
    'g',
  )

const nutritionOf = ({ nutritionalInformation, recipeData }: RecipeItem, isOwn: boolean) => {
  const { servingSize, carbohydrate, protein } = nutritionalInformation ?? {}
  if (!isOwn) {
    const [serving, carbs, proteins] = [servingSize, carbohydrate, protein].map(quantity =>
      outsideAmount(quantity, recipeData?.servings),
    )
    return { servingSize: serving, carbs, protein: proteins }
  }
  const unit = unitWord(servingSize?.amount ?? 0, servingSize?.unit ?? {})
  return {
    servingSize: amountText(servingSize?.amount, cutText(unit, 15, 12)),
    carbs: amountText(carbohydrate?.amount, carbohydrate?.unit?.abbreviation),
    protein: amountText(protein?.amount, protein?.unit?.abbreviation),
  }
}

/** A recipe of the programme, or one of another website. */
export const mapRecipe = (recipe: RecipeItem, isOwn: boolean): ContentItem => {
  const { baseFoodData, recipeData } = recipe
  const { totalTime, url, servingDescription } = recipeData ?? {}
  const nutrition = nutritionOf(recipe, isOwn)
  return {
    id: idOf(baseFoodData.id),
    type: isOwn ? 'recipe' : 'thirdPartyRecipe',
    title: baseFoodData.name,
    previewText: '',
    heroImage: baseFoodData.picture ?? '',
    timeToComplete: '',
    brandName: compact([totalTime && `${totalTime} mins`, hostFromUrl(url ?? '')]).join(' · ') || 'Recipe',
    ...nutrition,
    servingSize: servingDescription || nutrition.servingSize,
  }
}
