import { type DocumentNode, useQuery } from '@zelto/utils/graphql'
import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { useEffect, useEffectEvent, useState } from 'react'
import { poll } from '../../insurance/poll'
import { GET_ELIGIBILITY_RESPONSES } from '../patientCoverageQueries'
import { ALWAYS_SENT } from '../records/alwaysSent'
import { afterLoad, afterSave, afterTimeout, atStart, hasNews } from './eligibilityState'
import { RESPONSE_VERSIONS } from './responseVersions'

const INTERVAL_MS = 6000
const TIMEOUT_MS = 120_000

interface Loaded {
  eligibilityResponses: EligibilityResponse[] | null
}

interface Options {
  patientId: string
  /** Whether a save is under way. A response to it has to wait for the stored records, or it would be compared with older ones. */
  isSaving: boolean
  /** Called if there is no response to a save in time. */
  onTimeout: () => void
}

/**
 * The insurer's responses about a patient. After each save, new ones are looked for during two minutes, also once one has come:
 * a better one may follow.
 */
export const useResponses = ({ patientId, isSaving, onTimeout }: Options) => {
  const options = { variables: { patientId }, fetchPolicy: 'no-cache', context: ALWAYS_SENT } as const
  const query = useQuery<Loaded>(GET_ELIGIBILITY_RESPONSES, options)
  const { data, client } = query
  const [state, setState] = useState(atStart)
  const { responses, status, saved } = state
  if (data && !responses) setState(afterLoad(state, data.eligibilityResponses ?? []))

  const load = async (document: DocumentNode) => {
    const answer = await client.query<Loaded>({ query: document, ...options })
    return answer.data?.eligibilityResponses ?? undefined
  }
  const loadNews = useEffectEvent(async () => {
    // Most of the time there is nothing new, and the versions alone show that.
    if (responses && !hasNews(responses, await load(RESPONSE_VERSIONS))) return undefined
    return load(GET_ELIGIBILITY_RESPONSES)
  })
  const show = useEffectEvent((loaded: EligibilityResponse[]) => {
    if (!isSaving) setState(before => afterLoad(before, loaded))
  })
  const giveUp = useEffectEvent(() => {
    if (status !== 'waiting') return
    setState(afterTimeout)
    // Whoever is saving again waits for the response to that.
    if (!isSaving) onTimeout()
  })
  useEffect(() => {
    if (!saved) return undefined
    return poll({
      ask: () => loadNews(),
      onResponse: loaded => show(loaded),
      onTimeout: () => giveUp(),
      intervalMs: INTERVAL_MS,
      timeoutMs: TIMEOUT_MS,
    })
  }, [saved])

  return {
    query,
    responses,
    status,
    /**
     * Begins to ask for the response to what was saved. `coverage` is unset if that couldn't be loaded. `before` is the newest
     * response from before the save.
     */
    askAgain: (coverage: Coverage | undefined, before: EligibilityResponse | undefined) =>
      setState(latest => afterSave(latest, coverage, before)),
  }
}
