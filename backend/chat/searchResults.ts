import { randomUUID } from 'node:crypto'
import type { AssistantSearchResults } from '@zelto/wire/chat'
import { findFood } from '../content/foods'
import { findContent } from '../content/library'
import type { Locale } from '../content/Locale'

const FOOD = 'food_spinach'

/** What the assistant finds, whatever the question was. The app can show more results for `query`. */
export const makeSearchResults = (locale: Locale): AssistantSearchResults => {
  const article = findContent(locale, 'order-at-a-restaurant')!
  const recipe = findContent(locale, 'salmon-salad')!
  const food = findFood(locale, FOOD)!
  return {
    result_id: randomUUID(),
    query: locale.say('salad', 'ensalada'),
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
