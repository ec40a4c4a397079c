import { createQueue } from '@zelto/utils/createQueue'

/**
 * Runs a task that reads or changes the applicant's insurance, once all earlier ones have ended. Two saves at the same time
 * would both find no insurance, and create one each. The queue is shared by all forms, since a save may outlast the form that
 * began it.
 */
export const inCoverageTurn = createQueue()
