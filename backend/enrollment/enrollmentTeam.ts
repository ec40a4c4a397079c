import {
  getContentId,
  INSURANCE_ACTION,
  LABS_ACTION,
  OPTIONAL_LABS_ACTION,
  ROVIVI_INFO_ACTION,
  SCHEDULE_HP_ACTION as BOOK_VISIT_ACTION,
} from '@zelto/experiences/contexts/enrollmentActions'
import { assignAction, completionTimeOf } from '../journey/assignedActions'
import { receiveFirstResults } from '../labResults/labResultsOf'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import { visitOf } from '../visits/visitOf'
import { hasCoverage, isEligible, needsInsurance } from './eligibility'
import { START_TREATMENT_ACTION } from './enrollmentContent'
import { requireEnrollment } from './requireEnrollment'

/** How long the steps of an enrollment take, in milliseconds. */
export const PACE = {
  /** From the booking of a video visit to its end. */
  visit: 60_000,
  /** From the lab work to its results. */
  labs: 20_000,
  /** From the end of the visit and the lab work to the approval. */
  approval: 20_000,
}
export type Pace = typeof PACE

const careTeamOf = perPerson(() => ({ isActive: false }))

/** Whether an applicant has asked for a care team. */
export const hasCareTeam = (person: Person) => careTeamOf(person).isActive

/** Assigns an action of the enrollment, unless the applicant has it already. */
const assign = (person: Person, slug: string) => assignAction(person, getContentId('LOCALHOST', slug) ?? slug)

/** Gives an applicant the first actions. Another call changes nothing, even if the applicant has completed them since. */
export const activateCareTeam = (person: Person) => {
  requireEnrollment(person)
  const careTeam = careTeamOf(person)
  if (careTeam.isActive) return
  careTeam.isActive = true
  assign(person, INSURANCE_ACTION)
  assign(person, ROVIVI_INFO_ACTION)
}

/** Whether the enrollment team has to decide about a person: from the submitted health history to the start of the treatment. */
export const isInReview = ({ enrollment, profile }: Person) =>
  !profile && !!enrollment?.tasks?.roviviHistory?.isComplete

/** The times at which the visit and the lab work are over. Infinity if the applicant hasn't booked or done them yet. */
export const endTimesOf = (person: Person, pace: Pace) => {
  const visit = visitOf(person)
  const labsDoneAt =
    completionTimeOf(person, LABS_ACTION) ?? completionTimeOf(person, OPTIONAL_LABS_ACTION) ?? Infinity
  return {
    visit: visit && !visit.isCanceled ? visit.bookedAt + pace.visit : Infinity,
    labs: labsDoneAt + pace.labs,
  }
}

/**
 * Does what the simulated enrollment team should have done by now for an applicant in review. Nothing runs in the background, so
 * call this function before a response depends on the applicant's actions or lab results.
 */
export const advanceEnrollment = (person: Person, pace: Pace) => {
  if (!isInReview(person)) return
  const now = Date.now()
  const endTimes = endTimesOf(person, pace)
  // From now on, staff can see the lab results.
  if (now >= endTimes.labs) receiveFirstResults(person)

  // An applicant who has skipped the insurance gets its action again, and can book a visit only after that. After a canceled
  // visit, the app itself offers to book another one.
  if (needsInsurance(person) && !hasCoverage(person)) assign(person, INSURANCE_ACTION)
  else if (!visitOf(person)) assign(person, BOOK_VISIT_ACTION)

  const isInsured = !needsInsurance(person) || isEligible(person)
  const approvalTime = Math.max(endTimes.visit, endTimes.labs) + pace.approval
  if (isInsured && now >= approvalTime) assign(person, START_TREATMENT_ACTION)
}
