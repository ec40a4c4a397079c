import { useEffect, useRef } from 'react'
import { type Tracking } from '../CheckProps'
import { useIsV1 } from '../useIsV1'

interface Options extends Pick<Tracking, 'trackPageViewed'> {
  /** Like the dependencies of an effect: when one of them changes, V2 of the check counts another view. */
  dependencies?: unknown[]
}

/**
 * Reports to analytics that a screen is viewed. V1 of the check does so once for each screen. V2 counts another view when
 * `trackPageViewed` or one of the `dependencies` changes, so a website should pass the same function in each render. Websites
 * compare the numbers with earlier ones, so both ways of counting have to stay.
 */
export const usePageView = (path: string, { trackPageViewed, dependencies = [] }: Options) => {
  const isCountedOnce = useIsV1()
  /** The dependencies at the last report. Undefined until there was one. */
  const reportedDependencies = useRef<unknown[]>(undefined)

  // React wants an effect's own dependencies as a fixed list. Those of the screens differ, so they are compared here.
  useEffect(() => {
    const current = [trackPageViewed, ...dependencies]
    const reported = reportedDependencies.current
    if (reported) {
      const hasChanged = current.some((value, index) => value !== reported[index])
      if (isCountedOnce || !hasChanged) return
    }
    reportedDependencies.current = current
    trackPageViewed(path)
  })
}
