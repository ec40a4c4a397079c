import { captureException } from '@zelto/platform/crashReporter'
import { useAppeared } from '@zelto/platform/navigation'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { useEffect, useEffectEvent, useState } from 'react'
import { type TodayPage } from './usePage'

/** What Today gives each of its sections. */
export interface SectionProps<Page = TodayPage> {
  page: Page
  /** Until the whole page is loaded, a section shows a placeholder or nothing. */
  allLoaded: boolean
  /** Changes whenever the section has to load again. */
  lastRefreshedAt: number
  /** To be called once the first load has ended, even if it failed. */
  doneLoading: () => void
}

/**
 * Loads the data of a section of Today: on mount, each time that `lastRefreshedAt` changes, and after a failure also when
 * the screen comes back into view. While `lastRefreshedAt` is undefined, it waits.
 */
export const useSectionLoad = (
  {
    lastRefreshedAt,
    doneLoading,
  }: Pick<SectionProps, 'doneLoading'> & { lastRefreshedAt: number | undefined },
  load: () => Promise<unknown>,
) => {
  const isWaiting = lastRefreshedAt === undefined
  const loadOrReport = async () => {
    try {
      return isWaiting || (await load())
    } catch (error) {
      captureException(error)
      return false
    }
  }
  const { isLoading, hasFailed, tryAgain } = useLoad(loadOrReport, lastRefreshedAt)
  useAppeared(() => {
    if (hasFailed) tryAgain()
  })

  const [hasLoadedOnce, setLoadedOnce] = useState(false)
  if (!hasLoadedOnce && !isWaiting && !isLoading) setLoadedOnce(true)
  const report = useEffectEvent(doneLoading)
  useEffect(() => {
    if (hasLoadedOnce) report()
  }, [hasLoadedOnce])
  return { isLoading, hasFailed, tryAgain }
}

/** The same for what belongs to a day: it is also loaded anew at midnight, while the page stays open. */
export const useDailySectionLoad = (
  { lastRefreshedAt, doneLoading }: Pick<SectionProps, 'lastRefreshedAt' | 'doneLoading'>,
  load: () => Promise<unknown>,
) => {
  const today = useToday()
  // A change of either has the section load again.
  return { today, ...useSectionLoad({ lastRefreshedAt: lastRefreshedAt + today, doneLoading }, load) }
}
