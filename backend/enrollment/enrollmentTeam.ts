import {
  getContentId,
  INSURANCE_ACTION,
  LABS_ACTION,
  OPTIONAL_LABS_ACTION,
  ROVIVI_INFO_ACTION,
  SCHEDULE_HP_ACTION,
} from '@zelto/experiences/contexts/enrollmentActions'
import type { OpsTasks } from '@zelto/wire/enrollment'
import { assignAction, completionTimeOf } from '../journey/assignedActions'
import { receiveFirstResults } from '../labResults/labResultsOf'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import { visitOf } from '../visits/visitOf'
import { isEligible, needsInsurance, hasCoverage } from './coverages'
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

/** A care team is active once the applicant has asked for one. */
const careTeamOf = perPerson(() => ({ isActive: false }))

/** The first actions of everybody who can be treated. */
const FIRST_ACTIONS = [INSURANCE_ACTION, ROVIVI_INFO_ACTION]

/** Assigns an action of the enrollment, unless the applicant has it already. */
const assign = (person: Person, slug: string) => assignAction(person, getContentId('LOCALHOST', slug) ?? slug)

/** Gives an applicant the first actions. Another call changes nothing. */
export const activateCareTeam = (person: Person) => {
  requireEnrollment(person)
  const careTeam = careTeamOf(person)
  if (!careTeam.isActive) for (const slug of FIRST_ACTIONS) assign(person, slug)
  careTeam.isActive = true
}

const toTaskStatus = (isClosed: boolean) =>
  ({ enrollmentOpsTaskStatus: isClosed ? 'closed' : 'open' }) as const

/** The times at which the visit and the lab work are over. Infinity if the applicant hasn't booked or done them yet. */
const endTimesOf = (person: Person, pace: Pace) => {
  const visit = visitOf(person)
  const labsDoneAt =
    completionTimeOf(person, LABS_ACTION) ?? completionTimeOf(person, OPTIONAL_LABS_ACTION) ?? Infinity
  return {
    visit: visit && !visit.isCanceled ? visit.bookedAt + pace.visit : Infinity,
    labs: labsDoneAt + pace.labs,
  }
}

const toVisitStatus = (person: Person, isOver: boolean) => {
  const visit = visitOf(person)
  if (!visit) return undefined
  const bookedStatus = isOver ? 'completed' : 'scheduled'
  return { visit: { hpVisitTaskStatus: visit.isCanceled ? 'canceled' : bookedStatus } }
}

/**
 * Simulates the work of the enrollment team: assigns the actions and adds the lab results that are due by now. Returns the state of
 * the team's tasks for the applicant: `ic` is the intake call, `hp` the visit with a health provider. Call this function before a
 * response depends on any of that, because the team does nothing in between.
 */
export const advanceEnrollment = (person: Person, pace: Pace): OpsTasks => {
  const { tasks, opsTasks } = requireEnrollment(person)
  const { deployment } = opsTasks ?? {}
  // Nobody has an intake call here. All of them count as closed, because the app offers a visit only after the call.
  const firstTasks: OpsTasks = {
    deployment,
    ...(careTeamOf(person).isActive && { ic: toTaskStatus(true) }),
  }
  if (!tasks?.roviviHistory?.isComplete || person.profile) return firstTasks

  const now = Date.now()
  const endTimes = endTimesOf(person, pace)
  // From now on, staff can see the lab results.
  if (now >= endTimes.labs) receiveFirstResults(person)
  const isInsured = !needsInsurance(person) || isEligible(person)
  // Nobody is approved without an insurance and a visit. So an applicant who has skipped one of these actions gets it again.
  // After a canceled visit, the app itself offers to book another one.
  if (needsInsurance(person) && !hasCoverage(person)) assign(person, INSURANCE_ACTION)
  else if (!visitOf(person)) assign(person, SCHEDULE_HP_ACTION)
  if (isInsured && now >= Math.max(endTimes.visit, endTimes.labs) + pace.approval)
    assign(person, START_TREATMENT_ACTION)
  return {
    ...firstTasks,
    labs: toTaskStatus(now >= endTimes.labs),
    hp: { ...toTaskStatus(now >= endTimes.visit), ...toVisitStatus(person, now >= endTimes.visit) },
  }
}
