import { liteClient } from 'algoliasearch/lite'
import { nativeConfiguration } from '../configuration'
import { mockServicesUrl } from '../configuration/externalServices'

export interface SearchOptions {
  /** A hit has to match at least one facet of each inner list: [['language:en', 'language:es'], ['type:recipe']]. */
  facetFilters?: string[][]
}

/** A list of contents that Algolia can search. */
export interface Index {
  search: <Hit>(query: string, options?: SearchOptions) => Promise<{ hits: Hit[] }>
}

/** Algolia's client would give up after 2 seconds and try another host, but there is only one local server. */
const MOCK_TIMEOUT_MS = 20_000

/** In builds for the local back end, a local server answers in place of Algolia's own hosts. */
const getMockOptions = () => {
  if (!mockServicesUrl) return undefined
  const { protocol, host } = new URL(mockServicesUrl)
  return {
    hosts: [{ url: host, accept: 'readWrite', protocol: protocol === 'http:' ? 'http' : 'https' } as const],
    timeouts: { connect: MOCK_TIMEOUT_MS, read: MOCK_TIMEOUT_MS, write: MOCK_TIMEOUT_MS },
  }
}

/** Returns the index of this name, which must exist in Algolia. */
export const openIndex = (indexName: string): Index => {
  const { ALGOLIA_APP_ID = 'LOCAL', ALGOLIA_SEARCH_KEY = 'local' } = nativeConfiguration
  const algolia = liteClient(ALGOLIA_APP_ID, ALGOLIA_SEARCH_KEY, getMockOptions())
  return {
    search: async <Hit>(query: string, options?: SearchOptions) => {
      try {
        const { results } = await algolia.searchForHits<Hit>({ requests: [{ indexName, query, ...options }] })
        return { hits: results[0]!.hits }
      } catch (cause) {
        // The new error has no `status`. With Algolia's own, a 401 would log the person out, as if our back end had
        // sent it.
        throw new Error('The content search has failed', { cause })
      }
    },
  }
}
