export interface FlagUser {
  key: string
  anonymous: boolean
  /** What rules may ask about the user. */
  custom: Record<string, unknown>
}

export interface FlagDetail {
  value: unknown
  /** Why the flag has this value: "RULE_MATCH", "FALLTHROUGH" and so on. */
  reason?: { kind?: string }
}

export interface FlagServiceSettings {
  /** By the name of the environment. */
  mobileKeys: Record<string, string | undefined>
  /** How long the local back end may take. */
  connectionTimeoutMs: number
  /** How long the flag service may take. */
  waitSeconds: number
  /** Where the local back end answers for the flag service. */
  localUrl: (environment: string) => string | undefined
}

export interface FlagService {
  /** Called once, before all else. Rejects when the flags of the environment that the build starts with can't be had. */
  configure: (settings: FlagServiceSettings, user: FlagUser) => Promise<void>
  /** Asks for the flags of another user. Rejects when they can't be had. */
  identify: (user: FlagUser) => Promise<void>
  allFlags: (environment?: string) => Promise<Record<string, unknown>>
  variationDetail: (key: string, fallback: unknown, environment: string) => Promise<FlagDetail>
}

/** Whoever knows the flags of one environment. */
export interface FlagSource {
  /** Rejects when the user's flags can't be had. */
  identify: (user: FlagUser) => Promise<void>
  allFlags: () => Promise<Record<string, unknown>>
  variationDetail: (key: string, fallback: unknown) => Promise<FlagDetail>
}
