import type { FoodDetailsData, RecipeDetailsData } from '@zelto/wire/foods'
import { askGraphQL } from './askGraphQL'
import { gql, type GraphQLClient } from './graphql'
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
