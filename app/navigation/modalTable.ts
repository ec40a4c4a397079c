import {
  ADD_BLOOD_PRESSURE_ID,
  ADD_DAILY_LOG_ID,
  ADD_GLUCOSE_ID,
  ADD_KETONES_ID,
  ADD_WEIGHT_ID,
  BASIC_MODAL_ID,
  BEHAVIORAL_ROVIVI_SCREENER_ID,
  BIOMETRICS_MESSAGES_MODAL_ID,
  CAN_NOT_FIND_LAB_MODAL_ID,
  CONTENT_PAGE_ID,
  COURSE_DETAILS_MODAL_ID,
  DEBUG_MENU_SCREEN_ID,
  ELIGIBILITY_MODAL_ID,
  ENROLLMENT_CARE_TEAM_SCREEN_ID,
  GLUCOSE_GUIDANCE_MODAL_ID,
  GLUCOSE_READING_TYPES_MODAL_ID,
  INFO_MODAL_ID,
  INSIGHT_FEEDBACK_MODAL_ID,
  LOADING_LOGIN_MODAL_ID,
  PERSONAL_NOTE_INFO_MODAL_ID,
  PUSH_NOTIFICATION_PERMISSIONS_MODAL_ID,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
  STAGE_DETAILS_MODAL_ID,
  STARTER_KIT_MODAL_ID,
  STRUCTURED_CHAT_MODAL_ID,
  TREATMENT_JOURNEY_FEEDBACK_MODAL_ID,
  TREATMENT_JOURNEY_MODAL_ID,
  UNIVERSAL_ACHIEVEMENT_MODAL_ID,
  ZELTO_METER_CONNECTING_MODAL_ID,
  ZELTO_METER_DELETING_MODAL_ID,
  ZELTO_METER_SYNC_OFFLINE_MODAL_ID,
  ZELTO_METER_SYNC_SUCCESS_MODAL_ID,
  ZELTO_WEBVIEW_SCREEN_ID,
  ZENDESK_SCREEN_ID,
} from './screenIds'

export interface ModalKind {
  /** Whether the modal has a top bar with its title and a close button. */
  hasTopBar?: boolean
  /** Whether a double press opens the modal only once. */
  isGuarded?: boolean
  /**
   * Whether the person has to read the modal, which is a question, guidance or a result after a reading. Pictures and menus that
   * would hide it close when it opens, and links from outside the app don't close it.
   */
  mustBeRead?: boolean
  /** Whether the modal is an article, a post or a web page. Links from outside the app close it, even below other modals. */
  isPage?: boolean
}

/** All modals, and how each one behaves, whether a function or the router opens it. */
export const modalTable = {
  [ADD_BLOOD_PRESSURE_ID]: {},
  [ADD_DAILY_LOG_ID]: {},
  [ADD_GLUCOSE_ID]: {},
  [ADD_KETONES_ID]: {},
  [ADD_WEIGHT_ID]: {},
  // Lessons, posts, and details to read.
  [BASIC_MODAL_ID]: { hasTopBar: true, isGuarded: true, isPage: true },
  [BEHAVIORAL_ROVIVI_SCREENER_ID]: { isGuarded: true },
  [BIOMETRICS_MESSAGES_MODAL_ID]: { mustBeRead: true },
  [CAN_NOT_FIND_LAB_MODAL_ID]: {},
  [CONTENT_PAGE_ID]: { isPage: true },
  [COURSE_DETAILS_MODAL_ID]: { hasTopBar: true, isGuarded: true },
  [DEBUG_MENU_SCREEN_ID]: { hasTopBar: true },
  [ELIGIBILITY_MODAL_ID]: { isGuarded: true },
  [ENROLLMENT_CARE_TEAM_SCREEN_ID]: { isGuarded: true },
  [GLUCOSE_GUIDANCE_MODAL_ID]: { mustBeRead: true },
  [GLUCOSE_READING_TYPES_MODAL_ID]: {},
  [INFO_MODAL_ID]: {},
  [INSIGHT_FEEDBACK_MODAL_ID]: { isGuarded: true },
  [LOADING_LOGIN_MODAL_ID]: {},
  [PERSONAL_NOTE_INFO_MODAL_ID]: { hasTopBar: true },
  [PUSH_NOTIFICATION_PERMISSIONS_MODAL_ID]: {},
  [REFLECTION_MODAL_ID]: { mustBeRead: true },
  [REFLECTION_RESPONSE_MODAL_ID]: { mustBeRead: true },
  [STAGE_DETAILS_MODAL_ID]: { hasTopBar: true, isGuarded: true },
  [STARTER_KIT_MODAL_ID]: { hasTopBar: true, isGuarded: true },
  [STRUCTURED_CHAT_MODAL_ID]: { hasTopBar: true },
  [TREATMENT_JOURNEY_FEEDBACK_MODAL_ID]: { isGuarded: true },
  [TREATMENT_JOURNEY_MODAL_ID]: { hasTopBar: true, isGuarded: true },
  [UNIVERSAL_ACHIEVEMENT_MODAL_ID]: {},
  [ZELTO_METER_CONNECTING_MODAL_ID]: {},
  [ZELTO_METER_DELETING_MODAL_ID]: {},
  [ZELTO_METER_SYNC_OFFLINE_MODAL_ID]: {},
  [ZELTO_METER_SYNC_SUCCESS_MODAL_ID]: { mustBeRead: true },
  // The router opens this one for pages of the website that the app has no screen for.
  [ZELTO_WEBVIEW_SCREEN_ID]: { hasTopBar: true, isPage: true },
  // The help centre is a modal only when another modal opens it. Otherwise it is a screen of a tab.
  [ZENDESK_SCREEN_ID]: { isPage: true },
} satisfies Record<string, ModalKind>

export type ModalId = keyof typeof modalTable

/** How a modal behaves. Returns {} for ids of other screens. */
export const modalKindOf = (id: string): ModalKind => (modalTable as Record<string, ModalKind>)[id] ?? {}
