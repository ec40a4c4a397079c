import type { OpsTasks } from '@zelto/wire/enrollment'
import type { Person } from '../people'
import { visitOf } from '../visits/visitOf'
import { endTimesOf, hasCareTeam, isInReview, type Pace } from './enrollmentTeam'
import { requireEnrollment } from './requireEnrollment'

const toTaskStatus = (isClosed: boolean) =>
  ({ enrollmentOpsTaskStatus: isClosed ? 'closed' : 'open' }) as const

const toVisitStatus = (person: Person, isOver: boolean) => {
  const visit = visitOf(person)
  if (!visit) return undefined
  const bookedStatus = isOver ? 'completed' : 'scheduled'
  return { visit: { hpVisitTaskStatus: visit.isCanceled ? 'canceled' : bookedStatus } }
}

/**
 * The state of the enrollment team's tasks ("ops tasks") for an applicant. In the API, `ic` is the intake call, and `hp` the video
 * visit with a health provider.
 */
export const opsTasksOf = (person: Person, pace: Pace): OpsTasks => {
  const firstTasks: OpsTasks = {
    deployment: requireEnrollment(person).opsTasks?.deployment,
    // Applicants who have asked for a care team would first get an intake call. Nobody is called here, so the call counts as over at
    // once: the app offers a visit only after it.
    ...(hasCareTeam(person) && { ic: toTaskStatus(true) }),
  }
  if (!isInReview(person)) return firstTasks
  const endTimes = endTimesOf(person, pace)
  const isVisitOver = Date.now() >= endTimes.visit
  return {
    ...firstTasks,
    labs: toTaskStatus(Date.now() >= endTimes.labs),
    hp: { ...toTaskStatus(isVisitOver), ...toVisitStatus(person, isVisitOver) },
  }
}
