import { useQuery } from '@zelto/utils/graphql'
import { type EligibilityResponse, type SfDeployment, type SfDeploymentPayor } from '@zelto/wire/insurance'
import { useMemo } from 'react'
import { GET_DEPLOYMENTS, GET_DEPLOYMENTS_PAYERS } from './patientCoverageQueries'
import { getCarrierDropdownOptions } from './readers/carrierOptions'
import { getResponseDeployment } from './readers/responseReaders'

/**
 * Loads the deployments, which are the programmes of employers and health plans, and the insurers that pay for each of them.
 * The back end has both from Salesforce ("SF"). `carrierOptions` are the insurers of the deployment that `newestResponse` is
 * about.
 */
export const useDeployments = (newestResponse: EligibilityResponse | undefined) => {
  const deploymentsQuery = useQuery<{ sfDeployments: SfDeployment[] | null }>(GET_DEPLOYMENTS)
  const payersQuery = useQuery<{ sfDeploymentsPayors: SfDeploymentPayor[] | null }>(GET_DEPLOYMENTS_PAYERS)
  const deployments = deploymentsQuery.data?.sfDeployments ?? undefined
  const payers = payersQuery.data?.sfDeploymentsPayors ?? undefined
  const carrierOptions = useMemo(
    () => getCarrierDropdownOptions(payers, getResponseDeployment(newestResponse, deployments)),
    [payers, newestResponse, deployments],
  )
  return { deployments, carrierOptions, queries: [deploymentsQuery, payersQuery] }
}
