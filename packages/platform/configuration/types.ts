/** What a build, or the page that carries the app, decides before the app starts. */
export interface NativeConfiguration {
  /** The back end that the app talks to at first: "PRODUCTION", "STAGING" or "LOCALHOST". */
  URL_ENVIRONMENT: string
  /** On LOCALHOST only: other addresses for the website and the enrollment portal than the usual ports. */
  WEBSITE_URL?: string
  ENROLLMENT_URL?: string
}
