import { getSchedulingUrl } from '@zelto/experiences/scheduling/schedulingUrls'
import { type ApplicantUser } from '@zelto/wire/enrollment'

interface Options {
  locale: string
  user: ApplicantUser | null
  env: string
}

/** Where an applicant books the visit to a provider. The address holds their name and email address. */
export const getSchedulingUrlWrapper = ({ locale, user, env }: Options) =>
  getSchedulingUrl({ eventType: 'cic', localeString: locale, user, env })
