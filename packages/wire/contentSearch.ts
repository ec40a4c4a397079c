import type { ContentType, TimeToComplete } from './collections'

/** One hit of the hosted content search. */
export interface ContentSearchHit {
  objectID: string
  _type: ContentType
  title?: string
  /** Of recipes and foods, in place of a title. */
  name?: string
  preview_text?: string
  hero_image?: { image_url?: string } | null
  time_to_complete?: TimeToComplete | null
  /** Of recipes. */
  nutrition_facts?: {
    protein?: { amount?: number | null } | null
    carbohydrates?: { amount?: number | null } | null
    serving_count?: number | null
  } | null
  /** Only for filters: such as "en-US". */
  __i18n_lang?: string
  /** Only for filters: the names of care plans. */
  care_protocols?: { name: string }[]
}

/** POST /1/indexes/{any}/queries */
export interface ContentSearchRequest {
  requests: { indexName: string; query: string; facetFilters?: string[][] }[]
}

export interface ContentSearchAnswer {
  results: { hits: ContentSearchHit[] }[]
}
