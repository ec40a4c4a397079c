// The steps that the app assigns to an applicant, as cards on Today, when another step is complete.

import { type RoviviHistoryTask } from '@zelto/wire/enrollment'
import { LABS_ACTION, OPTIONAL_LABS_ACTION, SCHEDULE_HP_ACTION } from './enrollmentActions'
import {
  getIsReadyForCicAction as isReadyForVisit,
  getIsReadyForLabsAction as isReadyForLabs,
  needsInsurance,
  type Tasks,
} from './enrollmentReadiness'

/**
 * Returns the slugs of the last steps, the lab work and the visit, without those that are done or can't be done yet. Websites
 * call it, too, so the order of its parameters can't be changed.
 */
export const getFinalEnrollmentActions = (
  hasCoverage: boolean,
  isHistoryComplete: boolean,
  opsTasks: Tasks,
  labsRequirement: string | undefined,
  streamlinedFlag: string,
) => {
  const isDone = (task: 'labs' | 'hp') => opsTasks?.[task]?.enrollmentOpsTaskStatus === 'closed'

  const canDoLabs = isReadyForLabs(hasCoverage, isHistoryComplete, opsTasks, streamlinedFlag)
  const canVisit = isReadyForVisit(hasCoverage, isHistoryComplete, opsTasks, streamlinedFlag)

  const actions: string[] = []
  if (canDoLabs && !isDone('labs'))
    actions.push(labsRequirement === 'NOT_REQUIRED' ? OPTIONAL_LABS_ACTION : LABS_ACTION)
  if (canVisit && !isDone('hp')) actions.push(SCHEDULE_HP_ACTION)
  return actions
}

interface StepOptions {
  opsTasks: Tasks
  labsRequirement: string | undefined
  streamlinedFlag: string
}

/** Returns the slugs of the steps that follow once an applicant has completed the health history. */
export const getActionsAfterHistory = (
  hasCoverage: boolean,
  { opsTasks, labsRequirement, streamlinedFlag }: StepOptions,
) => {
  const isHistoryComplete = true
  return getFinalEnrollmentActions(hasCoverage, isHistoryComplete, opsTasks, labsRequirement, streamlinedFlag)
}

/**
 * Returns the slugs of the steps that follow once an applicant has entered their insurance. Applicants who need no insurance
 * have got the card of the lab work before, at the end of the health history. So they get only that of the visit.
 */
export const getActionsAfterInsurance = (
  history: RoviviHistoryTask | null | undefined,
  { opsTasks, labsRequirement, streamlinedFlag }: StepOptions,
) => {
  const hasCoverage = true
  const isComplete = !!history?.isComplete
  const actions = getFinalEnrollmentActions(
    hasCoverage,
    isComplete,
    opsTasks,
    labsRequirement,
    streamlinedFlag,
  )

  // The deployment may have changed since the end of the health history, which has stored the earlier one as `employerId`. The
  // card of the lab work is only certain to exist if neither of them needs an insurance. In doubt, it is assigned again.
  const deploymentKeys = [history?.employerId, opsTasks?.deployment?.deploymentKey]
  const mayLackLabs = deploymentKeys.some(needsInsurance)
  return mayLackLabs ? actions : actions.filter(slug => slug === SCHEDULE_HP_ACTION)
}
