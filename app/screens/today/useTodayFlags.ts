import { useFlags } from '../../flags/useFlags'

const FLAGS = {
  isPhasesDisabled: ['phases_disabled', 'getBooleanFlag'],
  isZeltoInsightsUIEnabled: ['display_zelto_insights', 'getBooleanFlag'],
  hideUnusedFeatures: ['hide_unused_features', 'getBooleanFlag'],
  isTreatmentJourneyUIEnabled: ['display_treatment_journey', 'getBooleanFlagWithReason'],
  isPersonalNotesEnabled: ['create_and_view_personal_notes', 'getBooleanFlagWithReason'],
} as const

export type TodayFlags = Record<keyof typeof FLAGS, boolean>

export const useTodayFlags = () => useFlags(FLAGS)
