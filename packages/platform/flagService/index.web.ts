import { createFlagService } from './createFlagService'
import { localFlags } from './localFlags'

export type { FlagDetail, FlagService, FlagServiceSettings, FlagUser } from './types'

/** The feature flags of the app. In a browser they always come from the local back end. */
export const flagService = createFlagService((environment, settings) =>
  localFlags(settings.localUrl(environment), settings.localTimeoutMs),
)
