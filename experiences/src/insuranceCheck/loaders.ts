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

/** Gives a function that loads from a path. It rejects if the answer can't be read, too. Each failure is in the log. */
const loaderOf = <Answer>(
  path: string,
  failure: string,
  isReadable: (answer: unknown) => boolean = Array.isArray,
) => {
  const load = async (client: RestClient): Promise<Answer> => {
    const answer = await client.get(path)
    if (!isReadable(answer)) throw new Error(`GET ${path}: not readable`)
    return answer
  }
  return (client: RestClient) => logged(load(client), failure)
}

export const loadCoverages = loaderOf<Coverage[]>('/coverages', 'error getting coverages')
export const loadResponses = loaderOf<EligibilityResponse[]>(
  '/eligibility_responses',
  'error getting eligibilityResponses',
)
export const loadUser = loaderOf<ApplicantUser>('/users/self', 'error getting EP patient', hasFields)
export const loadDeployments = loaderOf<SfDeployment[]>(
  '/deployments',
  'error getting salesforce deployments',
)
export const loadPayors = loaderOf<SfDeploymentPayor[]>(
  '/deployment_payors',
  'error getting salesforce deployment payors',
)
