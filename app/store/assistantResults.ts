import { readEach } from '@zelto/utils/readEach'
import { type AssistantSearchItem, type AssistantSearchResults } from '@zelto/wire/chat'

export interface AssistantSearchResult {
  id: string
  title: string
  /** The kind of result. Decides which page a press opens. */
  typeInfo: 'Article' | 'Recipe' | 'Food'
  /** The name of the icon for this kind. */
  typeIcon: 'read' | 'recipe' | 'food'
  imageUrl?: { uri: string }
}

/** What the assistant has found for a chat message. */
export interface AssistantSearchData {
  resultId: string
  query: string
  searchResults: AssistantSearchResult[]
}

const imageOf = (picture: string | null | undefined) => (picture ? { uri: picture } : undefined)

/** Returns undefined for a kind of result that the app can't show. */
const parseSearchItem = (item: AssistantSearchItem): AssistantSearchResult | undefined => {
  const article = item.article_content_item
  if (item.type_ === 'article' && article)
    return {
      id: article.id,
      title: article.title,
      typeInfo: 'Article',
      typeIcon: 'read',
      imageUrl: imageOf(article.hero_image?.image_url),
    }

  const recipe = item.recipe_content_item?.baseFoodData
  if (item.type_ === 'recipe' && recipe)
    return {
      id: recipe.id,
      title: recipe.name,
      typeInfo: 'Recipe',
      typeIcon: 'recipe',
      imageUrl: imageOf(recipe.picture),
    }

  const { foodItem, packagedFoodItem, restaurantMeal } = item.food_content_item ?? {}
  const food = foodItem?.baseFoodData ?? packagedFoodItem?.baseFoodData ?? restaurantMeal?.baseFoodData
  if (item.type_ === 'food' && food)
    return {
      id: food.id,
      title: food.name,
      typeInfo: 'Food',
      typeIcon: 'food',
      imageUrl: imageOf(food.picture),
    }
  return undefined
}

/** Converts the assistant's results for the store. */
export const parseAssistantSearchData = (results: AssistantSearchResults): AssistantSearchData => ({
  resultId: results.result_id,
  query: results.query,
  searchResults: readEach(results.search_result_content_items ?? [], parseSearchItem),
})
