// The steps of an applicant, and the rules for the next ones. Each step is a card on Today, which the back end calls an
// "action". The back end itself assigns the first steps. The app assigns the last two, the lab work and the visit to a
// provider.
//
// Short names of the enrollment, here and elsewhere:
//
// | name        | what it means                                                                          |
// | ----------- | -------------------------------------------------------------------------------------- |
// | IC          | the call with an enrollment advisor ("intake call")                                    |
// | HP          | the video visit to a provider. In the name of one function it is "CIC"                 |
// | deployment  | the employer or health plan through which an applicant has come, with a key of its own |
// | DTP         | the deployment of people who come by themselves ("direct to patient")                  |
// | control     | the enrollment as it was at first, without a card for the visit                        |
// | streamlined | any newer enrollment. The call is optional in some variants of it (`featureFlags.ts`)  |

import { type OpsTasks, type RoviviHistoryTask } from '@zelto/wire/enrollment'
import {
  actionContentIds,
  DTP_DEPLOYMENT_KEY,
  NON_LABCORP_DEPLOYMENTS,
  seriesContentIds,
} from '../contentIds'
import { STREAMLINED_CONTROL_VARIANT, STREAMLINED_OPTIONAL_IC_VARIANTS } from './featureFlags'

// The steps, by the names ("slugs") of their actions.
export const ROVIVI_INFO_ACTION = 'complete-health-info'
export const INSURANCE_ACTION = 'add-your-insurance-information'
export const SCHEDULE_IC_ACTION = 'connect-with-an-enrollment-advisor'
export const LABS_ACTION = 'start-your-labwork'
export const OPTIONAL_LABS_ACTION = 'optionally-start-your-labwork'
export const SCHEDULE_HP_ACTION = 'meet-with-a-zelto-provider'

// Series of articles for applicants.
export const GET_STARTED_WITH_ZELTO_SERIES = 'get-started-with-zelto'
// Websites import it by this misspelt name.
export const BASICS_OF_BLOOD_GUCOSE_SERIES = 'the-basics-of-blood-glucose'
export const ABOUT_THE_ZELTO_TREATMENT_SERIES = 'about-the-zelto-treatment'

/** Each environment of the back end, such as "PRODUCTION", has ids of its own. Without a name, it is the local one. */
const idsIn = (idsByEnv: Record<string, Record<string, string>>, env = 'LOCALHOST') => idsByEnv[env]

/** Returns the ids of all actions by their slugs, or undefined if the environment is unknown. */
export const retrieveActionIdsByEnv = (env?: string) => idsIn(actionContentIds, env)
/** The same for the series. */
export const retrieveSeriesIdsByEnv = (env?: string) => idsIn(seriesContentIds, env)
/** Returns the id of one action. */
export const getContentId = (env: string | undefined, slug: string) => retrieveActionIdsByEnv(env)?.[slug]

type Tasks = OpsTasks | null | undefined

/** People who come by themselves ("DTP") need no insurance. Applicants without a deployment count as such people. */
const needsInsurance = (deploymentKey: unknown) => !!deploymentKey && deploymentKey !== DTP_DEPLOYMENT_KEY

// Websites call the next three functions, too, so the order of their parameters can't be changed.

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

/** Whether an applicant may book the visit now. */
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

/** Returns the slugs of the last steps, the lab work and the visit, without those that are done or can't be done yet. */
export const getFinalEnrollmentActions = (
  hasCoverage: boolean,
  isHistoryComplete: boolean,
  opsTasks: Tasks,
  labsRequirement: string | undefined,
  streamlinedFlag: string,
) => {
  const isDone = (task: 'labs' | 'hp') => opsTasks?.[task]?.enrollmentOpsTaskStatus === 'closed'

  const canDoLabs = getIsReadyForLabsAction(hasCoverage, isHistoryComplete, opsTasks, streamlinedFlag)
  const canVisit = getIsReadyForCicAction(hasCoverage, isHistoryComplete, opsTasks, streamlinedFlag)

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
