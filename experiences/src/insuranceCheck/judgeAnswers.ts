import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { isAnswerExpected, isOutdated } from '../insurance/isOutdated'
import { ELIGIBILTY_STATUS_URI, ELIGIBLE } from './constants'
import { type Discrepancies, getDiscrepancies } from './getDiscrepancies'
import { getMemberId } from './readers'
import { Stage } from './Stage'

/** How the portal wants the check to go. */
export interface Rules {
  /** Whether the applicant comes directly, not through an employer or a plan. */
  isDTP?: boolean
  /** Whether the applicant may take over what the insurer has on file. */
  shouldShowCorrectedInfo?: boolean
  /** Whether the card is asked for after the second refusal. */
  shouldUploadImage?: boolean
}

/** How far the check is. */
export interface Progress {
  stage: Stage
  /** The newest answer that has counted. */
  seenId: string | null | undefined
  /** What the insurer has on file differently, by that answer. */
  discrepancies: Discrepancies
  /** Whether corrections were sent. They are offered only once. */
  hasCorrected: boolean
}

export const atStart: Progress = {
  stage: Stage.LOADING,
  seenId: 'temp_id',
  discrepancies: {},
  hasCorrected: false,
}

const timeOf = ({ meta }: EligibilityResponse) => meta?.lastUpdated?.valueUs ?? 0

const isEligible = ({ outcome }: EligibilityResponse) => {
  const status = outcome?.coding?.find(({ system }) => system?.value === ELIGIBILTY_STATUS_URI)
  return status?.code?.value?.toLowerCase() === ELIGIBLE.toLowerCase()
}

const stageAfter = (
  answer: EligibilityResponse,
  { stage, discrepancies, hasCorrected }: Progress,
  { isDTP, shouldShowCorrectedInfo, shouldUploadImage }: Rules,
): Stage => {
  if (isEligible(answer)) {
    // An empty text is nothing that could be taken over.
    const differs = Object.values(discrepancies).some(Boolean)
    return shouldShowCorrectedInfo && differs && !hasCorrected ? Stage.CORRECT_INFORMATION : Stage.ELIGIBLE
  }
  if (isDTP) return Stage.TIMEOUT
  if (stage === Stage.POLLING || stage === Stage.LOADING) return Stage.TROUBLESHOOTING
  if (stage === Stage.POLLING_TWO) return shouldUploadImage ? Stage.UPLOAD : Stage.INELIGIBLE
  return stage
}

/** Whether the insurer's answer is about the member id that is stored. */
const namesStored = ({ contained }: EligibilityResponse, stored: Coverage) => {
  const memberId = getMemberId(stored).toUpperCase()
  return (
    !!memberId && !!contained?.some(each => each.coverage?.subscriberId?.value?.toUpperCase() === memberId)
  )
}

/** In these an answer is awaited, or was in vain. */
const WITHOUT_ANSWER: Stage[] = [Stage.POLLING, Stage.POLLING_TWO, Stage.TIMEOUT]

/**
 * Where the insurer's answers lead. Only the newest one counts, and only once. If it is from before the coverage was stored,
 * the check begins with the wait for the next. If that wait would be in vain, it begins with the form, but whoever is covered
 * under the stored member id needs none. A refusal may be about what has been corrected since.
 */
export const judgeAnswers = (
  before: Progress,
  answers: EligibilityResponse[],
  rules: Rules,
  user: ApplicantUser | undefined,
  coverage: Coverage,
): Progress => {
  const [newest] = [...answers].sort((first, second) => timeOf(second) - timeOf(first))
  if (!newest) return WITHOUT_ANSWER.includes(before.stage) ? before : { ...before, stage: Stage.INPUT }
  if (isOutdated(newest, coverage)) {
    if (before.stage !== Stage.LOADING) return before
    if (isAnswerExpected(coverage)) return { ...before, stage: Stage.POLLING }
    // What else it says differently may have been changed on purpose, so no corrections are offered.
    const isCovered = isEligible(newest) && namesStored(newest, coverage)
    return { ...before, stage: isCovered ? Stage.ELIGIBLE : Stage.INPUT }
  }
  const seenId = newest.id?.value
  if (seenId === before.seenId) return before
  const judged = { ...before, seenId, discrepancies: getDiscrepancies(newest, user, coverage) }
  return { ...judged, stage: stageAfter(newest, judged, rules) }
}
