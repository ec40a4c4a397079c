import { type FoodQuantity, type NutritionalInformation } from '@zelto/wire/foods'

/** What one serving has. The record says it for 100 grams. What it doesn't say counts as 0. */
export const servingOf = ({ servingSize, carbohydrate, protein, fat, calories }: NutritionalInformation) => {
  const weight = Number(servingSize?.amount) || 0
  const inServing = (amount: number | null | undefined) => (weight * (Number(amount) || 0)) / 100
  const nutrient = (quantity: FoodQuantity | null) => ({
    amount: inServing(quantity?.amount),
    abbreviation: quantity?.unit?.abbreviation,
  })
  return {
    weight,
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
