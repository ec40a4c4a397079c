// Links to the pages on which applicants book the intake call, a phone call with an enrollment advisor ("IC").

import { addSearchParam } from '@zelto/utils/urls'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { DTP_DEPLOYMENT_KEY } from '../contentIds'
import { getCalendlyICURLObject } from './schedulingPages'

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

/**
 * Whether the intake call is booked on the page that the enrollment portal names, and not on a standard one. Only test
 * environments do so, and not if it is the standard page of production, which would book a real call.
 */
export const isCustomPageUsed = (customUrl: string, env: string | undefined) =>
  env !== 'PRODUCTION' && customUrl !== getCalendlyICURLObject('PRODUCTION').CALENDLY_URL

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
