import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useEffect } from 'react'

/**
 * Reports "Viewed …" to `onLogEvent` when a form or a page with this title is shown, but not again for a new `onLogEvent`
 * function.
 */
export const useLogEvent = (title: string, onLogEvent?: (event: string) => void) => {
  const latest = useLatest(onLogEvent)
  useEffect(() => {
    latest.current?.(`Viewed ${title}`)
  }, [title, latest])
}
