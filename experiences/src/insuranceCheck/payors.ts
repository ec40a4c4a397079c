import { type SfDeployment, type SfDeploymentPayor } from '@zelto/wire/insurance'

// A payor is an insurer that pays under a certain deployment, which is the programme of one employer or health plan.

export const getDeploymentByKey = (key: string | undefined, deployments: SfDeployment[] | undefined) =>
  deployments?.find(({ deploymentKey }) => deploymentKey === key)

interface Options {
  /** Whether the number 12 and the text "12" are the same id. */
  ignoresIdType?: boolean
}

/** The names of the insurers that applicants under this deployment can choose from. */
export const getCarrierDropdownOptions = (
  payors: SfDeploymentPayor[] | undefined,
  deployment: SfDeployment | undefined,
  { ignoresIdType = false }: Options = {},
) => {
  if (!deployment || !payors) return []
  const { id } = deployment
  const ownPayors = payors.filter(({ deploymentId }) =>
    ignoresIdType ? String(deploymentId) === String(id) : deploymentId === id,
  )
  return ownPayors.flatMap(({ name }) => (name ? [name] : []))
}

/** The id of an insurer's organization in the programme's records. Undefined if the name isn't exactly that of a payor. */
export const getOrganizationIdByName = (payors: SfDeploymentPayor[] | undefined, name: string) =>
  payors?.find(payor => payor.name === name)?.payorOrganizationId ?? undefined
