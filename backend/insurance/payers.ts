import type { SfDeployment, SfDeploymentPayor } from '@zelto/wire/insurance'
import { DIRECT_TO_PATIENT, EMPLOYERS } from '../enrollment/deployments'

/** All deployments, which say who pays for whom, in the form of the API for staff and the insurance check. */
export const DEPLOYMENTS: SfDeployment[] = [...Object.values(EMPLOYERS), DIRECT_TO_PATIENT].map(
  ({ applicationDisplayName: name, deploymentKey: key }, index) => ({
    id: `a0D00000000000${index + 1}`,
    name,
    status: 'Live',
    key,
    subtype: name === DIRECT_TO_PATIENT.applicationDisplayName ? 'Individual' : 'Employer',
  }),
)

const payor = (id: string, name: string, payorOrganizationId: string | null = `org-${id}`) => ({
  id,
  deploymentId: DEPLOYMENTS[0]!.id,
  name,
  groupNumbers: null,
  payorOrganizationId,
})

/** The insurers of the first employer. One isn't known as an organization. */
export const PAYORS: SfDeploymentPayor[] = [
  payor('juniper', 'Juniper Health Plan'),
  payor('northfield', 'Northfield Mutual'),
  payor('lantern', 'Cedar Lantern Insurance'),
  payor('prairie', 'Open Prairie Benefits'),
  payor('bay', 'Great Bay Benefits Fund for Coastal Workers and Their Families'),
  payor('thistle', 'Summit Thistle Care'),
  payor('boat', 'Paper Boat Health', null),
]

/** The id of the insurer with this name. Undefined if it isn't known. */
export const organizationNamed = (name: string | undefined) =>
  PAYORS.find(each => each.name === name)?.payorOrganizationId ?? undefined
