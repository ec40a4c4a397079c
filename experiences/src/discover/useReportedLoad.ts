import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useEffect, useEffectEvent } from 'react'

type Result<Data> = { data: Data } | { error: unknown }

/**
 * Loads data when the component appears, and again each time that `reloadKey` changes, such as the id of what is
 * loaded. An object has to stay the same between renders, or it would load for ever. Errors are passed to `captureException`, except those of a load that a newer one has
 * replaced. Unlike with `useLoad`, a failed load drops the data of the one before.
 */
export const useReportedLoad = <Data>(
  load: () => Promise<Data>,
  captureException: (error: unknown) => void,
  reloadKey?: unknown,
) => {
  const {
    data: result,
    isLoading,
    tryAgain,
  } = useLoad<Result<Data>>(
    () =>
      load().then(
        data => ({ data }),
        error => ({ error }),
      ),
    reloadKey,
  )
  const report = useEffectEvent(captureException)
  useEffect(() => {
    if (result && 'error' in result) report(result.error)
  }, [result])
  return {
    data: result && 'data' in result ? result.data : undefined,
    isLoading,
    hasFailed: !isLoading && !!result && 'error' in result,
    tryAgain,
  }
}
