import { type Dispatch, type SetStateAction, useEffect } from 'react'
import { useRequestContext } from '../contexts/RequestContext'
import { usePoll } from '../insurance/usePoll'
import { afterPause, afterResponse, afterTimeout, type Flow } from './eligibilityFlow'
import { loadResponse } from './loadResponse'

/** The insurer is asked after 1, 6, 11, 16, 21 and 26 seconds. */
const POLL_TIMES = { delayMs: 1000, intervalMs: 5000, timeoutMs: 30_000 }
const PAUSE_MS = 1000

/**
 * Does what `flow.activity` says: polls for the insurer's response to the saved coverage, or ends the pause after "Back" on
 * the page `refused`. In both cases the applicant sees a spinner.
 */
export const useFlowActivity = ({ activity, coverage }: Flow, setFlow: Dispatch<SetStateAction<Flow>>) => {
  const { epGet } = useRequestContext()
  usePoll({
    // Each save puts a new object into the flow, so the polling starts anew after it.
    subject: activity === 'polling' ? coverage : undefined,
    ask: savedCoverage => loadResponse(epGet, savedCoverage),
    onResponse: response => setFlow(flow => afterResponse(flow, response)),
    onTimeout: () => setFlow(afterTimeout),
    ...POLL_TIMES,
  })

  const isPausing = activity === 'pause'
  useEffect(() => {
    if (!isPausing) return undefined
    const timer = setTimeout(() => setFlow(afterPause), PAUSE_MS)
    return () => clearTimeout(timer)
  }, [isPausing, setFlow])
}
