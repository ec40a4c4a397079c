import { type NavigationTarget } from './NavigationTarget'
import { CONTENT_PAGE_ID, DISCOVER_SCREEN_ID } from './screenIds'
import { type WebsiteLink } from './targetOfLink'

/**
 * A setting of the back end for links to the old articles below "/resources". They lead to Discover and its content pages if
 * `redirect_to_discover_page` is true and the list is there.
 */
export interface ResourcesRedirect {
  redirect_to_discover_page?: boolean
  /** Articles that still open below "/resources", by the last segments of their paths. */
  resources_not_to_redirect?: string[]
}

/**
 * "/resources/guides/keto" leads to an old article. It opens in the screen for resources or, if the setting redirects it, as a
 * content page.
 */
export const targetOfOldArticle = (
  { segments, passProps }: WebsiteLink,
  redirect: ResourcesRedirect,
): NavigationTarget => {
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
