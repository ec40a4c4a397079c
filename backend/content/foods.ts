import type { FoodItem, FoodQuantity } from '@zelto/wire/foods'
import { type Edition, pictureUrl } from './Edition'

export type FoodKind = 'foodItem' | 'packagedFoodItem' | 'restaurantMeal'

export interface Food {
  kind: FoodKind
  /** Its nutrients are for 100 grams. */
  item: FoodItem
}

export const inGrams = (amount: number): FoodQuantity => ({
  amount,
  unit: { abbreviation: 'g', label: 'gram' },
})

export const findFood = (edition: Edition, id: string, kind?: FoodKind) =>
  makeFoods(edition).find(food => food.item.baseFoodData.id === id && food.kind === (kind ?? food.kind))?.item

export const makeFoods = (edition: Edition): Food[] => {
  const { say } = edition
  return [
    {
      kind: 'foodItem',
      item: {
        baseFoodData: {
          id: 'food_avocado',
          name: say('Avocado', 'Aguacate'),
          picture: pictureUrl(edition, 'lunch'),
        },
        nutritionalInformation: {
          carbohydrate: inGrams(8.5),
          protein: inGrams(2),
          fat: inGrams(14.7),
          calories: 160,
          servingSize: { amount: 100, unit: { abbreviation: 'g', label: say('half', 'mitad') } },
        },
      },
    },
  ]
}
