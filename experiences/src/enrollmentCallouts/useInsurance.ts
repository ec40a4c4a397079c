import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { type Requests } from '../contexts/RequestContext'
import { hasCoverage } from '../insurance/hasCoverage'

/** Whether the applicant has an insurance, and what that has answered. */
export const useInsurance = (epGet: Requests['epGet']) => {
  // If that can't be loaded, `hasCoverage` says yes.
  const insurance = useLoad(async () => ((await hasCoverage(epGet)) ? 'entered' : 'missing'))
  const eligibility = useLoad<NormalizedEligibilityResponse | undefined>(() =>
    epGet('/normalized_eligibility_responses'),
  )
  return {
    hasCoverage: insurance.data === 'entered',
    eligibilityOutcome: eligibility.data?.outcome,
    isLoading: insurance.isLoading || eligibility.isLoading,
    reload: () => {
      insurance.tryAgain()
      eligibility.tryAgain()
    },
  }
}
