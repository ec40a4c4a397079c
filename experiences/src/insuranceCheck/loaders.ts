import { type RestClient } from '@zelto/components/context/clients'
import { hasFields } from '@zelto/utils/values'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import {
  type Coverage,
  type EligibilityResponse,
  type SfDeployment,
  type SfDeploymentPayor,
} from '@zelto/wire/insurance'
import { COVERAGES_ENDPOINT } from './constants'

export type Loader<Answer> = (client: RestClient, receive: (answer: Answer) => void) => Promise<void>

/** Never fails: without an answer that can be read, `receive` isn't called. */
const load =
  <Answer>(
    path: string,
    failure: string,
    isReadable: (answer: unknown) => boolean = Array.isArray,
  ): Loader<Answer> =>
  async (client, receive) => {
    try {
      const answer = await client.get(path)
      if (!isReadable(answer)) throw new Error(`GET ${path}: not readable`)
      receive(answer)
    } catch (error) {
      console.log(error, failure)
    }
  }

export const fetchCoverages = load<Coverage[]>(COVERAGES_ENDPOINT, 'error getting coverages')
export const fetchEligibilityResponses = load<EligibilityResponse[]>(
  '/eligibility_responses',
  'error getting eligibilityResponses',
)
export const fetchUser = load<ApplicantUser>('/users/self', 'error getting EP patient', hasFields)
export const fetchDeployments = load<SfDeployment[]>('/deployments', 'error getting salesforce deployments')
export const fetchDeploymentPayors = load<SfDeploymentPayor[]>(
  '/deployment_payors',
  'error getting salesforce deployment payors',
)

/** Drops an answer if one that was asked for later has already come: it would look new, and is old. */
export const inOrder = <Answer>(loader: Loader<Answer>): Loader<Answer> => {
  let asked = 0
  let latest = 0
  return async (client, receive) => {
    const own = ++asked
    await loader(client, answer => {
      if (own < latest) return
      latest = own
      receive(answer)
    })
  }
}
