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
export const useRecords = (props: CheckProps & NewerProps, { change }: Check) => {
  const { client, hardcodedEligResponses } = props
  const { reloadsWithClient } = useVersion()

  const records = useLoad(
    async () => {
      const [user, coverages] = await Promise.all([loadUser(client), loadCoverages(client)])
      return { user, coverage: findCurrentCoverage(coverages) ?? {} }
    },
    reloadsWithClient ? client : undefined,
  )
  const { data: loaded } = records
  useEffect(() => {
    if (loaded) change(before => ({ ...before, ...loaded }))
  }, [loaded, change])

  const fromInsurer = useLoad(async () => loaded && (await loadResponses(client)), loaded)
  // Some websites already know responses. With these the check begins without a wait for the same ones.
  const responses = loaded && (fromInsurer.data ?? hardcodedEligResponses)
  const judge = useEffectEvent((given: EligibilityResponse[]) =>
    change(before => afterResponses(before, given, props)),
  )
  useEffect(() => {
    if (responses) judge(responses)
  }, [responses])

  return {
    hasFailed: !records.isLoading && (records.hasFailed || fromInsurer.hasFailed),
    /** Loads all of it once more. */
    tryAgain: records.tryAgain,
  }
}
