import { useEffect, useState } from 'react'
import { RECENT_SEARCHES_KEY } from './recentSearchesKey'
import { useLasting } from './useLasting'

const MAX_TERMS = 6
/** A search counts once somebody has looked at its results for so long. */
const SAVE_DELAY_MS = 3000

interface AssistantRecentSearches {
  /** The person's id. In a browser, another tab may belong to somebody else. */
  owner?: string
  /** In small letters, the newest first. */
  history?: string[]
}

export interface ClientStore {
  getJSONObject: <Value>(key: string) => Promise<{ result: string; value?: Value }>
  setJSONObject: (key: string, value: unknown) => Promise<unknown>
}

/** The last terms that led to results. `foundTerm` is the one whose results are on show. */
export const useRecentSearches = (store: ClientStore, owner: string, foundTerm: string | undefined) => {
  const [terms, setTerms] = useState<string[]>([])
  useEffect(() => {
    void store
      .getJSONObject<AssistantRecentSearches>(RECENT_SEARCHES_KEY)
      .then(({ value }) => setTerms((value?.owner === owner && value.history) || []))
  }, [store, owner])
  useLasting(foundTerm, SAVE_DELAY_MS, term => {
    const history = [...new Set([term.toLowerCase().trim(), ...terms])].slice(0, MAX_TERMS)
    void store.setJSONObject(RECENT_SEARCHES_KEY, { owner, history })
    setTerms(history)
  })
  return terms
}
