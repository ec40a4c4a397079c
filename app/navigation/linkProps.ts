import { isOwnAddress } from '@zelto/platform/links'
import { HELP_CENTER_URL } from '@zelto/utils/helpCenterUrl'
import { BIOMARKERS } from '../readings/biomarkers'
import {
  ACTION_DETAILS_SCREEN_ID,
  ADD_BIOMARKER_MENU_ID,
  ADD_GLUCOSE_ID,
  BEHAVIORAL_ROVIVI_SCREENER_ID,
  CHAT_SCREEN_ID,
  COACHING_SCREEN_ID,
  COMMUNITY_SCREEN_ID,
  CONTENT_PAGE_ID,
  IN_APP_WEB_BROWSER_ID,
  STRUCTURED_CHAT_MODAL_ID,
  TREATMENT_JOURNEY_FEEDBACK_MODAL_ID,
  WEBVIEW_SCREEN_ID,
  ZELTO_METER_CONNECTING_MODAL_ID,
  ZELTO_WEBVIEW_SCREEN_ID,
  ZENDESK_SCREEN_ID,
} from './screenIds'

/** The properties for the form of a reading. */
const propsOfForm = (formId: string) => {
  const origin = ['origin', 'origin_parent']
  return formId === ADD_GLUCOSE_ID ? [...origin, 'measurementTime'] : origin
}

/**
 * The properties that the query of a link may set, by the id of the screen. All others are ignored: anybody can send a link,
 * and most screens show the texts that they get as if the programme had written them.
 */
const ALLOWED_PROPS: Record<string, string[]> = {
  [ACTION_DETAILS_SCREEN_ID]: ['patientActionId'],
  [ADD_BIOMARKER_MENU_ID]: ['origin'],
  ...Object.fromEntries(Object.values(BIOMARKERS).map(({ formId }) => [formId, propsOfForm(formId)])),
  [BEHAVIORAL_ROVIVI_SCREENER_ID]: ['patientActionId', 'fhirQuestionnaireId'],
  [CHAT_SCREEN_ID]: ['body'],
  [COACHING_SCREEN_ID]: ['body'],
  [COMMUNITY_SCREEN_ID]: ['defaultPath', 'post', 'topics'],
  [CONTENT_PAGE_ID]: ['contentId', 'contentSlug', 'wordpressId', 'wordpressSlug', 'foodId', 'recipeId'],
  // Any address is safe here: the system's browser shows the person whose page it is.
  [IN_APP_WEB_BROWSER_ID]: ['uri'],
  [STRUCTURED_CHAT_MODAL_ID]: ['topicKey'],
  [TREATMENT_JOURNEY_FEEDBACK_MODAL_ID]: ['source'],
  // `normalizeTarget` opens addresses of other websites in the in-app browser, and not in these two web views.
  [WEBVIEW_SCREEN_ID]: ['url', 'label'],
  [ZELTO_WEBVIEW_SCREEN_ID]: ['url', 'label'],
  [ZELTO_METER_CONNECTING_MODAL_ID]: ['operation'],
  [ZENDESK_SCREEN_ID]: ['forwardedUrl'],
}

const isInHelpCenter = (address: string) =>
  isOwnAddress(address, [HELP_CENTER_URL]) && new URL(address).pathname.startsWith('/hc/')

/** The properties that a link's query sets on a screen. */
export const propsFromQuery = (screenId: string, query: URLSearchParams) => {
  const allowed = ALLOWED_PROPS[screenId] ?? []
  const props = Object.fromEntries([...query].filter(([name]) => allowed.includes(name)))
  // The help centre's screen would show a page of any other website as if it were the programme's.
  if (screenId === ZENDESK_SCREEN_ID && !isInHelpCenter(props.forwardedUrl ?? '')) delete props.forwardedUrl
  return props
}
