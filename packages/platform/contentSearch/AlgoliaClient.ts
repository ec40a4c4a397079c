import { type Index, openIndex, type SearchOptions } from './openIndex'

/** What can be searched. `PaExploreContent` has the articles, recipes and videos of the patient app. */
export const SearchIndex = { PaExploreContent: 0 } as const
export type SearchIndex = (typeof SearchIndex)[keyof typeof SearchIndex]

/** The names in Algolia. */
const INDEX_NAMES = {
  [SearchIndex.PaExploreContent]: {
    production: 'prod_pa_explore_content',
    staging: 'stage_pa_explore_content',
  },
}

/** The app calls its production environment "PRODUCTION"; the websites use the other names. */
const PRODUCTION_ENVIRONMENTS = ['PRODUCTION', 'prod', 'GCP_PROD']

/**
 * Searches published content with Algolia, a hosted search service. All environments but production share a staging
 * index.
 */
export class AlgoliaClient {
  private readonly indexes: Partial<Record<SearchIndex, Index>> = {}

  constructor(readonly environment = 'dev') {}

  getIndex(index: SearchIndex) {
    const { production, staging } = INDEX_NAMES[index]
    const isProduction = PRODUCTION_ENVIRONMENTS.includes(this.environment)
    return (this.indexes[index] ??= openIndex(isProduction ? production : staging))
  }

  /** Rejects if the search fails. */
  search<Hit>(index: SearchIndex, query: string, options?: SearchOptions) {
    return this.getIndex(index).search<Hit>(query, options)
  }
}
