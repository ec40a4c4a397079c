// How far an applicant is with the steps of the enrollment, and which steps have a callout. In the back end's names, "IC" is
// the intake call with an enrollment advisor, and "HP" or "CIC" the video visit to a provider.

import { type ActionListEntry } from '../actions/SingleAction'
import { LABS_ACTION, SCHEDULE_HP_ACTION, SCHEDULE_IC_ACTION } from '../contexts/enrollmentActions'
import { type EnrollmentContextValue } from '../contexts/EnrollmentContext'
import {
  getIsReadyForCicAction as isReadyForVisit,
  getIsReadyForLabsAction as isReadyForLabs,
} from '../contexts/enrollmentReadiness'

/** Applicants get a card with this link once they are approved. */
const START_TREATMENT_PATH = '/enrollment/convert-to-patient'

interface Applicant {
  enrollment: Pick<EnrollmentContextValue, 'opsTasks' | 'roviviHistory' | 'featureFlags'>
  /** The applicant's cards on Today. */
  retrievedActions: ActionListEntry[]
}

/**
 * How far each step is. `opsTasks` are the tasks of the enrollment team ("ops"). A status is undefined or null as long as the
 * enrollment portal has none.
 */
export const getApplicantProgress = ({ enrollment, retrievedActions }: Applicant) => {
  const { ic, hp, labs, deployment } = enrollment.opsTasks ?? {}
  return {
    deploymentKey: deployment?.deploymentKey,
    isIntakeCallComplete: ic?.enrollmentOpsTaskStatus === 'closed',
    /** Whether the health history is complete. */
    complete: enrollment.roviviHistory?.isComplete,
    // The visit to a provider. It may be over while the team's task for it is still open.
    isHPComplete: hp?.enrollmentOpsTaskStatus === 'closed',
    hpVisitStatus: hp?.visit?.hpVisitTaskStatus,
    labsStatus: labs?.enrollmentOpsTaskStatus,
    isApproved: retrievedActions.some(({ singleAction }) =>
      singleAction?.ctaLink?.includes(START_TREATMENT_PATH),
    ),
  }
}

export type ApplicantProgress = ReturnType<typeof getApplicantProgress>

interface VisibilityOptions extends Applicant {
  progress: ApplicantProgress
  /** Whether the applicant has entered an insurance. */
  hasCoverage: boolean
  isSkippingIntakeCall?: boolean
  isAcceleratedOnboarding?: boolean
  /** Whether the visit to a provider ("HP") is booked at Calendly, and not in the programme's own calendar, ZeltoCal. */
  showCalendlyForHP?: boolean
}

/**
 * Whether there are callouts for the intake call, the visit to a provider and the lab work. A step that has a card on Today
 * needs no callout. The visit and the lab work have none either until the applicant may do them.
 *
 * The callout for the visit also waits for the end of the intake call, even where that call is optional. Applicants who skip the
 * call find the visit only among their cards.
 */
export const getVisibleCallouts = ({
  enrollment,
  retrievedActions,
  progress,
  hasCoverage,
  isSkippingIntakeCall,
  isAcceleratedOnboarding,
  showCalendlyForHP,
}: VisibilityOptions) => {
  const hasCard = (slug: string) => retrievedActions.some(({ singleAction }) => singleAction?.slug === slug)
  const { opsTasks, featureFlags } = enrollment
  // Without a flag (''), the rules are those of the streamlined enrollment.
  const streamlinedFlag = featureFlags?.streamlinedEnrollmentFlag ?? ''
  const isHistoryComplete = !!progress.complete
  const canVisit = isReadyForVisit(hasCoverage, isHistoryComplete, opsTasks, streamlinedFlag)
  const canDoLabs = isReadyForLabs(hasCoverage, isHistoryComplete, opsTasks, streamlinedFlag)
  const isVisitShown =
    !!progress.hpVisitStatus && progress.isIntakeCallComplete && !hasCard(SCHEDULE_HP_ACTION) && canVisit
  return {
    intakeCall: !isSkippingIntakeCall && !isAcceleratedOnboarding && !hasCard(SCHEDULE_IC_ACTION),
    calendlyVisit: isVisitShown && !!showCalendlyForHP,
    zeltoCalVisit: isVisitShown && !showCalendlyForHP,
    // The card for optional lab work has another slug, and doesn't replace the callout.
    labs: !!progress.labsStatus && !hasCard(LABS_ACTION) && canDoLabs,
  }
}
