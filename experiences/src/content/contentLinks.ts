import { isOwnAddress } from '@zelto/platform/links'

// Each pattern matches the end of an address or of a path. The app's router uses the first two as well.
export const DISCOVER_UUID_REGEX = /discover\/content\/[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/
/** Matches addresses that end in a UUID, too, so test `DISCOVER_UUID_REGEX` first. */
export const DISCOVER_SLUG_REGEX = /discover\/content\/[\w-]+$/
/** The ids of foods aren't real UUIDs: "food_" is followed by letters and digits. */
export const DISCOVER_FOOD_UUID_REGEX = /discover\/food\/food_\w+$/

/** The identifier in each kind of link. The first pattern that matches decides. */
const PATTERNS = [
  ['wordpressId', /resources\/\d+$/],
  ['contentId', DISCOVER_UUID_REGEX],
  ['contentSlug', DISCOVER_SLUG_REGEX],
  // "resources/123/" isn't a slug. That link is left to the app's router, which reads the number as an id.
  ['contentSlug', /resources\/(?!\d+\/+$)[/\w-]+$/],
  ['foodId', DISCOVER_FOOD_UUID_REGEX],
] as const

/** One identifier with its value, such as `{ contentSlug: 'low-carb' }`. */
export type LinkedContent = Partial<Record<(typeof PATTERNS)[number][0], string>>

/** Finds the article, recipe or food behind a link to the programme's website. Returns undefined for all other links. */
export const resolveContentIdentifierFromUrl = (
  url: string,
  websiteURL: string,
): LinkedContent | undefined => {
  if (!isOwnAddress(url, [websiteURL])) return undefined
  const [identifier] = PATTERNS.find(([, pattern]) => pattern.test(url)) ?? []
  return identifier && { [identifier]: url.split('/').filter(Boolean).at(-1) }
}
