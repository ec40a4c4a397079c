import { useCallInfo } from '@zelto/experiences/scheduling/useCallInfo'

type Options = Parameters<typeof useCallInfo>[0]

/**
 * Loads what the enrollment portal knows about an applicant's next call or visit of one kind (`eventType`). Another value of
 * `lastRefreshed` loads it again. This is `useCallInfo` of the flows that the app shares with the websites, without the options
 * that only websites need.
 */
export const useCallInfoWrapper = (
  eventType: Options['eventType'],
  deploymentKey: Options['deploymentKey'],
  epGet: Options['epGet'],
  locale: Options['locale'],
  user: Options['user'],
  env: Options['env'],
  lastRefreshed?: Options['lastRefreshed'],
) => useCallInfo({ eventType, deploymentKey, epGet, locale, user, env, lastRefreshed })
