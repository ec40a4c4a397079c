import { describeServing, getNutritionPerServing } from '@zelto/components/content/food/nutritionPerServing'
import { describeRecipe } from '@zelto/components/content/recipe/describeRecipe'
import type { Bookmark, BookmarkType } from '@zelto/wire/bookmarks'
import { makePosts } from '../community/posts'
import { type Edition, editionIn } from '../content/Edition'
import { findFood } from '../content/foods'
import { findPiece } from '../content/library'
import { languageOf } from '../language'
import type { Person } from '../people'

const MINUTE_MS = 60_000
const HOUR_MS = 60 * MINUTE_MS
const DAY_MS = 24 * HOUR_MS

/** Of each type and age, the newest first. The last one is from before the dates were kept. */
const SAMPLES: [type: BookmarkType, id: string, age?: number][] = [
  ['sanity_article', 'five-quick-dinners', 5 * MINUTE_MS],
  ['sanity_recipe', 'salmon-salad', HOUR_MS],
  ['food', 'food_avocado', 7 * HOUR_MS],
  ['community_post', 'pizza-night', DAY_MS],
  ['sanity_article', 'know-your-cravings', 3 * DAY_MS],
  ['sanity_recipe', 'egg-muffins', 12 * DAY_MS],
  ['food', 'food_burgerbowl', 20 * DAY_MS],
  ['community_post', 'keto-bread', 35 * DAY_MS],
  ['sanity_article', 'holidays-and-parties', 100 * DAY_MS],
  ['sanity_recipe', 'keto-bread', 200 * DAY_MS],
  ['food', 'food_walnuts', 380 * DAY_MS],
  ['sanity_article', 'who-is-who'],
]

/** What the app would send when it bookmarks this. */
const describe = (edition: Edition, type: BookmarkType, id: string) => {
  if (type === 'food') {
    const { baseFoodData, nutritionalInformation } = findFood(edition, id)!
    const description = describeServing(getNutritionPerServing(nutritionalInformation))
    return { contentId: id, title: baseFoodData.name, description }
  }
  if (type === 'community_post') {
    const { content, author } = makePosts(edition.say).find(post => post.id === id)!
    return { contentId: id, title: content, description: author }
  }
  const { id: contentId, title, preview, content } = findPiece(edition, id)!
  return { contentId, title, description: content._type === 'recipe' ? describeRecipe(content) : preview }
}

export const makeBookmarks = (person: Person): Bookmark[] => {
  if (person.sampleEmail !== 'reversal@example.com') return []
  const edition = editionIn(languageOf(person), { site: '', outsideUrl: '' })
  return SAMPLES.map(([contentType, id, age], index) => ({
    bookmarkId: SAMPLES.length - index,
    zeltoId: person.zeltoId,
    createdOnUtc: age ? new Date(Date.now() - age).toISOString() : null,
    contentType,
    ...describe(edition, contentType, id),
  }))
}
