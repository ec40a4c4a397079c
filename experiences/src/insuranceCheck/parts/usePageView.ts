import { useEffect, useRef } from 'react'
import { type Tracking } from '../CheckProps'
import { useIsOldVersion } from '../useIsOldVersion'

/**
 * Reports that a screen is seen. The old version of the check does so once. The new one does so again whenever
 * `trackPageViewed` or a part of the `content` is another one: whoever counts the page views expects them like that.
 */
export const usePageView = (
  path: string,
  { trackPageViewed }: Pick<Tracking, 'trackPageViewed'>,
  content: unknown[] = [],
) => {
  const isReportedOnce = useIsOldVersion()
  const reported = useRef<unknown[]>(undefined)
  useEffect(() => {
    const { current: before } = reported
    const now = [trackPageViewed, ...content]
    if (before && (isReportedOnce || now.every((part, index) => part === before[index]))) return
    reported.current = now
    trackPageViewed(path)
  })
}
