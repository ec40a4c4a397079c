import { snakeCase } from '@zelto/utils/keyCase'
import { mapKeysDeep } from '@zelto/utils/values'
import type { CollectionsAnswer, RecommendationsAnswer } from '@zelto/wire/collections'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { makeCollections, makeRecommendations } from './collections'
import { CONTENT_SCHEMA } from './contentSchema'
import { type FoodKind, findFood } from './foods'
import { findContent } from './library'
import { type Locale, localeOfPerson, localeOfRequest } from './Locale'
import { findOutsideRecipe } from './outsideRecipes'

/** Converts all keys to snake case, as the app expects them here. A key such as `_type` keeps its underscore. */
const withSnakeCaseKeys = (body: unknown) =>
  mapKeysDeep(body, key => (key.startsWith('_') ? '_' : '') + snakeCase(key))

/** A request has one of these. The last four are names of an article or a recipe of the programme. */
type Identifiers = Partial<
  Record<'foodId' | 'recipeId' | 'contentId' | 'sanitySlug' | 'wordpressId' | 'wordpressSlug', string>
>

const findRequested = (locale: Locale, { foodId, recipeId, ...names }: Identifiers) => {
  if (foodId) return findFood(locale, foodId)
  if (recipeId) return findOutsideRecipe(locale, recipeId)
  const name = names.contentId ?? names.sanitySlug ?? names.wordpressId ?? names.wordpressSlug
  return name && findContent(locale, name)?.content
}

/** Articles, recipes and foods. */
export const content: Feature = {
  schema: CONTENT_SCHEMA,
  addRoutes: (app, context) => {
    app.get<{ Querystring: Identifiers }>('/api/v1/content', async request => {
      const found = findRequested(localeOfRequest(request, context), request.query)
      if (!found) throw new HttpError(404, 'There is no such content.')
      return withSnakeCaseKeys(found)
    })
    app.get('/api/v1/collections', async (request): Promise<CollectionsAnswer> => ({
      collections: makeCollections(localeOfRequest(request, context)),
    }))
    app.get('/api/v1/content_recommendations', async (request): Promise<RecommendationsAnswer> =>
      makeRecommendations(localeOfRequest(request, context), context.requirePerson(request).sampleEmail),
    )
  },
  createResolvers: ({ person, site, context }) => {
    const locale = localeOfPerson(person, site, context)
    const findFoodOf =
      (kind: FoodKind) =>
      ({ foodItemId }: { foodItemId: string }) =>
        findFood(locale, foodItemId, kind)
    return {
      foodItem: findFoodOf('foodItem'),
      packagedFoodItem: findFoodOf('packagedFoodItem'),
      restaurantMeal: findFoodOf('restaurantMeal'),
      recipeItem: ({ recipeItemId }: { recipeItemId: string }) => findOutsideRecipe(locale, recipeItemId),
    }
  },
}
