import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { STATUS_URL } from '../insurance/codeSystems'
import { isOlder, isResponseExpected } from '../insurance/recordTimes'
import { type CheckState, type Rules, type Stage } from './checkState'
import { getDiscrepancies } from './getDiscrepancies'
import { getMemberId } from './readers'

/** The insurer's verdict is "Eligible" or something else. */
const isEligible = ({ outcome }: EligibilityResponse) => {
  const status = outcome?.coding?.find(({ system }) => system?.value === STATUS_URL)
  return status?.code?.value?.toLowerCase() === 'eligible'
}

/** Where a new response leads. */
const stageAfter = (
  response: EligibilityResponse,
  { stage, form, discrepancies }: CheckState,
  { isDTP, shouldShowCorrectedInfo, shouldUploadImage }: Rules,
): Stage => {
  if (isEligible(response)) {
    // An empty text is nothing that could be taken over.
    const hasCorrections = Object.values(discrepancies).some(Boolean)
    return shouldShowCorrectedInfo && hasCorrections ? 'corrections' : 'eligible'
  }
  // People who come by themselves need no insurance. They aren't told of a refusal.
  if (isDTP) return 'unanswered'
  // Nor is anybody who doesn't wait for the response, such as who is filling in a form.
  if (stage !== 'loading' && stage !== 'waiting') return stage
  if (form === 'firstTry') return 'refused'
  return shouldUploadImage ? 'photos' : 'unsettled'
}

/** Whether a response names the member id of the stored coverage. */
const hasMemberIdOf = ({ contained }: EligibilityResponse, coverage: Coverage) => {
  const memberId = getMemberId(coverage).toUpperCase()
  const named = contained?.map(each => each.coverage?.subscriberId?.value?.toUpperCase())
  return !!memberId && !!named?.includes(memberId)
}

/** How the check begins if the insurer's newest response is older than the stored coverage. */
const startWithOlder = (state: CheckState, response: EligibilityResponse): CheckState => {
  const { coverage } = state
  if (isResponseExpected(coverage)) return { ...state, stage: 'waiting', askedAbout: coverage }
  // An insurance is known by its member id. Whatever else was changed, who is covered stays so. But who was refused may have
  // corrected the reason.
  const isCovered = isEligible(response) && hasMemberIdOf(response, coverage)
  return { ...state, stage: isCovered ? 'eligible' : 'firstTry' }
}

const timeOf = ({ meta }: EligibilityResponse) => meta?.lastUpdated?.valueUs ?? 0
const findNewest = (responses: EligibilityResponse[]): EligibilityResponse | undefined =>
  [...responses].sort((first, second) => timeOf(second) - timeOf(first))[0]

/**
 * The check once it has loaded the insurer's responses. Only the newest one counts:
 *
 * | the newest response               | what follows                                                          |
 * | --------------------------------- | --------------------------------------------------------------------- |
 * | doesn't exist                     | the first form with what is stored, unless a response is waited for   |
 * | is older than the stored coverage | nothing, but at the start of the check `startWithOlder`               |
 * | has counted before                | nothing                                                               |
 * | is new                            | `stageAfter`                                                          |
 */
export const afterResponses = (
  state: CheckState,
  responses: EligibilityResponse[],
  rules: Rules,
): CheckState => {
  const { stage, user, coverage, askedAbout } = state
  const newest = findNewest(responses)
  const isWaitedFor = stage === 'waiting' || stage === 'unanswered'
  if (!newest) return isWaitedFor ? state : { ...state, stage: 'firstTry' }
  // Whoever was told that they are covered isn't asked anything more.
  if (stage === 'eligible') return state
  if (isOlder(newest, coverage)) return stage === 'loading' ? startWithOlder(state, newest) : state
  if (state.response && state.response.id?.value === newest.id?.value) return state

  const judged = { ...state, response: newest, discrepancies: getDiscrepancies(newest, user, coverage) }
  const next = stageAfter(newest, judged, rules)
  // Who is told of no refusal may still read that they are covered: the questions to the insurer go on.
  return { ...judged, stage: next, askedAbout: next === 'unanswered' ? askedAbout : undefined }
}
