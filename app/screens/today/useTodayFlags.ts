import { captureException } from '@zelto/platform/crashReporter'
import { useEffect, useState } from 'react'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'

/** Each with its key and the way it is read. */
const FLAGS = {
  isPhasesDisabled: ['phases_disabled', 'getBooleanFlag'],
  isZeltoInsightsUIEnabled: ['display_zelto_insights', 'getBooleanFlag'],
  hideUnusedFeatures: ['hide_unused_features', 'getBooleanFlag'],
  isTreatmentJourneyUIEnabled: ['display_treatment_journey', 'getBooleanFlagWithReason'],
  isPersonalNotesEnabled: ['create_and_view_personal_notes', 'getBooleanFlagWithReason'],
} as const

export type TodayFlags = Record<keyof typeof FLAGS, boolean>

const flagsFrom = (values: (readonly [string, boolean])[]) => Object.fromEntries(values) as TodayFlags

const readFlags = async () =>
  flagsFrom(
    await Promise.all(
      Object.entries(FLAGS).map(
        async ([name, [key, read]]) =>
          [name, await ZeltoLaunchDarklyClient[read](featureFlagKeys[key], false)] as const,
      ),
    ),
  )

const ALL_OFF = flagsFrom(Object.keys(FLAGS).map(name => [name, false]))

/** The feature flags of Today. Until they are read, all are off. */
export const useTodayFlags = () => {
  const [flags, setFlags] = useState<TodayFlags>()
  useEffect(() => void readFlags().then(setFlags, captureException), [])
  return { flags: flags ?? ALL_OFF, areRead: !!flags }
}
