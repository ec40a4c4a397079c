import { useEffect, useReducer, useState } from 'react'
import { FETCH_TIMEOUT_MS } from '../../api/request'

/** Longer than the timeout of a request, so that the slowest section appears with its data or its error, not with a spinner. */
const LONGEST_WAIT_MS = FETCH_TIMEOUT_MS + 1000

const addName = (names: string[], name: string) => (names.includes(name) ? names : [...names, name])

interface Options {
  /** The names of the sections that have to load first. */
  awaitedSections: string[]
  /** Whether the page has everything else that it needs, such as its feature flags. */
  isReady: boolean
}

/**
 * Whether the page can be shown: as soon as it is ready and `markSectionAsLoaded` was called for each awaited section. After
 * `LONGEST_WAIT_MS` it is shown in any case, even if it isn't ready. `isLoaded` stays true while sections load again.
 */
export const usePageLoaded = ({ awaitedSections, isReady }: Options) => {
  const [loadedSections, markSectionAsLoaded] = useReducer(addName, [])
  const [isLoaded, setLoaded] = useState(false)
  if (!isLoaded && isReady && awaitedSections.every(name => loadedSections.includes(name))) setLoaded(true)

  useEffect(() => {
    if (isLoaded) return
    const timer = setTimeout(() => setLoaded(true), LONGEST_WAIT_MS)
    return () => clearTimeout(timer)
  }, [isLoaded])
  return { isLoaded, markSectionAsLoaded }
}
