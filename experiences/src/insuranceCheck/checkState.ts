import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { type CoverageValues, type EntryValues } from './entryValues'
import { type Discrepancies } from './getDiscrepancies'

/**
 * What the check shows.
 *
 * | stage                                 | what leads on                                                          |
 * | ------------------------------------- | ---------------------------------------------------------------------- |
 * | `loading`                             | the insurer's newest response (`afterResponses.ts`)                    |
 * | `firstTry`                            | the form for the insurance leads to `waiting`                          |
 * | `waiting`                             | the insurer's response, or after half a minute `unanswered`            |
 * | `refused`                             | "Edit Info" leads to `secondTry`                                       |
 * | `secondTry`                           | the form for the person and the insurance leads to `waiting`           |
 * | `corrections`                         | a choice between the person's data and the insurer's, then `eligible`  |
 * | `photos`                              | the photos of the card, then `unsettled`                               |
 * | `eligible`, `unsettled`, `unanswered` | the website goes on                                                    |
 */
export type Stage =
  | 'loading'
  | 'firstTry'
  | 'waiting'
  | 'refused'
  | 'secondTry'
  | 'corrections'
  | 'photos'
  | LastStage

/** How the check can end. */
export type LastStage = 'eligible' | 'unsettled' | 'unanswered'

/** What was submitted. Only the second form asks for the person, too. */
export type Entry = CoverageValues & Partial<EntryValues>

export interface CheckState {
  stage: Stage
  /** The form that was submitted last. The insurer's second refusal leads on, not back to a form. */
  form: 'firstTry' | 'secondTry'
  /** The applicant, as the portal has them. */
  user?: ApplicantUser
  /** The applicant's insurance, as the portal has it. Without one, an empty record. */
  coverage: Coverage
  /** What was submitted, as long as its form may be shown: the form begins with it again. */
  entry?: Entry
  /** Whether the entry is on its way. */
  isSaving: boolean
  /** The coverage that the insurer is being asked about, from its save until there is a response. */
  askedAbout?: Coverage
  /** The insurer's newest response that has counted. */
  response?: EligibilityResponse
  /** What the insurer has on file differently, by that response. */
  discrepancies: Discrepancies
  /** An error, which stands above the screen. */
  notice?: MessageDescriptor
}

/** The state, and what changes it. */
export interface Check {
  state: CheckState
  change: (change: (before: CheckState) => CheckState) => void
}

/** How a website wants the check to go. */
export interface Rules {
  /** Whether the applicant comes by themselves ("direct to patient"), not through an employer or a health plan. */
  isDTP?: boolean
  /** Whether the applicant may take over what the insurer has on file. */
  shouldShowCorrectedInfo?: boolean
  /** Whether the card is asked for after the second refusal. */
  shouldUploadImage?: boolean
}

export const atStart: CheckState = {
  stage: 'loading',
  form: 'firstTry',
  coverage: {},
  isSaving: false,
  discrepancies: {},
}

/**
 * The entry is on its way. People who come by themselves (`isDTP`) don't wait for the insurer: their form stays on show until
 * the website goes on.
 */
export const afterSubmit = (state: CheckState, entry: Entry, { isDTP }: Rules): CheckState => ({
  ...state,
  form: state.stage === 'secondTry' ? 'secondTry' : 'firstTry',
  stage: isDTP ? state.stage : 'waiting',
  entry,
  isSaving: true,
  notice: undefined,
  // What the insurer still says is about what was stored before.
  askedAbout: undefined,
})

/** The entry couldn't be saved. Its form is on show again, and says so. */
export const afterFailure = (state: CheckState): CheckState => ({
  ...state,
  stage: state.form,
  isSaving: false,
  notice: messages.apiError,
})

/** The entry was saved, so `coverage` is what the insurer is asked about now. */
export const afterSave = (state: CheckState): CheckState => ({
  ...state,
  // The form of people who come by themselves is still on show, and stays as it was filled in.
  entry: state.stage === state.form ? state.entry : undefined,
  isSaving: false,
  askedAbout: state.coverage,
})

/** The insurer hasn't responded in time. A late response still counts. */
export const afterTimeout = (state: CheckState): CheckState =>
  state.stage === 'waiting' ? { ...state, stage: 'unanswered' } : state
