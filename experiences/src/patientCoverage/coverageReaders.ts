import { type MessageDescriptor } from '@zelto/translations/message'
import { formatDate } from '@zelto/utils/dates'
import {
  type Coverage,
  type EligibilityResponse,
  type HumanName,
  type Instant,
  type SfDeployment,
  type SfDeploymentPayor,
} from '@zelto/wire/insurance'
import {
  DEPLOYMENT_KEY_URL,
  ELIGIBILTY_EXCLUSION_URI,
  REASON_CODE_URL,
  REASON_URL,
  STATUS_URL,
} from '../insurance/codeSystems'
import { readDay } from '../insurance/readDay'

// How staff read insurance records, which come as the back end stores them (`@zelto/wire/insurance`).

/** The uses of names. */
export const USUAL_USE = 1
export const OFFICIAL_USE = 2

/** Stands wherever a value is missing. */
export const NO_DATA = '--'

/** The value of the choice "None", which stands before the insurers. */
export const NO_CARRIER = 'NONE'

type Named = { name?: HumanName[] | null } | null | undefined

const officialName = (patient: Named) => patient?.name?.find(({ use }) => use?.value === OFFICIAL_USE)

export const getFirstName = (patient: Named) => officialName(patient)?.given?.[0]?.value ?? undefined
export const getLastName = (patient: Named) => officialName(patient)?.family?.value ?? undefined

/** "08/30/1966" */
export const getBirthDateString = (birthDate: Instant | null | undefined) => {
  const [year, month, day] = readDay(birthDate)?.split('-') ?? []
  return year && `${month}/${day}/${year}`
}

export const findExclusion = (coverage: Coverage | undefined) =>
  coverage?.type?.coding?.find(({ system }) => system?.value === ELIGIBILTY_EXCLUSION_URI)

/** Why the coverage isn't checked: "None", "Bug" or "ManuallyVerified". */
export const getEligibilityExclusion = (coverage: Coverage | undefined) => {
  const exclusion = findExclusion(coverage)
  return exclusion ? (exclusion.code?.value ?? undefined) : 'None'
}

export const getCoverageOrganization = (coverage: Coverage | undefined) =>
  coverage?.payor?.find(({ uri }) => uri?.value)

export const getResponseDeployment = (
  response: EligibilityResponse | undefined,
  deployments: SfDeployment[] | undefined,
) => {
  const identifier = response?.identifier?.find(({ system }) => system?.value === DEPLOYMENT_KEY_URL)
  const key = identifier?.value?.value
  return key ? deployments?.find(deployment => deployment.key === key) : undefined
}

const findOutcomeCode = (response: EligibilityResponse | undefined, url: string) =>
  response?.outcome?.coding?.find(({ system }) => system?.value === url)?.code?.value

export const getResponseStatusText = (response: EligibilityResponse | undefined) => {
  const status = findOutcomeCode(response, STATUS_URL)
  return status ? status[0]!.toUpperCase() + status.slice(1) : NO_DATA
}
export const getResponseReasonText = (response: EligibilityResponse | undefined) =>
  findOutcomeCode(response, REASON_URL) ?? NO_DATA
export const getResponseReasonCode = (response: EligibilityResponse | undefined) =>
  findOutcomeCode(response, REASON_CODE_URL) ?? NO_DATA

/** "8/30/2026 1:05:00 PM": the day as in the United States, the time as the browser's owner writes it. */
export const getResponseLastCheckedText = (record: Pick<EligibilityResponse, 'meta'> | undefined) => {
  const time = new Date(Number(record?.meta?.lastUpdated?.valueUs ?? NaN) / 1000)
  return Number.isNaN(+time) ? NO_DATA : `${formatDate(time, 'M/d/yyyy')} ${time.toLocaleTimeString()}`
}

/** What staff can choose as the insurer that is asked. The ids are those of organizations. */
export const getCarrierDropdownOptions = (
  payors: SfDeploymentPayor[] | undefined,
  deployment: SfDeployment | undefined,
): { value: string; label: MessageDescriptor }[] => {
  const accepted = deployment
    ? (payors ?? []).filter(({ deploymentId }) => String(deploymentId) === String(deployment.id))
    : []
  return [
    { value: NO_CARRIER, label: { id: NO_CARRIER, defaultMessage: 'None' } },
    ...accepted.flatMap(({ payorOrganizationId: id, name }) =>
      id ? [{ value: id, label: { id, defaultMessage: name ?? '' } }] : [],
    ),
  ]
}

/** The organizations of all insurers, whichever deployment they belong to. Each is there once. */
export const getAllOrganizationIdsFromDeployments = (payors: SfDeploymentPayor[] | undefined) => [
  ...new Set((payors ?? []).flatMap(({ payorOrganizationId }) => payorOrganizationId || [])),
]
