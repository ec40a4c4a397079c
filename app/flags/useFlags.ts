import { useEffect, useMemo, useState } from 'react'
import { applyFlag } from './applyFlag'
import { featureFlagKeys } from './featureFlagKeys'
import { ZeltoLaunchDarklyClient } from './flagClient'

/** The key of a flag, and the way it is read. */
type FlagRow = readonly [keyof typeof featureFlagKeys, 'getBooleanFlag' | 'getBooleanFlagWithReason']

/**
 * The feature flags of a screen, by the names that it gives them. Until they are read, all are off. A screen that waits for
 * `areRead` doesn't wait longer than `applyFlag`.
 */
export const useFlags = <Name extends string>(table: Record<Name, FlagRow>) => {
  const [values, setValues] = useState<boolean[]>()
  useEffect(() => {
    const reads = Object.values<FlagRow>(table).map(([key, read]) =>
      ZeltoLaunchDarklyClient[read](featureFlagKeys[key], false),
    )
    applyFlag(
      Promise.all(reads),
      reads.map(() => false),
      setValues,
    )
  }, [table])
  const flags = useMemo(() => {
    const entries = Object.keys(table).map((name, index) => [name, values?.[index] ?? false])
    return Object.fromEntries(entries) as Record<Name, boolean>
  }, [table, values])
  return { flags, areRead: !!values }
}
