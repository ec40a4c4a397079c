import { useEffect, useRef } from 'react'
import { type Tracking } from '../CheckProps'
import { useVersion } from '../versions'

/**
 * Reports that a screen is seen. In the newer version of the check it is reported again whenever the website gives another
 * `trackPageViewed`, or one of the inputs changes.
 */
export const usePageView = (
  path: string,
  { trackPageViewed }: Pick<Tracking, 'trackPageViewed'>,
  ...inputs: unknown[]
) => {
  const { repeatsPageViews } = useVersion()
  const reported = useRef<unknown[]>(undefined)
  useEffect(() => {
    const seen = repeatsPageViews ? [trackPageViewed, ...inputs] : []
    if (reported.current?.every((input, index) => input === seen[index])) return
    reported.current = seen
    trackPageViewed(path)
  })
}
