import { liteClient } from 'algoliasearch/lite'
import { nativeConfiguration } from '../configuration'
import { mockServicesUrl } from '../configuration/externalServices'

/** What can be searched: the articles, recipes and videos of the programme. */
export const SearchIndex = { PaExploreContent: 0 } as const
export type SearchIndex = (typeof SearchIndex)[keyof typeof SearchIndex]

const INDEX_NAMES = {
  [SearchIndex.PaExploreContent]: {
    production: 'prod_pa_explore_content',
    staging: 'stage_pa_explore_content',
  },
}

/** The app calls its production environment "PRODUCTION", the websites call theirs by the other names. */
const PRODUCTION_ENVIRONMENTS = ['PRODUCTION', 'prod', 'GCP_PROD']

export interface SearchOptions {
  /** A hit has to match at least one facet of each inner list: [['language:en', 'language:es'], ['type:recipe']]. */
  facetFilters?: string[][]
}

interface Index {
  search: <Hit>(query: string, options?: SearchOptions) => Promise<{ hits: Hit[] }>
}

/** More than Algolia's few seconds, after which its client would try another host. There is only one local server. */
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

const openIndex = (indexName: string): Index => {
  const { ALGOLIA_APP_ID = 'LOCAL', ALGOLIA_SEARCH_KEY = 'local' } = nativeConfiguration
  const algolia = liteClient(ALGOLIA_APP_ID, ALGOLIA_SEARCH_KEY, getMockOptions())
  return {
    search: async <Hit>(query: string, options?: SearchOptions) => {
      try {
        const { results } = await algolia.searchForHits<Hit>({ requests: [{ indexName, query, ...options }] })
        return { hits: results[0]!.hits }
      } catch (cause) {
        // A new error without Algolia's `status`: the app would log the person out for a 401, as if its own back end
        // had sent it.
        throw new Error('The content search has failed', { cause })
      }
    },
  }
}

/** Searches the content of the programme with Algolia, a hosted search service. */
export class AlgoliaClient {
  private readonly indexes: Partial<Record<SearchIndex, Index>> = {}

  /** Searches the production index in a production environment, and the staging index in all others. */
  constructor(readonly environment = 'dev') {}

  getIndex(index: SearchIndex) {
    const { production, staging } = INDEX_NAMES[index]
    const isProduction = PRODUCTION_ENVIRONMENTS.includes(this.environment)
    return (this.indexes[index] ??= openIndex(isProduction ? production : staging))
  }

  search<Hit>(index: SearchIndex, query: string, options?: SearchOptions) {
    return this.getIndex(index).search<Hit>(query, options)
  }
}
