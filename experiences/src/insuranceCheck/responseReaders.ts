import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { STATUS_URL } from '../insurance/codeSystems'
import { toComparableMemberId } from '../insurance/toComparableMemberId'
import { getMemberId } from './readers'

const timeOf = ({ meta }: EligibilityResponse) => meta?.lastUpdated?.valueUs ?? 0

export const findNewestResponse = (responses: EligibilityResponse[]): EligibilityResponse | undefined =>
  [...responses].sort((first, second) => timeOf(second) - timeOf(first))[0]

/** Whether the insurance pays for the treatment. A response without a status counts as a refusal. */
export const isEligible = ({ outcome }: EligibilityResponse) => {
  const status = outcome?.coding?.find(({ system }) => system?.value === STATUS_URL)
  return status?.code?.value?.toLowerCase() === 'eligible'
}

/** Whether a response contains the member id of a coverage. */
export const hasSameMemberId = ({ contained }: EligibilityResponse, coverage: Coverage) => {
  const memberId = toComparableMemberId(getMemberId(coverage))
  const idsInResponse = (contained ?? []).map(record => toComparableMemberId(getMemberId(record.coverage)))
  return !!memberId && idsInResponse.includes(memberId)
}
