import { type RestClient } from '@zelto/components/context/clients'
import { type SfDeployment, type SfDeploymentPayor } from '@zelto/wire/insurance'
import { useEffect, useEffectEvent, useState } from 'react'
import { type CheckOptions } from './CheckProps'
import { loadDeployments, loadPayors } from './loaders'
import { getCarrierDropdownOptions, getDeploymentByKey, getOrganizationIdByName } from './payors'
import { useIsV1 } from './useIsV1'

/** A list that couldn't be loaded is undefined. */
interface Lists {
  deployments?: SfDeployment[]
  payors?: SfDeploymentPayor[]
}

/** Loads both lists. If one of them can't be loaded, the result contains that of the last load. */
const loadLists = async (client: RestClient, lastLists: Lists | undefined): Promise<Lists> => {
  const [deployments, payors] = await Promise.all([
    loadDeployments(client).catch(() => lastLists?.deployments),
    loadPayors(client).catch(() => lastLists?.payors),
  ])
  return { deployments, payors }
}

/**
 * The insurers among which the applicant can choose: those of their deployment, or the `insurerOptions` of the website. If
 * there are none, the forms have a text field instead. Another `loadKey` loads the insurers again.
 */
export const useInsurers = (props: CheckOptions, loadKey: unknown) => {
  const { client, structuredPayersEnabled, insurerOptions = [], deploymentKey, trackGenericEvent } = props
  const [lists, setLists] = useState<Lists>()
  const reload = () => void loadLists(client, lists).then(setLists)
  const load = useEffectEvent(reload)
  useEffect(() => load(), [loadKey])

  const { deployments, payors } = lists ?? {}
  const deployment = getDeploymentByKey(deploymentKey, deployments)
  const deploymentInsurers = getCarrierDropdownOptions(
    payors,
    deployment,
    // The portal may write a deployment's id as a number in one list, and as a text in the other. V1 of the check finds the
    // insurers even so. V2 doesn't, and people type the name of their insurer into a text field.
    { ignoresIdType: useIsV1() },
  )
  const options = structuredPayersEnabled ? deploymentInsurers : insurerOptions

  const reportOptions = useEffectEvent(() => {
    if (structuredPayersEnabled && options.length)
      trackGenericEvent?.('Apply HH Insurance Structured Payers Available')
  })
  useEffect(() => reportOptions(), [deployments, payors])

  return {
    options,
    /** Whether `options` may still change. */
    isLoading: !!structuredPayersEnabled && !lists,
    reload,
    /** The id of the insurer's organization in the programme's records, if there is one. */
    organizationOf: (insurerName: string) =>
      structuredPayersEnabled ? getOrganizationIdByName(payors, insurerName, deployment) : undefined,
  }
}
