import { amountText } from '@zelto/utils/amounts'
import { generateThumbnailUrl } from '@zelto/utils/urls'
import { type ContentSearchHit } from '@zelto/wire/contentSearch'
import { type ContentItem } from '../ContentItem'
import { deserializeTimeToComplete } from '../deserializeContent'

/**
 * The texts about nutrition on the card of a recipe. They are empty for other content. Like the units, "serving" is English
 * in every language.
 */
const nutritionOf = ({ _type, nutrition_facts: facts }: ContentSearchHit) => {
  if (_type !== 'recipe' || !facts) return { protein: '', carbs: '', servingSize: '' }
  const { protein, carbohydrates } = facts
  return {
    protein: amountText(protein?.amount, 'g'),
    carbs: amountText(carbohydrates?.amount, 'g'),
    // The amounts are for one serving, however many the recipe gives. The search doesn't know how large a serving is.
    servingSize: '1 serving',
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
