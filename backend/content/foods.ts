import type { BrandData, FoodItem, FoodQuantity } from '@zelto/wire/foods'
import type { SamplePicture } from '../server/pictures'
import { type Locale, pictureUrl } from './Locale'

export type FoodKind = 'foodItem' | 'packagedFoodItem' | 'restaurantMeal'

interface Sample {
  kind: FoodKind
  name: string
  picture?: SamplePicture
  /** The household measure, and its weight in grams. */
  serving: [measure: string, weight: number]
  /** The contents of 100 grams: carbohydrate, protein and fat in grams. */
  nutrients: [carbohydrate: number, protein: number, fat: number, calories: number]
  brand?: BrandData
}

const makeSamples = (say: Locale['say']): Record<string, Sample> => ({
  food_avocado: {
    kind: 'foodItem',
    name: say('Avocado', 'Aguacate'),
    picture: 'avocado',
    serving: [say('half', 'mitad'), 100],
    nutrients: [8.5, 2, 14.7, 160],
  },
  food_greekyogurt: {
    kind: 'foodItem',
    name: say('Greek yogurt', 'Yogur griego'),
    serving: [say('cup', 'taza'), 240],
    nutrients: [4, 9, 5, 97],
  },
  food_walnuts: {
    kind: 'foodItem',
    name: say('Walnuts', 'Nueces'),
    picture: 'walnuts',
    serving: [say('handful', 'puñado'), 30],
    nutrients: [14, 15, 65, 654],
  },
  food_spinach: {
    kind: 'foodItem',
    name: say('Spinach salad', 'Ensalada de espinacas'),
    picture: 'spinach',
    serving: [say('bowl', 'tazón'), 85],
    nutrients: [3.6, 2.9, 0.4, 23],
  },
  food_seedcrackers: {
    kind: 'packagedFoodItem',
    name: say('Crackers with seeds', 'Galletas saladas con semillas'),
    serving: [say('piece', 'pieza'), 15],
    nutrients: [11, 20, 48, 560],
    brand: { brandId: 'brand_1', brandName: 'Harbor Bakery' },
  },
  food_proteinpizza: {
    kind: 'packagedFoodItem',
    name: say('Frozen pizza, low in carbs', 'Pizza congelada baja en carbohidratos'),
    picture: 'frozenPizza',
    serving: [say('half', 'mitad'), 160],
    nutrients: [9, 17, 14, 235],
    brand: { brandId: 'brand_2', brandName: 'Lakeside Foods', price: 7.49 },
  },
  food_burgerbowl: {
    kind: 'restaurantMeal',
    name: say('Burger in a bowl, without bread', 'Hamburguesa en tazón, sin pan'),
    picture: 'burger',
    serving: [say('bowl', 'tazón'), 380],
    nutrients: [4, 9, 12, 160],
    brand: { brandId: 'brand_3', brandName: 'The Corner Grill', location: 'Oakland', price: 12.5 },
  },
  food_pizzaslice: {
    kind: 'restaurantMeal',
    name: say('Slice of cheese pizza', 'Porción de pizza de queso'),
    picture: 'pizzaSlice',
    serving: [say('slice', 'porción'), 107],
    nutrients: [33, 11, 10, 266],
    brand: { brandId: 'brand_4', brandName: 'Pizzeria Aurora', location: 'Oakland', price: 4 },
  },
})

export const inGrams = (amount: number): FoodQuantity => ({
  amount,
  unit: { abbreviation: 'g', label: 'gram' },
})

interface Food {
  kind: FoodKind
  /** The nutrients are those of 100 grams. */
  item: FoodItem
}

export const makeFoods = (locale: Locale) =>
  Object.entries(makeSamples(locale.say)).map(
    ([id, { kind, name, picture, serving, nutrients, brand }]): Food => {
      const [carbohydrate, protein, fat, calories] = nutrients
      const [label, amount] = serving
      return {
        kind,
        item: {
          baseFoodData: { id, name, picture: picture && pictureUrl(locale, picture) },
          nutritionalInformation: {
            carbohydrate: inGrams(carbohydrate),
            protein: inGrams(protein),
            fat: inGrams(fat),
            calories,
            servingSize: { amount, unit: { abbreviation: 'g', label } },
          },
          brandData: brand,
        },
      }
    },
  )

/** Finds a food by its id. With `kind`, only a food of this kind. */
export const findFood = (locale: Locale, id: string, kind?: FoodKind) =>
  makeFoods(locale).find(food => food.item.baseFoodData.id === id && food.kind === (kind ?? food.kind))?.item
