import { type RestClient } from '@zelto/components/context/clients'
import { hasFields } from '@zelto/utils/values'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import {
  type Coverage,
  type EligibilityResponse,
  type SfDeployment,
  type SfDeploymentPayor,
} from '@zelto/wire/insurance'

/** Gives a function that loads from a path. An answer that can't be read has failed, too. Each failure is in the log. */
const loaderOf =
  <Answer>(path: string, failure: string, isReadable: (answer: unknown) => boolean = Array.isArray) =>
  async (client: RestClient): Promise<Answer> => {
    try {
      const answer = await client.get(path)
      if (!isReadable(answer)) throw new Error(`GET ${path}: not readable`)
      return answer
    } catch (error) {
      console.log(error, failure)
      throw error
    }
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
