// The state of the insurance check on websites, and the functions that lead from one state to the next.

import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { type CoverageValues, type EntryValues } from './entryValues'
import { type Discrepancies } from './getDiscrepancies'

/**
 * The screens of the check.
 *
 * | stage           | what the applicant sees                                   | what follows                                    |
 * | --------------- | --------------------------------------------------------- | ----------------------------------------------- |
 * | `loading`       | a spinner                                                 | depends on the responses (`afterResponses.ts`)  |
 * | `firstForm`     | questions about the insurance                             | `waiting`                                       |
 * | `waiting`       | a spinner, during the save and the insurer's check        | a response, or `stillChecking` after 30 seconds |
 * | `refused`       | what they have entered                                    | `secondForm`                                    |
 * | `secondForm`    | questions about the insurance and the person              | `waiting`                                       |
 * | `corrections`   | a choice between their own data and the insurer's         | `eligible`                                      |
 * | `photos`        | a request for photos of the card                          | `manualReview`                                  |
 * | `eligible`      | the insurance pays                                        | the website's next page                         |
 * | `manualReview`  | people of the programme look into it                      | the website's next page                         |
 * | `stillChecking` | the insurance is still being checked                      | the website's next page                         |
 *
 * People without a sponsor skip `waiting`, and read `stillChecking` in place of a refusal.
 */
export type Stage =
  | 'loading'
  | 'firstForm'
  | 'waiting'
  | 'refused'
  | 'secondForm'
  | 'corrections'
  | 'photos'
  | LastStage

/** The results of the check. */
export type LastStage = 'eligible' | 'manualReview' | 'stillChecking'

/** The values of a submitted form. Only the second form has those of the person. */
export type Entry = CoverageValues & Partial<EntryValues>

export interface CheckState {
  stage: Stage
  /** The form that was submitted last. A refusal after the second one doesn't lead back to a form. */
  lastForm: 'firstForm' | 'secondForm'
  /** The applicant, as the portal has them. */
  user?: ApplicantUser
  /** The applicant's insurance, as the portal has it. An empty record if there is none. */
  coverage: Coverage
  /** What was submitted. Kept as long as the same form can be shown again, which then starts with these values. */
  entry?: Entry
  isSaving: boolean
  /** The coverage about which the insurer is being asked. Unset if nobody is asked. */
  polledCoverage?: Coverage
  /** The last response that was handled. When the polling loads it again, it is ignored. */
  response?: EligibilityResponse
  /** Where the data of the insurer differ from the applicant's, according to `response`. */
  discrepancies: Discrepancies
  /** An error message, shown above the screen. */
  notice?: MessageDescriptor
}

/** The state of the check and its setter, for the hooks that make up `useInsuranceCheck`. */
export interface CheckStore {
  state: CheckState
  setState: (change: (before: CheckState) => CheckState) => void
}

/** Properties by which a website decides how the check goes. */
export interface Rules {
  /**
   * Whether the applicant comes by themselves, and not through a sponsor: an employer or a health plan. People without a
   * sponsor can take part without an insurance.
   */
  hasNoSponsor?: boolean
  /** Whether the applicant may replace their data by those of the insurer (stage `corrections`). */
  shouldShowCorrectedInfo?: boolean
  /** Whether the second refusal leads to `photos`. */
  shouldUploadImage?: boolean
}

export const initialState: CheckState = {
  stage: 'loading',
  lastForm: 'firstForm',
  coverage: {},
  isSaving: false,
  discrepancies: {},
}

/** A form was submitted, and is being saved. */
export const afterSubmit = (state: CheckState, entry: Entry, { hasNoSponsor }: Rules): CheckState => ({
  ...state,
  lastForm: state.stage === 'secondForm' ? 'secondForm' : 'firstForm',
  // People without a sponsor don't wait for the insurer. Their form stays until the website shows its next page.
  stage: hasNoSponsor ? state.stage : 'waiting',
  entry,
  isSaving: true,
  notice: undefined,
  // A response that arrives now would still be about the earlier coverage.
  polledCoverage: undefined,
})

/** The entry couldn't be saved. Its form is shown again, with an error message. */
export const afterFailure = (state: CheckState): CheckState => ({
  ...state,
  stage: state.lastForm,
  isSaving: false,
  notice: messages.apiError,
})

/** The entry was saved, and `state.coverage` is the saved coverage. The insurer is asked about it now. */
export const afterSave = (state: CheckState): CheckState => {
  const isFormStillShown = state.stage === state.lastForm
  return {
    ...state,
    entry: isFormStillShown ? state.entry : undefined,
    isSaving: false,
    polledCoverage: state.coverage,
  }
}

/** The insurer hasn't responded in time. `polledCoverage` stays, so a late response still counts. */
export const afterTimeout = (state: CheckState): CheckState =>
  state.stage === 'waiting' ? { ...state, stage: 'stillChecking' } : state
