/** A feature flag as evaluated for one person. */
export interface FlagDetail {
  value: unknown
  reason: { kind: 'OFF' | 'FALLTHROUGH' | 'TARGET_MATCH' | 'RULE_MATCH' }
}

/** GET /flags of the local back end, which stands in for the flag service: each flag under its key. */
export type FlagsAnswer = Record<string, FlagDetail>
