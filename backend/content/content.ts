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

/** What a request asks for. It has one of these parameters. */
interface ContentQuery {
  foodId?: string
  /** The id of a recipe from another website. */
  recipeId?: string
  /** The id of an article or a recipe of the programme. */
  contentId?: string
  /** The other ways to name an article or a recipe of the programme. Older links have the last two. */
  sanitySlug?: string
  wordpressId?: string
  wordpressSlug?: string
}

const findRequested = (locale: Locale, query: ContentQuery) => {
  if (query.foodId) return findFood(locale, query.foodId)
  if (query.recipeId) return findOutsideRecipe(locale, query.recipeId)
  const idOrSlug = query.contentId ?? query.sanitySlug ?? query.wordpressId ?? query.wordpressSlug
  return idOrSlug && findContent(locale, idOrSlug)?.content
}

/** Articles, recipes and foods. */
export const content: Feature = {
  schema: CONTENT_SCHEMA,
  addRoutes: (app, context) => {
    app.get<{ Querystring: ContentQuery }>('/api/v1/content', async request => {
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
