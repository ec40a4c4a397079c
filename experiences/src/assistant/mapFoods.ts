import { servingOf } from '@zelto/components/content/food/servingOf'
import { compact } from '@zelto/utils/collections'
import { unitWord } from '@zelto/utils/unitWord'
import { hostFromUrl } from '@zelto/utils/urls'
import { type FoodItem, type FoodQuantity, type RecipeItem } from '@zelto/wire/foods'
import { type ContentItem } from '../discover/ContentItem'
import { cutText } from './cutText'

/** A result without an id is shown all the same. */
const idOf = (id: string | null) => id || `no-id-${Math.random()}`

const grams = (amount: number) => `${amount} g`

export const mapFood = (
  { baseFoodData, nutritionalInformation, brandData }: FoodItem,
  type: 'food' | 'restaurant',
): ContentItem => {
  const { weight, carbohydrates, protein } = servingOf(nutritionalInformation)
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
      servingSize: grams(Math.round(weight)),
      carbs: grams(Math.round(carbohydrates.amount)),
      protein: grams(Math.round(protein.amount)),
    }),
  }
}

/** The amounts of the programme's own recipes are for one serving. */
const ownAmount = (quantity: FoodQuantity | null, unit: string | null | undefined) =>
  quantity ? `${quantity.amount ?? 0} ${unit ?? ''}`.trim() : undefined

/** Those of others are for the whole recipe. */
const outsideAmount = (quantity: FoodQuantity | null, servings: number | null | undefined) => {
  const amount = quantity?.amount ?? 0
  return grams(servings ? Math.round(amount / servings) : amount)
}

const nutritionOf = ({ nutritionalInformation, recipeData }: RecipeItem, isOwn: boolean) => {
  const { servingSize, carbohydrate, protein } = nutritionalInformation
  if (!isOwn) {
    const [serving, carbs, proteins] = [servingSize, carbohydrate, protein].map(quantity =>
      outsideAmount(quantity, recipeData.servings),
    )
    return { servingSize: serving, carbs, protein: proteins }
  }
  const unit = unitWord(servingSize?.amount ?? 0, servingSize?.unit ?? {})
  return {
    servingSize: ownAmount(servingSize, cutText(unit, 15, 12)),
    carbs: ownAmount(carbohydrate, carbohydrate?.unit?.abbreviation),
    protein: ownAmount(protein, protein?.unit?.abbreviation),
  }
}

/** A recipe of the programme, or one of another website. */
export const mapRecipe = (recipe: RecipeItem, isOwn: boolean): ContentItem => {
  const { baseFoodData, recipeData } = recipe
  const { totalTime, url, servingDescription } = recipeData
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
