import { createFlagService } from './createFlagService'
import { launchDarklyFlags } from './launchDarklyFlags'
import { localFlags } from './localFlags'

export type { FlagDetail, FlagService, FlagServiceSettings, FlagUser } from './types'

export const flagService = createFlagService((environment, settings) => {
  const mobileKey = settings.mobileKeys[environment]
  return mobileKey
    ? launchDarklyFlags(mobileKey, settings.waitSeconds)
    : localFlags(settings.localUrl(environment), settings.connectionTimeoutMs)
})
