/** Settings that are fixed before the app starts: by the build on phones, by the app's web page in a browser. */
export interface NativeConfiguration {
  /** The back end that the app uses at first: "PRODUCTION", "STAGING" or "LOCALHOST". */
  URL_ENVIRONMENT: string
  /** Only for LOCALHOST: the addresses of the website and the enrollment portal, if they are not on the usual ports. */
  WEBSITE_URL?: string
  ENROLLMENT_URL?: string
  /**
   * Only for LOCALHOST: the address of the local server that stands in for all external services, such as the help
   * centre.
   */
  OUTSIDE_URL?: string
  /** Any text turns on the app's debug mode, even "false". */
  DEBUG_MODE?: string
  /** The address of the push service, and the app's id there. Only the screen for testing notifications uses them. */
  PN_URL?: string
  NOTIFICATION_SERVICE_ID?: string
  /** The API key for product analytics. Without it no events are sent. */
  AMPLITUDE_API_KEY?: string
  /** The app's id at Algolia, which searches the programme's content, and a key that only allows searching. */
  ALGOLIA_APP_ID?: string
  ALGOLIA_SEARCH_KEY?: string
  /**
   * The app's API keys at Braze, which shows the programme's messages, and the address that Braze names for them, such as
   * "sdk.iad-01.braze.com". Without them there are no messages, and nothing is sent.
   */
  BRAZE_API_KEY_IOS?: string
  BRAZE_API_KEY_ANDROID?: string
  BRAZE_ENDPOINT?: string
  /** The address of the service that receives the requests to support. */
  ZENDESK_URL?: string
  /** Where iOS builds send crash reports. */
  SENTRY_DSN_IOS?: string
  /** Where Android builds send crash reports. */
  SENTRY_DSN_ANDROID?: string
  /**
   * The mobile key for LaunchDarkly, the feature flag service, with the production back end. Its "SDK key" is a secret, which
   * mustn't be in the app.
   */
  LAUNCHDARKLY_KEY_PRODUCTION?: string
  /** The same for the staging back end. */
  LAUNCHDARKLY_KEY_STAGING?: string
  /** The same for the local back end. Without it the local back end provides the flags itself. */
  LAUNCHDARKLY_KEY_LOCALHOST?: string
}
