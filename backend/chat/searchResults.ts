import { randomUUID } from 'node:crypto'
import type { AssistantSearchResults } from '@zelto/wire/chat'
import type { Say } from '../language'
import { samplePicture } from '../server/pictures'

/** What the assistant finds for any question. */
export const makeSearchResults = (say: Say, query: string, site: string): AssistantSearchResults => {
  const picture = site + samplePicture('lunch')
  return {
    result_id: randomUUID(),
    query,
    search_result_content_items: [
      {
        type_: 'article',
        article_content_item: {
          id: 'plan-your-plate',
          title: say('How to plan your plate', 'Cómo planear su plato'),
          hero_image: { image_url: picture },
        },
      },
      {
        type_: 'recipe',
        recipe_content_item: {
          baseFoodData: {
            id: 'salmon-salad',
            name: say('Salmon salad with eggs', 'Ensalada de salmón con huevo'),
            picture,
          },
        },
      },
      {
        type_: 'food',
        food_content_item: {
          foodItem: { baseFoodData: { id: 'food_avocado', name: say('Avocado', 'Aguacate'), picture: null } },
        },
      },
    ],
  }
}
