import { snakeCase } from '@zelto/utils/keyCase'
import { mapKeysDeep } from '@zelto/utils/values'
import type { CollectionsAnswer, RecommendationsAnswer } from '@zelto/wire/collections'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { makeCollections, makeRecommendations } from './collections'
import { editionFor, editionOf } from './Edition'
import { type FoodKind, findFood } from './foods'
import { findPiece } from './library'
import { findOutsideRecipe } from './outsideRecipes'

/** `_type` keeps its underscore. */
const inSnakeCase = (body: unknown) =>
  mapKeysDeep(body, key => (key.startsWith('_') ? '_' : '') + snakeCase(key))

type Identifiers = Partial<
  Record<'contentId' | 'sanitySlug' | 'wordpressId' | 'wordpressSlug' | 'foodId' | 'recipeId', string>
>

/** What people read, and what they can eat. */
export const content: Subject = {
  schema: `
    extend type Query {
      foodItem(foodItemName: String, foodItemId: String!): FoodItem
      packagedFoodItem(foodItemName: String, foodItemId: String!): BrandedFood
      restaurantMeal(foodItemName: String, foodItemId: String!): BrandedFood
      recipeItem(recipeItemId: String!): RecipeItem
    }

    type FoodItem {
      baseFoodData: BaseFoodData
      nutritionalInformation: NutritionalInformation
    }
    type BrandedFood {
      baseFoodData: BaseFoodData
      nutritionalInformation: NutritionalInformation
      brandData: BrandData
    }
    type RecipeItem {
      baseFoodData: BaseFoodData
      nutritionalInformation: NutritionalInformation
      recipeData: RecipeData
    }
    type BaseFoodData {
      id: String
      name: String
      description: String
      picture: String
    }
    type NutritionalInformation {
      protein: FoodQuantity
      fat: FoodQuantity
      carbohydrate: FoodQuantity
      calories: Float
      servingSize: FoodQuantity
    }
    type FoodQuantity {
      amount: Float
      unit: FoodUnit
    }
    type FoodUnit {
      abbreviation: String
      label: String
    }
    type BrandData {
      brandId: String
      brandName: String
      location: String
      price: Float
    }
    type RecipeData {
      ingredientLines: [String!]
      totalTime: Float
      servings: Float
      source: String
      url: String
      servingDescription: String
    }
  `,
  start: (app, context) => {
    app.get<{ Querystring: Identifiers }>('/api/v1/content', async request => {
      const { foodId, recipeId, ...names } = request.query
      const edition = editionFor(request, context)
      const name = names.contentId ?? names.sanitySlug ?? names.wordpressId ?? names.wordpressSlug
      const found = foodId
        ? findFood(edition, foodId)
        : recipeId
          ? findOutsideRecipe(edition, recipeId)
          : name && findPiece(edition, name)?.content
      if (!found) throw new Refusal(404, 'There is no such content.')
      return inSnakeCase(found)
    })
    app.get('/api/v1/collections', async (request): Promise<CollectionsAnswer> => ({
      collections: makeCollections(editionFor(request, context)),
    }))
    app.get('/api/v1/content_recommendations', async (request): Promise<RecommendationsAnswer> =>
      makeRecommendations(editionFor(request, context), context.callerOf(request).sampleEmail),
    )

    return (person, site) => {
      const edition = editionOf(person, site, context)
      const findIn =
        (kind: FoodKind) =>
        ({ foodItemId }: { foodItemId: string }) =>
          findFood(edition, foodItemId, kind)
      return {
        foodItem: findIn('foodItem'),
        packagedFoodItem: findIn('packagedFoodItem'),
        restaurantMeal: findIn('restaurantMeal'),
        recipeItem: ({ recipeItemId }: { recipeItemId: string }) => findOutsideRecipe(edition, recipeItemId),
      }
    }
  },
}
