import { getSchedulingUrl, PROVIDER_VISIT } from '@zelto/experiences/scheduling/schedulingUrls'
import { type ApplicantUser } from '@zelto/wire/enrollment'

interface Options {
  locale: string
  user: ApplicantUser | null
  /** The back end's environment, such as "PRODUCTION". */
  env: string
}

/**
 * The address of the page where an applicant books a provider visit. Its query has the applicant's name and email address, so
 * don't log it.
 */
export const getSchedulingUrlWrapper = ({ locale, user, env }: Options) =>
  getSchedulingUrl({ eventType: PROVIDER_VISIT, localeString: locale, user, env })
