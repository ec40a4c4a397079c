import { useLastDefined } from '@zelto/ui-kit/hooks/useLastDefined'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { searchZeltoAssistant } from '@zelto/utils/searchZeltoAssistant'
import { type AssistantKind } from '@zelto/wire/assistant'
import { useEffect, useEffectEvent } from 'react'
import { type ContentItem } from '../discover/ContentItem'
import { mapResults } from './mapResults'

/** One response of the back end. The term is kept with it, since the next search may already have begun. */
export interface AssistantSearchResultSet {
  term?: string
  resultId?: string
  results: ContentItem[]
}

const NO_RESULTS: AssistantSearchResultSet = { results: [] }

/** The kinds of results that have a tab before the first response, and after a response that doesn't name any. */
const DEFAULT_TABS: AssistantKind[] = ['recipe', 'article', 'community-post', 'chat-message']

interface Options {
  gqlClient: GraphQLClient
  zeltoId: string
  captureException: (error: unknown) => void
  /** When the person last pressed the search key. A new time repeats a search that has failed. */
  submittedAt?: number
}

/** Searches for each new term. Responses to earlier terms are ignored, and an empty term has no results. */
export const useAssistantSearch = (
  term: string,
  { gqlClient, zeltoId, captureException, submittedAt }: Options,
) => {
  const { data, isLoading, hasFailed, tryAgain } = useLoad(async () => {
    if (!term) return { resultSet: NO_RESULTS }
    try {
      const response = await searchZeltoAssistant(gqlClient, term, zeltoId)
      const tabs = response.tabs ?? DEFAULT_TABS
      const results = mapResults(response.content, tabs, response.patientPhotoUrl)
      return { tabs, resultSet: { term, resultId: response.resultId, results } }
    } catch (error) {
      captureException(error)
      throw error
    }
  }, term)

  const retryIfFailed = useEffectEvent(() => {
    if (hasFailed) tryAgain()
  })
  useEffect(() => retryIfFailed(), [submittedAt])

  // The tabs of the last response stay visible during the next search, and after a failed one.
  const resultTabs = useLastDefined(data?.tabs) ?? DEFAULT_TABS

  return { isLoading, hasFailed, resultTabs, allSearchResults: data?.resultSet ?? NO_RESULTS }
}
