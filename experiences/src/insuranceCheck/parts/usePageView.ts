import { useEffect, useRef } from 'react'
import { type Tracking } from '../CheckProps'
import { useIsOldVersion } from '../useIsOldVersion'

interface Options extends Pick<Tracking, 'trackPageViewed'> {
  /** When one of these values changes, the screen counts as viewed again. Pass the same number of values in each render. */
  viewedContent?: unknown[]
}

/**
 * Reports the view of a screen when it appears. The new version of the check reports it again when `trackPageViewed` or one
 * of the `viewedContent` changes. The websites have always counted the views like that, so the numbers stay comparable.
 */
export const usePageView = (path: string, { trackPageViewed, viewedContent = [] }: Options) => {
  const isReportedOnce = useIsOldVersion()
  const reportedContent = useRef<unknown[]>(undefined)

  // The effect runs after each render, and compares the content itself, since its length depends on the screen.
  useEffect(() => {
    const content = [trackPageViewed, ...viewedContent]
    const lastContent = reportedContent.current
    const isSame = lastContent && content.every((value, index) => value === lastContent[index])
    if (isSame || (lastContent && isReportedOnce)) return
    reportedContent.current = content
    trackPageViewed(path)
  })
}
