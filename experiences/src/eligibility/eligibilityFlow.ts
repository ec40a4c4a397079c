import { type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'

/** In the order in which the portal's form has them. */
export const PAGES = [
  'coverage',
  'waiting',
  'eligible',
  'corrections',
  'refused',
  'secondTry',
  'unsettled',
  'photos',
  'unanswered',
] as const
type Page = (typeof PAGES)[number]

type FlowEvent =
  | 'submit'
  | 'back'
  /** What was to be sent wasn't accepted. */
  | 'failed'
  /** The insurance is asked. */
  | 'check'
  /** There is nothing to ask the insurance. */
  | 'noCheck'
  // What the insurance answers.
  | 'covered'
  | 'differing'
  | 'notCovered'
  | 'notCoveredAgain'
  | 'noAnswer'
  /** The page for the wait was shown although nothing was asked, and has been there long enough. */
  | 'waited'
  | 'photosSent'

interface Step {
  /** Without it the page stays. */
  next?: Page
  /** What is sent, one after another. */
  sends?: readonly ('coverage' | 'consent' | 'person' | 'photos')[]
  /** The person is done here. */
  leaves?: boolean
}

const save: Step = { sends: ['coverage', 'consent', 'person'] }
const leave: Step = { leaves: true }

const onPage: Record<Page, Partial<Record<FlowEvent, Step>>> = {
  coverage: { submit: { next: 'waiting', sends: ['coverage', 'consent'] } },
  waiting: { waited: { next: 'unsettled' } },
  eligible: { submit: leave },
  corrections: { submit: save },
  refused: { submit: { next: 'secondTry' }, back: { next: 'waiting' } },
  secondTry: { submit: save },
  unsettled: { submit: leave },
  photos: { submit: { sends: ['photos'] }, photosSent: { next: 'unanswered' } },
  unanswered: { submit: leave },
}

const onAnyPage: Partial<Record<FlowEvent, Step>> = {
  failed: { next: 'refused' },
  check: { next: 'waiting' },
  noCheck: { next: 'unsettled' },
  covered: { next: 'eligible' },
  differing: { next: 'corrections' },
  notCovered: { next: 'refused' },
  notCoveredAgain: { next: 'unsettled' },
  noAnswer: { next: 'unanswered' },
}

export interface Flow {
  page: Page
  /** Where "Back" leads. */
  lastSubmitted: Page
  /** The form that couldn't be sent, until another page of answers was. */
  unsent?: Page
  /** Whether the person was asked which data is right. That happens once. */
  hasCorrected: boolean
  /** Whether the person may have to enter everything again. That happens once, too. */
  hasFailed: boolean
}

export const start: Flow = {
  page: 'coverage',
  lastSubmitted: 'coverage',
  hasCorrected: false,
  hasFailed: false,
}

export const stepFor = ({ page, unsent }: Flow, event: FlowEvent): Step => {
  // The insurance has refused nothing: nobody has asked it.
  if (unsent && page === 'refused' && event === 'back') return { next: unsent }
  return onPage[page][event] ?? onAnyPage[event] ?? {}
}

const unsentAfter = ({ page, lastSubmitted, unsent }: Flow, event: FlowEvent) => {
  // There an earlier save has failed, too.
  if (event === 'submit' || event === 'back' || (event === 'failed' && page === 'refused')) return unsent
  if (event === 'failed') return page === 'waiting' ? lastSubmitted : page
  return undefined
}

const lastSubmittedAfter = ({ page, lastSubmitted }: Flow, event: FlowEvent) => {
  if (event === 'submit' && page !== 'waiting') return page
  // The next "Back" would lead to the same form again, or in a circle.
  return event === 'back' ? 'coverage' : lastSubmitted
}

export const advance = (flow: Flow, event: FlowEvent): Flow => {
  const { page, lastSubmitted, hasCorrected, hasFailed } = flow
  const { next = event === 'back' ? lastSubmitted : page } = stepFor(flow, event)
  return {
    page: next,
    lastSubmitted: lastSubmittedAfter(flow, event),
    unsent: unsentAfter(flow, event),
    // Whoever goes back from the corrections can come to them again.
    hasCorrected: event === 'differing' || (hasCorrected && !(event === 'back' && page === 'corrections')),
    hasFailed: hasFailed || event === 'differing' || event === 'notCovered',
  }
}

export const isEligible = (answer: NormalizedEligibilityResponse | undefined) =>
  answer?.outcome === 'Eligible'

/** What an answer of the insurance means after all that has happened so far. */
export const judge = (
  { hasCorrected, hasFailed }: Flow,
  answer: NormalizedEligibilityResponse,
): FlowEvent => {
  if (answer.discrepancies?.length && !hasCorrected) return 'differing'
  if (isEligible(answer)) return 'covered'
  return hasFailed ? 'notCoveredAgain' : 'notCovered'
}
