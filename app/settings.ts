import { nativeConfiguration } from '@zelto/platform/configuration'
import { PATIENT_WEBSITE_HOST, SUPPORT_EMAIL } from '@zelto/translations/names'
import { HELP_CENTER_URL } from '@zelto/utils/helpCenterUrl'

// The programme's own addresses. A build for another programme changes them here and in `translations/names`.

/** The public website, for everyone. */
const PUBLIC_WEBSITE = 'https://www.zelto.example'

export const PRIVACY_POLICY_URL = `${PUBLIC_WEBSITE}/privacy`
export const PATIENTS_PAGE_URL = `${PUBLIC_WEBSITE}/patients`
/** Named in texts, so without its scheme. */
export const PUBLIC_WEBSITE_DOMAIN = 'www.zelto.example'

/** The website for patients, which the app also gets its data from. */
export const PATIENT_WEBSITE_URL = `https://${PATIENT_WEBSITE_HOST}`
export const TERMS_AND_CONDITIONS_URL = `${PATIENT_WEBSITE_URL}/terms`
export const PATIENT_PRIVACY_POLICY_URL = `${PATIENT_WEBSITE_URL}/privacy`
export const STAGING_WEBSITE_URL = 'https://my.staging.zelto.example'
/** `npm start` names where its back end answers. */
export const LOCAL_WEBSITE_URL =
  nativeConfiguration.WEBSITE_URL ?? process.env.EXPO_PUBLIC_WEBSITE_URL ?? 'http://localhost:3000'

export const ENROLLMENT_PORTAL_URL = 'https://enroll.zelto.example'
export const STAGING_ENROLLMENT_PORTAL_URL = 'https://enroll.staging.zelto.example'
export const LOCAL_ENROLLMENT_PORTAL_URL =
  nativeConfiguration.ENROLLMENT_URL ?? process.env.EXPO_PUBLIC_ENROLLMENT_URL ?? 'http://localhost:3011'

export const METERS_HELP_URL = `${HELP_CENTER_URL}/sections/meters`
/** How to pair and to sync the blood meter. */
export const METER_SUPPORT_ARTICLE_URL = `${HELP_CENTER_URL}/articles/4549521677587`
export const SCALES_HELP_URL = `${HELP_CENTER_URL}/sections/scales`
export const RESUPPLY_HELP_URL = `${HELP_CENTER_URL}/articles/resupply`
export const BLOOD_PRESSURE_CUFFS_HELP_URL = `${HELP_CENTER_URL}/articles/blood-pressure-cuffs`

/** The former address of the resources. Old links still lead there. */
export const OLD_RESOURCES_URL = 'https://resources.zelto.example'

export { SUPPORT_EMAIL }

/** Asked when a login takes too long, to learn whether the phone reaches anything at all. */
export const REACHABILITY_PROBES = {
  publicPage1: 'https://www.example.com',
  publicPage2: 'https://www.example.org',
  myZelto: PATIENT_WEBSITE_URL,
  zeltoRovivi: PUBLIC_WEBSITE,
}
