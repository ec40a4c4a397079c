import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { type DocumentNode, useQuery } from '@zelto/utils/graphql'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { useEffect, useEffectEvent, useState } from 'react'
import { poll } from '../../insurance/poll'
import { GET_ELIGIBILITY_RESPONSES } from '../patientCoverageQueries'
import { WITHOUT_DEDUPLICATION } from '../records/withoutDeduplication'
import {
  afterLoad,
  afterReload,
  afterSave,
  afterTimeout,
  hasNewResponses,
  initialEligibility,
  type Save,
} from './eligibilityState'
import { GET_RESPONSE_VERSIONS } from './responseVersions'

const POLL_INTERVAL_MS = 6000
const POLL_TIMEOUT_MS = 120_000

interface QueryResult {
  eligibilityResponses: EligibilityResponse[] | null
}

interface Options {
  patientId: string
  /**
   * Whether staff's changes are being saved. New responses are ignored meanwhile, because the page still shows the old
   * records, and would compare the responses with those. The next poll loads them again.
   */
  isSaving: boolean
  /** Called if the insurer doesn't respond to a save in time. */
  onTimeout: () => void
}

/**
 * Loads the insurer's responses about a patient for the coverage editor. After each save, the editor calls `pollAfterSave`,
 * which looks for new responses during two minutes. It doesn't stop at the first one, since a better one may follow.
 */
export const useEligibilityResponses = ({ patientId, isSaving, onTimeout }: Options) => {
  const options = {
    variables: { patientId },
    fetchPolicy: 'no-cache',
    context: WITHOUT_DEDUPLICATION,
  } as const
  const query = useQuery<QueryResult>(GET_ELIGIBILITY_RESPONSES, options)
  const { data, client } = query

  const [state, setState] = useState(initialEligibility)
  const { responses, status, lastSave } = state
  // Happens once: `afterLoad` sets `responses`, also if the insurer hasn't sent any yet.
  if (data && !responses) setState(afterLoad(state, data.eligibilityResponses))

  const load = async (document: DocumentNode) => {
    const result = await client.query<QueryResult>({ query: document, ...options })
    return result.data?.eligibilityResponses ?? undefined
  }
  const loadNewResponses = useEffectEvent(async () => {
    const hasNews = !responses || hasNewResponses(responses, await load(GET_RESPONSE_VERSIONS))
    return hasNews ? load(GET_ELIGIBILITY_RESPONSES) : undefined
  })
  const showResponses = useEffectEvent((loaded: EligibilityResponse[]) => {
    if (!isSaving) setState(current => afterLoad(current, loaded))
  })
  const stopWaiting = useEffectEvent(() => {
    if (status !== 'pending') return
    setState(afterTimeout)
    // During another save, this response no longer matters. If that save succeeds, staff wait for the response to it. If it
    // fails, they see its error.
    if (!isSaving) onTimeout()
  })
  useEffect(() => {
    if (!lastSave) return undefined
    return poll({
      ask: () => loadNewResponses(),
      onResponse: loaded => showResponses(loaded),
      onTimeout: () => stopWaiting(),
      intervalMs: POLL_INTERVAL_MS,
      timeoutMs: POLL_TIMEOUT_MS,
    })
  }, [lastSave])

  const latestIsSaving = useLatest(isSaving)
  const reload = async () => {
    const loaded = await load(GET_ELIGIBILITY_RESPONSES)
    if (loaded && !latestIsSaving.current) setState(current => afterReload(current, loaded))
  }

  return {
    query,
    /** Newest first. Undefined until the first list is loaded. */
    responses,
    /**
     * `current`: the newest response is about the stored data. `pending`: the response to the last save hasn't come yet.
     * `timedOut`: it hasn't come in time.
     */
    status,
    /** Loads the responses again, and has the page compare the newest one with the records that it shows by now. */
    reload,
    pollAfterSave: (save: Save) => setState(current => afterSave(current, save)),
  }
}
