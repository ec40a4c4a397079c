// Links to the pages on which applicants book their calls, at an outside scheduling service.

import { type ApplicantUser } from '@zelto/wire/enrollment'
import {
  constructScheduleIntakeCallUrl,
  getScheduleIntakeCallBaseUrl,
  isCustomPageUsed,
} from './intakeCallUrls'
import { constructScheduleHPCallUrl, getScheduleHPCallBaseUrl } from './providerVisitUrls'

/** The intake call: a phone call with an enrollment advisor. "IC" in other names. */
export const INTAKE_CALL = 'ic'
/** The provider visit: a video call with a health provider. "HP call" in other names. */
export const PROVIDER_VISIT = 'cic'
/** Which of the two calls an applicant books. The values are those of the enrollment portal. */
export type EventType = typeof INTAKE_CALL | typeof PROVIDER_VISIT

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
