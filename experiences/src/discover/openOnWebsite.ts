import { openInBrowser } from '../questionnaire/openInBrowser'
import { type OpenContent } from './ContentItem'

/** Opens content on the programme's website. For pages around Discover that have no way of their own to open it. */
export const openOnWebsite: OpenContent = (id, type) => {
  const encoded = encodeURIComponent(id)
  if (type === 'food' || type === 'grocery' || type === 'restaurant')
    void openInBrowser(`/discover/food?foodItemId=${encoded}`)
  else if (type === 'thirdPartyRecipe') void openInBrowser(`/discover/recipe?recipeItemId=${encoded}`)
  else void openInBrowser(`/discover/content/${encoded}`)
}
