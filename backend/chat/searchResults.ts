import { randomUUID } from 'node:crypto'
import type { AssistantSearchResults } from '@zelto/wire/chat'
import type { Edition } from '../content/Edition'
import { findFood } from '../content/foods'
import { findPiece } from '../content/library'

const FOOD = 'food_spinach'

/** What the assistant finds for any question. Whoever looks for more searches for `query`, which finds these, too. */
export const makeSearchResults = (edition: Edition): AssistantSearchResults => {
  const article = findPiece(edition, 'order-at-a-restaurant')!
  const recipe = findPiece(edition, 'salmon-salad')!
  const food = findFood(edition, FOOD)!
  return {
    result_id: randomUUID(),
    query: edition.say('salad', 'ensalada'),
    search_result_content_items: [
      {
        type_: 'article',
        article_content_item: {
          id: article.id,
          title: article.title,
          hero_image: { image_url: article.picture },
        },
      },
      {
        type_: 'recipe',
        recipe_content_item: {
          baseFoodData: { id: recipe.id, name: recipe.title, picture: recipe.picture },
        },
      },
      {
        type_: 'food',
        food_content_item: { foodItem: { baseFoodData: { ...food.baseFoodData, id: FOOD } } },
      },
    ],
  }
}
