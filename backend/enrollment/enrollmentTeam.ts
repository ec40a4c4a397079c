import {
  getContentId,
  INSURANCE_ACTION,
  LABS_ACTION,
  OPTIONAL_LABS_ACTION,
  ROVIVI_INFO_ACTION,
  SCHEDULE_HP_ACTION,
} from '@zelto/experiences/contexts/enrollmentActions'
import type { OpsTasks } from '@zelto/wire/enrollment'
import { assignAction, doneAt } from '../journey/assignedActions'
import { receiveFirstResults } from '../labResults/labResultsOf'
import type { Person } from '../people'
import { personData } from '../personData'
import { visitOf } from '../visits/visitOf'
import { isEligible, needsInsurance, hasCoverage } from './coverages'
import { START_TREATMENT_ACTION } from './enrollmentContent'
import { enrollmentOf } from './enrollmentOf'

/** How long things take, in milliseconds. */
export const PACE = {
  /** From the booking of a visit to its end. */
  visit: 60_000,
  /** From the lab work to its results. */
  labs: 20_000,
  /** From all that was asked for to the approval. */
  approval: 20_000,
}
export type Pace = typeof PACE

const careTeamOf = personData(() => ({ isActive: false }))

/** The first steps of everybody who can be treated. */
const FIRST_ACTIONS = [INSURANCE_ACTION, ROVIVI_INFO_ACTION]

const assign = (person: Person, slug: string) => assignAction(person, getContentId('LOCALHOST', slug) ?? slug)

export const activateCareTeam = (person: Person) => {
  enrollmentOf(person)
  const careTeam = careTeamOf(person)
  if (!careTeam.isActive) for (const slug of FIRST_ACTIONS) assign(person, slug)
  careTeam.isActive = true
}

const statusOf = (isClosed: boolean) => ({ enrollmentOpsTaskStatus: isClosed ? 'closed' : 'open' }) as const

/** When the visit and the lab work are over. Infinity if nobody can tell yet. */
const endsOf = (person: Person, pace: Pace) => {
  const visit = visitOf(person)
  const labsDoneAt = doneAt(person, LABS_ACTION) ?? doneAt(person, OPTIONAL_LABS_ACTION) ?? Infinity
  return {
    visit: visit && !visit.isCanceled ? visit.bookedAt + pace.visit : Infinity,
    labs: labsDoneAt + pace.labs,
  }
}

const visitStatus = (person: Person, isOver: boolean) => {
  const visit = visitOf(person)
  if (!visit) return undefined
  const booked = isOver ? 'completed' : 'scheduled'
  return { visit: { hpVisitTaskStatus: visit.isCanceled ? 'canceled' : booked } }
}

/**
 * Does what the staff has done since it was last asked, and gives where the applicant stands. It is called before anything
 * is told of that.
 */
export const workOn = (person: Person, pace: Pace): OpsTasks => {
  const { tasks, opsTasks } = enrollmentOf(person)
  const { deployment } = opsTasks ?? {}
  // Here nobody has an intake call, but the visit's callout waits for its end.
  const known: OpsTasks = { deployment, ...(careTeamOf(person).isActive && { ic: statusOf(true) }) }
  if (!tasks?.roviviHistory?.isComplete || person.profile) return known

  const now = Date.now()
  const ends = endsOf(person, pace)
  // Staff see what the applicant is told of.
  if (now >= ends.labs) receiveFirstResults(person)
  const isInsured = !needsInsurance(person) || isEligible(person)
  // Nobody is approved without these two, so whoever has skipped one is asked again. The visit follows the insurance.
  if (needsInsurance(person) && !hasCoverage(person)) assign(person, INSURANCE_ACTION)
  else if (!visitOf(person)) assign(person, SCHEDULE_HP_ACTION)
  if (isInsured && now >= Math.max(ends.visit, ends.labs) + pace.approval)
    assign(person, START_TREATMENT_ACTION)
  return {
    ...known,
    labs: statusOf(now >= ends.labs),
    hp: { ...statusOf(now >= ends.visit), ...visitStatus(person, now >= ends.visit) },
  }
}
