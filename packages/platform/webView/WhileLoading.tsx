import { type ReactElement, useEffect, useEffectEvent, useState } from 'react'

/** A web page that takes longer has probably stalled. The system itself would go on waiting for minutes. */
const PATIENCE_MS = 30_000

interface Props {
  loading: ReactElement
  error: ReactElement
  onLate: () => void
}

/** What a person sees until the page is there. */
export const WhileLoading = ({ loading, error, onLate }: Props) => {
  const [isLate, setLate] = useState(false)
  const tell = useEffectEvent(onLate)
  useEffect(() => {
    const timer = setTimeout(() => {
      setLate(true)
      tell()
    }, PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [])
  return isLate ? error : loading
}
