/** What a build, or the page that carries the app, decides before the app starts. */
export interface NativeConfiguration {
  /** The back end that the app talks to at first: "PRODUCTION", "STAGING" or "LOCALHOST". */
  URL_ENVIRONMENT: string
  /** On LOCALHOST only: other addresses for the website and the enrollment portal than the usual ports. */
  WEBSITE_URL?: string
  ENROLLMENT_URL?: string
  /** Any text turns the app's debug mode on. */
  DEBUG_MODE?: string
  /** The project that product analytics go to. Without it nothing is logged. */
  AMPLITUDE_API_KEY?: string
  /** The app's id with the help centre. */
  ZENDESK_APP_ID?: string
  /** The client's id with the help centre. */
  ZENDESK_CLIENT_ID?: string
  /** Where the help centre answers. */
  ZENDESK_URL?: string
  /** Where iOS builds send crash reports. */
  SENTRY_DSN_IOS?: string
  /** Where Android builds send crash reports. */
  SENTRY_DSN_ANDROID?: string
  /** The flag service's mobile key for those who use the production back end. */
  LAUNCHDARKLY_KEY_PRODUCTION?: string
  /** The same for the staging back end. */
  LAUNCHDARKLY_KEY_STAGING?: string
  /** The same for the local back end, which else answers for the flag service itself. */
  LAUNCHDARKLY_KEY_LOCALHOST?: string
}
