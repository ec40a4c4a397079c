import { captureException } from '@zelto/platform/crashReporter'
import { useAppeared } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react'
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
 * Loads the data of a section of Today: on mount, each time that `lastRefreshedAt` changes, and after a failure also when
 * the screen comes back into view. A load that rejects or gives false has failed. Of several loads only the newest counts.
 * While `lastRefreshedAt` is undefined, it waits.
 */
export const useSectionLoad = (
  {
    lastRefreshedAt,
    doneLoading,
  }: Pick<SectionProps, 'doneLoading'> & { lastRefreshedAt: number | undefined },
  load: () => Promise<unknown>,
) => {
  const [extraLoads, loadAgain] = useReducer((count: number) => count + 1, 0)
  // Both only grow, so each load has a number of its own.
  const number = lastRefreshedAt === undefined ? undefined : lastRefreshedAt + extraLoads
  const [ended, setEnded] = useState<{ number: number | undefined; hasFailed: boolean }>()
  const isLoading = ended?.number !== number
  const hasFailed = !!ended?.hasFailed
  const hasReported = useRef(false)
  const startLoading = useEffectEvent(load)
  const finish = useEffectEvent((result: unknown) => {
    setEnded({ number, hasFailed: result === false })
    if (!hasReported.current) doneLoading()
    hasReported.current = true
  })

  useEffect(() => {
    if (number === undefined) return
    let isNewest = true
    startLoading()
      .catch(error => {
        captureException(error)
        return false
      })
      .then(result => isNewest && finish(result))
    return () => {
      isNewest = false
    }
  }, [number])
  useAppeared(() => {
    if (hasFailed && !isLoading) loadAgain()
  })
  return { hasLoadedOnce: !!ended, isLoading, hasFailed, loadAgain }
}
