import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { isOutdated } from '../../insurance/isOutdated'

export interface EligibilityState {
  /** The newest first. Unset until they are loaded. */
  answers?: EligibilityResponse[]
  /** The newest, or an empty record. */
  shown: EligibilityResponse
  /** Whether a save waits for the insurer. */
  isWaiting: boolean
  /** Whether the answer is compared with what is stored. After a save only a new answer can be. */
  isChecking: boolean
}

export const NO_ANSWERS: EligibilityState = { shown: {}, isWaiting: false, isChecking: true }

const versionOf = (answer: EligibilityResponse | undefined) => answer?.meta?.versionId?.value

/** Whether a list has other answers than those that are known. Answers don't vanish: an empty list tells nothing. */
export const hasNews = (known: EligibilityResponse[], loaded: EligibilityResponse[] | null | undefined) =>
  !!loaded?.length &&
  (loaded.length !== known.length ||
    loaded.some((answer, index) => versionOf(answer) !== versionOf(known[index])))

/**
 * Takes in a list that was loaded. Without anything new in it the state stays as it is: then nothing is drawn again, nor are
 * changes that were saved since compared with an older answer. Nor does an answer end the wait that is about an earlier
 * coverage than the `stored` one.
 */
export const withAnswers = (
  state: EligibilityState,
  loaded: EligibilityResponse[] | null | undefined,
  stored?: Coverage,
): EligibilityState => {
  const { answers: before } = state
  const answers = loaded ?? []
  if (before && !hasNews(before, answers)) return state
  const [latest] = answers
  // The first list only says what was there before.
  const isNew =
    !!before && !!latest?.meta && versionOf(latest) !== versionOf(before[0]) && !isOutdated(latest, stored)
  return {
    answers,
    shown: latest ?? {},
    isWaiting: state.isWaiting && !isNew,
    isChecking: state.isChecking || isNew,
  }
}

export const whileSaving = (state: EligibilityState): EligibilityState => ({
  ...state,
  isWaiting: true,
  isChecking: false,
})

/** Nothing was stored, so no new answer will come. */
export const afterRefusal = (state: EligibilityState): EligibilityState => ({
  ...state,
  isWaiting: false,
  isChecking: true,
})
