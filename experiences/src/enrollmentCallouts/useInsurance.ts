import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { type Requests } from '../contexts/RequestContext'
import { hasCoverage } from '../insurance/hasCoverage'

/** Loads whether the applicant has entered an insurance, and whether that covers the treatment ("eligibility"). */
export const useInsurance = (epGet: Requests['epGet']) => {
  // Two words and not true or false, since `useLoad` takes false for a failure. `hasCoverage` never fails: in doubt it says
  // yes.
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
