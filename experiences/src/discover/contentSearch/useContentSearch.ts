import { type ContentSearchClient } from '@zelto/components/context/clients'
import { SearchIndex } from '@zelto/platform/contentSearch/AlgoliaClient'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { type ContentSearchHit } from '@zelto/wire/contentSearch'
import { useEffect, useState } from 'react'
import { type ContentItem } from '../ContentItem'
import { readItems } from '../readItems'
import { useReportedLoad } from '../useReportedLoad'
import { facetFilters } from './facetFilters'
import { itemOfHit } from './itemOfHit'

/** A person who pauses this long has probably typed the whole word. */
const PAUSE_MS = 500

/** A new record for each change: the same word can be searched again after a failure. */
interface Query {
  text: string
}
const NOTHING: Query = { text: '' }
const NO_RESULTS: ContentItem[] = []

export interface ContentSearch {
  /** The page of the search is open. */
  isSearching: boolean
  isLoadingSearchResults: boolean
  /** The latest search has failed. */
  hasFailed: boolean
  search: string
  searchResults: ContentItem[]
  onSearchChange: (text: string) => void
  onSearchInputFocus: () => void
  onSearchCancelPress: () => void
}

interface Options {
  algoliaClient: ContentSearchClient | undefined
  careProtocol?: string
  language?: string
  captureException: (error: unknown) => void
}

/** The search field of Discover with what it has found. */
export const useContentSearch = ({
  algoliaClient,
  careProtocol = 'reversal',
  language = 'en-US',
  captureException,
}: Options): ContentSearch => {
  const [isSearching, setSearching] = useState(false)
  const [typed, setTyped] = useState(NOTHING)
  const [asked, setAsked] = useState(NOTHING)
  useEffect(() => {
    const timer = setTimeout(() => setAsked(typed), PAUSE_MS)
    return () => clearTimeout(timer)
  }, [typed])

  const { data, isLoading, hasFailed } = useReportedLoad(
    async () => {
      if (!asked.text) return []
      const options = { facetFilters: facetFilters(language, careProtocol) }
      const index = SearchIndex.PaExploreContent
      const { hits } = await algoliaClient!.search<ContentSearchHit>(index, asked.text, options)
      return readItems(hits, itemOfHit)
    },
    captureException,
    asked,
  )
  return {
    isSearching,
    isLoadingSearchResults: typed !== asked || isLoading,
    hasFailed,
    search: typed.text,
    searchResults: data ?? NO_RESULTS,
    onSearchChange: text => setTyped({ text }),
    onSearchInputFocus: () => setSearching(true),
    onSearchCancelPress: () => {
      hideKeyboard()
      setSearching(false)
      setTyped(NOTHING)
      setAsked(NOTHING)
    },
  }
}
