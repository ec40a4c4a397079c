import { mapAmount, statedAmount } from '@zelto/utils/amounts'
import { type FoodQuantity, type NutritionalInformation } from '@zelto/wire/foods'

/** What one serving has. The record says it for 100 grams. Without the weight of a serving, nobody knows it. */
export const servingOf = (facts: NutritionalInformation | null | undefined) => {
  const { servingSize, carbohydrate, protein, fat, calories } = facts ?? {}
  const inServing = (amount: number | null | undefined) =>
    mapAmount(servingSize?.amount, weight => mapAmount(amount, stated => (weight * stated) / 100))
  const nutrient = (quantity: FoodQuantity | null | undefined) => ({
    amount: inServing(quantity?.amount),
    abbreviation: quantity?.unit?.abbreviation,
  })
  return {
    weight: statedAmount(servingSize?.amount),
    carbohydrates: nutrient(carbohydrate),
    protein: nutrient(protein),
    fat: nutrient(fat),
    calories: inServing(calories),
  }
}

/** How a bookmark describes the food: "240 g, 24 g carbs, 5 g protein". */
export const describeServing = ({ weight, carbohydrates, protein }: ReturnType<typeof servingOf>) =>
  [
    weight && `${Math.round(weight)} g`,
    carbohydrates.amount && `${Math.round(carbohydrates.amount)} g carbs`,
    protein.amount && `${Math.round(protein.amount)} g protein`,
  ]
    .filter(Boolean)
    .join(', ')
