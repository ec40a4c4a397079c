/** The person, or the device of an unknown one, for whom flags are evaluated. */
export interface FlagUser {
  key: string
  anonymous: boolean
  /** Attributes of the user that the rules of the flags can use. */
  custom: Record<string, unknown>
}

/** The value of a flag for the current user. */
export interface FlagDetail {
  value: unknown
  /** Why the flag has this value: "RULE_MATCH", "FALLTHROUGH" and so on. */
  reason?: { kind?: string }
}

export interface FlagServiceSettings {
  /** The keys for LaunchDarkly, by the name of the environment. */
  mobileKeys: Record<string, string | undefined>
  /** The timeout for requests to the local back end. */
  localTimeoutMs: number
  /** The timeout for requests to LaunchDarkly. */
  launchDarklyTimeoutSeconds: number
  /** The address of the local back end, which provides the flags if there is no mobile key. */
  localUrl: (environment: string) => string | undefined
}

export interface FlagService {
  /** Must be called first, and only once. Rejects if the flags of the build's own environment can't be loaded. */
  configure: (settings: FlagServiceSettings, user: FlagUser) => Promise<void>
  /** Switches to another user and loads their flags. Rejects if they can't be loaded. */
  identify: (user: FlagUser) => Promise<void>
  /** Returns the values of all flags. Without an environment, it is that of the build. */
  allFlags: (environment?: string) => Promise<Record<string, unknown>>
  /** Returns the value of one flag, or the fallback if there is no such flag. */
  variationDetail: (key: string, fallback: unknown, environment: string) => Promise<FlagDetail>
}

/** Provides the flags of one environment. */
export interface FlagSource {
  /** Loads the user's flags. Rejects if they can't be loaded. */
  identify: (user: FlagUser) => Promise<void>
  allFlags: () => Promise<Record<string, unknown>>
  variationDetail: (key: string, fallback: unknown) => Promise<FlagDetail>
}
