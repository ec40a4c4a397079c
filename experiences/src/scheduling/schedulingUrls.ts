// Links to the pages on which applicants book their calls, at an outside scheduling service.

import { addSearchParam } from '@zelto/utils/urls'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { DTP_DEPLOYMENT_KEY } from '../contentIds'
import { getCalendlyHPURLObject, getCalendlyICURLObject } from './schedulingPages'

/** The intake call: a phone call with an enrollment advisor. "IC" in other names. */
export const INTAKE_CALL = 'ic'
/** The provider visit: a video call with a health provider. "HP call" in other names. */
export const PROVIDER_VISIT = 'cic'
/** Which of the two calls an applicant books. The values are those of the enrollment portal. */
export type EventType = typeof INTAKE_CALL | typeof PROVIDER_VISIT

const addSearchParams = (url: string, params: Record<string, string | undefined>) =>
  Object.entries(params).reduce((address, [name, value]) => addSearchParam(address, name, value ?? ''), url)

/** Adds to a booking page of the intake call what the service would otherwise ask the applicant for. */
export const constructScheduleIntakeCallUrl = (
  baseUrl: string,
  user: ApplicantUser | null | undefined,
  hideEventTypeDetails = true,
) => {
  const url = addSearchParam(baseUrl, 'hide_event_type_details', hideEventTypeDetails ? '1' : '0')
  if (!user) return url
  const countryCode = '1'
  return addSearchParams(url, {
    // The name that the applicant prefers, if there is one. The provider visit is booked under the legal name instead.
    first_name: user.usualName ?? user.firstName,
    last_name: user.lastName,
    email: user.primaryEmail,
    // The answer to the second question on the page, which asks for the phone number. If we don't know it, the field starts
    // with the country code, and the applicant types the rest.
    a2: countryCode + (user.primaryPhone?.replaceAll('-', '') ?? ''),
    hide_gdpr_banner: '1',
  })
}

export const getCalendlyQueryParams = ({ name, email }: { name: string; email?: string }) =>
  `name=${encodeURIComponent(name)}&email=${encodeURIComponent(email ?? '')}&hide_gdpr_banner=1`

/** Adds the applicant's name and email address to a booking page of the provider visit. */
export const constructScheduleHPCallUrl = (baseUrl: string, user: ApplicantUser | null | undefined) => {
  const { firstName = '', lastName = '', primaryEmail } = user ?? {}
  const name = `${firstName} ${lastName}`.trim()
  return `${baseUrl}?${getCalendlyQueryParams({ name, email: primaryEmail })}`
}

/**
 * The booking page of the intake call. There is one in Spanish for everybody, and in English a separate one for applicants who
 * come by themselves, without an employer or a health plan ("direct to patient", DTP).
 */
export const getScheduleIntakeCallBaseUrl = (
  deploymentKey: string | undefined,
  locale = 'en',
  env?: string,
) => {
  const pages = getCalendlyICURLObject(env)
  if (locale === 'es') return pages.CALENDLY_URL_ES
  return deploymentKey === DTP_DEPLOYMENT_KEY ? pages.CALENDLY_URL_DTP : pages.CALENDLY_URL
}

/** The booking page of the provider visit. */
export const getScheduleHPCallBaseUrl = (locale = 'en', env?: string) => {
  const pages = getCalendlyHPURLObject(env)
  return locale === 'es' ? pages.CALENDLY_URL_ES : pages.CALENDLY_URL
}

/**
 * Whether the intake call is booked on the page that the enrollment portal names, and not on a standard one. Only test
 * environments do so, and not if it is the standard page of production, which would book a real call.
 */
const isCustomPageUsed = (customUrl: string, env: string | undefined) =>
  env !== 'PRODUCTION' && customUrl !== getCalendlyICURLObject('PRODUCTION').CALENDLY_URL

interface SchedulingUrlOptions {
  eventType: EventType
  deploymentKey?: string
  localeString?: string
  user: ApplicantUser | null | undefined
  /** The booking page for the intake call that the enrollment portal names. See `isCustomPageUsed`. */
  customUrl?: string
  /**
   * Hides the description of the intake call on its booking page, by default true. The page of the visit has no such setting.
   */
  hideEventTypeDetails?: boolean
  env?: string
}

/** Returns the link to the page on which an applicant books a call of this type. */
export const getSchedulingUrl = ({
  eventType,
  deploymentKey,
  localeString,
  user,
  customUrl,
  hideEventTypeDetails,
  env,
}: SchedulingUrlOptions) => {
  if (eventType === PROVIDER_VISIT)
    return constructScheduleHPCallUrl(getScheduleHPCallBaseUrl(localeString, env), user)
  const baseUrl =
    customUrl && isCustomPageUsed(customUrl, env)
      ? customUrl
      : getScheduleIntakeCallBaseUrl(deploymentKey, localeString, env)
  return constructScheduleIntakeCallUrl(baseUrl, user, hideEventTypeDetails)
}
