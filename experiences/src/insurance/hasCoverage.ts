import { type NormalizedCoverage } from '@zelto/wire/eligibility'
import { type Requests } from '../contexts/RequestContext'

/**
 * Whether an applicant has entered an insurance. If that can't be loaded, the answer is yes, so that the failure holds nobody
 * up.
 */
export const hasCoverage = async (epGet: Requests['epGet']) => {
  try {
    const coverages: NormalizedCoverage[] | undefined = await epGet('/normalized-coverages')
    return coverages?.length !== 0
  } catch {
    return true
  }
}
