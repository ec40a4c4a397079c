import { formatResponse } from '@zelto/utils/keyCase'
import { type NormalizedCoverage, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { isRefusal } from '../contexts/isRefusal'
import { type Requests } from '../contexts/RequestContext'

// The calls for an applicant's insurance. Once the session has ended, `epGet`, `epPost` and `epPatch` give nothing.

const PATH = '/normalized-coverages'

/** What the applicant has entered, by the keys of the form's questions. */
export type Answers = Record<string, any>

export const loadCoverage = async (epGet: Requests['epGet']): Promise<NormalizedCoverage | undefined> => {
  const coverages: NormalizedCoverage[] | undefined = await epGet(PATH)
  return coverages?.at(-1)
}

/** The body of the call that adds a coverage, or changes the one with this id. */
export const createOrUpdateCoverageReq = (answers: Answers, coverageId: string | undefined) => {
  const { memberId, insuranceCarrier, employerId, organizationId, groupId } = answers
  return {
    memberId: memberId ?? '',
    insuranceCarrier: insuranceCarrier ?? '',
    ...(coverageId && { coverageId }),
    ...(employerId && { employerId }),
    ...(organizationId && { organizationIds: [organizationId] }),
    ...(groupId && { groupId }),
  }
}

/** Changes the stored coverage, or adds one if there is none. Gives what is stored then. */
export const saveCoverage = async (
  { epGet, epPost, epPatch }: Requests,
  answers: Answers,
  stored: NormalizedCoverage | undefined,
): Promise<NormalizedCoverage> => {
  const body = createOrUpdateCoverageReq(answers, stored?.coverageId)
  const send = stored?.coverageId ? epPatch : epPost
  const isGroupEmptied = !!stored?.groupId && answers.groupId === ''
  const answer = isGroupEmptied
    ? await send(PATH, { ...body, groupId: '' }).catch(failure => {
        // The portal may take no empty group. Then the rest is saved, and the old group stays.
        if (isRefusal(failure)) return send(PATH, body)
        throw failure
      })
    : await send(PATH, body)

  // Of no answer, as after the end of the session, this makes an empty record.
  const { coverageId, groupId, memberId, insuranceCarrier } = formatResponse<NormalizedCoverage>(answer)
  if (coverageId) return { coverageId, groupId, memberId, insuranceCarrier }
  // The portal may have stored it, and answered without the record.
  const saved = await loadCoverage(epGet)
  if (!saved) throw new Error('The coverage was not saved')
  return saved
}

/** The form's answers have the address of each photo for the screen, and its file beside that. */
export const uploadImageReq = (answers: Answers, coverageId = '') => {
  const form = new FormData()
  const { uploadImageFront_metadata: front, uploadImageBack_metadata: back } = answers
  if (front) form.append('front', front)
  if (back) form.append('back', back)
  form.append('coverage_id', coverageId)
  return form
}

/** Photos go to the same address as a new coverage. By the format the portal knows what it gets. */
export const sendPhotos = ({ epPost }: Requests, answers: Answers, coverageId: string | undefined) =>
  epPost(PATH, uploadImageReq(answers, coverageId))

/** Insurers write the same id with and without hyphens and blanks. */
const toComparable = (memberId: string | null | undefined) => memberId?.replace(/[\W_]/g, '').toUpperCase()

/**
 * Whether a response is about this coverage. After the member id was corrected, a response to the earlier one may still come.
 * Other corrections can't be told by a response: it has no time, and insurers write names in their own way.
 */
export const isResponseTo = (
  coverage: NormalizedCoverage,
  { originalInformation }: NormalizedEligibilityResponse,
) => {
  const asked = toComparable(originalInformation?.memberId)
  const stored = toComparable(coverage.memberId)
  return !asked || !stored || asked === stored
}

/** What the insurer says to the coverage. Gives nothing, or fails, as long as there is no response. */
export const loadResponse = async (epGet: Requests['epGet'], coverage: NormalizedCoverage) => {
  const response: NormalizedEligibilityResponse | undefined = await epGet('/normalized_eligibility_responses')
  const isGiven = !!response && !!(response.outcome || response.discrepancies?.length)
  return isGiven && isResponseTo(coverage, response) ? response : undefined
}
