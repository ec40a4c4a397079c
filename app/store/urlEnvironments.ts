import {
  ENROLLMENT_PORTAL_URL,
  LOCAL_ENROLLMENT_PORTAL_URL,
  LOCAL_WEBSITE_URL,
  PATIENT_WEBSITE_URL,
  STAGING_ENROLLMENT_PORTAL_URL,
  STAGING_WEBSITE_URL,
} from '../settings'

/** The back ends that the app can talk to. */
export enum UrlEnvironment {
  PRODUCTION = 'PRODUCTION',
  STAGING = 'STAGING',
  LOCALHOST = 'LOCALHOST',
}

/** The website: the REST API, the GraphQL endpoint and the web pages for patients. */
export const APP_URL: Record<UrlEnvironment, string> = {
  [UrlEnvironment.PRODUCTION]: PATIENT_WEBSITE_URL,
  [UrlEnvironment.STAGING]: STAGING_WEBSITE_URL,
  [UrlEnvironment.LOCALHOST]: LOCAL_WEBSITE_URL,
}

export const ENROLLMENT_APP_URL: Record<UrlEnvironment, string> = {
  [UrlEnvironment.PRODUCTION]: ENROLLMENT_PORTAL_URL,
  [UrlEnvironment.STAGING]: STAGING_ENROLLMENT_PORTAL_URL,
  [UrlEnvironment.LOCALHOST]: LOCAL_ENROLLMENT_PORTAL_URL,
}
