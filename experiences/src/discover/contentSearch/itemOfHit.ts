/*
 * Converts a hit of the content search into the item that a card draws, with empty texts where the
 * hit has no value.
 */
import { amountText } from '@zelto/utils/amounts'
import { generateThumbnailUrl } from '@zelto/utils/urls'
import { type ContentSearchHit } from '@zelto/wire/contentSearch'
import { type ContentItem } from '../ContentItem'
import { deserializeTimeToComplete } from '../deserializeContent'

/** Only recipes have them. */
const nutritionOf = ({ _type, nutrition_facts: facts }: ContentSearchHit) => {
  // A recipe without facts is treated like a video: all three texts are empty, not undefined.
  if (_type !== 'recipe' || !facts) return { protein: '', carbs: '', servingSize: '' }
  const { protein, carbohydrates, serving_count } = facts
  const servings = serving_count || 1
  return {
    protein: amountText(protein?.amount, 'g'),
    carbs: amountText(carbohydrates?.amount, 'g'),
    servingSize: `${servings} ${servings === 1 ? 'serving' : 'servings'}`,
  }
}

export const itemOfHit = (hit: ContentSearchHit): ContentItem => {
  const image = hit.hero_image?.image_url
  // `||` lets an empty `title` fall back to `name`. An empty or absent image address skips the
  // thumbnail and stays an empty text.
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
