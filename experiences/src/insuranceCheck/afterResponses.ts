import { type EligibilityResponse } from '@zelto/wire/insurance'
import { isOlder, isResponseExpected } from '../insurance/recordTimes'
import { type CheckState, type Rules, type Stage } from './checkState'
import { getDiscrepancies } from './getDiscrepancies'
import { findNewestResponse, hasSameMemberId, isEligible } from './responseReaders'

/** The stage to which a new response leads. */
const stageFor = (
  response: EligibilityResponse,
  { stage, lastForm, discrepancies }: CheckState,
  { hasNoSponsor, shouldShowCorrectedInfo, shouldUploadImage }: Rules,
): Stage => {
  if (isEligible(response)) {
    // An empty text among the discrepancies means that the insurer has nothing to suggest.
    const hasCorrections = Object.values(discrepancies).some(Boolean)
    return shouldShowCorrectedInfo && hasCorrections ? 'corrections' : 'eligible'
  }
  // People without a sponsor, such as an employer, need no insurance, so they aren't told of a refusal. If the website still shows the form that
  // they have submitted, `stillChecking` replaces it.
  if (hasNoSponsor) return 'stillChecking'
  // A refusal only replaces screens on which people wait for it, not a form that somebody is filling in.
  if (stage !== 'loading' && stage !== 'waiting') return stage
  if (lastForm === 'firstForm') return 'refused'
  return shouldUploadImage ? 'photos' : 'manualReview'
}

/** The start of the check if the coverage was changed after the newest response. */
const startWithOutdatedResponse = (state: CheckState, response: EligibilityResponse): CheckState => {
  const { coverage } = state
  // The change was a few minutes ago, so the insurer may still respond to it.
  if (isResponseExpected(coverage)) return { ...state, stage: 'waiting', polledCoverage: coverage }
  // Somebody who was eligible stays so, unless the member id has changed. An old refusal doesn't count any more: the change
  // may have corrected its cause.
  const isStillEligible = isEligible(response) && hasSameMemberId(response, coverage)
  return { ...state, stage: isStillEligible ? 'eligible' : 'firstForm' }
}

/**
 * The state after the insurer's responses were loaded. Only the newest one counts:
 *
 * | the newest response        | what happens                                                                      |
 * | -------------------------- | --------------------------------------------------------------------------------- |
 * | doesn't exist              | `firstForm` is shown, unless the applicant is waiting for the first response      |
 * | is older than the coverage | at the start, `startWithOutdatedResponse` decides. Later, the response is ignored |
 * | was handled before         | nothing                                                                           |
 * | is new                     | `stageFor` decides                                                                |
 *
 * Once the applicant was told that the insurance pays, no later response changes that. An empty list does: then
 * the response that said so doesn't exist any more.
 */
export const afterResponses = (
  state: CheckState,
  responses: EligibilityResponse[],
  rules: Rules,
): CheckState => {
  const { stage, user, coverage, polledCoverage } = state

  const newest = findNewestResponse(responses)
  if (!newest) {
    const isResponsePending = stage === 'waiting' || stage === 'stillChecking'
    return isResponsePending ? state : { ...state, stage: 'firstForm' }
  }
  if (stage === 'eligible') return state
  if (isOlder(newest, coverage)) return stage === 'loading' ? startWithOutdatedResponse(state, newest) : state

  const wasHandled = !!state.response && state.response.id?.value === newest.id?.value
  if (wasHandled) return state

  const withResponse = {
    ...state,
    response: newest,
    discrepancies: getDiscrepancies(newest, user, coverage),
  }
  const nextStage = stageFor(newest, withResponse, rules)
  return {
    ...withResponse,
    stage: nextStage,
    // On `stillChecking` the polling goes on, since the insurance may turn out to pay after all.
    polledCoverage: nextStage === 'stillChecking' ? polledCoverage : undefined,
  }
}
