import { type RestClient } from '@zelto/components/context/clients'
import { hasFields } from '@zelto/utils/values'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import {
  type Coverage,
  type EligibilityResponse,
  type SfDeployment,
  type SfDeploymentPayor,
} from '@zelto/wire/insurance'
import { logged } from './logged'

/**
 * Creates a function that loads records from a path of the enrollment portal. It logs each failure with `logText`, and
 * rejects. An answer of another kind than expected counts as a failure, too.
 */
const createLoader = <Answer>(
  path: string,
  logText: string,
  isExpected: (answer: unknown) => boolean = Array.isArray,
) => {
  const load = async (client: RestClient): Promise<Answer> => {
    const answer = await client.get(path)
    if (!isExpected(answer)) throw new Error(`GET ${path}: not readable`)
    return answer
  }
  return (client: RestClient) => logged(load(client), logText)
}

export const loadCoverages = createLoader<Coverage[]>('/coverages', 'error getting coverages')
export const loadResponses = createLoader<EligibilityResponse[]>(
  '/eligibility_responses',
  'error getting eligibilityResponses',
)
export const loadUser = createLoader<ApplicantUser>('/users/self', 'error getting EP patient', hasFields)
export const loadDeployments = createLoader<SfDeployment[]>(
  '/deployments',
  'error getting salesforce deployments',
)
export const loadPayors = createLoader<SfDeploymentPayor[]>(
  '/deployment_payors',
  'error getting salesforce deployment payors',
)
