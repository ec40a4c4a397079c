import { isEmpty } from '@zelto/utils/values'
import {
  type ContainedRecord,
  type Coverage,
  type SfDeployment,
  type SfDeploymentPayor,
} from '@zelto/wire/insurance'

export const getPlanName = (coverage: Coverage | undefined) => coverage?.grouping?.plan?.value ?? ''
export const getGroupId = (coverage: Coverage | undefined) => coverage?.grouping?.group?.value ?? ''
export const getMemberId = (coverage: Coverage | undefined) => coverage?.subscriberId?.value ?? ''

/** The use of a legal name. */
const OFFICIAL_USE = 'OFFICIAL'

const officialName = (patient: ContainedRecord['patient']) =>
  patient?.name?.find(({ use }) => use?.value === OFFICIAL_USE)

export const getFirstName = (patient: ContainedRecord['patient']) =>
  officialName(patient)?.given?.[0]?.value ?? undefined
export const getLastName = (patient: ContainedRecord['patient']) =>
  officialName(patient)?.family?.value ?? undefined

/** Takes the number 12 and the text "12" for the same. */
export const isSameText = (first: unknown, second: unknown) => String(first) === String(second)

/** The insurers that an applicant under this deployment can choose from. */
export const getCarrierDropdownOptions = (
  payors: SfDeploymentPayor[] | undefined,
  deployment: SfDeployment | undefined,
  isSameId: (first: unknown, second: unknown) => boolean = Object.is,
) =>
  deployment && payors
    ? payors
        .filter(({ deploymentId }) => isSameId(deploymentId, deployment.id))
        .flatMap(({ name }) => (name ? [name] : []))
    : []

export const getDeploymentByKey = (key: string | undefined, deployments: SfDeployment[] | undefined) =>
  deployments?.find(({ deploymentKey }) => deploymentKey === key)

export const getOrganizationIdByName = (payors: SfDeploymentPayor[] | undefined, name: string) =>
  payors?.find(payor => payor.name === name)?.payorOrganizationId ?? undefined

/** Whether there is a coverage. Without one the check has an empty record. */
export const isStored = ({ id, meta }: Coverage) => !isEmpty(id) && !isEmpty(meta)
