import { createFlagService } from './createFlagService'
import { launchDarklyFlags } from './launchDarklyFlags'
import { localFlags } from './localFlags'

export type { FlagDetail, FlagService, FlagServiceSettings, FlagUser } from './types'

/**
 * The feature flags of the app. They come from LaunchDarkly, or from the local back end for an environment without a
 * key.
 */
export const flagService = createFlagService((environment, settings) => {
  const mobileKey = settings.mobileKeys[environment]
  return mobileKey
    ? launchDarklyFlags(mobileKey, settings.launchDarklyTimeoutSeconds)
    : localFlags(settings.localUrl(environment), settings.localTimeoutMs)
})
