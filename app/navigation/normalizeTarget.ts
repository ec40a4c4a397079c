import { DISCOVER_SLUG_REGEX, DISCOVER_UUID_REGEX } from '@zelto/experiences/content/contentLinks'
import { propsFromQuery } from './linkProps'
import { type NavigationTarget } from './NavigationTarget'
import {
  CONTENT_PAGE_ID,
  IN_APP_WEB_BROWSER_ID,
  RESOURCES_SCREEN_ID,
  WEBVIEW_SCREEN_ID,
  ZELTO_WEBVIEW_SCREEN_ID,
} from './screenIds'
import { type ResourcesRedirect, targetOfLink } from './targetOfLink'
import { parseLink, websitePathOf } from './websitePath'

/** Words in paths that the website spells in another way than the ids of the app's screens. */
const SPELLINGS = [
  { website: 'my_history', app: 'history' },
  { website: 'care-plan', app: 'care_plan' },
  { website: 'weekly-summary', app: 'weekly_summary' },
  { website: 'request-supplies', app: 'request_supplies' },
  { website: 'my-supply-shipments', app: 'my_supply_shipments' },
]

const toAppSpelling = (path: string) => {
  // The rest of such a path is the name of an old article, such as "your-care-plan".
  if (path.startsWith(`${RESOURCES_SCREEN_ID}/`)) return path
  const spelling = SPELLINGS.find(({ website }) => path.includes(website))
  return spelling ? path.replace(spelling.website, spelling.app) : path
}

/** The properties of the content page for a path such as "/discover/content/low-carb". */
const articleProps = (path: string) => {
  const name = path.split('/').at(-1)
  if (DISCOVER_UUID_REGEX.test(path)) return { contentId: name }
  return DISCOVER_SLUG_REGEX.test(path) ? { contentSlug: name } : undefined
}

const WEB_VIEWS: string[] = [WEBVIEW_SCREEN_ID, ZELTO_WEBVIEW_SCREEN_ID]

const isOtherWebsite = (address: string) => {
  const url = parseLink(address)
  return !url || websitePathOf(url) === undefined
}

/**
 * Turns a link, a path or an id into the id of a screen with its properties. The result for a path that has no screen is the
 * path itself, and for the address of another website the in-app browser.
 */
export const normalizeTarget = (
  target: NavigationTarget,
  redirect: ResourcesRedirect = {},
): NavigationTarget => {
  const url = parseLink(target.id)
  if (!url) return target

  const websitePath = websitePathOf(url)?.replace(/\/$/, '')
  if (websitePath === undefined)
    return { id: IN_APP_WEB_BROWSER_ID, passProps: { ...target.passProps, uri: url.href } }

  // Articles come first, because the spellings and the rules below look for words anywhere in the path, and the name of an
  // article may contain these words.
  const article = articleProps(websitePath)
  if (article) return { id: CONTENT_PAGE_ID, passProps: article }

  const path = toAppSpelling(websitePath) || '/today'
  const segments = path.split('/').filter(Boolean)
  const screenId = `/${segments[0]}`
  const queryProps = propsFromQuery(screenId, url.searchParams)

  // The app's own web views show only the programme's website. A link can't make them show another one.
  if (queryProps.url && WEB_VIEWS.includes(screenId) && isOtherWebsite(queryProps.url))
    return normalizeTarget({ id: queryProps.url })

  const hasProps = !!target.passProps || Object.keys(queryProps).length > 0
  const link = {
    path,
    segments,
    fragment: url.hash.slice(1),
    passProps: hasProps ? { ...target.passProps, ...queryProps } : undefined,
  }
  return targetOfLink(link, redirect)
}
