import { type DocumentNode, useQuery } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import { readingWindow } from './readingWindow'
import { useReturnToTab } from './useReturnToTab'

interface Options {
  /** The patient's user id. */
  id: string
  /** Returns the first day of the readings that the query asks for. */
  firstDay: (now: Date) => Date
}

/**
 * Loads a patient's record with a query for `user`, and loads it again at each return to the tab. The record of the load before
 * stays meanwhile, and also if the new load fails: then `isOutdated` is true.
 */
export const usePatientRecord = <Patient extends { id: string }>(
  query: DocumentNode,
  { id, firstDay }: Options,
) => {
  const getVariables = () => ({ id, ...readingWindow(firstDay) })
  const { loading, error, data, previousData, refetch } = useQuery<{ user: Patient | null }>(query, {
    variables: getVariables(),
    fetchPolicy: 'network-only',
  })
  const reload = () => void refetch(getVariables()).catch(noop)
  useReturnToTab(reload)

  // On the next day the query asks for other readings. Until they are loaded, there is no `data`, only `previousData`, which may
  // also be those of another patient.
  const previousPatient = previousData?.user?.id === id ? previousData.user : undefined
  const patient = data ? data.user : previousPatient
  return { patient, isLoading: loading, hasFailed: !!error, isOutdated: !!error && !!patient, reload }
}
