import type { FoodDetailsData, RecipeDetailsData } from '@zelto/wire/foods'
import { gql, type GraphQLClient } from './graphql'
import { queryGraphQL } from './graphqlRequests'
import { BRANDED_FOOD_FIELDS, FOOD_FIELDS, RECIPE_FIELDS } from './queryFields'

const FOOD = gql`
  query FoodContentDetails($foodItemName: String, $foodItemId: String!) {
    foodItem(foodItemName: $foodItemName, foodItemId: $foodItemId) { ${FOOD_FIELDS} }
    packagedFoodItem(foodItemName: $foodItemName, foodItemId: $foodItemId) { ${BRANDED_FOOD_FIELDS} }
    restaurantMeal(foodItemName: $foodItemName, foodItemId: $foodItemId) { ${BRANDED_FOOD_FIELDS} }
  }
`

const RECIPE = gql`
  query RecipeContentDetails($recipeItemId: String!) {
    recipeItem(recipeItemId: $recipeItemId) { ${RECIPE_FIELDS} }
  }
`

/**
 * Loads a food, a packaged food or a restaurant meal, always from the server. The server needs only the id, and may use the
 * name to find the food.
 */
export const getFoodDetails = async (
  client: GraphQLClient,
  foodItemName: string | undefined,
  foodItemId: string,
) => {
  const data = await queryGraphQL<FoodDetailsData>(client, {
    query: FOOD,
    variables: { foodItemName, foodItemId },
    failureText: 'Error retrieving food details',
  })
  const food = data?.foodItem ?? data?.packagedFoodItem ?? data?.restaurantMeal
  if (!food) throw new Error('No valid response from food details')
  return food
}

/** Loads a recipe, or takes it from the cache if it was loaded before. */
export const getRecipeDetails = async (client: GraphQLClient, recipeItemId: string) => {
  const data = await queryGraphQL<RecipeDetailsData>(client, {
    query: RECIPE,
    variables: { recipeItemId },
    failureText: 'Error retrieving recipe details',
    mayBeCached: true,
  })
  if (!data?.recipeItem) throw new Error('No valid response from recipe details')
  return data.recipeItem
}
