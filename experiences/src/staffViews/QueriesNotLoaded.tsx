import { type useQuery } from '@zelto/utils/graphql'
import { useState } from 'react'
import { FormNotLoaded } from '../dynamicForm/FormNotLoaded'

type Query = Pick<useQuery.Result<object>, 'data' | 'previousData' | 'loading' | 'refetch'>

/**
 * For an unknown patient, the back end sends no error, but `{ patient: null }`. A query for another record, such as `user`,
 * would need a check of its own here.
 */
const isPatientNotFound = (data: object) => 'patient' in data && !data.patient

/** Whether a query has ended without data. One that has failed later still has the data of an earlier load. */
const hasNoData = ({ data, previousData, loading }: Query) => {
  const latestData = data ?? previousData
  return !loading && (!latestData || isPatientNotFound(latestData))
}

/** Shows an error if some of the page's GraphQL queries have no data, with a button that sends those again. */
export const QueriesNotLoaded = ({ queries }: { queries: Query[] }) => {
  const [isRetrying, setRetrying] = useState(false)
  const failedQueries = queries.filter(hasNoData)
  // During a retry no query counts as failed, but the error stays, with a spinner in its button.
  if (!failedQueries.length && !isRetrying) return null

  const tryAgain = async () => {
    if (isRetrying) return
    setRetrying(true)
    await Promise.allSettled(failedQueries.map(({ refetch }) => refetch()))
    setRetrying(false)
  }
  return <FormNotLoaded isTrying={isRetrying} tryAgain={() => void tryAgain()} />
}
