import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { searchZeltoAssistant } from '@zelto/utils/searchZeltoAssistant'
import { type AssistantKind } from '@zelto/wire/assistant'
import { useEffect, useEffectEvent, useState } from 'react'
import { type ContentItem } from '../discover/ContentItem'
import { mapResults } from './mapResults'

/** The answer to a search. The list, the counts and the events all come from the same one. */
export interface AssistantSearchResultSet {
  term?: string
  resultId?: string
  results: ContentItem[]
}

const NO_ANSWER: AssistantSearchResultSet = { results: [] }

/** Those of an answer that names none. */
const DEFAULT_KINDS: AssistantKind[] = ['recipe', 'article', 'community-post', 'chat-message']

interface Search {
  gqlClient: GraphQLClient
  zeltoId: string
  captureException: (error: unknown) => void
  /** When somebody last asked for it. Asking again repeats a search that has failed. */
  submittedAt?: number
}

/** Searches for each new text. An answer to an earlier one is dropped. */
export const useAssistantSearch = (
  term: string,
  { gqlClient, zeltoId, captureException, submittedAt }: Search,
) => {
  const { data, isLoading, hasFailed, tryAgain } = useLoad(async () => {
    if (!term) return { answer: NO_ANSWER }
    try {
      const found = await searchZeltoAssistant(gqlClient, term, zeltoId)
      const kinds = found.tabs ?? DEFAULT_KINDS
      const results = mapResults(found.content, kinds, found.patientPhotoUrl)
      return { kinds, answer: { term, resultId: found.resultId, results } }
    } catch (error) {
      captureException(error)
      return false
    }
  }, term)
  const repeat = useEffectEvent(() => hasFailed && tryAgain())
  useEffect(() => void repeat(), [submittedAt])

  // They stay while the next answer is awaited, and when it fails.
  const [resultTabs, setResultTabs] = useState(DEFAULT_KINDS)
  if (data?.kinds && data.kinds !== resultTabs) setResultTabs(data.kinds)
  return { isLoading, hasFailed, resultTabs, allSearchResults: data?.answer ?? NO_ANSWER }
}
