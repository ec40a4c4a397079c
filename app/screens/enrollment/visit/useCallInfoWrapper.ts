import { useCallInfo } from '@zelto/experiences/scheduling/useCallInfo'

type Options = Parameters<typeof useCallInfo>[0]

/** What is known of an applicant's next call of this kind, asked for once for each `lastRefreshed`. */
export const useCallInfoWrapper = (
  eventType: Options['eventType'],
  deploymentKey: Options['deploymentKey'],
  epGet: Options['epGet'],
  locale: Options['locale'],
  user: Options['user'],
  env: Options['env'],
  lastRefreshed?: Options['lastRefreshed'],
) => useCallInfo({ eventType, deploymentKey, epGet, locale, user, env, lastRefreshed })
