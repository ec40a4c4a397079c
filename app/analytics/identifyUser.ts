import { identifyAnalyticsUser } from '@zelto/platform/analytics'
import { differenceInDays } from '@zelto/utils/days'
import { type Properties } from './events'

interface UserProperties extends Properties {
  zelto_id: string | null
  adaptation_date?: string | null
  adaptation_days?: number | null
}

/** Tells the analytics who is using the app. All following events belong to this person. */
export const identifyUser = (user: UserProperties) => {
  const { adaptation_date, adaptation_days } = user
  identifyAnalyticsUser(String(user.zelto_id), {
    ...user,
    adaptation_days:
      adaptation_days || !adaptation_date
        ? adaptation_days
        : differenceInDays(new Date(), new Date(adaptation_date)),
  })
}
