import { addSearchParam } from '@zelto/utils/urls'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { DTP_DEPLOYMENT_KEY } from '../contentIds'
import { getCalendlyHPURLObject, getCalendlyICURLObject } from './schedulingPages'

/** "ic": the intake call with an enrollment advisor. "cic": the video visit to a provider. */
export type EventType = 'ic' | 'cic'

type Parameters = [name: string, value: string | undefined][]

const withParameters = (url: string, parameters: Parameters) =>
  parameters.reduce((address, [name, value]) => addSearchParam(address, name, value ?? ''), url)

/** With all that the service asks for filled in. */
export const constructScheduleIntakeCallUrl = (
  baseUrl: string,
  user: ApplicantUser | null | undefined,
  hideEventTypeDetails = true,
) =>
  withParameters(baseUrl, [
    ['hide_event_type_details', hideEventTypeDetails ? '1' : '0'],
    ...(user
      ? ([
          ['first_name', user.usualName ?? user.firstName],
          ['last_name', user.lastName],
          ['email', user.primaryEmail],
          // The second answer to the service's own questions: the phone, with the code of the country.
          ['a2', `1${user.primaryPhone?.replaceAll('-', '') ?? ''}`],
          ['hide_gdpr_banner', '1'],
        ] satisfies Parameters)
      : []),
  ])

export const getCalendlyQueryParams = ({ name, email }: { name: string; email?: string }) =>
  `name=${encodeURIComponent(name)}&email=${encodeURIComponent(email ?? '')}&hide_gdpr_banner=1`

export const constructScheduleHPCallUrl = (baseUrl: string, user: ApplicantUser | null | undefined) => {
  const { firstName = '', lastName = '', primaryEmail } = user ?? {}
  const name = `${firstName} ${lastName}`.trim()
  return `${baseUrl}?${getCalendlyQueryParams({ name, email: primaryEmail })}`
}

export const getScheduleIntakeCallBaseUrl = (
  deploymentKey: string | undefined,
  locale = 'en',
  env?: string,
) => {
  const pages = getCalendlyICURLObject(env)
  if (locale === 'es') return pages.CALENDLY_URL_ES
  return deploymentKey === DTP_DEPLOYMENT_KEY ? pages.CALENDLY_URL_DTP : pages.CALENDLY_URL
}

export const getScheduleHPCallBaseUrl = (locale = 'en', env?: string) => {
  const pages = getCalendlyHPURLObject(env)
  return locale === 'es' ? pages.CALENDLY_URL_ES : pages.CALENDLY_URL
}

interface SchedulingUrl {
  eventType: EventType
  deploymentKey?: string
  localeString?: string
  user: ApplicantUser | null | undefined
  /** A page for the intake call that the portal names. It counts only outside production. */
  customUrl?: string
  hideEventTypeDetails?: boolean
  env?: string
}

/** Where an applicant books a call of this kind at the scheduling service. */
export const getSchedulingUrl = ({
  eventType,
  deploymentKey,
  localeString,
  user,
  customUrl,
  hideEventTypeDetails = true,
  env,
}: SchedulingUrl) => {
  if (eventType === 'cic')
    return constructScheduleHPCallUrl(getScheduleHPCallBaseUrl(localeString, env), user)
  const isCustom =
    env !== 'PRODUCTION' && customUrl !== getCalendlyICURLObject('PRODUCTION').CALENDLY_URL && customUrl
  const baseUrl = isCustom || getScheduleIntakeCallBaseUrl(deploymentKey, localeString, env)
  return constructScheduleIntakeCallUrl(baseUrl, user, hideEventTypeDetails)
}
