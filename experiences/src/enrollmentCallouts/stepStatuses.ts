// What the enrollment portal's statuses mean. Their case varies, and null stands for a status that isn't set yet.

const isOneOf =
  (...statuses: string[]) =>
  (status: string | null | undefined) =>
    !!status && statuses.includes(status.toLowerCase())

/** Whether the insurance covers the treatment, by the outcome of its check. */
export const isEligible = isOneOf('eligible')

// The video visit to a provider. After an "incomplete" one the applicant doesn't have to book another, so it counts as
// complete.
export const isVisitScheduled = isOneOf('scheduled')
export const isVisitMissed = isOneOf('missed', 'canceled')
export const isVisitComplete = isOneOf('completed', 'complete', 'incomplete')

// The lab work: its task is open until the results have been received.
export const areLabsMissing = isOneOf('open')
export const areLabsReceived = isOneOf('closed')
