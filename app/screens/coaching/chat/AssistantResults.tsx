/*
 * Shows the assistant's search results inside the chat as a stack of cards: a header, one card per
 * result, a card that leads to the full assistant, and one for feedback. The data comes from the
 * parent; nothing is fetched here. Pressing a result opens it in a modal, while viewing all hands
 * the query to the assistant through the store. Each of these actions is also tracked, together
 * with the query and the id of the result set.
 */
import {
  trackClickedAssistantInChatFeedback,
  trackClickedInChatAssistantResultCard,
  trackClickedInChatAssistantViewAll,
} from '@zelto/components/analytics/assistantEvents'
import { InChatListCard } from '@zelto/components/cards/InChatListCard'
import { push } from '@zelto/platform/navigation'
import { Spinner } from '@zelto/ui-kit/components/Spinner'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { noop } from '@zelto/utils/noop'
import { View } from 'react-native'
import { analyticsClient } from '../../../context/analyticsClient'
import { navigateToContentPageModal } from '../../../navigation/modals'
import { COACHING_TAB } from '../../../navigation/screenIds'
import { ZeltoAssistantComponent } from '../../../navigation/tabs'
import { type AssistantSearchData, type AssistantSearchResult } from '../../../store/assistantResults'
import { setZeltoAssistantParentTabName, setZeltoAssistantSearchTerm } from '../../../store/creators/appState'
import { useDispatch } from '../../../store/hooks'

/**
 * Food is opened by `foodId` along with its title, any other type by `contentId` alone.
 */
const openContent = ({ id, typeInfo, title }: AssistantSearchResult) =>
  navigateToContentPageModal(typeInfo === 'Food' ? { foodId: id, title } : { contentId: id })

/** What the assistant has found for a message of the person. Without `data` it is still searching. */
export const AssistantResults = ({ data }: { data: AssistantSearchData | null }) => {
  const dispatch = useDispatch()
  // The tab and the search term go into the store before the push, because the push itself carries
  // no query. A failed push is ignored, which avoids an unhandled rejection.
  const openAssistant = useSinglePress((query: string) => {
    dispatch(setZeltoAssistantParentTabName(COACHING_TAB))
    dispatch(setZeltoAssistantSearchTerm(query))
    push(COACHING_TAB, ZeltoAssistantComponent).catch(noop)
  })
  // Must come after the hooks above, which have to run in the same order once the data arrives.
  if (!data)
    return (
      <>
        <InChatListCard header isMobile />
        <View testID="spinner">
          <Spinner />
        </View>
      </>
    )

  const { query, resultId, searchResults } = data
  const searchProperties = { analyticsClient, queryText: query, resultId }
  const viewAll = () => {
    openAssistant(query)
    trackClickedInChatAssistantViewAll(searchProperties)
  }
  // With no results, the header, the card to view all and the feedback card still appear.
  return (
    <>
      <InChatListCard header isMobile />
      {searchResults.map(result => (
        <InChatListCard
          key={result.id}
          testID="assistant-search-result"
          isMobile
          item={result}
          onPress={() => {
            void openContent(result)
            const { id, title, typeInfo } = result
            // Only analytics gets the type in lower case, such as "food" for "Food". `openContent`
            // compares the original spelling, so it needs the unchanged result.
            const cardAttributes = { id, title, type: typeInfo.toLowerCase() }
            trackClickedInChatAssistantResultCard({ ...searchProperties, cardAttributes })
          }}
        />
      ))}
      <InChatListCard testID="assistant-view-all" isMobile viewAll onPress={viewAll} />
      <InChatListCard
        isMobile
        onFeedback={feedbackText =>
          trackClickedAssistantInChatFeedback({ ...searchProperties, feedbackText })
        }
      />
    </>
  )
}
