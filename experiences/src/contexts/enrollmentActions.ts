// The steps of an applicant. Each is a card on their Today, which the back end calls an "action". The last two steps, the lab
// work and the visit, are assigned by the code below, once their conditions are met.
//
// Short names of the enrollment, which other files use, too:
//
// | name        | what it means                                                                                   |
// | ----------- | ----------------------------------------------------------------------------------------------- |
// | IC          | the call with an enrollment advisor ("intake call")                                             |
// | HP, CIC     | the video visit to a provider                                                                   |
// | DTP         | applicants who come by themselves ("direct to patient"), not through an employer or health plan |
// | control     | the enrollment as it was at first, without a card for the visit                                 |
// | streamlined | each newer enrollment. In some of them the call is optional (`featureFlags.ts`)                 |

import { type OpsTasks, type RoviviHistoryTask } from '@zelto/wire/enrollment'
import {
  actionContentIds,
  DTP_DEPLOYMENT_KEY,
  NON_LABCORP_DEPLOYMENTS,
  seriesContentIds,
} from '../contentIds'
import { STREAMLINED_CONTROL_VARIANT, STREAMLINED_OPTIONAL_IC_VARIANTS } from './featureFlags'

// The names ("slugs") of the actions.
export const ROVIVI_INFO_ACTION = 'complete-health-info'
export const INSURANCE_ACTION = 'add-your-insurance-information'
export const SCHEDULE_IC_ACTION = 'connect-with-an-enrollment-advisor'
export const LABS_ACTION = 'start-your-labwork'
export const OPTIONAL_LABS_ACTION = 'optionally-start-your-labwork'
export const SCHEDULE_HP_ACTION = 'meet-with-a-zelto-provider'

// Series of articles, which come with some of the steps.
export const GET_STARTED_WITH_ZELTO_SERIES = 'get-started-with-zelto'
export const BASICS_OF_BLOOD_GUCOSE_SERIES = 'the-basics-of-blood-glucose'
export const ABOUT_THE_ZELTO_TREATMENT_SERIES = 'about-the-zelto-treatment'

type IdsBySlug = Record<string, string>

/** The ids by which the back end knows the actions. They differ between its environments, such as "PRODUCTION". */
export const retrieveActionIdsByEnv = (env = 'LOCALHOST') =>
  (actionContentIds as Record<string, IdsBySlug>)[env]
export const retrieveSeriesIdsByEnv = (env = 'LOCALHOST') =>
  (seriesContentIds as Record<string, IdsBySlug>)[env]
export const getContentId = (env: string | undefined, slug: string) => retrieveActionIdsByEnv(env)?.[slug]

type Tasks = OpsTasks | null | undefined

/** Who pays is an employer or a health plan, by the key of their deployment. People without one have come by themselves. */
const deploymentKeyOf = (opsTasks: Tasks) => opsTasks?.deployment?.deploymentKey || DTP_DEPLOYMENT_KEY

/** Whether an applicant may do the lab work now. */
export const getIsReadyForLabsAction = (
  hasCoverage: boolean,
  isHistoryComplete: boolean,
  opsTasks: Tasks,
  streamlinedFlag: string,
) => {
  const deploymentKey = deploymentKeyOf(opsTasks)
  if (!isHistoryComplete || NON_LABCORP_DEPLOYMENTS.includes(deploymentKey)) return false
  return (
    hasCoverage || deploymentKey === DTP_DEPLOYMENT_KEY || streamlinedFlag === STREAMLINED_CONTROL_VARIANT
  )
}

/** Whether an applicant may book the visit to a provider now. */
export const getIsReadyForCicAction = (
  hasCoverage: boolean,
  isHistoryComplete: boolean,
  opsTasks: Tasks,
  streamlinedFlag: string,
) => {
  if (!isHistoryComplete || streamlinedFlag === STREAMLINED_CONTROL_VARIANT) return false
  const isCallOptional = STREAMLINED_OPTIONAL_IC_VARIANTS.includes(streamlinedFlag)
  const isCallOver = opsTasks?.ic?.enrollmentOpsTaskStatus === 'closed'
  return (hasCoverage || deploymentKeyOf(opsTasks) === DTP_DEPLOYMENT_KEY) && (isCallOptional || isCallOver)
}

/** The lab work and the visit, as far as they may be done now and aren't over. */
export const getFinalEnrollmentActions = (
  hasCoverage: boolean,
  isHistoryComplete: boolean,
  opsTasks: Tasks,
  labsRequirement: string | undefined,
  streamlinedFlag: string,
) => {
  const standing = [hasCoverage, isHistoryComplete, opsTasks, streamlinedFlag] as const
  const isOver = (task: 'labs' | 'hp') => opsTasks?.[task]?.enrollmentOpsTaskStatus === 'closed'

  const actions: string[] = []
  if (!isOver('labs') && getIsReadyForLabsAction(...standing))
    actions.push(labsRequirement === 'NOT_REQUIRED' ? OPTIONAL_LABS_ACTION : LABS_ACTION)
  if (!isOver('hp') && getIsReadyForCicAction(...standing)) actions.push(SCHEDULE_HP_ACTION)
  return actions
}

/** What follows once an applicant has entered their insurance. */
export const getActionsAfterInsurance = (
  history: RoviviHistoryTask | null | undefined,
  opsTasks: Tasks,
  labsRequirement: string | undefined,
  streamlinedFlag: string,
) => {
  const isHistoryComplete = !!history?.isComplete
  const actions = getFinalEnrollmentActions(
    true,
    isHistoryComplete,
    opsTasks,
    labsRequirement,
    streamlinedFlag,
  )
  // Who comes by themselves needs no insurance for the lab work. It has come with the health history, and may be over.
  const deploymentKeys = [history?.employerId, opsTasks?.deployment?.deploymentKey]
  const comesByThemselves = deploymentKeys.every(key => !key || key === DTP_DEPLOYMENT_KEY)
  return comesByThemselves ? actions.filter(slug => slug === SCHEDULE_HP_ACTION) : actions
}
