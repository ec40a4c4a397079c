/*
 * Checks that the readers of four kinds of answers cope with incomplete data. Each reader first
 * gets a whole answer, and then the broken copies of it that `gapsIn` yields. The texts of both
 * results are compared, so the test needs to know nothing of the form of the cards. The samples
 * are typed loosely, because broken data wouldn't fit the wire types.
 */
import { gapsIn } from '@zelto/utils/testing/gapsIn'
import { type AssistantKind } from '@zelto/wire/assistant'
import { mapResults } from '../assistant/mapResults'
import { itemFromHit } from './contentSearch/itemFromHit'
import { deserializeCollectionsResponse } from './deserializeContent'
import { itemFromBookmark } from './itemFromBookmark'
import { readItems } from './readItems'

const url = 'https://a.example/b'
const grams = { amount: 3, unit: { label: 'gram', abbreviation: 'g' } }
const time = { amount: 5, unit: { label: 'minute', abbreviation: 'min' } }

/**
 * Titles, previews and names begin with a capital and end with the id, so `isWritten` picks them
 * out and a lost text tells which record it came from.
 */
const record = (_id: string) => ({
  _id,
  _type: 'article',
  title: `Title ${_id}`,
  preview_text: `Preview ${_id}`,
  image_source_url: url,
  timeToComplete: time,
})
const collection = (_id: string, ...content_items: object[]) => ({ _id, name: `Name ${_id}`, content_items })

const hit = (objectID: string) => ({
  objectID,
  _type: 'recipe',
  name: `Name ${objectID}`,
  hero_image: { image_url: url },
  time_to_complete: time,
  nutrition_facts: { protein: grams, carbohydrates: grams, serving_count: 2 },
})
const bookmark = (contentId: string) => ({
  bookmarkId: 1,
  contentId,
  contentType: 'food',
  title: `Title ${contentId}`,
  createdOnUtc: '2024-05-01T17:00:00Z',
})

const KINDS: AssistantKind[] = ['recipe', 'food', 'article', 'community-post', 'chat-message']
const food = (id: string) => ({
  baseFoodData: { id, name: `Name ${id}`, picture: url },
  nutritionalInformation: { carbohydrate: grams, protein: grams, servingSize: grams },
})
const recipeData = { totalTime: 5, servings: 2, url }
const createdDateUtc = '2024-05-01T17:00:00Z'
/**
 * Holds at least one result for each kind in `KINDS`, and a recipe both with and without a
 * `subType`.
 */
const results = [
  { type: 'food', foodContentItem: { foodItem: food('a') } },
  { type: 'recipe', recipeContentItem: { ...food('b'), recipeData } },
  { type: 'recipe', subType: 'sanity-recipe', recipeContentItem: { ...food('c'), recipeData } },
  { type: 'article', articleContentItem: { id: 'd', title: 'Title d', previewText: 'Preview d' } },
  {
    type: 'community-post',
    communityPost: {
      id: 'e',
      content: 'Post',
      likesCount: 2,
      commentsCount: 2,
      author: 'Sam',
      createdDateUtc,
    },
  },
  {
    type: 'chat-message',
    chatMessage: { id: 'f', content: 'Text', isToUser: true, coach: { id: 'g', fullName: 'Alex' } },
  },
]

/**
 * Collects the values at all depths as strings. A missing value becomes the text "undefined",
 * which the last check has to allow for.
 */
const textsOf = (value: unknown): string[] =>
  typeof value === 'object' && value ? Object.values(value).flatMap(textsOf) : [String(value)]
/**
 * Leaves out ids, addresses and types, which begin with a small letter here.
 */
const isWritten = (text: string) => /^[A-Z]/.test(text)

test.each<[string, (answer: any) => unknown, unknown]>([
  [
    'collection',
    deserializeCollectionsResponse,
    { collections: [collection('A', record('a'), record('b')), collection('B', record('c'))] },
  ],
  ['search result', hits => readItems(hits, itemFromHit), [hit('a'), hit('b')]],
  ['bookmark', bookmarks => readItems(bookmarks, itemFromBookmark), [bookmark('a'), bookmark('b')]],
  ['result of the assistant', found => mapResults(found, KINDS), results],
])('a gap in a %s takes at most that one away', (_name, read, answer) => {
  const whole = textsOf(read(answer)).filter(isWritten)
  for (const { path, broken, left } of gapsIn(answer)) {
    // This gap concerns the list as a whole and not one of its entries, so the rule of the test
    // doesn't apply.
    if (path === 'collections') continue
    const shown = textsOf(read(broken))
    // Only texts that the gap has left in the answer are demanded. If 'Title a' itself is gone, it
    // may be absent, but 'Title b' must still be shown.
    const missing = whole.filter(text => left.has(text) && !shown.includes(text))
    // The path is compared with itself only so that a failed check names the gap.
    expect([path, missing]).toEqual([path, []])
    // Looks for a missing value inside a composed text, such as "undefined min". The space
    // matters: a value that is merely absent stands alone on its line and passes.
    expect([path, shown.join('\n')]).toEqual([path, expect.not.stringMatching(/(undefined|null|NaN) /)])
  }
})
