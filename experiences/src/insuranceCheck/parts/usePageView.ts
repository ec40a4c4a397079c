import { useEffect, useRef } from 'react'
import { type Tracking } from '../CheckProps'
import { useVersion } from '../versions'

/**
 * Reports that a screen is seen. The newer version of the check reports it again whenever the website gives another
 * `trackPageViewed`, or one of the inputs changes: whoever counts the page views expects them like that.
 */
export const usePageView = (
  path: string,
  { trackPageViewed }: Pick<Tracking, 'trackPageViewed'>,
  inputs: unknown[] = [],
) => {
  const { repeatsPageViews } = useVersion()
  const reported = useRef<unknown[]>(undefined)
  useEffect(() => {
    const seen = [trackPageViewed, ...inputs]
    const isFirst = !reported.current
    const hasChanged = seen.some((input, index) => input !== reported.current?.[index])
    if (!isFirst && !(repeatsPageViews && hasChanged)) return
    reported.current = seen
    trackPageViewed(path)
  })
}
