import { type ReactElement, useEffect, useEffectEvent, useState } from 'react'

/** Phones and browsers themselves wait for a stalled page for minutes. */
const TIMEOUT_MS = 30_000

interface Props {
  loading: ReactElement
  error: ReactElement
  onTimeout: () => void
}

/** What to show until a page has loaded: the loading indicator, and after half a minute the error in its place. */
export const WhileLoading = ({ loading, error, onTimeout }: Props) => {
  const [isTimedOut, setTimedOut] = useState(false)
  const reportTimeout = useEffectEvent(onTimeout)
  useEffect(() => {
    const timer = setTimeout(() => {
      setTimedOut(true)
      reportTimeout()
    }, TIMEOUT_MS)
    return () => clearTimeout(timer)
  }, [])
  return isTimedOut ? error : loading
}
