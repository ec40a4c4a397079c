import { captureException } from '@zelto/platform/crashReporter'
import { useAppeared } from '@zelto/platform/navigation'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { useEffect, useEffectEvent } from 'react'
import { type TodayPage } from './usePage'

/** What Today passes to each of its sections. */
export interface SectionProps<Page = TodayPage> {
  page: Page
  /**
   * Whether the section may show its content. Otherwise it shows a placeholder or nothing. False until all sections that the page
   * waits for have loaded. After an error while this section was rendered, false until it has loaded its data again.
   */
  allLoaded: boolean
  /** The time of the last refresh. Another time means that the section has to load again. */
  lastRefreshedAt: number
  /** A section that loads data calls this whenever a load has ended, also after a failure. The page may be waiting for it. */
  doneLoading: () => void
}

interface SectionLoad extends Pick<SectionProps, 'doneLoading'> {
  /**
   * Loads the data. Rejects or resolves to false if that fails, as most actions of the store do. Any other result, also undefined,
   * counts as success.
   */
  load: () => Promise<unknown>
  /** A new key loads the data again. */
  loadKey: string | number
}

/** Loads the data of a section on mount, and for each new `loadKey`. After a failure, also when the screen appears again. */
export const useSectionLoad = ({ load, loadKey, doneLoading }: SectionLoad) => {
  const loadOrReport = async () => {
    try {
      return await load()
    } catch (error) {
      captureException(error)
      return false
    }
  }
  const { isLoading, hasFailed, tryAgain } = useLoad(loadOrReport, loadKey)

  useAppeared(() => {
    if (hasFailed) tryAgain()
  })

  const onLoadEnded = useEffectEvent(doneLoading)
  useEffect(() => {
    if (!isLoading) onLoadEnded()
  }, [isLoading])
  return { isLoading, hasFailed, tryAgain }
}

/**
 * Loads the data of a section that shows the current day: on mount, at each refresh of the page, and at midnight if the page is
 * still open. Also returns the time at which the day began.
 */
export const useDailySectionLoad = (
  { lastRefreshedAt, doneLoading }: Pick<SectionProps, 'lastRefreshedAt' | 'doneLoading'>,
  load: () => Promise<unknown>,
) => {
  const today = useToday()
  const loadKey = `${today} ${lastRefreshedAt}`
  return { today, ...useSectionLoad({ load, loadKey, doneLoading }) }
}
