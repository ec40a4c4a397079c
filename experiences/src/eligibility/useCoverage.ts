import { createQueue } from '@zelto/utils/createQueue'
import { formatResponse } from '@zelto/utils/keyCase'
import { type NormalizedCoverage, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { useRef, useState } from 'react'
import { isRefusal } from '../contexts/isRefusal'
import { useRequestContext } from '../contexts/RequestContext'
import { type Answers, createOrUpdateCoverageReq, uploadImageReq } from './eligibilityRequests'
import { isAnswerTo } from './isAnswerTo'

const PATH = '/normalized-coverages'

/**
 * For whatever reads or changes the insurance. As long as an earlier save is under way, also one of a form that is long
 * closed, nobody knows whether there is an insurance to change: a second one would be created.
 */
export const inCoverageTurn = createQueue()

/** The applicant's insurance, as the portal has it. */
export const useCoverage = () => {
  const { epGet, epPost, epPatch } = useRequestContext()
  const [coverage, setCoverage] = useState<NormalizedCoverage>()
  const latest = useRef(coverage)
  const hold = (stored: NormalizedCoverage | undefined) => {
    latest.current = stored
    setCoverage(stored)
  }

  const load = async () => {
    const coverages: NormalizedCoverage[] | undefined = await epGet(PATH)
    // Without a session the requests give nothing.
    const stored = coverages?.at(-1)
    hold(stored)
    return stored
  }

  /** Changes the insurance that was loaded last. */
  const save = async (answers: Answers) => {
    const { coverageId: id, groupId: held } = latest.current ?? {}
    const given = createOrUpdateCoverageReq(answers, id)
    const send = (sent: object) => (id ? epPatch : epPost)(PATH, sent)
    // Only an emptied field is an empty text. Else the old group would stay with the new insurance.
    const isGroupEmptied = !!held && answers.groupId === ''
    const answer = await send(isGroupEmptied ? { ...given, groupId: '' } : given).catch(failure => {
      if (isGroupEmptied && isRefusal(failure)) return send(given)
      throw failure
    })
    const { coverageId, groupId, memberId, insuranceCarrier } = formatResponse<NormalizedCoverage>(answer)
    if (coverageId) hold({ coverageId, groupId, memberId, insuranceCarrier })
    // Without its id the next save would create a second one.
    else if (!(await load())) throw new Error('There is no coverage')
  }

  const sendPhotos = async (answers: Answers) => {
    await epPost(PATH, uploadImageReq(answers, coverage?.coverageId))
  }

  /** What the insurance says to it. Nothing as long as that is about an earlier one. */
  const loadAnswer = async () => {
    const answer: NormalizedEligibilityResponse | undefined = await epGet('/normalized_eligibility_responses')
    return answer && isAnswerTo(latest.current, answer) ? answer : undefined
  }

  return { coverage, load, save, sendPhotos, loadAnswer }
}
