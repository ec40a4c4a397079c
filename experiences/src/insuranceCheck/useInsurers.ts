import { type RestClient } from '@zelto/components/context/clients'
import { type SfDeployment, type SfDeploymentPayor } from '@zelto/wire/insurance'
import { useEffect, useEffectEvent, useState } from 'react'
import { type CheckProps, type NewerProps } from './CheckProps'
import { loadDeployments, loadPayors } from './loaders'
import { getCarrierDropdownOptions, getDeploymentByKey, getOrganizationIdByName, isSameText } from './readers'
import { useIsOldVersion } from './useIsOldVersion'

interface Lists {
  /** Unset if they couldn't be loaded. */
  deployments?: SfDeployment[]
  payors?: SfDeploymentPayor[]
}

/** `before` is what an earlier load has given. It stays for a list that can't be loaded again. */
const loadLists = async (client: RestClient, before: Lists | undefined): Promise<Lists> => {
  const [deployments, payors] = await Promise.all([
    loadDeployments(client).catch(() => before?.deployments),
    loadPayors(client).catch(() => before?.payors),
  ])
  return { deployments, payors }
}

/**
 * The insurers that can be chosen: those of the applicant's deployment, or what the website gives. Without any, the name is
 * typed.
 */
export const useInsurers = (
  {
    client,
    structuredPayersEnabled,
    insurerOptions = [],
    deploymentKey,
    trackGenericEvent,
  }: CheckProps & NewerProps,
  /** Whenever this is another value, the insurers are loaded again. */
  loadKey: unknown,
) => {
  const [lists, setLists] = useState<Lists>()
  const reload = () => void loadLists(client, lists).then(setLists)
  const load = useEffectEvent(reload)
  useEffect(() => load(), [loadKey])

  // The portal may write a deployment's id as a number in one list and as a text in the other. Only the old version of the
  // check takes them for the same.
  const isSameId = useIsOldVersion() ? isSameText : Object.is
  const { deployments, payors } = lists ?? {}
  const options = structuredPayersEnabled
    ? getCarrierDropdownOptions(payors, getDeploymentByKey(deploymentKey, deployments), isSameId)
    : insurerOptions
  const report = useEffectEvent(() => {
    if (structuredPayersEnabled && options.length)
      trackGenericEvent?.('Apply HH Insurance Structured Payers Available')
  })
  useEffect(() => report(), [deployments, payors])

  return {
    options,
    /** Whether it is still open what can be chosen. */
    isLoading: !!structuredPayersEnabled && !lists,
    reload,
    /** The organization by which the programme knows an insurer. */
    organizationOf: (name: string) =>
      structuredPayersEnabled ? getOrganizationIdByName(payors, name) : undefined,
  }
}
