// Links to the pages on which applicants book the provider visit, a video call with a health provider ("HP call").

import { type ApplicantUser } from '@zelto/wire/enrollment'
import { getCalendlyHPURLObject } from './schedulingPages'

/** The booking page of the provider visit. */
export const getScheduleHPCallBaseUrl = (locale = 'en', env?: string) => {
  const pages = getCalendlyHPURLObject(env)
  return locale === 'es' ? pages.CALENDLY_URL_ES : pages.CALENDLY_URL
}

export const getCalendlyQueryParams = ({ name, email }: { name: string; email?: string }) =>
  `name=${encodeURIComponent(name)}&email=${encodeURIComponent(email ?? '')}&hide_gdpr_banner=1`

/** Adds the applicant's name and email address to a booking page of the provider visit. */
export const constructScheduleHPCallUrl = (baseUrl: string, user: ApplicantUser | null | undefined) => {
  const { firstName = '', lastName = '', primaryEmail } = user ?? {}
  const name = `${firstName} ${lastName}`.trim()
  return `${baseUrl}?${getCalendlyQueryParams({ name, email: primaryEmail })}`
}
