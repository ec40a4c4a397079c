import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { isOlder, isResponseExpected } from '../insurance/recordTimes'
import { ELIGIBILTY_STATUS_URI, ELIGIBLE } from './constants'
import { type CoverageValues, type EntryValues } from './entryValues'
import { type Discrepancies, getDiscrepancies } from './getDiscrepancies'
import { getMemberId } from './readers'

/**
 * What the check shows.
 *
 * | stage                                 | what leads on                                                          |
 * | ------------------------------------- | ---------------------------------------------------------------------- |
 * | `loading`                             | the insurer's newest response (`stageAfter`), or `firstTry` without any |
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
  | 'eligible'
  | 'unsettled'
  | 'unanswered'

/** What was submitted. Only the second form has a person. */
export type Entry = CoverageValues & Partial<EntryValues>

export interface CheckState {
  stage: Stage
  /** The form that was submitted last. The insurer's second refusal leads on, not back to a form. */
  form: 'firstTry' | 'secondTry'
  /** The applicant, as the portal has them. */
  user?: ApplicantUser
  /** The applicant's insurance, as the portal has it. Without one, an empty record. */
  coverage: Coverage
  /** What was submitted and isn't stored yet. If that fails, the form shows it. */
  entry?: Entry
  isSaving: boolean
  /** The coverage that the insurer is being asked about. */
  asked?: Coverage
  /** The newest one that has counted. */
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

/** The entry is being saved. Who comes by themselves doesn't wait for the insurer: the form stays until the website goes on. */
export const afterSubmit = (state: CheckState, entry: Entry, { isDTP }: Rules): CheckState => ({
  ...state,
  form: state.stage === 'secondTry' ? 'secondTry' : 'firstTry',
  stage: isDTP ? state.stage : 'waiting',
  entry,
  isSaving: true,
  notice: undefined,
  // What the insurer still says is about what was stored before.
  asked: undefined,
})

/** The entry couldn't be saved. Its form is on show again, and says so. */
export const afterFailure = (state: CheckState): CheckState => ({
  ...state,
  stage: state.form,
  isSaving: false,
  notice: messages.apiError,
})

/** The entry was saved, and the insurer is asked about it. */
export const afterSave = (state: CheckState): CheckState => ({
  ...state,
  // A form that is still on show stays as it was filled in.
  entry: state.stage === 'waiting' ? undefined : state.entry,
  isSaving: false,
  asked: state.coverage,
})

/** The insurer hasn't responded in time. A late response still counts. */
export const afterTimeout = (state: CheckState): CheckState =>
  state.stage === 'waiting' ? { ...state, stage: 'unanswered' } : state

const isEligible = ({ outcome }: EligibilityResponse) => {
  const status = outcome?.coding?.find(({ system }) => system?.value === ELIGIBILTY_STATUS_URI)
  return status?.code?.value?.toLowerCase() === ELIGIBLE.toLowerCase()
}

/** Where a response leads that is about the stored coverage. */
const stageAfter = (
  response: EligibilityResponse,
  { stage, form, discrepancies }: CheckState,
  { isDTP, shouldShowCorrectedInfo, shouldUploadImage }: Rules,
): Stage => {
  if (isEligible(response)) {
    // An empty text is nothing that could be taken over.
    const hasCorrections = Object.values(discrepancies).some(Boolean)
    return shouldShowCorrectedInfo && hasCorrections ? 'corrections' : 'eligible'
  }
  if (isDTP) return 'unanswered'
  // Nobody else has to hear of a refusal now.
  if (stage !== 'loading' && stage !== 'waiting') return stage
  if (form === 'firstTry') return 'refused'
  return shouldUploadImage ? 'photos' : 'unsettled'
}

/** Whether a response names the member id of the stored coverage. */
const hasMemberIdOf = ({ contained }: EligibilityResponse, coverage: Coverage) => {
  const memberId = getMemberId(coverage).toUpperCase()
  const named = contained?.map(each => each.coverage?.subscriberId?.value?.toUpperCase())
  return !!memberId && !!named?.includes(memberId)
}

/** How the check begins if the insurer's newest response is older than the stored coverage. */
const startWithOlder = (state: CheckState, response: EligibilityResponse): CheckState => {
  const { coverage } = state
  if (isResponseExpected(coverage)) return { ...state, stage: 'waiting', asked: coverage }
  // Something else than the member id was changed, which doesn't end a coverage. A refusal may be about just that.
  const isCovered = isEligible(response) && hasMemberIdOf(response, coverage)
  return { ...state, stage: isCovered ? 'eligible' : 'firstTry' }
}

const timeOf = ({ meta }: EligibilityResponse) => meta?.lastUpdated?.valueUs ?? 0

/** Takes over a list of the insurer's responses. Only the newest one counts, and only once. */
export const afterResponses = (
  state: CheckState,
  responses: EligibilityResponse[],
  rules: Rules,
): CheckState => {
  const { stage, user, coverage, asked } = state
  const isWaiting = stage === 'waiting' || stage === 'unanswered'
  // Nobody who was told that they are covered is asked anything more.
  if (stage === 'eligible') return state
  const [response] = [...responses].sort((first, second) => timeOf(second) - timeOf(first))
  if (!response) return isWaiting ? state : { ...state, stage: 'firstTry' }
  if (isOlder(response, coverage)) return stage === 'loading' ? startWithOlder(state, response) : state
  if (state.response && state.response.id?.value === response.id?.value) return state

  const judged = { ...state, response, discrepancies: getDiscrepancies(response, user, coverage) }
  const next = stageAfter(response, judged, rules)
  // "Unanswered" is also what somebody sees who comes by themselves and was refused. A later response may be better.
  return { ...judged, stage: next, asked: next === 'unanswered' ? asked : undefined }
}
