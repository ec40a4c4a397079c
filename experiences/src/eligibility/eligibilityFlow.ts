import { type NormalizedCoverage, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'

/**
 * The pages of the insurance step, in the order in which the enrollment portal's form has them. What their buttons save is in
 * `useSave.ts`.
 *
 * | page                                  | its button leads to                                       |
 * | ------------------------------------- | --------------------------------------------------------- |
 * | `firstTry`                            | `waiting`                                                 |
 * | `waiting`                             | no button: the insurer's response decides (`pageFor`)     |
 * | `corrections`                         | `eligible` if the insurer has said so, or else `waiting`  |
 * | `refused`                             | `secondTry`                                               |
 * | `secondTry`                           | `waiting`                                                 |
 * | `photos`                              | `unanswered`                                              |
 * | `eligible`, `unsettled`, `unanswered` | the end of the step                                       |
 *
 * If something can't be saved, `refused` follows, too. Nothing leads to `photos` at present; the portal's form has the page.
 */
export const PAGES = [
  'firstTry',
  'waiting',
  'eligible',
  'corrections',
  'refused',
  'secondTry',
  'unsettled',
  'photos',
  'unanswered',
] as const
export type Page = (typeof PAGES)[number]

/** Their buttons end the step. */
export const LAST_PAGES: readonly Page[] = ['eligible', 'unsettled', 'unanswered']

/**
 * What happens beside the page on show. `question`: the insurer is asked. `pause`: nobody is asked, but the page for the wait
 * is shown for a moment. `leaving`: the app or website that shows the step goes on to the next one.
 */
type Activity = 'none' | 'question' | 'pause' | 'leaving'

export interface Flow {
  page: Page
  activity: Activity
  /** The applicant's insurance, as the portal has it. */
  coverage?: NormalizedCoverage
  /** The insurer's newest response. */
  response?: NormalizedEligibilityResponse
  /** Where "Back" leads, the nearest page last. Behind them all is `firstTry`. */
  pagesBefore: readonly Page[]
  /** Whether the last answers couldn't be saved. */
  isUnsaved: boolean
  /** Whether the applicant was asked which data are right, their own or the insurer's. */
  hasSeenCorrections: boolean
  /** Whether the applicant was given the chance to enter other data. */
  hasSecondTry: boolean
}

export const start: Flow = {
  page: 'firstTry',
  activity: 'none',
  pagesBefore: [],
  isUnsaved: false,
  hasSeenCorrections: false,
  hasSecondTry: false,
}

/** The button of the page was pressed, and what the page saves is on its way. */
export const afterSubmit = (flow: Flow): Flow => {
  const { page, pagesBefore } = flow
  if (page === 'refused') return { ...flow, page: 'secondTry', pagesBefore: [...pagesBefore, page] }
  return { ...flow, page: page === 'firstTry' ? 'waiting' : page, pagesBefore: [page] }
}

/** A form couldn't be saved. From "Something's not right", "Back" leads to it. */
export const afterFailure = (flow: Flow, form: Page): Flow => ({
  ...flow,
  page: 'refused',
  activity: 'none',
  pagesBefore: [form],
  isUnsaved: true,
})

const isEligible = (response: NormalizedEligibilityResponse | undefined) => response?.outcome === 'Eligible'

interface Saved {
  form: Page
  coverage: NormalizedCoverage
  /** Not every applicant's insurance is to pay. */
  isInsurerAsked: boolean
}

/** A form was saved. */
export const afterSave = (flow: Flow, { form, coverage, isInsurerAsked }: Saved): Flow => {
  const saved = { ...flow, coverage, isUnsaved: false }
  if (!isInsurerAsked) return { ...saved, page: 'unsettled' }
  if (form === 'corrections' && isEligible(flow.response)) return { ...saved, page: 'eligible' }
  return { ...saved, page: 'waiting', activity: 'question' }
}

/** People look at the photos later. */
export const afterPhotos = (flow: Flow): Flow => ({ ...flow, page: 'unanswered', isUnsaved: false })

const pageFor = (
  response: NormalizedEligibilityResponse,
  { hasSeenCorrections, hasSecondTry }: Flow,
): Page => {
  if (response.discrepancies?.length && !hasSeenCorrections) return 'corrections'
  if (isEligible(response)) return 'eligible'
  return hasSecondTry ? 'unsettled' : 'refused'
}

export const afterResponse = (flow: Flow, response: NormalizedEligibilityResponse): Flow => {
  const page = pageFor(response, flow)
  return {
    ...flow,
    page,
    response,
    activity: 'none',
    hasSeenCorrections: flow.hasSeenCorrections || page === 'corrections',
    hasSecondTry: flow.hasSecondTry || page === 'corrections' || page === 'refused',
  }
}

/** The insurer hasn't responded in time. A late response still counts, as long as the page is on show. */
export const afterTimeout = (flow: Flow): Flow => ({ ...flow, page: 'unanswered' })

export const afterPause = (flow: Flow): Flow => ({ ...flow, page: 'unsettled', activity: 'none' })

export const afterBack = (flow: Flow): Flow => {
  const { page, isUnsaved, hasSeenCorrections } = flow
  const pagesBefore = flow.pagesBefore.slice(0, -1)
  // After the insurer's refusal "Back" doesn't open the form again. It means that the applicant wants no second try: after a
  // pause the page says that people look into it.
  if (page === 'refused' && !isUnsaved) return { ...flow, page: 'waiting', activity: 'pause', pagesBefore }
  return {
    ...flow,
    page: flow.pagesBefore.at(-1) ?? 'firstTry',
    activity: 'none',
    pagesBefore,
    // The corrections can come again.
    hasSeenCorrections: hasSeenCorrections && page !== 'corrections',
  }
}
