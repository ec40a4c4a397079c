import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { type DocumentNode, useQuery } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { useEffect, useRef, useState } from 'react'
import { poll } from '../../insurance/poll'
import { GET_ELIGIBILITY_RESPONSES } from '../patientCoverageQueries'
import { ALWAYS_ASKED } from '../records/alwaysAsked'
import { type Records } from '../records/useRecords'
import { ANSWER_VERSIONS } from './answerVersions'
import { afterRefusal, hasNews, NO_ANSWERS, whileSaving, withAnswers } from './eligibilityState'

const TIMEOUT_MS = 120_000
const INTERVAL_MS = 6000

interface Answers {
  eligibilityResponses: EligibilityResponse[] | null
}

/** Gives what is stored after a save, if that can be loaded. */
export type Saving = Promise<Records | undefined>

/** The insurer's answers, and the wait for the next one. `onTimeout` is called when none has come in time. */
export const useEligibility = (patientId: string, onTimeout: () => void) => {
  const options = { variables: { patientId }, fetchPolicy: 'no-cache', context: ALWAYS_ASKED } as const
  const query = useQuery<Answers>(GET_ELIGIBILITY_RESPONSES, options)
  const { data, client } = query
  const [state, setState] = useState(NO_ANSWERS)
  const [taken, setTaken] = useState<Answers>()
  if (data && data !== taken) {
    setTaken(data)
    // Whatever has come since is newer.
    if (!state.answers) setState(withAnswers(state, data.eligibilityResponses))
  }

  const latest = useLatest({ ...state, onTimeout })
  const count = useRef(0)
  const newest = useRef(0)
  const load = async (query: DocumentNode) => {
    const answer = await client.query<Answers>({ query, ...options })
    return answer.data?.eligibilityResponses
  }
  /** The last save. Only once it is known what is stored, an answer can be judged. */
  const saving = useRef<Saving>(undefined)
  /** Loads the answers if there is a new one. A list that was asked for before the one on show is too old. */
  const ask = async () => {
    const number = ++count.current
    const { answers } = latest.current
    if (answers && !hasNews(answers, await load(ANSWER_VERSIONS))) return
    const loaded = await load(GET_ELIGIBILITY_RESPONSES)
    const stored = await saving.current
    if (number < newest.current) return
    newest.current = number
    setState(before => withAnswers(before, loaded, stored?.coverage))
  }

  const waiting = useRef<AbortController>(undefined)
  /** Whether the save before this one still waits. */
  const isOwed = useRef(false)
  useEffect(() => () => waiting.current?.abort(), [])
  return {
    ...state,
    query,
    /** Begins to ask for a new answer. An earlier save is waited for no longer. */
    pollEligibilityAfterSave: (save: Saving) => {
      saving.current = save
      isOwed.current = latest.current.isWaiting
      waiting.current?.abort()
      waiting.current = new AbortController()
      setState(whileSaving)
      void poll({
        ask: () => void ask().catch(noop),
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
      if (isOwed.current) return
      waiting.current?.abort()
      setState(afterRefusal)
    },
  }
}
