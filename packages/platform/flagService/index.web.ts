import { createFlagService } from './createFlagService'
import { localFlags } from './localFlags'

export type { FlagDetail, FlagService, FlagServiceSettings, FlagUser } from './types'

export const flagService = createFlagService((environment, { localUrl, connectionTimeoutMs }) =>
  localFlags(localUrl(environment), connectionTimeoutMs),
)
