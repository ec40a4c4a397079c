import { captureException } from '@zelto/platform/crashReporter'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type TodayPage } from './usePage'

/** What Today gives each of its sections. */
export interface SectionProps {
  page: TodayPage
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
  const [loadedFor, setLoadedFor] = useState<number>()
  const hasReported = useRef(false)
  const startLoading = useEffectEvent(load)
  const finish = useEffectEvent(() => {
    setLoadedFor(lastRefreshedAt)
    if (!hasReported.current) doneLoading()
    hasReported.current = true
  })

  useEffect(() => {
    if (lastRefreshedAt === undefined) return
    let isNewest = true
    startLoading()
      .catch(captureException)
      .then(() => isNewest && finish())
    return () => {
      isNewest = false
    }
  }, [lastRefreshedAt])
  return { hasLoadedOnce: loadedFor !== undefined, isLoading: loadedFor !== lastRefreshedAt }
}
