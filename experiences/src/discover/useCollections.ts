import { type RestClient } from '@zelto/components/context/clients'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAppeared } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { type CollectionsAnswer, type RecommendationsAnswer } from '@zelto/wire/collections'
import { useMemo } from 'react'
import { deserializeCollectionItem, deserializeCollectionsResponse } from './deserializeContent'
import { useReportedLoad } from './useReportedLoad'

const LEAST_RECOMMENDATIONS = 3

/**
 * The collections that Discover shows, after what is recommended to this person. What has failed is loaded again when the
 * screen comes into view.
 */
export const useCollections = (
  client: RestClient,
  showContentRecommendations: boolean,
  captureException: (error: unknown) => void,
) => {
  const collections = useReportedLoad(async () => {
    const answer: CollectionsAnswer = await client.get('/api/v1/collections')
    return deserializeCollectionsResponse(answer)
  }, captureException)

  const recommendations = useReportedLoad(
    async () => {
      if (!showContentRecommendations) return []
      const answer: RecommendationsAnswer = await client.get('/api/v1/content_recommendations')
      return (Array.isArray(answer) ? answer : answer.data) ?? []
    },
    captureException,
    showContentRecommendations,
  )

  useAppeared(() => {
    for (const { hasFailed, tryAgain } of [collections, recommendations]) if (hasFailed) tryAgain()
  })

  const name = useMessageText(messages.contentRecommendationForYouName)
  const description = useMessageText(messages.contentRecommendationForYouDescription)
  const all = useMemo(() => {
    const content_items = recommendations.data ?? []
    const forYou = deserializeCollectionItem({ _id: 'recommended-content', name, description, content_items })
    return [...(forYou.contents.length < LEAST_RECOMMENDATIONS ? [] : [forYou]), ...(collections.data ?? [])]
  }, [collections.data, recommendations.data, name, description])

  return {
    collections: all,
    isLoading: collections.isLoading,
    hasFailed: collections.hasFailed,
    haveAllEnded: !collections.isLoading && !recommendations.isLoading,
  }
}
