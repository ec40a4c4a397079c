import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { isOlder } from '../../insurance/recordTimes'

/**
 * What the insurer says, as staff see it.
 *
 * | status       | the newest response                                                                  |
 * | ------------ | ------------------------------------------------------------------------------------ |
 * | `answered`   | is compared with the insurance as it is stored. So it is until staff save something  |
 * | `waiting`    | is older than what staff have saved. The insurer is being asked                      |
 * | `unanswered` | is still the older one when the time is up. One that comes late makes it `answered`  |
 */
export interface EligibilityState {
  /** The newest first. Unset until they are loaded. */
  responses?: EligibilityResponse[]
  status: 'answered' | 'waiting' | 'unanswered'
  /** What staff have saved last. Its `coverage` is unset if that couldn't be read back. */
  saved?: { coverage: Coverage | undefined }
}

export const atStart: EligibilityState = { status: 'answered' }

/** Tells a response from all others. */
const versionOf = (response: EligibilityResponse | undefined) => response?.meta?.versionId?.value

/** Whether a response is another one than `before`, and about the coverage as it was saved. */
const isResponseTo = (
  coverage: Coverage | undefined,
  response: EligibilityResponse | undefined,
  before: EligibilityResponse | undefined,
) => !!versionOf(response) && versionOf(response) !== versionOf(before) && !isOlder(response, coverage)

/**
 * Staff have saved something. `before` is the response that was on show when they pressed the button: on a slow line the next
 * one may have come by now.
 */
export const afterSave = (
  state: EligibilityState,
  coverage: Coverage | undefined,
  before: EligibilityResponse | undefined,
): EligibilityState => ({
  ...state,
  status: isResponseTo(coverage, state.responses?.[0], before) ? 'answered' : 'waiting',
  saved: { coverage },
})

export const afterTimeout = (state: EligibilityState): EligibilityState =>
  state.status === 'waiting' ? { ...state, status: 'unanswered' } : state

/** Whether a list has other responses than the one on show. None is ever deleted, so an empty list tells nothing. */
export const hasNews = (
  shown: EligibilityResponse[],
  loaded: EligibilityResponse[] | null | undefined,
): boolean =>
  !!loaded?.length &&
  (loaded.length !== shown.length ||
    loaded.some((response, index) => versionOf(response) !== versionOf(shown[index])))

/** Takes over a list that was loaded. Without news the state stays the same object, so that nothing is drawn again. */
export const afterLoad = (
  state: EligibilityState,
  loaded: EligibilityResponse[] | null | undefined,
): EligibilityState => {
  const { responses: shown, saved } = state
  if (!shown) {
    // Staff can save before the first list is there. Then it mostly has what there was before.
    const isAnswer = isOlder(saved?.coverage, loaded?.[0])
    return { ...state, responses: loaded ?? [], status: isAnswer ? 'answered' : state.status }
  }
  if (!loaded || !hasNews(shown, loaded)) return state

  const isAnswer = isResponseTo(saved?.coverage, loaded[0], shown[0])
  return { ...state, responses: loaded, status: isAnswer ? 'answered' : state.status }
}
