import type { FoodDetailsData, RecipeDetailsData } from '@zelto/wire/foods'
import { askGraphQL } from './askGraphQL'
import { BRAND_FIELDS, FOOD_FIELDS, RECIPE_FIELDS } from './foodFragments'
import { gql, type GraphQLClient } from './graphql'

const FOOD = gql`
  query FoodContentDetails($foodItemName: String, $foodItemId: String!) {
    foodItem(foodItemName: $foodItemName, foodItemId: $foodItemId) {
      baseFoodData {
        ...BaseFoodFields
      }
      nutritionalInformation {
        ...NutritionalInformationFields
      }
    }
    packagedFoodItem(foodItemName: $foodItemName, foodItemId: $foodItemId) {
      baseFoodData {
        ...BaseFoodFields
      }
      nutritionalInformation {
        ...NutritionalInformationFields
      }
      brandData {
        ...BrandDataFields
      }
    }
    restaurantMeal(foodItemName: $foodItemName, foodItemId: $foodItemId) {
      baseFoodData {
        ...BaseFoodFields
      }
      nutritionalInformation {
        ...NutritionalInformationFields
      }
      brandData {
        ...BrandDataFields
      }
    }
  }
  ${FOOD_FIELDS}
  ${BRAND_FIELDS}
`

const RECIPE = gql`
  query RecipeContentDetails($recipeItemId: String!) {
    recipeItem(recipeItemId: $recipeItemId) {
      baseFoodData {
        ...BaseFoodFields
      }
      nutritionalInformation {
        ...NutritionalInformationFields
      }
      recipeData {
        ...RecipeDataFields
      }
    }
  }
  ${FOOD_FIELDS}
  ${RECIPE_FIELDS}
`

/** A food of any kind. Its name may help to find it. */
export const getFoodDetails = async (
  client: GraphQLClient,
  foodItemName: string | undefined,
  foodItemId: string,
) => {
  const variables = { foodItemName, foodItemId }
  const data = await askGraphQL<FoodDetailsData>(client, FOOD, variables, 'Error retrieving food details')
  const food = data?.foodItem ?? data?.packagedFoodItem ?? data?.restaurantMeal
  if (!food) throw new Error('No valid response from food details')
  return food
}

export const getRecipeDetails = async (client: GraphQLClient, recipeItemId: string) => {
  const variables = { recipeItemId }
  const failure = 'Error retrieving recipe details'
  const data = await askGraphQL<RecipeDetailsData>(client, RECIPE, variables, failure, { mayBeCached: true })
  if (!data?.recipeItem) throw new Error('No valid response from recipe details')
  return data.recipeItem
}
