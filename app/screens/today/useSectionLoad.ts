import { captureException } from '@zelto/platform/crashReporter'
import { useEffect, useRef, useState } from 'react'

/** What Today gives each of its sections. */
export interface SectionProps {
  /** Until the whole page is loaded, a section shows a placeholder or nothing. */
  allLoaded: boolean
  /** Changes whenever the section has to load again. */
  lastRefreshedAt: number
  /** To be called once the first load has ended, even if it failed. */
  doneLoading: () => void
}

/**
 * Loads the data of a section of Today: on mount, and each time that `lastRefreshedAt` changes. Of several loads only the
 * newest counts. While `lastRefreshedAt` is undefined, it waits.
 */
export const useSectionLoad = (
  {
    lastRefreshedAt,
    doneLoading,
  }: Pick<SectionProps, 'doneLoading'> & { lastRefreshedAt: number | undefined },
  load: () => Promise<unknown>,
) => {
  const [hasLoadedOnce, setLoadedOnce] = useState(false)
  const latest = useRef({ load, doneLoading })
  useEffect(() => {
    latest.current = { load, doneLoading }
  })
  const hasReported = useRef(false)

  useEffect(() => {
    if (lastRefreshedAt === undefined) return
    let isNewest = true
    const finish = () => {
      if (!isNewest) return
      setLoadedOnce(true)
      if (!hasReported.current) latest.current.doneLoading()
      hasReported.current = true
    }
    latest.current.load().catch(captureException).then(finish)
    return () => {
      isNewest = false
    }
  }, [lastRefreshedAt])
  return { hasLoadedOnce }
}
