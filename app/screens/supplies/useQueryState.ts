import { type useQuery } from '@zelto/utils/graphql'
import { useEffect } from 'react'
import { loginErrorHandler } from '../../actions/statusHandlers'
import { errorStatus, reportProgramError } from '../../api/apiError'
import { useDispatch } from '../../store/hooks'

/** What `LoadedPage` has to know of a query, and of an order that is still on its way. */
export const useQueryState = (
  { loading, error, refetch }: Pick<useQuery.Result, 'loading' | 'error' | 'refetch'>,
  isWaiting: boolean,
) => {
  const dispatch = useDispatch()
  useEffect(() => {
    if (!error) return
    reportProgramError(error)
    void dispatch(loginErrorHandler(errorStatus(error)))
  }, [error, dispatch])
  const isLoading = loading || isWaiting
  return {
    isLoading,
    hasFailed: !isLoading,
    // The result has its failure, too.
    tryAgain: () => void refetch().catch(() => {}),
  }
}
