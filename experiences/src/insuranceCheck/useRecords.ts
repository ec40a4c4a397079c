import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useEffect, useEffectEvent } from 'react'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { type CheckProps, type NewerProps } from './CheckProps'
import { afterResponses, type ChangeState } from './checkState'
import { loadCoverages, loadResponses, loadUser } from './loaders'

/** Loads with what the check begins: the applicant, their insurance, and then what the insurer has said to it. */
export const useRecords = (
  { client, hardcodedEligResponses, ...rules }: CheckProps & NewerProps,
  followsClient: boolean,
  change: ChangeState,
) => {
  const records = useLoad(async () => {
    const [user, coverages] = await Promise.all([loadUser(client), loadCoverages(client)])
    return { user, coverage: findCurrentCoverage(coverages) ?? {} }
  }, followsClient && client)
  const { data } = records
  useEffect(() => {
    if (data) change(before => ({ ...before, ...data }))
  }, [data, change])

  const loadedResponses = useLoad(async () => data && (await loadResponses(client)), data)
  const responses = data && (loadedResponses.data ?? hardcodedEligResponses)
  const judge = useEffectEvent((list: NonNullable<typeof responses>) =>
    change(before => afterResponses(before, list, rules)),
  )
  useEffect(() => {
    if (responses) judge(responses)
  }, [responses])

  return {
    hasFailed: !records.isLoading && (records.hasFailed || loadedResponses.hasFailed),
    /** Loads all of it once more. */
    tryAgain: records.tryAgain,
  }
}
