import { type RestClient } from '@zelto/components/context/clients'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAppeared } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { type CollectionsAnswer, type RecommendationsAnswer } from '@zelto/wire/collections'
import { useMemo } from 'react'
import { deserializeCollectionItem, deserializeCollectionsResponse } from './deserializeContent'
import { useReportedLoad } from './useReportedLoad'

const MIN_RECOMMENDATIONS = 3

/**
 * Loads the collections of Discover. If there are enough recommendations for the person, they are the first collection, "For
 * You". A load that has failed is repeated when the screen becomes visible again.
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
    // The app may get to know only later whether to show recommendations. They are loaded then.
    showContentRecommendations,
  )

  useAppeared(() => {
    for (const { hasFailed, tryAgain } of [collections, recommendations]) if (hasFailed) tryAgain()
  })

  const name = useMessageText(messages.contentRecommendationForYouName)
  const description = useMessageText(messages.contentRecommendationForYouDescription)
  const all = useMemo(() => {
    const content_items = recommendations.data ?? []
    // The recommendations have the form of one more collection of the back end.
    const forYou = deserializeCollectionItem({ _id: 'recommended-content', name, description, content_items })
    const hasEnough = forYou.contents.length >= MIN_RECOMMENDATIONS
    return [...(hasEnough ? [forYou] : []), ...(collections.data ?? [])]
  }, [collections.data, recommendations.data, name, description])

  return {
    collections: all,
    // Discover opens as soon as the collections are there, and doesn't wait for the recommendations.
    isLoading: collections.isLoading,
    hasFailed: collections.hasFailed,
    /** Whether both loads have ended, with or without success. For measuring how long Discover takes. */
    haveAllLoadsEnded: !collections.isLoading && !recommendations.isLoading,
  }
}
