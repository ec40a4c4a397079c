import type { RecipeItem } from '@zelto/wire/foods'
import { type Edition, pictureUrl } from './Edition'
import { inGrams } from './foods'

/** Recipes from other websites, as the nutrition-data service knows them. The amounts are for all servings together. */
export const makeOutsideRecipes = (edition: Edition): RecipeItem[] => {
  const { say, outsideUrl } = edition
  return [
    {
      baseFoodData: {
        id: 'recipe_cauliflower_pizza',
        name: say('Pizza with a cauliflower crust', 'Pizza con base de coliflor'),
        picture: pictureUrl(edition, 'lunch'),
      },
      nutritionalInformation: {
        carbohydrate: inGrams(36),
        protein: inGrams(72),
        fat: inGrams(84),
        calories: 1200,
        servingSize: inGrams(800),
      },
      recipeData: {
        ingredientLines: [say('1 small cauliflower', '1 coliflor pequeña')],
        totalTime: 45,
        servings: 4,
        source: 'Lakeside Kitchen',
        url: `${outsideUrl}/recipes/cauliflower-pizza`,
        servingDescription: say('2 slices', '2 porciones'),
      },
    },
  ]
}

export const findOutsideRecipe = (edition: Edition, id: string) =>
  makeOutsideRecipes(edition).find(({ baseFoodData }) => baseFoodData.id === id)
