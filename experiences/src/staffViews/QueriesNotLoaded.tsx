import { type useQuery } from '@zelto/utils/graphql'
import { useState } from 'react'
import { FormNotLoaded } from '../dynamicForm/FormNotLoaded'

type Query = Pick<useQuery.Result<object>, 'data' | 'previousData' | 'loading' | 'refetch'>

/** Whether its first load has ended without what was asked for. Later loads that fail leave the data there. */
const isMissing = ({ data, previousData, loading }: Query) => {
  const known = data ?? previousData
  return !loading && (!known || ('patient' in known && !known.patient))
}

/** Says that something on the page couldn't be loaded, and tries again. */
export const QueriesNotLoaded = ({ queries }: { queries: Query[] }) => {
  const [isTrying, setTrying] = useState(false)
  const missing = queries.filter(isMissing)
  if (!missing.length && !isTrying) return null
  const tryAgain = async () => {
    if (isTrying) return
    setTrying(true)
    await Promise.allSettled(missing.map(({ refetch }) => refetch()))
    setTrying(false)
  }
  return <FormNotLoaded isTrying={isTrying} tryAgain={() => void tryAgain()} />
}
