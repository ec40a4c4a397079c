import { type MessageDescriptor } from '@zelto/translations/message'
import { type SfDeployment, type SfDeploymentPayor } from '@zelto/wire/insurance'

// The list from which staff choose the insurer that is asked about a patient.

/** The value of the option "None". */
export const NO_CARRIER = 'NONE'

/**
 * Returns the options: "None", and the insurers of a deployment (the programme of one payer). Insurers without an organization
 * are left out, because a coverage can't refer to them.
 */
export const getCarrierDropdownOptions = (
  payors: SfDeploymentPayor[] | undefined,
  deployment: SfDeployment | undefined,
): { value: string; label: MessageDescriptor }[] => {
  const isInDeployment = ({ deploymentId }: SfDeploymentPayor) =>
    // One of the ids may be a number, and the other the same number as a text.
    !!deployment && String(deploymentId) === String(deployment.id)
  const insurers = (payors ?? [])
    .filter(isInDeployment)
    .flatMap(({ payorOrganizationId: id, name }) =>
      id ? [{ value: id, label: { id, defaultMessage: name ?? '' } }] : [],
    )
  return [{ value: NO_CARRIER, label: { id: NO_CARRIER, defaultMessage: 'None' } }, ...insurers]
}

/** Returns the ids of all insurers' organizations, without duplicates. */
export const getAllOrganizationIdsFromDeployments = (payors: SfDeploymentPayor[] | undefined) => [
  ...new Set((payors ?? []).flatMap(({ payorOrganizationId }) => payorOrganizationId || [])),
]
