import { describeServing, getNutritionPerServing } from '@zelto/components/content/food/nutritionPerServing'
import { describeRecipe } from '@zelto/components/content/recipe/describeRecipe'
import type { Bookmark, BookmarkType } from '@zelto/wire/bookmarks'
import { makePosts } from '../community/posts'
import { findFood } from '../content/foods'
import { findContent } from '../content/library'
import { type Locale, makeLocale } from '../content/Locale'
import { languageOf } from '../language'
import type { Person } from '../people'

const MINUTE_MS = 60_000
const HOUR_MS = 60 * MINUTE_MS
const DAY_MS = 24 * HOUR_MS

/**
 * The bookmarks of the sample patient, the newest first: of each type, and of very different ages. The last one has no date, like
 * real ones that were created before dates were stored.
 */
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

/** Returns what the app would send when it bookmarks this content. */
const describe = (locale: Locale, type: BookmarkType, id: string) => {
  if (type === 'food') {
    const { baseFoodData, nutritionalInformation } = findFood(locale, id)!
    const description = describeServing(getNutritionPerServing(nutritionalInformation))
    return { contentId: id, title: baseFoodData.name, description }
  }
  if (type === 'community_post') {
    const { content, author } = makePosts(locale.say).find(post => post.id === id)!
    return { contentId: id, title: content, description: author }
  }
  const { id: contentId, title, preview, content } = findContent(locale, id)!
  return { contentId, title, description: content._type === 'recipe' ? describeRecipe(content) : preview }
}

/** Only one sample account has bookmarks. */
export const makeBookmarks = (person: Person): Bookmark[] => {
  if (person.sampleEmail !== 'reversal@example.com') return []
  const locale = makeLocale(languageOf(person), { site: '', outsideUrl: '' })
  return SAMPLES.map(([contentType, id, age], index) => ({
    bookmarkId: SAMPLES.length - index,
    zeltoId: person.zeltoId,
    createdOnUtc: age ? new Date(Date.now() - age).toISOString() : null,
    contentType,
    ...describe(locale, contentType, id),
  }))
}
