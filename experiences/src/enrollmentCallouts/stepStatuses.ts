// What the enrollment portal's statuses mean. Their case varies, and null stands for a status that isn't set yet.

const ELIGIBLE_STATUS = 'eligible'

// The video visit to a provider ("HP"). After an "incomplete" one the applicant doesn't have to book another, so it counts as
// complete.
const HP_SCHEDULED = ['scheduled']
const HP_NOT_SCHEDULED = ['missed', 'canceled']
const HP_COMPLETE = ['completed', 'complete', 'incomplete']

// The lab work: its task is open until the results have been received.
const LABS_NOT_RECEIVED = ['open']
const LABS_RECEIVED = ['closed']

const isOneOf = (statuses: string[]) => (status: string | null | undefined) =>
  !!status && statuses.includes(status.toLowerCase())

/** Whether the insurance covers the treatment, by the outcome of its check. */
export const isEligible = isOneOf([ELIGIBLE_STATUS])
export const isVisitScheduled = isOneOf(HP_SCHEDULED)
export const isVisitMissed = isOneOf(HP_NOT_SCHEDULED)
export const isVisitComplete = isOneOf(HP_COMPLETE)
export const areLabsMissing = isOneOf(LABS_NOT_RECEIVED)
export const areLabsReceived = isOneOf(LABS_RECEIVED)
