import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useQuery } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { useEffect, useRef, useState } from 'react'
import { poll } from '../../insurance/poll'
import { GET_ELIGIBILITY_RESPONSES } from '../patientCoverageQueries'
import { ALWAYS_ASKED } from '../records/alwaysAsked'
import { afterRefusal, NO_ANSWERS, whileSaving, withAnswers } from './eligibilityState'

const TIMEOUT_MS = 120_000
const INTERVAL_MS = 6000

interface Answers {
  eligibilityResponses: EligibilityResponse[] | null
}

/** The insurer's answers, and the wait for the next one. `onTimeout` is called when none has come in time. */
export const useEligibility = (patientId: string, onTimeout: () => void) => {
  const query = useQuery<Answers>(GET_ELIGIBILITY_RESPONSES, {
    variables: { patientId },
    fetchPolicy: 'no-cache',
    context: ALWAYS_ASKED,
  })
  const { data, refetch } = query
  const [state, setState] = useState(NO_ANSWERS)
  const [taken, setTaken] = useState<Answers>()
  if (data && data !== taken) {
    setTaken(data)
    setState(withAnswers(state, data.eligibilityResponses))
  }

  const waiting = useRef<AbortController>(undefined)
  useEffect(() => () => waiting.current?.abort(), [])
  const latest = useLatest({ isWaiting: state.isWaiting, onTimeout })
  return {
    ...state,
    query,
    /** Begins to ask for a new answer. An earlier save is waited for no longer. */
    wait: () => {
      waiting.current?.abort()
      waiting.current = new AbortController()
      setState(whileSaving)
      void poll({
        ask: () => void refetch().catch(noop),
        onDeadline: () => {
          if (!latest.current.isWaiting) return
          setState(before => ({ ...before, isWaiting: false }))
          latest.current.onTimeout()
        },
        timeoutMs: TIMEOUT_MS,
        intervalMs: INTERVAL_MS,
        signal: waiting.current.signal,
      })
    },
    /** Ends the wait of a save that was refused. */
    giveUp: () => {
      waiting.current?.abort()
      setState(afterRefusal)
    },
  }
}
