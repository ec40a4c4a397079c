import { isOwnAddress } from '@zelto/platform/links'

// The app's router uses the first two patterns as well. Each has to match the end of an address or of a path.
export const DISCOVER_UUID_REGEX = /discover\/content\/[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/
export const DISCOVER_SLUG_REGEX = /discover\/content\/[\w-]+$/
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
