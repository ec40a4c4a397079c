/** The feature flags that the app, the websites and the shared flows use, with their keys in the flag service. */
export const featureFlags = {
  spanish_language: 'spanish-language',
  discover_tab_search: 'discover_tab_search',
  deprecate_wordpress_rc_redirect_exceptions: 'deprecate-wordpress-rc-redirect-exceptions',
  discover_tab: 'discover_tab',
  sanity_actions: 'cp-onboarding-sanity-actions',
  content_recommendations: 'content-recommendations',
  community_small_groups: 'pa_small_groups',
  biomarker_achievement_service: 'achievement_service_enabled',
  enable_native_supplies_form: 'native-supply-request-form',
  omnisearch_enabled: 'omnisearch_enabled',
  use_enrollment_lab_action: 'use-enrollment-lab-action',
  streamlined_enrollment_optional_ic: 'streamlined-enrollment-optional-ic',
  show_calendly_error: 'show-calendly-error',
  show_lab_order_download: 'show-lab-order-download',
  show_motivational_content: 'show-motivational-content',
  assistant_web_enabled: 'assistant_web_enabled',
  assistant_card_feedback: 'assistant_card_feedback',
  assistant_community_comments: 'assistant-community-comments',
  show_live_intake_call: 'show-live-intake-call',
  display_zelto_insights: 'display-zelto-insights',
  use_refresh_token: 'use-refresh-token-pa-web',
  CALENDLY_FOR_CIC: 'calendly-for-cic',
  ACCELERATED_ONBOARDING_WEB: 'ao-in-web',
} as const

// The variants of the enrollment, by which the flag "streamlined-enrollment-optional-ic" divides applicants. They differ in
// whether somebody has to talk to an enrollment advisor (the intake call, "IC").

/** The call is optional, and the next steps come sooner. */
export const STREAMLINED_ACCELERATED_VARIANT = 'accelerated'
export const STREAMLINED_OPTIONAL_IC_VARIANT = 'ic-optional'
export const STREAMLINED_REQUIRED_IC_VARIANT = 'ic-required'
/** The enrollment as it was before the "streamlined" ones. */
export const STREAMLINED_CONTROL_VARIANT = 'control'

export const STREAMLINED_UX_VARIANTS = [STREAMLINED_OPTIONAL_IC_VARIANT, STREAMLINED_REQUIRED_IC_VARIANT]
/** All variants in which applicants may do without the call. */
export const STREAMLINED_OPTIONAL_IC_VARIANTS = [
  STREAMLINED_ACCELERATED_VARIANT,
  STREAMLINED_OPTIONAL_IC_VARIANT,
]
