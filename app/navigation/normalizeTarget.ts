import { DISCOVER_SLUG_REGEX, DISCOVER_UUID_REGEX } from '@zelto/experiences/content/contentLinks'
import { propsFromQuery } from './linkProps'
import {
  CONTENT_PAGE_ID,
  DISCOVER_SCREEN_ID,
  IN_APP_WEB_BROWSER_ID,
  WEBVIEW_SCREEN_ID,
  ZELTO_WEBVIEW_SCREEN_ID,
} from './screenIds'
import { parseLink, websitePathOf } from './websitePath'

type Props = Record<string, unknown>

export interface NavigationTarget {
  /** A screen's id, a path of the website, or an address. */
  id: string
  passProps?: Props
}

/**
 * A setting of the back end for links to the old articles below "/resources". They lead to Discover and its content pages if
 * `redirect_to_discover_page` is true and the list is there.
 */
export interface ResourcesRedirect {
  redirect_to_discover_page?: boolean
  /** Articles that still open below "/resources", by the last segments of their paths. */
  resources_not_to_redirect?: string[]
}

/** Paths that the website spells in another way than the app's screen ids. */
const SPELLINGS = [
  { website: 'my_history', app: 'history' },
  { website: 'care-plan', app: 'care_plan' },
  { website: 'weekly-summary', app: 'weekly_summary' },
  { website: 'request-supplies', app: 'request_supplies' },
  { website: 'my-supply-shipments', app: 'my_supply_shipments' },
]

const toAppSpelling = (path: string) => {
  const spelling = SPELLINGS.find(({ website }) => path.includes(website))
  return spelling ? path.replace(spelling.website, spelling.app) : path
}

/** The properties of the content page for a path such as "/discover/content/low-carb". */
const articleProps = (path: string) => {
  const name = path.split('/').at(-1)
  if (DISCOVER_UUID_REGEX.test(path)) return { contentId: name }
  return DISCOVER_SLUG_REGEX.test(path) ? { contentSlug: name } : undefined
}

/** A link to the website or the app, in its parts. */
interface WebsiteLink {
  /** In the app's spelling. */
  path: string
  /** The texts between the slashes of the path. */
  segments: string[]
  /** The text after "#", or "". */
  fragment: string
  /** The target's properties, together with those from the link's query. */
  passProps?: Props
  /** Only the target's properties. */
  targetProps?: Props
}

/** "/community#post/123" opens the post 123. */
const toCommunity = ({ path, fragment, passProps }: WebsiteLink): NavigationTarget => {
  const [name, value] = fragment.split('/').filter(Boolean)
  if (!value || (name !== 'post' && name !== 'topics')) return { id: path, passProps }
  // The Community screen reacts only to changed properties. `randomizer` lets the same link open the post a second time.
  return { id: path, passProps: { ...passProps, [name]: value, randomizer: String(Date.now()) } }
}

/**
 * "/resources/guides/keto" leads to an old article. It opens in the screen for resources or, if the setting redirects it, as a
 * content page.
 */
const toResources = ({ segments, passProps }: WebsiteLink, redirect: ResourcesRedirect): NavigationTarget => {
  const [first, ...others] = segments
  const article = segments.at(-1)!
  const { redirect_to_discover_page, resources_not_to_redirect: exceptions } = redirect

  if (!redirect_to_discover_page || !exceptions || exceptions.includes(article))
    return {
      id: `/${first}`,
      passProps: others.length ? { ...passProps, resourcePath: others.join('/') } : passProps,
    }

  if (!others.length) return { id: DISCOVER_SCREEN_ID }
  const identifiers = /^\d+$/.test(article)
    ? { wordpressId: article, wordpressSlug: null }
    : { wordpressId: null, wordpressSlug: article }
  return { id: CONTENT_PAGE_ID, passProps: { ...passProps, ...identifiers } }
}

/** "/profile#notifications" opens a part of the profile. */
const toProfile = ({ path, fragment, passProps }: WebsiteLink): NavigationTarget => ({
  id: path,
  passProps: { ...passProps, defaultMenuItem: fragment },
})

/** Longer paths, such as "/discover/food/eggs", have no screen of their own. */
const toDiscover = ({ segments, targetProps }: WebsiteLink): NavigationTarget => ({
  id: DISCOVER_SCREEN_ID,
  passProps: segments.length < 3 ? targetProps : undefined,
})

/**
 * Paths that need more than their screen's id. A word counts anywhere in the path, also as a part of another word, and the
 * first word that is found decides. A test makes sure that no screen's own id is led elsewhere by that.
 */
const PATH_RULES = [
  { word: 'community', toTarget: toCommunity },
  { word: 'resources', toTarget: toResources },
  { word: 'profile', toTarget: toProfile },
  { word: 'discover', toTarget: toDiscover },
]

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

  // Articles come before the spellings and rules, which look for words: "your-care-plan" is the name of an article, too.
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
  const link: WebsiteLink = {
    path,
    segments,
    fragment: url.hash.slice(1),
    passProps: hasProps ? { ...target.passProps, ...queryProps } : undefined,
    targetProps: target.passProps,
  }
  const rule = PATH_RULES.find(({ word }) => path.includes(word))
  return rule ? rule.toTarget(link, redirect) : { id: path, passProps: link.passProps }
}
