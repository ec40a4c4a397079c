/** How long a message waits after a failure. */
export const RETRY_MS = 15_000
const MAX_TRIES = 6

/** What is known of a message of the queue when something has happened to it. */
interface Sending {
  /** False once it was deleted, or confirmed in some other way. */
  isQueued: boolean
  /** Of an applicant. The back end would take a second try for a second message. */
  isApplicant: boolean
  /** A page has brought a message that looks like this one. */
  hasArrived: boolean
  tries: number
}

export type Happening = 'sent by the person' | 'failed' | 'waited'
export type Step = 'try' | 'wait' | 'give up' | 'stop'

/**
 * What follows for a message that isn't confirmed yet. One that seems to have arrived is hidden, and so it is tried until
 * the back end confirms it: if it was another message that has arrived, nothing is lost.
 */
export const nextStep = (
  { isQueued, isApplicant, hasArrived, tries }: Sending,
  happening: Happening,
): Step => {
  if (!isQueued) return 'stop'
  if (happening === 'sent by the person') return 'try'
  if (isApplicant) return 'give up'
  if (happening === 'failed') return 'wait'
  return hasArrived || tries < MAX_TRIES ? 'try' : 'give up'
}
