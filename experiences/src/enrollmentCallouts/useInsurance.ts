import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { type Requests } from '../contexts/RequestContext'
import { hasCoverage } from '../insurance/hasCoverage'

/** Whether the applicant has an insurance, and what that has answered. */
export const useInsurance = (epGet: Requests['epGet']) => {
  // Within a record, since `useLoad` takes false for a failure.
  const coverage = useLoad(async () => ({ isStored: await hasCoverage(epGet) }))
  const eligibility = useLoad<NormalizedEligibilityResponse | undefined>(() =>
    epGet('/normalized_eligibility_responses'),
  )
  return {
    hasCoverage: !!coverage.data?.isStored,
    eligibilityOutcome: eligibility.data?.outcome,
    isLoading: coverage.isLoading || eligibility.isLoading,
    reload: () => {
      coverage.tryAgain()
      eligibility.tryAgain()
    },
  }
}
