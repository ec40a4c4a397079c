import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type NormalizedCoverage, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { type Requests } from '../contexts/RequestContext'

/** Whether the applicant has an insurance, and what that has answered. */
export const useInsurance = (epGet: Requests['epGet']) => {
  const coverage = useLoad(async () => {
    const answer: Promise<NormalizedCoverage[] | undefined> = epGet('/normalized-coverages')
    // Whoever's insurance can't be loaded counts as insured.
    return {
      isKnown: await answer.then(
        coverages => coverages?.length !== 0,
        () => true,
      ),
    }
  })
  const eligibility = useLoad<NormalizedEligibilityResponse | undefined>(() =>
    epGet('/normalized_eligibility_responses'),
  )
  return {
    hasCoverage: !!coverage.data?.isKnown,
    eligibilityOutcome: eligibility.data?.outcome,
    isLoading: coverage.isLoading || eligibility.isLoading,
    reload: () => {
      coverage.tryAgain()
      eligibility.tryAgain()
    },
  }
}
