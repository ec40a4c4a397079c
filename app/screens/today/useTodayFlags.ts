import { captureException } from '@zelto/platform/crashReporter'
import { useEffect, useState } from 'react'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'

const FLAGS = {
  isPhasesDisabled: () => ZeltoLaunchDarklyClient.getBooleanFlag(featureFlagKeys.phases_disabled, false),
}

export type TodayFlags = Record<keyof typeof FLAGS, boolean>

const readFlags = async () => {
  const values = await Promise.all(
    Object.entries(FLAGS).map(async ([name, read]) => [name, await read()] as const),
  )
  return Object.fromEntries(values) as TodayFlags
}

const ALL_OFF: TodayFlags = { isPhasesDisabled: false }

/** The feature flags of Today. Until they are read, all are off. */
export const useTodayFlags = () => {
  const [flags, setFlags] = useState<TodayFlags>()
  useEffect(() => void readFlags().then(setFlags, captureException), [])
  return { flags: flags ?? ALL_OFF, areRead: !!flags }
}
