import { type RestClient } from '@zelto/components/context/clients'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { poll } from '../insurance/poll'
import { type Loader } from './loaders'
import { Stage } from './Stage'

/** In these the check has its answer. */
const TERMINAL: Stage[] = [
  Stage.CORRECT_INFORMATION,
  Stage.ELIGIBLE,
  Stage.INELIGIBLE,
  Stage.UPLOAD,
  Stage.TROUBLESHOOTING,
]
/** Only in these the applicant waits for it. */
const WAITING: Stage[] = [Stage.POLLING, Stage.POLLING_TWO]

const SHORTEST_TIMEOUT_MS = 2000
const SHORTEST_INTERVAL_MS = 100

/**
 * Asks for the insurer's answers until the check has reached a stage that needs none. If time runs out while the applicant
 * waits, the stage becomes `TIMEOUT`: somebody who corrects the form in the meantime keeps it. `signal` ends the poll, as
 * the next submission has to.
 */
export const pollEligibilityResponse = (
  client: RestClient,
  loader: Loader<EligibilityResponse[]>,
  receive: (answers: EligibilityResponse[]) => void,
  stage: { readonly current: Stage },
  setStage: (stage: Stage) => void,
  timeout?: number,
  interval?: number,
  signal?: AbortSignal,
) =>
  poll({
    ask: () => void loader(client, receive),
    isOver: () => TERMINAL.includes(stage.current),
    onDeadline: () => {
      if (WAITING.includes(stage.current)) setStage(Stage.TIMEOUT)
    },
    timeoutMs: timeout || SHORTEST_TIMEOUT_MS,
    intervalMs: interval || SHORTEST_INTERVAL_MS,
    signal,
  })
