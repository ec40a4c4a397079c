import { getSchedulingUrl, PROVIDER_VISIT } from '@zelto/experiences/scheduling/schedulingUrls'
import { type ApplicantUser } from '@zelto/wire/enrollment'

interface Options {
  locale: string
  user: ApplicantUser | null
  /** The back end's environment, such as "PRODUCTION". */
  env: string
}

/**
 * Returns the address of the page where an applicant books a visit to a provider: `getSchedulingUrl`, which the websites use for
 * all calls, for this one type. The query of the address has the applicant's name and email address, so
 * don't log it.
 */
export const getSchedulingUrlWrapper = ({ locale, user, env }: Options) =>
  getSchedulingUrl({ eventType: PROVIDER_VISIT, localeString: locale, user, env })
