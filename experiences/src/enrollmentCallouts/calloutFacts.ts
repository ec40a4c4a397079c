import { type ActionListEntry } from '../actions/SingleAction'
import {
  getIsReadyForCicAction,
  getIsReadyForLabsAction,
  LABS_ACTION,
  SCHEDULE_HP_ACTION,
  SCHEDULE_IC_ACTION,
} from '../contexts/enrollmentActions'
import { type EnrollmentContextValue } from '../contexts/EnrollmentContext'

/** Where the card leads that people get once they are approved. */
const START_TREATMENT_PATH = '/enrollment/convert-to-patient'

interface Known {
  enrollment: Pick<EnrollmentContextValue, 'opsTasks' | 'roviviHistory' | 'featureFlags'>
  hasCoverage: boolean
  eligibilityOutcome?: string | null
  /** The applicant's cards. A step that has one needs no callout. */
  retrievedActions: ActionListEntry[]
}

/** What the callouts go by. What nobody has told stays absent. */
export const calloutFacts = ({ enrollment, hasCoverage, eligibilityOutcome, retrievedActions }: Known) => {
  const { opsTasks, roviviHistory, featureFlags } = enrollment
  const { ic, hp, labs, deployment } = opsTasks ?? {}
  const complete = roviviHistory?.isComplete
  const hpVisitStatus = hp?.visit?.hpVisitTaskStatus
  const labsStatus = labs?.enrollmentOpsTaskStatus
  const isIntakeCallComplete = ic?.enrollmentOpsTaskStatus === 'closed'
  const hasCard = (slug: string) => retrievedActions.some(({ singleAction }) => singleAction?.slug === slug)
  // Any flag but "control" counts as streamlined, and so does none.
  const standing = [hasCoverage, !!complete, opsTasks, featureFlags?.streamlinedEnrollmentFlag ?? ''] as const
  return {
    complete,
    eligibilityOutcome,
    deploymentKey: deployment?.deploymentKey,
    isIntakeCallComplete,
    isHPComplete: hp?.enrollmentOpsTaskStatus === 'closed',
    hpVisitStatus,
    labsStatus,
    isIntakeCallOpen: !hasCard(SCHEDULE_IC_ACTION),
    isVisitOpen:
      !!hpVisitStatus &&
      isIntakeCallComplete &&
      !hasCard(SCHEDULE_HP_ACTION) &&
      getIsReadyForCicAction(...standing),
    isApproved: retrievedActions.some(({ singleAction }) =>
      singleAction?.ctaLink?.includes(START_TREATMENT_PATH),
    ),
    areLabsOpen: !!labsStatus && !hasCard(LABS_ACTION) && getIsReadyForLabsAction(...standing),
  }
}

export type CalloutFacts = ReturnType<typeof calloutFacts>
