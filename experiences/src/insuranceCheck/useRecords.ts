import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { useEffect, useEffectEvent } from 'react'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { afterResponses } from './afterResponses'
import { type CheckProps, type NewerProps } from './CheckProps'
import { type Check } from './checkState'
import { loadCoverages, loadResponses, loadUser } from './loaders'
import { useVersion } from './versions'

/** Loads what the check begins with: the applicant and their insurance, and then what the insurer has said to it. */
export const useRecords = (
  { client, hardcodedEligResponses, ...rules }: CheckProps & NewerProps,
  { change }: Check,
) => {
  const { followsClient } = useVersion()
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
  const judge = useEffectEvent((given: EligibilityResponse[]) =>
    change(before => afterResponses(before, given, rules)),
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
