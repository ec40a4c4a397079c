import { type SfDeployment, type SfDeploymentPayor } from '@zelto/wire/insurance'

// A deployment is the programme of one employer or health plan. The portal's records call the insurers that pay under it its
// payors. In the forms, applicants choose one of them as their insurance carrier.

export const getDeploymentByKey = (key: string | undefined, deployments: SfDeployment[] | undefined) =>
  deployments?.find(({ deploymentKey }) => deploymentKey === key)

interface Options {
  /** Whether the number 12 and the text "12" are the same id. Otherwise a payor with an id of the other type isn't found. */
  ignoresIdType?: boolean
}

/** The names of the payors that applicants under this deployment can choose from. */
export const getCarrierDropdownOptions = (
  payors: SfDeploymentPayor[] | undefined,
  deployment: SfDeployment | undefined,
  { ignoresIdType = false }: Options = {},
) => {
  if (!deployment || !payors) return []
  const { id } = deployment
  const deploymentPayors = payors.filter(({ deploymentId }) =>
    ignoresIdType ? String(deploymentId) === String(id) : deploymentId === id,
  )
  return deploymentPayors.flatMap(({ name }) => (name ? [name] : []))
}

/**
 * The id of a payor's organization in the programme's records. Undefined if the name isn't exactly that of a payor. Payors of
 * several deployments can have the same name: that of the applicant's own deployment comes first.
 */
export const getOrganizationIdByName = (
  payors: SfDeploymentPayor[] | undefined,
  name: string,
  deployment?: SfDeployment,
) => {
  const namesakes = payors?.filter(payor => payor.name === name)
  const ownPayor =
    deployment && namesakes?.find(({ deploymentId }) => String(deploymentId) === String(deployment.id))
  return (ownPayor ?? namesakes?.[0])?.payorOrganizationId ?? undefined
}
