import { amountText } from '@zelto/utils/amounts'
import { generateThumbnailUrl } from '@zelto/utils/urls'
import { type ContentSearchHit } from '@zelto/wire/contentSearch'
import { type ContentItem } from '../ContentItem'
import { deserializeTimeToComplete } from '../deserializeContent'

/**
 * The texts about nutrition on the card of a recipe. They are empty for other content. Like the units, "servings" is English
 * in every language.
 */
const nutritionOf = ({ _type, nutrition_facts: facts }: ContentSearchHit) => {
  if (_type !== 'recipe' || !facts) return { protein: '', carbs: '', servingSize: '' }
  const { protein, carbohydrates, serving_count } = facts
  // The card hides all nutrition facts if `servingSize` is empty. So a recipe without a count shows "1 serving".
  const servings = serving_count || 1
  return {
    protein: amountText(protein?.amount, 'g'),
    carbs: amountText(carbohydrates?.amount, 'g'),
    // The search doesn't know how large a serving is. The card shows the number of servings instead.
    servingSize: `${servings} ${servings === 1 ? 'serving' : 'servings'}`,
  }
}

/** Converts a hit of the content search into a card. */
export const itemFromHit = (hit: ContentSearchHit): ContentItem => {
  const image = hit.hero_image?.image_url
  return {
    id: hit.objectID,
    type: hit._type,
    title: hit.title || hit.name || '',
    previewText: hit.preview_text ?? '',
    heroImage: image ? generateThumbnailUrl(image) : '',
    timeToComplete: deserializeTimeToComplete(hit.time_to_complete),
    ...nutritionOf(hit),
  }
}
