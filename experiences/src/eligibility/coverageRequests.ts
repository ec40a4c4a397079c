import { formatResponse } from '@zelto/utils/keyCase'
import { type NormalizedCoverage } from '@zelto/wire/eligibility'
import { isRefusal } from '../contexts/isRefusal'
import { type Requests } from '../contexts/RequestContext'

// The requests that load and save an applicant's insurance at the enrollment portal. Once the session has ended, `epGet`,
// `epPost` and `epPatch` resolve with undefined.

const PATH = '/normalized-coverages'

/** What the applicant has entered, by the keys of the form's questions. */
export type Answers = Record<string, any>

export const loadCoverage = async (epGet: Requests['epGet']): Promise<NormalizedCoverage | undefined> => {
  const coverages: NormalizedCoverage[] | undefined = await epGet(PATH)
  return coverages?.at(-1)
}

/** Builds the body of the request that changes the coverage with this id, or creates one if there is no id. */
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

/** Changes the stored coverage, or creates one if there is none. Returns the coverage as it is stored after that. */
export const saveCoverage = async (
  { epGet, epPost, epPatch }: Requests,
  answers: Answers,
  stored: NormalizedCoverage | undefined,
): Promise<NormalizedCoverage> => {
  const send = (body: object) => (stored?.coverageId ? epPatch(PATH, body) : epPost(PATH, body))
  const body = createOrUpdateCoverageReq(answers, stored?.coverageId)

  // `body` never contains an empty group id. Without a group id, the portal keeps the stored one. So if the applicant has
  // removed it, an empty one is added here.
  const isGroupRemoved = !!stored?.groupId && answers.groupId === ''
  const reply = isGroupRemoved
    ? await send({ ...body, groupId: '' }).catch(failure => {
        // The portal may refuse an empty group id. The applicant can't change that, so all other answers are saved, and the
        // stored group id stays.
        if (isRefusal(failure)) return send(body)
        throw failure
      })
    : await send(body)

  // Without a reply, `formatResponse` returns an empty record.
  const { coverageId, groupId, memberId, insuranceCarrier } = formatResponse<NormalizedCoverage>(reply)
  if (coverageId) return { coverageId, groupId, memberId, insuranceCarrier }

  // The portal may have saved the coverage, and replied without it.
  const saved = await loadCoverage(epGet)
  if (!saved) throw new Error('The coverage was not saved')
  return saved
}

/**
 * Builds the body of the request that uploads photos of the insurance card. For each photo, the answers contain its local
 * address, and under a second key with the ending `_metadata` its file. The portal needs the file.
 */
export const uploadImageReq = (answers: Answers, coverageId = '') => {
  const form = new FormData()
  const { uploadImageFront_metadata: front, uploadImageBack_metadata: back } = answers
  if (front) form.append('front', front)
  if (back) form.append('back', back)
  form.append('coverage_id', coverageId)
  return form
}

/** Photos are posted to the same path as a new coverage. The portal tells them apart by the format of the body. */
export const uploadPhotos = ({ epPost }: Requests, answers: Answers, coverageId: string | undefined) =>
  epPost(PATH, uploadImageReq(answers, coverageId))
