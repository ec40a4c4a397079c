import { useEffect, useState } from 'react'
import { RECENT_SEARCHES_KEY } from './recentSearchesKey'
import { useDebouncedEffect } from './useDebouncedEffect'

const MAX_TERMS = 6
/** A search is saved once its results have been visible this long. */
const SAVE_DELAY_MS = 3000

interface AssistantRecentSearches {
  /** The id of the person who searched. In a browser, somebody else may have logged in since, in another tab. */
  owner?: string
  /** In lower case, the newest first. */
  history?: string[]
}

/** A key-value store on the device. */
export interface ClientStore {
  getJSONObject: <Value>(key: string) => Promise<{ result: string; value?: Value }>
  setJSONObject: (key: string, value: unknown) => Promise<unknown>
}

/**
 * Returns the person's last search terms that had results, and saves another one. `foundTerm` is the term whose results are
 * visible.
 */
export const useRecentSearches = (store: ClientStore, owner: string, foundTerm: string | undefined) => {
  const [terms, setTerms] = useState<string[]>([])
  useEffect(() => {
    void store
      .getJSONObject<AssistantRecentSearches>(RECENT_SEARCHES_KEY)
      .then(({ value }) => setTerms((value?.owner === owner && value.history) || []))
  }, [store, owner])
  useDebouncedEffect(foundTerm, SAVE_DELAY_MS, term => {
    const history = [...new Set([term.toLowerCase().trim(), ...terms])].slice(0, MAX_TERMS)
    void store.setJSONObject(RECENT_SEARCHES_KEY, { owner, history })
    setTerms(history)
  })
  return terms
}
