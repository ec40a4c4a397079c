// The state of the insurance step, and the functions that lead from one state to the next. `useEligibility.ts` holds the
// state and sends the requests.

import { type NormalizedCoverage, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { type Page } from './eligibilityPages'

/**
 * What goes on while a page is shown:
 *
 * - `polling`: the insurer is being asked.
 * - `pause`: `waiting` is shown for a moment, although nobody is asked.
 * - `leaving`: the app or website is about to open the next step. Set by `useEligibility`.
 */
type Activity = 'none' | 'polling' | 'pause' | 'leaving'

export interface Flow {
  page: Page
  activity: Activity
  /** The applicant's insurance, as the portal has it. */
  coverage?: NormalizedCoverage
  /** The insurer's newest response. */
  response?: NormalizedEligibilityResponse
  /** The pages to which "Back" returns, the nearest one last. If there are none, it returns to `firstForm`. */
  pagesBefore: readonly Page[]
  /** Whether `corrections` was shown. A later response with discrepancies doesn't show it again. */
  hasSeenCorrections: boolean
  /** Whether the applicant has had a chance to correct the data. Another refusal leads to `manualReview`. */
  hasSecondTry: boolean
}

export const initialFlow: Flow = {
  page: 'firstForm',
  activity: 'none',
  pagesBefore: [],
  hasSeenCorrections: false,
  hasSecondTry: false,
}

/**
 * The button of the page `submitted` was pressed. If the page has a form, its answers are now being saved. The first form is
 * replaced by `waiting` at once. Later forms stay until the save has ended, with a spinner in their button. The applicant may
 * have left them with "Back" by now.
 */
export const afterSubmit = (flow: Flow, submitted: Page): Flow => {
  // The second form contains the questions of the first one, and more. On `notSaved`, "Back" returns to the form that failed.
  if (submitted === 'refused' || submitted === 'notSaved')
    return { ...flow, page: 'secondForm', pagesBefore: [...flow.pagesBefore, submitted] }
  return submitted === 'firstForm' ? { ...flow, page: 'waiting' } : flow
}

/** The answers of the page `form` couldn't be saved. "Back" returns to them. */
export const afterFailure = (flow: Flow, form: Page): Flow => ({
  ...flow,
  page: 'notSaved',
  activity: 'none',
  pagesBefore: [form],
})

const isEligible = (response: NormalizedEligibilityResponse | undefined) =>
  response?.outcome?.toLowerCase() === 'eligible'

interface Saved {
  /** The page whose answers were saved. */
  form: Page
  coverage: NormalizedCoverage
  isInsurerAsked: boolean
}

export const afterSave = (flow: Flow, { form, coverage, isInsurerAsked }: Saved): Flow => {
  // During the save, the applicant has gone back to the first form. They stay there until they submit it again.
  if (flow.page === 'firstForm') return { ...flow, coverage }
  // Whatever page follows, its "Back" returns to the saved form.
  const saved = { ...flow, coverage, pagesBefore: [form] }
  if (!isInsurerAsked) return { ...saved, page: 'manualReview' }
  // The insurer has already said that it pays, and only had some data to correct.
  if (form === 'corrections' && isEligible(flow.response)) return { ...saved, page: 'eligible' }
  return { ...saved, page: 'waiting', activity: 'polling' }
}

/** The photos were uploaded. People of the programme look at them later. */
export const afterPhotos = (flow: Flow): Flow => ({ ...flow, page: 'stillChecking' })

const pageForResponse = (
  response: NormalizedEligibilityResponse,
  { hasSeenCorrections, hasSecondTry }: Flow,
): Page => {
  if (response.discrepancies?.length && !hasSeenCorrections) return 'corrections'
  if (isEligible(response)) return 'eligible'
  return hasSecondTry ? 'manualReview' : 'refused'
}

export const afterResponse = (flow: Flow, response: NormalizedEligibilityResponse): Flow => {
  const page = pageForResponse(response, flow)
  return {
    ...flow,
    page,
    response,
    activity: 'none',
    hasSeenCorrections: flow.hasSeenCorrections || page === 'corrections',
    hasSecondTry: flow.hasSecondTry || page === 'corrections' || page === 'refused',
  }
}

/** The insurer hasn't responded in time. `activity` stays `polling`, so a late response still counts. */
export const afterTimeout = (flow: Flow): Flow => ({ ...flow, page: 'stillChecking' })

/** Ends the pause that "Back" on `refused` has begun. */
export const afterPause = (flow: Flow): Flow => ({ ...flow, page: 'manualReview', activity: 'none' })

export const afterBack = (flow: Flow): Flow => {
  const { page, hasSeenCorrections } = flow
  const pagesBefore = flow.pagesBefore.slice(0, -1)
  // "Back" on `refused` means that the applicant doesn't want to correct anything. No form opens: after a pause the step
  // says that people look into it.
  if (page === 'refused') return { ...flow, page: 'waiting', activity: 'pause', pagesBefore }
  return {
    ...flow,
    page: flow.pagesBefore.at(-1) ?? 'firstForm',
    activity: 'none',
    pagesBefore,
    // After "Back" from the corrections, the next response can show them again.
    hasSeenCorrections: hasSeenCorrections && page !== 'corrections',
  }
}
