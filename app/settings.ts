import { nativeConfiguration } from '@zelto/platform/configuration'
import { externalPage, mockServicesUrl } from '@zelto/platform/configuration/externalServices'
import { PATIENT_WEBSITE_HOST, SUPPORT_EMAIL } from '@zelto/translations/names'
import { HELP_CENTER_URL, SUPPORT_REQUEST_URL } from '@zelto/utils/helpCenterUrl'
import { PRIVACY_POLICY_URL, PUBLIC_WEBSITE } from '@zelto/utils/publicWebsite'

// Addresses of the programme. `git grep '\.example'` finds the others (README.md, A release).

export { PRIVACY_POLICY_URL }
export const PATIENTS_PAGE_URL = externalPage(`${PUBLIC_WEBSITE}/patients`)
export const RESEARCH_URL = externalPage(`${PUBLIC_WEBSITE}/research`)
/** Named in texts, so without its scheme. */
export const PUBLIC_WEBSITE_DOMAIN = 'www.zelto.example'
export const STORE_URL = externalPage('https://store.zelto.example')

/** The website for patients, which the app also gets its data from. */
export const PATIENT_WEBSITE_URL = `https://${PATIENT_WEBSITE_HOST}`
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
export const STARTER_KIT_HELP_URL = `${HELP_CENTER_URL}/sections/starter-kit`
export const RESUPPLY_HELP_URL = `${HELP_CENTER_URL}/articles/resupply`
export const BLOOD_PRESSURE_CUFFS_HELP_URL = `${HELP_CENTER_URL}/articles/blood-pressure-cuffs`

/** The service behind the help centre, which receives the requests to support. */
export const SUPPORT_SERVICE_URL = mockServicesUrl ?? nativeConfiguration.ZENDESK_URL

/** The forms of the help centre for certain requests. */
export const FEEDBACK_URL = `${SUPPORT_REQUEST_URL}?ticket_form_id=feedback`
export const REQUEST_COACH_CHANGE_URL = `${SUPPORT_REQUEST_URL}?ticket_form_id=coach-change`

/** Where applicants find a lab, and make an appointment there. */
export const LAB_LOCATOR_URL = externalPage('https://www.labcorp.example/labs-and-appointments')

const generateGoogleFormPath = (id: string) => externalPage(`https://forms.zelto.example/${id}/viewform`)

/** For patients who can't order supplies in the app. The query fills in who they are. */
export const SUPPLIES_SUPPORT_URL = generateGoogleFormPath('supplies-support')
export const SUPPLIES_SUPPORT_GOOGLE_FORM_QUERY_PARAM_KEY_EMAIL = 'entry.1124883925'
export const SUPPLIES_SUPPORT_GOOGLE_FORM_QUERY_PARAM_KEY_ZELTO_USER_ID = 'entry.328833739'
/** Thanks an employer. The patient's subtype, which says which one, belongs at its end. */
export const HR_LOVE_FORM_URL = `${generateGoogleFormPath('thank-you')}?entry.905417262=`

/** Sends notifications. Only the screen that tries them calls it. */
export const PUSH_SERVICE = {
  url: nativeConfiguration.PN_URL ?? mockServicesUrl,
  serviceId: nativeConfiguration.NOTIFICATION_SERVICE_ID,
  appName: 'zelto-test',
}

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
