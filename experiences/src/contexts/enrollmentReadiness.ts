// Which of the last two steps of the enrollment an applicant may do: the lab work, and the visit to a provider.

import { type OpsTasks } from '@zelto/wire/enrollment'
import { DTP_DEPLOYMENT_KEY, NON_LABCORP_DEPLOYMENTS } from '../contentIds'
import { STREAMLINED_CONTROL_VARIANT, STREAMLINED_OPTIONAL_IC_VARIANTS } from './featureFlags'

/** The enrollment team's tasks for an applicant. */
export type Tasks = OpsTasks | null | undefined

/** People who come by themselves ("DTP") need no insurance. Applicants without a deployment count as such people. */
export const needsInsurance = (deploymentKey: unknown) =>
  !!deploymentKey && deploymentKey !== DTP_DEPLOYMENT_KEY

// Websites call the next two functions, too, so the order of their parameters can't be changed.

/** Whether an applicant may do the lab work now. */
export const getIsReadyForLabsAction = (
  hasCoverage: boolean,
  isHistoryComplete: boolean,
  opsTasks: Tasks,
  streamlinedFlag: string,
) => {
  const deploymentKey = opsTasks?.deployment?.deploymentKey ?? ''
  const hasLabsElsewhere = NON_LABCORP_DEPLOYMENTS.includes(deploymentKey)
  if (!isHistoryComplete || hasLabsElsewhere) return false
  return hasCoverage || !needsInsurance(deploymentKey) || streamlinedFlag === STREAMLINED_CONTROL_VARIANT
}

/** Whether an applicant may book the video visit to a provider now ("CIC"). */
export const getIsReadyForCicAction = (
  hasCoverage: boolean,
  isHistoryComplete: boolean,
  opsTasks: Tasks,
  streamlinedFlag: string,
) => {
  if (!isHistoryComplete || streamlinedFlag === STREAMLINED_CONTROL_VARIANT) return false
  if (!hasCoverage && needsInsurance(opsTasks?.deployment?.deploymentKey)) return false
  const isCallOptional = STREAMLINED_OPTIONAL_IC_VARIANTS.includes(streamlinedFlag)
  return isCallOptional || opsTasks?.ic?.enrollmentOpsTaskStatus === 'closed'
}
