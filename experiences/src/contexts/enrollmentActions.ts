import { type OpsTasks } from '@zelto/wire/enrollment'
import {
  actionContentIds,
  DTP_DEPLOYMENT_KEY,
  NON_LABCORP_DEPLOYMENTS,
  seriesContentIds,
} from '../contentIds'
import { STREAMLINED_CONTROL_VARIANT, STREAMLINED_OPTIONAL_IC_VARIANTS } from './featureFlags'

// The slugs of the actions that stand for the steps of the enrollment.
export const ROVIVI_INFO_ACTION = 'complete-health-info'
export const INSURANCE_ACTION = 'add-your-insurance-information'
export const SCHEDULE_IC_ACTION = 'connect-with-an-enrollment-advisor'
export const LABS_ACTION = 'start-your-labwork'
export const OPTIONAL_LABS_ACTION = 'optionally-start-your-labwork'
export const SCHEDULE_HP_ACTION = 'meet-with-a-zelto-provider'

export const GET_STARTED_WITH_ZELTO_SERIES = 'get-started-with-zelto'
export const BASICS_OF_BLOOD_GUCOSE_SERIES = 'the-basics-of-blood-glucose'
export const ABOUT_THE_ZELTO_TREATMENT_SERIES = 'about-the-zelto-treatment'

const idsByEnv =
  (ids: Record<string, Record<string, string>>) =>
  (env = 'LOCALHOST') =>
    ids[env]

/** The content ids by slug, of one URL environment. */
export const retrieveActionIdsByEnv = idsByEnv(actionContentIds)
export const retrieveSeriesIdsByEnv = idsByEnv(seriesContentIds)
export const getContentId = (env: string | undefined, slug: string) => retrieveActionIdsByEnv(env)?.[slug]

/** Who has come without a deployment counts as direct-to-patient. */
const deploymentKeyOf = (opsTasks: OpsTasks | null | undefined) =>
  opsTasks?.deployment?.deploymentKey || DTP_DEPLOYMENT_KEY

type Readiness = (
  hasCoverage: boolean,
  isHistoryComplete: boolean,
  opsTasks: OpsTasks | null | undefined,
  streamlinedFlag: string,
) => boolean

/** Whether the lab work may be assigned. */
export const getIsReadyForLabsAction: Readiness = (
  hasCoverage,
  isHistoryComplete,
  opsTasks,
  streamlinedFlag,
) => {
  const key = deploymentKeyOf(opsTasks)
  return (
    isHistoryComplete &&
    !NON_LABCORP_DEPLOYMENTS.includes(key) &&
    (hasCoverage || key === DTP_DEPLOYMENT_KEY || streamlinedFlag === STREAMLINED_CONTROL_VARIANT)
  )
}

/** Whether the visit to a provider may be assigned. */
export const getIsReadyForCicAction: Readiness = (
  hasCoverage,
  isHistoryComplete,
  opsTasks,
  streamlinedFlag,
) =>
  isHistoryComplete &&
  (hasCoverage || deploymentKeyOf(opsTasks) === DTP_DEPLOYMENT_KEY) &&
  streamlinedFlag !== STREAMLINED_CONTROL_VARIANT &&
  (STREAMLINED_OPTIONAL_IC_VARIANTS.includes(streamlinedFlag) ||
    opsTasks?.ic?.enrollmentOpsTaskStatus === 'closed')

/** The slugs of the actions that are due once an applicant has given all information. */
export const getFinalEnrollmentActions = (
  hasCoverage: boolean,
  isHistoryComplete: boolean,
  opsTasks: OpsTasks | null | undefined,
  labsRequirement: string | undefined,
  streamlinedFlag: string,
) => {
  const isDue = (task: 'labs' | 'hp', isReady: Readiness) =>
    opsTasks?.[task]?.enrollmentOpsTaskStatus !== 'closed' &&
    isReady(hasCoverage, isHistoryComplete, opsTasks, streamlinedFlag)
  const labsAction = labsRequirement === 'NOT_REQUIRED' ? OPTIONAL_LABS_ACTION : LABS_ACTION
  return [
    ...(isDue('labs', getIsReadyForLabsAction) ? [labsAction] : []),
    ...(isDue('hp', getIsReadyForCicAction) ? [SCHEDULE_HP_ACTION] : []),
  ]
}
