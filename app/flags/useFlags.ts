import { useEffect, useMemo, useState } from 'react'
import { applyFlag } from './applyFlag'
import { featureFlagKeys } from './featureFlagKeys'
import { ZeltoLaunchDarklyClient } from './flagClient'

/** The app's name of a flag, and the method of the flag client that reads it. */
type FlagRow = readonly [keyof typeof featureFlagKeys, 'getBooleanFlag' | 'getBooleanFlagWithReason']

/**
 * Reads several feature flags for a screen. `flags` has their values under the names that `table` gives them; until they are
 * loaded, all are false. `areLoaded` becomes true after three seconds at the latest (`applyFlag`), so a screen can wait for it.
 *
 * Define `table` outside of the component: a new object would load the flags again.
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
  return { flags, areLoaded: !!values }
}
