import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useEffect } from 'react'

/** Tells that something with this title is shown. Another listener alone is no reason to tell it again. */
export const useLogEvent = (title: string, onLogEvent?: (event: string) => void) => {
  const latest = useLatest(onLogEvent)
  useEffect(() => {
    latest.current?.(`Viewed ${title}`)
  }, [title, latest])
}
