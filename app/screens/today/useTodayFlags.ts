import { useFlags } from '../../flags/useFlags'

/** For each flag, its key in `featureFlagKeys` and the method of the flag client that reads it. */
const FLAGS = {
  isPhasesDisabled: ['phases_disabled', 'getBooleanFlag'],
  isZeltoInsightsUIEnabled: ['display_zelto_insights', 'getBooleanFlag'],
  hideUnusedFeatures: ['hide_unused_features', 'getBooleanFlag'],
  isTreatmentJourneyUIEnabled: ['display_treatment_journey', 'getBooleanFlagWithReason'],
  isPersonalNotesEnabled: ['create_and_view_personal_notes', 'getBooleanFlagWithReason'],
} as const

export type TodayFlags = Record<keyof typeof FLAGS, boolean>

/** Loads the feature flags that decide what Today shows. Until they have loaded, all are false. */
export const useTodayFlags = () => useFlags(FLAGS)
