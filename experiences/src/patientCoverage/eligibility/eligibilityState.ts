import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { isOlder } from '../../insurance/recordTimes'

// After staff have saved a patient's data, the back end asks the insurer whether the insurance covers the patient. The
// insurer's response comes later, as a new first entry in the list of eligibility responses.

/**
 * How the newest response relates to what is stored:
 *
 * | status     | meaning                                                                         |
 * | ---------- | ------------------------------------------------------------------------------- |
 * | `current`  | the response is about the stored data. Also the status until staff save something |
 * | `pending`  | staff have saved something, and the response to that hasn't come yet            |
 * | `timedOut` | the same, but it didn't come in time. A late one still makes it `current`       |
 */
export type EligibilityStatus = 'current' | 'pending' | 'timedOut'

/** What is known about a save, to recognise the response to it. */
export interface Save {
  /** The coverage as it is stored now. Undefined if it couldn't be loaded. */
  savedCoverage: Coverage | undefined
  /** The newest response from before the save. */
  previousResponse: EligibilityResponse | undefined
}

export interface EligibilityState {
  /** Newest first. Undefined until the first list is loaded. */
  responses?: EligibilityResponse[]
  status: EligibilityStatus
  /** Undefined until staff save something. Each save sets a new object, with which `useEligibilityResponses` starts a new poll. */
  lastSave?: Pick<Save, 'savedCoverage'>
}

export const initialEligibility: EligibilityState = { status: 'current' }

const versionOf = (response: EligibilityResponse | undefined) => response?.meta?.versionId?.value

/**
 * Whether a response is about the data that a save has stored. It has to be another one than before the save. Even then it may
 * have been requested earlier: if it is older than the saved coverage, it is about the previous coverage.
 */
const isResponseToSave = (
  response: EligibilityResponse | undefined,
  { savedCoverage, previousResponse }: Save,
) =>
  !!versionOf(response) &&
  versionOf(response) !== versionOf(previousResponse) &&
  !isOlder(response, savedCoverage)

/** Starts to wait for the response to a save, unless that has already come. */
export const afterSave = (state: EligibilityState, save: Save): EligibilityState => ({
  ...state,
  status: isResponseToSave(state.responses?.[0], save) ? 'current' : 'pending',
  lastSave: { savedCoverage: save.savedCoverage },
})

/**
 * Stops waiting. Changes nothing if the response has come. If not, the earlier responses become new objects, so that the page
 * compares them with what was saved.
 */
export const afterTimeout = (state: EligibilityState): EligibilityState =>
  state.status === 'pending'
    ? { ...state, status: 'timedOut', responses: state.responses?.map(response => ({ ...response })) }
    : state

/** Whether a loaded list has other responses than the current one. An empty list has no news: responses are never deleted. */
export const hasNewResponses = (
  current: EligibilityResponse[],
  loaded: EligibilityResponse[] | null | undefined,
): boolean =>
  !!loaded?.length &&
  (loaded.length !== current.length ||
    loaded.some((response, index) => versionOf(response) !== versionOf(current[index])))

/**
 * Adopts the first list of responses. If staff have saved something before the list came, its newest response may be from
 * before or after the save. Their dates decide: the response counts if it is newer than the saved coverage. If a date is missing,
 * staff go on waiting.
 */
const afterFirstLoad = (state: EligibilityState, responses: EligibilityResponse[]): EligibilityState => {
  const isSavedBefore = isOlder(state.lastSave?.savedCoverage, responses[0])
  return { ...state, responses, status: isSavedBefore ? 'current' : state.status }
}

/** Adopts a loaded list of responses. Returns the same state if nothing is new, so that React doesn't render again. */
export const afterLoad = (
  state: EligibilityState,
  loaded: EligibilityResponse[] | null | undefined,
): EligibilityState => {
  const { responses, lastSave } = state
  if (!responses) return afterFirstLoad(state, loaded ?? [])
  if (!loaded || !hasNewResponses(responses, loaded)) return state

  const save = { savedCoverage: lastSave?.savedCoverage, previousResponse: responses[0] }
  return { ...state, responses: loaded, status: isResponseToSave(loaded[0], save) ? 'current' : state.status }
}

/**
 * Adopts a list that was loaded together with the patient's records. The state gets new objects also for known responses, so
 * that the page compares them with these records.
 */
export const afterReload = (state: EligibilityState, loaded: EligibilityResponse[]): EligibilityState => {
  // Responses are never deleted, so a shorter list was loaded before the current one.
  const isOutdated = loaded.length < (state.responses?.length ?? 0)
  return isOutdated ? state : { ...afterLoad(state, loaded), responses: loaded }
}
