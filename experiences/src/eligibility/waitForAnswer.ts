import { noop } from '@zelto/utils/noop'
import { type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'

const SECOND_MS = 1000
const SECONDS_IN_ALL = 30
const SECONDS_BETWEEN = 5

interface Options {
  /** Fails, or gives nothing, as long as there is no answer. */
  ask: () => Promise<NormalizedEligibilityResponse | undefined>
  /** May still be called after `onTimeOut`, if the last request takes long. */
  onAnswer: (answer: NormalizedEligibilityResponse) => void
  onTimeOut: () => void
}

/**
 * Asks for the answer of the insurance until there is one, for half a minute at most. Gives a function that ends it: no
 * answer comes after that.
 */
export const waitForAnswer = ({ ask, onAnswer, onTimeOut }: Options) => {
  let seconds = 0
  let isAsking = false
  let hasEnded = false
  const end = () => {
    hasEnded = true
    clearInterval(clock)
  }
  const askOnce = async () => {
    isAsking = true
    const answer = await ask().catch(noop)
    isAsking = false
    if (hasEnded || !(answer?.outcome || answer?.discrepancies?.length)) return
    end()
    onAnswer(answer)
  }
  const clock = setInterval(() => {
    seconds += 1
    if (seconds === SECONDS_IN_ALL) {
      clearInterval(clock)
      onTimeOut()
    } else if (seconds % SECONDS_BETWEEN === 1 && !isAsking) void askOnce()
  }, SECOND_MS)
  return end
}
