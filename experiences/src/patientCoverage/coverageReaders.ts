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

// Functions that read a patient's insurance records, as the back end for staff sends them (`@zelto/wire/insurance`).

/** The codes for the `use` of a name: the one by which a patient is called, and the one in their documents. */
export const USUAL_USE = 1
export const OFFICIAL_USE = 2

/** Displayed in place of a missing value. */
export const NO_DATA = '--'

/** The value of the option "None" in the list of insurers. */
export const NO_CARRIER = 'NONE'

/** The eligibility exclusion of a coverage about which the insurer is asked. */
export const NO_EXCLUSION = 'None'

type PersonWithNames = { name?: HumanName[] | null } | null | undefined

const findOfficialName = (patient: PersonWithNames) =>
  patient?.name?.find(({ use }) => use?.value === OFFICIAL_USE)

export const getFirstName = (patient: PersonWithNames) =>
  findOfficialName(patient)?.given?.[0]?.value ?? undefined
export const getLastName = (patient: PersonWithNames) => findOfficialName(patient)?.family?.value ?? undefined

/** Returns a birth date as MM/DD/YYYY, in the same way in all time zones. */
export const getBirthDateString = (birthDate: Instant | null | undefined) => {
  const [year, month, day] = readDay(birthDate)?.split('-') ?? []
  return year && `${month}/${day}/${year}`
}

/** Finds the coding that says whether staff have excluded the coverage from eligibility checks. */
export const findExclusion = (coverage: Coverage | undefined) =>
  coverage?.type?.coding?.find(({ system }) => system?.value === ELIGIBILTY_EXCLUSION_URI)

/**
 * Returns why the insurer isn't asked about the coverage: "Bug", "ManuallyVerified", or "None" if it is asked. An exclusion
 * without a code gives undefined.
 */
export const getEligibilityExclusion = (coverage: Coverage | undefined) => {
  const exclusion = findExclusion(coverage)
  return exclusion ? (exclusion.code?.value ?? undefined) : NO_EXCLUSION
}

/**
 * Finds the insurer that is asked about the coverage. A coverage may list several insurers, and only one with a `uri` refers
 * to an organization that the back end knows. The others are just names that somebody has typed.
 */
export const getCoverageOrganization = (coverage: Coverage | undefined) =>
  coverage?.payor?.find(({ uri }) => uri?.value)

/** Finds the deployment (the programme of one payer) for which the insurer was asked. */
export const getResponseDeployment = (
  response: EligibilityResponse | undefined,
  deployments: SfDeployment[] | undefined,
) => {
  const identifier = response?.identifier?.find(({ system }) => system?.value === DEPLOYMENT_KEY_URL)
  const key = identifier?.value?.value
  return key ? deployments?.find(deployment => deployment.key === key) : undefined
}

/** An outcome has a code for each of several code systems, such as the status and the reason. */
const findOutcomeCode = (response: EligibilityResponse | undefined, codeSystem: string) =>
  response?.outcome?.coding?.find(({ system }) => system?.value === codeSystem)?.code?.value

export const getResponseStatusText = (response: EligibilityResponse | undefined) => {
  const status = findOutcomeCode(response, STATUS_URL)
  return status ? status[0]!.toUpperCase() + status.slice(1) : NO_DATA
}
export const getResponseReasonText = (response: EligibilityResponse | undefined) =>
  findOutcomeCode(response, REASON_URL) ?? NO_DATA
export const getResponseReasonCode = (response: EligibilityResponse | undefined) =>
  findOutcomeCode(response, REASON_CODE_URL) ?? NO_DATA

/**
 * Returns when a record was last changed, such as "8/30/2026 1:05:00 PM". The date always has the American format, the time
 * has that of the browser's language.
 */
export const getResponseLastCheckedText = (record: Pick<EligibilityResponse, 'meta'> | undefined) => {
  const time = new Date(Number(record?.meta?.lastUpdated?.valueUs ?? NaN) / 1000)
  return Number.isNaN(+time) ? NO_DATA : `${formatDate(time, 'M/d/yyyy')} ${time.toLocaleTimeString()}`
}

/**
 * Returns the options for the insurer that is asked: "None", and the insurers of the deployment. Insurers without an
 * organization are left out, because a coverage can't refer to them.
 */
export const getCarrierDropdownOptions = (
  payors: SfDeploymentPayor[] | undefined,
  deployment: SfDeployment | undefined,
): { value: string; label: MessageDescriptor }[] => {
  const isInDeployment = ({ deploymentId }: SfDeploymentPayor) =>
    // One of the ids may be a number, although it is the same.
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
