import { DISCOVER_SLUG_REGEX, DISCOVER_UUID_REGEX } from '@zelto/experiences/content/contentLinks'
import { APP_SCHEME, isOwnAddress } from '@zelto/platform/links'
import { HELP_CENTER_URL } from '@zelto/utils/helpCenterUrl'
import { BIOMARKERS } from '../readings/biomarkers'
import { LOCAL_WEBSITE_URL, OLD_RESOURCES_URL, PATIENT_WEBSITE_URL, STAGING_WEBSITE_URL } from '../settings'
import {
  ACTION_DETAILS_SCREEN_ID,
  ADD_BIOMARKER_MENU_ID,
  ADD_GLUCOSE_ID,
  BEHAVIORAL_ROVIVI_SCREENER_ID,
  CHAT_SCREEN_ID,
  COACHING_SCREEN_ID,
  COMMUNITY_SCREEN_ID,
  CONTENT_PAGE_ID,
  DISCOVER_SCREEN_ID,
  IN_APP_WEB_BROWSER_ID,
  STRUCTURED_CHAT_MODAL_ID,
  TREATMENT_JOURNEY_FEEDBACK_MODAL_ID,
  WEBVIEW_SCREEN_ID,
  WEEKLY_SUMMARY_SCREEN_ID,
  ZELTO_METER_CONNECTING_MODAL_ID,
  ZELTO_WEBVIEW_SCREEN_ID,
  ZENDESK_SCREEN_ID,
} from './screenIds'

export interface NavigationTarget {
  /** A screen's id, a path of the website, or an address. */
  id: string
  passProps?: Record<string, unknown>
}

/** Whether links into the old resources lead to Discover and its content pages. */
export interface ResourcesRedirect {
  redirect_to_discover_page?: boolean
  /** The last segments of the paths that aren't redirected. */
  resources_not_to_redirect?: string[]
}

const hostOf = (address: string) => new URL(address).host
const OWN_HOSTS = [PATIENT_WEBSITE_URL, STAGING_WEBSITE_URL, LOCAL_WEBSITE_URL].map(hostOf)
const OLD_RESOURCES_HOST = hostOf(OLD_RESOURCES_URL)

/** How the website spells some paths, and how the app does. */
const ALIASES = [
  ['my_history', 'history'],
  ['care-plan', 'care_plan'],
  ['weekly-summary', 'weekly_summary'],
  ['request-supplies', 'request_supplies'],
  ['my-supply-shipments', 'my_supply_shipments'],
] as const

const parse = (id: string) => {
  try {
    return new URL(id, PATIENT_WEBSITE_URL)
  } catch {
    return undefined
  }
}

/** The path on the website, or nothing for an address elsewhere. */
export const pathOf = ({ protocol, host, pathname }: URL) => {
  // In "zeltohealth://today" the parser takes "today" for the host, in "zeltohealth:today" for the path.
  if (protocol === APP_SCHEME) return `/${host}${pathname}`.replace(/^\/+/, '/')
  if (host === OLD_RESOURCES_HOST) return `/resources${pathname}`
  return OWN_HOSTS.includes(host) ? pathname : undefined
}

const toAppSpelling = (path: string) => {
  const [from, to] = ALIASES.find(([alias]) => path.includes(alias)) ?? ['', '']
  return path.replace(from, to) || '/today'
}

/** The article that a path of the website leads to. */
const articleIn = (path: string) => {
  const name = path.split('/').at(-1)
  if (DISCOVER_UUID_REGEX.test(path)) return { contentId: name }
  return DISCOVER_SLUG_REGEX.test(path) ? { contentSlug: name } : undefined
}

const ORIGIN = ['origin', 'origin_parent']

/**
 * What the query of a link may set, by the screen. Anybody can send a link, and most screens show whatever they are given, as
 * if it came from the programme. So nothing else reaches them.
 */
const QUERY_NAMES: Record<string, string[]> = {
  [ACTION_DETAILS_SCREEN_ID]: ['patientActionId'],
  [ADD_BIOMARKER_MENU_ID]: ['origin'],
  ...Object.fromEntries(Object.values(BIOMARKERS).map(({ formId }) => [formId, ORIGIN])),
  [ADD_GLUCOSE_ID]: [...ORIGIN, 'measurementTime'],
  [BEHAVIORAL_ROVIVI_SCREENER_ID]: ['patientActionId', 'fhirQuestionnaireId'],
  [CHAT_SCREEN_ID]: ['body'],
  [COACHING_SCREEN_ID]: ['body'],
  [COMMUNITY_SCREEN_ID]: ['defaultPath', 'post', 'topics'],
  [CONTENT_PAGE_ID]: ['contentId', 'contentSlug', 'wordpressId', 'wordpressSlug', 'foodId', 'recipeId'],
  // The system's own view, which shows whose page it is.
  [IN_APP_WEB_BROWSER_ID]: ['uri'],
  [STRUCTURED_CHAT_MODAL_ID]: ['topicKey'],
  [TREATMENT_JOURNEY_FEEDBACK_MODAL_ID]: ['source'],
  [WEBVIEW_SCREEN_ID]: ['url', 'label'],
  [WEEKLY_SUMMARY_SCREEN_ID]: ['lastWeekSummary'],
  [ZELTO_METER_CONNECTING_MODAL_ID]: ['operation'],
  [ZELTO_WEBVIEW_SCREEN_ID]: ['url', 'label'],
  [ZENDESK_SCREEN_ID]: ['forwardedUrl'],
}

const isInHelpCenter = (address: string) =>
  isOwnAddress(address, [HELP_CENTER_URL]) && new URL(address).pathname.startsWith('/hc/')

const propsOfQuery = (screen: string, query: URLSearchParams) => {
  const props = Object.fromEntries([...query].filter(([name]) => QUERY_NAMES[screen]?.includes(name)))
  // That screen would show any page as one of the help centre.
  if (screen === ZENDESK_SCREEN_ID && !isInHelpCenter(props.forwardedUrl ?? '')) delete props.forwardedUrl
  return props
}

const WEB_VIEWS: string[] = [WEBVIEW_SCREEN_ID, ZELTO_WEBVIEW_SCREEN_ID]

const isForeign = (address: string) => {
  const url = parse(address)
  return !url || pathOf(url) === undefined
}

/** Turns any link, path or id into the id of a screen with its properties. An unknown path is kept as the id. */
export const normalizeTarget = (
  target: NavigationTarget,
  redirect: ResourcesRedirect = {},
): NavigationTarget => {
  const url = parse(target.id)
  if (!url) return target
  const websitePath = pathOf(url)?.replace(/\/$/, '')
  if (websitePath === undefined)
    return { id: IN_APP_WEB_BROWSER_ID, passProps: { ...target.passProps, uri: url.href } }

  // First of all, since names of articles such as "your-care-plan" have words that all below would take for other screens.
  const article = articleIn(websitePath)
  if (article) return { id: CONTENT_PAGE_ID, passProps: article }

  const path = toAppSpelling(websitePath)
  const fragment = url.hash.slice(1)
  const parts = path.split('/').filter(Boolean)
  // Some paths go on after the id of the screen.
  const screen = `/${parts[0]}`
  const query = propsOfQuery(screen, url.searchParams)
  // A link that asks the app's own web view for a page elsewhere leads there like any other link.
  if (query.url && WEB_VIEWS.includes(screen) && isForeign(query.url))
    return normalizeTarget({ id: query.url })
  const passProps =
    target.passProps || Object.keys(query).length ? { ...target.passProps, ...query } : undefined
  const last = parts.at(-1) ?? ''

  if (path.includes('community')) {
    const [name, value] = fragment.split('/').filter(Boolean)
    // The screen reacts only to changed properties, so a second press on the same link has to change one.
    return value && (name === 'post' || name === 'topics')
      ? { id: path, passProps: { ...passProps, [name]: value, randomizer: String(Date.now()) } }
      : { id: path, passProps }
  }

  if (path.includes('resources')) {
    const { redirect_to_discover_page, resources_not_to_redirect } = redirect
    if (redirect_to_discover_page && resources_not_to_redirect && !resources_not_to_redirect.includes(last)) {
      if (parts.length <= 1) return { id: DISCOVER_SCREEN_ID }
      const isNumber = /^\d+$/.test(last)
      return {
        id: CONTENT_PAGE_ID,
        passProps: {
          ...passProps,
          wordpressId: isNumber ? last : null,
          wordpressSlug: isNumber ? null : last,
        },
      }
    }
    const [first, ...rest] = parts
    return {
      id: `/${first}`,
      passProps: rest.length ? { ...passProps, resourcePath: rest.join('/') } : passProps,
    }
  }

  if (path.includes('profile')) return { id: path, passProps: { ...passProps, defaultMenuItem: fragment } }

  if (path.includes('discover'))
    return { id: DISCOVER_SCREEN_ID, passProps: parts.length < 3 ? target.passProps : undefined }

  return { id: path, passProps }
}
