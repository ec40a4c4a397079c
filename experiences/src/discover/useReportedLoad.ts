import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useEffect, useEffectEvent } from 'react'

type Outcome<Data> = { data: Data } | { error: unknown }

/** Like `useLoad`, but also reports why a load has failed, unless a newer one has taken its place. */
export const useReportedLoad = <Data>(
  load: () => Promise<Data>,
  captureException: (error: unknown) => void,
  subject?: unknown,
) => {
  const {
    data: outcome,
    isLoading,
    tryAgain,
  } = useLoad<Outcome<Data>>(
    () =>
      load().then(
        data => ({ data }),
        error => ({ error }),
      ),
    subject,
  )
  const report = useEffectEvent(captureException)
  useEffect(() => {
    if (outcome && 'error' in outcome) report(outcome.error)
  }, [outcome])
  return {
    data: outcome && 'data' in outcome ? outcome.data : undefined,
    isLoading,
    hasFailed: !isLoading && !!outcome && 'error' in outcome,
    tryAgain,
  }
}
