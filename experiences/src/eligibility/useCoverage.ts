import { formatResponse } from '@zelto/utils/keyCase'
import { type NormalizedCoverage } from '@zelto/wire/eligibility'
import { useRef, useState } from 'react'
import { useRequestContext } from '../contexts/RequestContext'
import { type Answers, createOrUpdateCoverageReq, uploadImageReq } from './eligibilityRequests'

const PATH = '/normalized-coverages'

/** The applicant's insurance, as the portal has it. */
export const useCoverage = () => {
  const { epGet, epPost, epPatch } = useRequestContext()
  const [coverage, setCoverage] = useState<NormalizedCoverage>()
  const latestId = useRef<string>(undefined)

  const load = async () => {
    const coverages: NormalizedCoverage[] | undefined = await epGet(PATH)
    // Without a session the requests give nothing.
    const latest = coverages?.at(-1)
    latestId.current = latest?.coverageId
    setCoverage(latest)
    return latest
  }

  /** Changes the insurance that was loaded last. */
  const save = async (answers: Answers) => {
    const send = latestId.current ? epPatch : epPost
    const answer = await send(PATH, createOrUpdateCoverageReq(answers, latestId.current))
    const { coverageId, groupId, memberId, insuranceCarrier } = formatResponse<NormalizedCoverage>(answer)
    if (!coverageId) throw new Error('The answer has no coverage')
    setCoverage({ coverageId, groupId, memberId, insuranceCarrier })
  }

  const sendPhotos = async (answers: Answers) => {
    await epPost(PATH, uploadImageReq(answers, coverage?.coverageId))
  }

  return { coverage, load, save, sendPhotos }
}
