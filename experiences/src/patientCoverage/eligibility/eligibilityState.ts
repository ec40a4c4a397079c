import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { isOlder } from '../../insurance/recordTimes'

// After staff have saved a patient's data, the back end asks the insurer whether the insurance covers the patient. The
// insurer's response to that comes later, as a new entry in the list of eligibility responses.

/**
 * How the newest response relates to what is stored:
 *
 * | status     | meaning                                                                         |
 * | ---------- | ------------------------------------------------------------------------------- |
 * | `current`  | the response is about the stored data, also as long as nothing was saved        |
 * | `pending`  | staff have saved something, and the response to that hasn't come yet            |
 * | `timedOut` | the same, but the editor has stopped waiting. A late response makes it `current` |
 */
export type EligibilityStatus = 'current' | 'pending' | 'timedOut'

export interface EligibilityState {
  /** Newest first. Undefined until the first list is loaded. */
  responses?: EligibilityResponse[]
  status: EligibilityStatus
  /** The last save. Its `coverage` is undefined if that couldn't be loaded again after the save. */
  lastSave?: { coverage: Coverage | undefined }
}

export const initialEligibility: EligibilityState = { status: 'current' }

const versionOf = (response: EligibilityResponse | undefined) => response?.meta?.versionId?.value

interface Comparison {
  response: EligibilityResponse | undefined
  /** The newest response from before the save. */
  previousResponse: EligibilityResponse | undefined
  savedCoverage: Coverage | undefined
}

/** Whether a response came after a save. One that is older than the saved coverage is still about the previous coverage. */
const isResponseToSave = ({ response, previousResponse, savedCoverage }: Comparison) =>
  !!versionOf(response) &&
  versionOf(response) !== versionOf(previousResponse) &&
  !isOlder(response, savedCoverage)

export interface Save {
  /** The coverage as it is stored now. Undefined if it couldn't be loaded. */
  savedCoverage: Coverage | undefined
  /** The newest response when staff pressed the button. On a slow line, the next one may have come since. */
  previousResponse: EligibilityResponse | undefined
}

export const afterSave = (
  state: EligibilityState,
  { savedCoverage, previousResponse }: Save,
): EligibilityState => {
  const response = state.responses?.[0]
  const hasResponse = isResponseToSave({ response, previousResponse, savedCoverage })
  return {
    ...state,
    status: hasResponse ? 'current' : 'pending',
    lastSave: { coverage: savedCoverage },
  }
}

export const afterTimeout = (state: EligibilityState): EligibilityState =>
  state.status === 'pending' ? { ...state, status: 'timedOut' } : state

/** Whether a loaded list has other responses than the current one. An empty list has no news: responses are never deleted. */
export const hasNewResponses = (
  current: EligibilityResponse[],
  loaded: EligibilityResponse[] | null | undefined,
): boolean =>
  !!loaded?.length &&
  (loaded.length !== current.length ||
    loaded.some((response, index) => versionOf(response) !== versionOf(current[index])))

/** Adopts the first list of responses. Staff may have saved something before it came. */
const afterFirstLoad = (state: EligibilityState, responses: EligibilityResponse[]): EligibilityState => {
  // The list mostly has only responses from before the save. So only one that is certainly newer than the coverage counts.
  const isResponse = isOlder(state.lastSave?.coverage, responses[0])
  return { ...state, responses, status: isResponse ? 'current' : state.status }
}

/** Adopts a loaded list of responses. Returns the same state if nothing is new, so that React doesn't render again. */
export const afterLoad = (
  state: EligibilityState,
  loaded: EligibilityResponse[] | null | undefined,
): EligibilityState => {
  const { responses, lastSave } = state
  if (!responses) return afterFirstLoad(state, loaded ?? [])
  if (!loaded || !hasNewResponses(responses, loaded)) return state

  const isResponse = isResponseToSave({
    response: loaded[0],
    previousResponse: responses[0],
    savedCoverage: lastSave?.coverage,
  })
  return { ...state, responses: loaded, status: isResponse ? 'current' : state.status }
}
