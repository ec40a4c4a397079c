import { type ReactElement, useEffect, useEffectEvent, useState } from 'react'

/** Phones and browsers themselves wait for a stalled page for minutes. */
const TIMEOUT_MS = 30_000

interface Props {
  loading: ReactElement
  error: ReactElement
  onTimeout: () => void
}

/** Covers a web view until its page has loaded. After half a minute the error takes the place of the loading indicator. */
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
