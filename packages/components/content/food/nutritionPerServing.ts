import { mapAmount, statedAmount } from '@zelto/utils/amounts'
import { type FoodQuantity, type NutritionalInformation } from '@zelto/wire/foods'

/**
 * Calculates what one serving of a food contains, since the food's record has the amounts for 100 grams. Unknown amounts are
 * `undefined`, and never 0. Without the weight of a serving, all of them are unknown.
 */
export const getNutritionPerServing = (facts: NutritionalInformation | null | undefined) => {
  const { servingSize, carbohydrate, protein, fat, calories } = facts ?? {}
  /** In grams. No serving weighs 0 grams: the weight is unknown then. */
  const weight = statedAmount(servingSize?.amount) || undefined
  const perServing = (amountPer100Grams: number | null | undefined) =>
    weight === undefined ? undefined : mapAmount(amountPer100Grams, amount => (weight * amount) / 100)
  const nutrient = (quantity: FoodQuantity | null | undefined) => ({
    amount: perServing(quantity?.amount),
    abbreviation: quantity?.unit?.abbreviation,
  })
  return {
    weight,
    carbohydrates: nutrient(carbohydrate),
    protein: nutrient(protein),
    fat: nutrient(fat),
    calories: perServing(calories),
  }
}

/**
 * Returns the description that a bookmark of the food gets: "240 g, 24 g carbs, 5 g protein". The server stores it as it is, so
 * it is English in every language.
 */
export const describeServing = ({
  weight,
  carbohydrates,
  protein,
}: ReturnType<typeof getNutritionPerServing>) =>
  [
    weight && `${Math.round(weight)} g`,
    carbohydrates.amount && `${Math.round(carbohydrates.amount)} g carbs`,
    protein.amount && `${Math.round(protein.amount)} g protein`,
  ]
    .filter(Boolean)
    .join(', ')
