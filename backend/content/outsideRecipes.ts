/*
 * Holds a small table of recipes by id and turns it into the `RecipeItem` shape of the wire.
 * `make` fills the table with the texts and the address for one locale, `makeOutsideRecipes`
 * splits each entry into food, nutrition and recipe data, and `findOutsideRecipe` picks one from
 * that list. Nothing is cached, so each call builds the list anew.
 */
import type { RecipeData, RecipeItem } from '@zelto/wire/foods'
import type { SamplePicture } from '../server/pictures'
import { inGrams } from './foods'
import { type Locale, pictureUrl } from './Locale'

/**
 * The fields added here are taken out by name further down, and the rest becomes `recipeData`. A
 * new field that isn't taken out there would end up in `recipeData` too.
 */
interface OutsideRecipe extends RecipeData {
  name: string
  picture?: SamplePicture
  /**
   * For the whole recipe: the pizza's 1180 for 4 servings make 295 each. The mousse has 0
   * servings, so check before dividing.
   */
  calories: number
  /** In grams. */
  nutrients: [carbohydrate: number, protein: number, fat: number, weight: number]
}

/**
 * The keys become the ids of the foods.
 */
const make = (say: Locale['say'], url: string): Record<string, OutsideRecipe> => ({
  recipe_cauliflowerpizza: {
    name: say('Pizza with a cauliflower crust', 'Pizza con base de coliflor'),
    picture: 'pizza',
    calories: 1180,
    nutrients: [38, 74, 82, 840],
    ingredientLines: [
      say('1 small cauliflower, grated', '1 coliflor pequeña, rallada'),
      say('2 eggs', '2 huevos'),
      say('1 cup of mozzarella', '1 taza de mozzarella'),
      say('1/2 cup of tomato sauce without sugar', '1/2 taza de salsa de tomate sin azúcar'),
    ],
    totalTime: 45,
    servings: 4,
    source: 'Lakeside Kitchen',
    url,
    servingDescription: say('2 slices', '2 porciones'),
  },
  recipe_greeksalad: {
    name: say('Greek salad', 'Ensalada griega'),
    picture: 'greekSalad',
    calories: 620,
    nutrients: [24, 19, 51, 700],
    ingredientLines: [
      say('3 tomatoes', '3 tomates'),
      say('1 cucumber', '1 pepino'),
      say('150 g of feta', '150 g de queso feta'),
      say('A handful of olives', 'Un puñado de aceitunas'),
    ],
    totalTime: 10,
    servings: 2,
    source: 'Harbor Cook',
    url,
  },
  // Without the number of its servings, its time, or its source.
  recipe_chocolatemousse: {
    name: say('Chocolate mousse', 'Mousse de chocolate'),
    picture: 'mousse',
    calories: 480,
    nutrients: [14, 9, 43, 220],
    ingredientLines: [
      say('50 g of very dark chocolate', '50 g de chocolate muy oscuro'),
      say('1 cup of cream', '1 taza de crema'),
    ],
    servings: 0,
  },
})

/** Recipes from other websites, as the nutrition-data service knows them. The amounts are for all servings together. */
export const makeOutsideRecipes = (locale: Locale) =>
  Object.entries(make(locale.say, `${locale.recipeSite || locale.outsideUrl}/elsewhere`)).map(
    ([id, { name, picture, calories, nutrients, ...recipeData }]): RecipeItem => {
      // The order must match the tuple: for the pizza, 840 becomes `servingSize`, the weight of
      // all servings. `map` loses the tuple's length, hence the "!" below.
      const [carbohydrate, protein, fat, servingSize] = nutrients.map(inGrams)
      return {
        baseFoodData: { id, name, picture: picture && pictureUrl(locale, picture) },
        nutritionalInformation: {
          calories,
          carbohydrate: carbohydrate!,
          protein: protein!,
          fat: fat!,
          servingSize: servingSize!,
        },
        recipeData,
      }
    },
  )

/**
 * Gives undefined for an unknown id.
 */
export const findOutsideRecipe = (locale: Locale, id: string) =>
  makeOutsideRecipes(locale).find(({ baseFoodData }) => baseFoodData.id === id)
