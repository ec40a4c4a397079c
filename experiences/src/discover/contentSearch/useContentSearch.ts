import { type ContentSearchClient } from '@zelto/components/context/clients'
import { SearchIndex } from '@zelto/platform/contentSearch/AlgoliaClient'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { type ContentSearchHit } from '@zelto/wire/contentSearch'
import { useEffect, useState } from 'react'
import { type ContentItem } from '../ContentItem'
import { readItems } from '../readItems'
import { useReportedLoad } from '../useReportedLoad'
import { facetFilters } from './facetFilters'
import { itemFromHit } from './itemFromHit'

/** A query is sent once the person hasn't typed for this long. */
const DEBOUNCE_MS = 500

/** Each change of the text makes another query. So the same text can be searched again, for example after a failure. */
interface Query {
  text: string
}
const EMPTY_QUERY: Query = { text: '' }
const NO_RESULTS: ContentItem[] = []

export interface ContentSearch {
  /** Whether the search page is open: from the focus of the field until "Cancel" is pressed. */
  isSearching: boolean
  /** Also true while the person is typing. */
  isLoadingSearchResults: boolean
  /** Whether the last search has failed. */
  hasFailed: boolean
  /** The text in the field. */
  search: string
  searchResults: ContentItem[]
  onSearchChange: (text: string) => void
  onSearchInputFocus: () => void
  /** Closes the search page, and empties the field. */
  onSearchCancelPress: () => void
}

interface Options {
  /** The client of the search service. Without one, each search fails. Only a page without a search field can do without it. */
  algoliaClient: ContentSearchClient | undefined
  /** The name of the person's care plan, and their language. They decide which content can be found. */
  careProtocol?: string
  language?: string
  captureException: (error: unknown) => void
}

/** The state of the search in Discover: of its field, and of the page with the results. */
export const useContentSearch = ({
  algoliaClient,
  careProtocol = 'reversal',
  language = 'en-US',
  captureException,
}: Options): ContentSearch => {
  const [isSearching, setSearching] = useState(false)
  const [typedQuery, setTypedQuery] = useState(EMPTY_QUERY)
  const [sentQuery, setSentQuery] = useState(EMPTY_QUERY)
  useEffect(() => {
    const timer = setTimeout(() => setSentQuery(typedQuery), DEBOUNCE_MS)
    return () => clearTimeout(timer)
  }, [typedQuery])

  const { data, isLoading, hasFailed } = useReportedLoad(
    async () => {
      if (!sentQuery.text) return []
      const options = { facetFilters: facetFilters(language, careProtocol) }
      const index = SearchIndex.PaExploreContent
      const { hits } = await algoliaClient!.search<ContentSearchHit>(index, sentQuery.text, options)
      return readItems(hits, itemFromHit)
    },
    captureException,
    sentQuery,
  )

  return {
    isSearching,
    isLoadingSearchResults: typedQuery !== sentQuery || isLoading,
    hasFailed,
    search: typedQuery.text,
    searchResults: data ?? NO_RESULTS,
    onSearchChange: text => setTypedQuery({ text }),
    onSearchInputFocus: () => setSearching(true),
    onSearchCancelPress: () => {
      hideKeyboard()
      setSearching(false)
      setTypedQuery(EMPTY_QUERY)
      setSentQuery(EMPTY_QUERY)
    },
  }
}
