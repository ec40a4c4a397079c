import { DISCOVER_SLUG_REGEX, DISCOVER_UUID_REGEX } from '@zelto/experiences/content/contentLinks'
import { propsFromQuery } from './linkProps'
import { type NavigationTarget } from './NavigationTarget'
import {
  CONTENT_PAGE_ID,
  IN_APP_WEB_BROWSER_ID,
  WEBVIEW_SCREEN_ID,
  ZELTO_WEBVIEW_SCREEN_ID,
} from './screenIds'
import { targetOfLink } from './targetOfLink'
import { type ResourcesRedirect } from './targetOfOldArticle'
import { toAppSpelling } from './toAppSpelling'
import { parseLink, websitePathOf } from './websitePath'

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

  // Comes first, because the name of an article may contain a word that means something else below, such as "community".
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
