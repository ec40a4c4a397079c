import { liteClient } from 'algoliasearch/lite'
import { nativeConfiguration } from '../configuration'
import { outsideUrl } from '../configuration/outsideUrl'

export const SearchIndex = { PaExploreContent: 0 } as const
export type SearchIndex = (typeof SearchIndex)[keyof typeof SearchIndex]

const INDEX_NAMES = {
  [SearchIndex.PaExploreContent]: { live: 'prod_pa_explore_content', trial: 'stage_pa_explore_content' },
}
/** The app knows only "PRODUCTION", the websites use the others. */
const LIVE_ENVIRONMENTS = ['prod', 'PRODUCTION', 'GCP_PROD']

export interface SearchOptions {
  /** What is found fits one text of each list. */
  facetFilters?: string[][]
}

interface Index {
  search: <Hit>(query: string, options?: SearchOptions) => Promise<{ hits: Hit[] }>
}

/** A busy machine takes its time, and there is no other host to ask. */
const LOCAL_TIMEOUT_MS = 20_000

const localHosts = () => {
  if (!outsideUrl) return undefined
  const { protocol, host } = new URL(outsideUrl)
  return {
    hosts: [{ url: host, accept: 'readWrite', protocol: protocol === 'http:' ? 'http' : 'https' } as const],
    timeouts: { connect: LOCAL_TIMEOUT_MS, read: LOCAL_TIMEOUT_MS, write: LOCAL_TIMEOUT_MS },
  }
}

const openIndex = (indexName: string): Index => {
  const { ALGOLIA_APP_ID = 'LOCAL', ALGOLIA_SEARCH_KEY = 'local' } = nativeConfiguration
  const service = liteClient(ALGOLIA_APP_ID, ALGOLIA_SEARCH_KEY, localHosts())
  return {
    search: async <Hit>(query: string, options?: SearchOptions) => {
      try {
        const { results } = await service.searchForHits<Hit>({ requests: [{ indexName, query, ...options }] })
        return { hits: results[0]!.hits }
      } catch (cause) {
        // Without the status of the service, which would seem to be one of the programme's own.
        throw new Error('The content search has failed', { cause })
      }
    },
  }
}

/** Searches what the programme has published. The service that does it lies outside the programme. */
export class AlgoliaClient {
  private readonly indexes: Partial<Record<SearchIndex, Index>> = {}

  constructor(readonly environment = 'dev') {}

  getIndex(index: SearchIndex) {
    const { live, trial } = INDEX_NAMES[index]
    return (this.indexes[index] ??= openIndex(LIVE_ENVIRONMENTS.includes(this.environment) ? live : trial))
  }

  search<Hit>(index: SearchIndex, query: string, options?: SearchOptions) {
    return this.getIndex(index).search<Hit>(query, options)
  }
}
