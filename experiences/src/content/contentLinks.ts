import { isOwnAddress } from '@zelto/platform/links'

// The app's router uses the first two as well.
export const DISCOVER_UUID_REGEX = /discover\/content\/[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/
export const DISCOVER_SLUG_REGEX = /discover\/content\/[\w-]+$/
export const DISCOVER_FOOD_UUID_REGEX = /discover\/food\/food_\w+$/

const PATTERNS = [
  ['wordpressId', /resources\/\d+$/],
  ['contentId', DISCOVER_UUID_REGEX],
  ['contentSlug', DISCOVER_SLUG_REGEX],
  // A number with a slash behind it is no name: the router reads it.
  ['contentSlug', /resources\/(?!\d+\/+$)[/\w-]+$/],
  ['foodId', DISCOVER_FOOD_UUID_REGEX],
] as const

export type LinkedContent = Partial<Record<(typeof PATTERNS)[number][0], string>>

/** The content that a link to the website leads to, by one identifier. Nothing for all other links. */
export const resolveContentIdentifierFromUrl = (
  url: string,
  websiteURL: string,
): LinkedContent | undefined => {
  if (!isOwnAddress(url, [websiteURL])) return undefined
  const found = PATTERNS.find(([, pattern]) => pattern.test(url))
  return found && { [found[0]]: url.split('/').filter(Boolean).at(-1) }
}
