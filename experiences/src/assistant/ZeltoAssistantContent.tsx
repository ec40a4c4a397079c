import {
  trackClickedAssistantSubmitQuery as trackSearch,
  trackClickedAssistantTabNavFilter,
} from '@zelto/components/analytics/assistantEvents'
import { type AnalyticsClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { Announcement } from '@zelto/platform/announcements/Announcement'
import { messages } from '@zelto/translations/messages'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { View } from 'react-native'
import { type OpenContent } from '../discover/ContentItem'
import { AssistantTabs } from './AssistantTabs'
import { Feedback } from './Feedback'
import { ALL_TAB, COMMUNITY_TAB, generateZeltoAssistantNavItems, resultsUnder } from './resultTabs'
import { SearchResults } from './SearchResults'
import { SearchTerms } from './SearchTerms'
import { useAssistantSearch } from './useAssistantSearch'
import { useDebouncedEffect } from './useDebouncedEffect'
import { type ClientStore, useRecentSearches } from './useRecentSearches'
import { useSelectedTab } from './useSelectedTab'
import { type FallbackActions } from './ZeltoAssistantContentFallbackActions'

/** A search is tracked this long after its response, unless the person has begun another one by then. */
const TRACK_DELAY_MS = 1000

interface Props extends FallbackActions {
  /** The parent component has the search field, and keeps the term. */
  searchTerm: string
  /** Called when the person picks one of the suggested terms. */
  handleSearch: (term: string) => void
  handleOpenContent: OpenContent
  /**
   * The id of the app's tab from which the assistant was opened, such as "COMMUNITY_TAB". If it contains "community", the tab
   * with the community's posts is selected at first.
   */
  parentComponentName: string
  /** Keeps the recent searches on the device. */
  zeltoClientStore: ClientStore
  /** When the person last pressed the search key. A new time repeats a search that has failed. */
  submittedAt?: number
  captureException: (error: unknown) => void
  cardFeedbackEnabled: boolean
  chatMessagesEnabled: boolean
  gqlClient: GraphQLClient
  analyticsClient: AnalyticsClient
  zeltoId: string
}

/** The page below the assistant's search field: the results for a term, or suggested terms while there is none. */
const AssistantContent = ({
  searchTerm,
  handleSearch,
  handleOpenContent,
  parentComponentName: parentTab,
  zeltoClientStore,
  submittedAt,
  captureException,
  cardFeedbackEnabled,
  chatMessagesEnabled,
  gqlClient,
  analyticsClient,
  zeltoId,
  onHandleMessageCareTeam,
  onHandleSupportRequest,
}: Props) => {
  const options = { gqlClient, zeltoId, captureException, submittedAt }
  const { isLoading, hasFailed, resultTabs, allSearchResults } = useAssistantSearch(searchTerm, options)
  const { term: foundTerm, resultId, results } = allSearchResults
  const recentTerms = useRecentSearches(zeltoClientStore, zeltoId, results.length ? foundTerm : undefined)

  const navItems = generateZeltoAssistantNavItems(results, resultTabs, chatMessagesEnabled)
  const isOpenedFromCommunity = /community/i.test(parentTab)
  const initialTabId = isOpenedFromCommunity ? COMMUNITY_TAB : ALL_TAB
  const { tabId, selectedNavItem, setTabId } = useSelectedTab(initialTabId, navItems)
  const items = resultsUnder(tabId, results, chatMessagesEnabled)

  const tracking = {
    analyticsClient,
    activeTab: parentTab,
    queryText: searchTerm,
    resultId,
    tabNavFilter: tabId,
  }
  useDebouncedEffect(foundTerm, TRACK_DELAY_MS, queryText =>
    trackSearch({ analyticsClient, activeTab: parentTab, queryText }),
  )
  const selectTab = (id: string) => {
    if (id === tabId) return
    setTabId(id)
    trackClickedAssistantTabNavFilter({ ...tracking, tabNavFilter: id })
  }

  const outcomeText = useMessageText(
    hasFailed
      ? messages.somethingWentWrong
      : { message: messages.searchResultsFound, values: { count: items.length } },
  )
  const urgencyText = useMessageText(messages.chatUrgency)
  const hasSearched = searchTerm !== '' && !isLoading
  return (
    <View style={{ flex: 1 }}>
      <Feedback />
      <AssistantTabs
        searchTerm={searchTerm}
        navItems={navItems}
        selectedNavItem={selectedNavItem}
        onChangeTab={selectTab}
      />
      <Announcement text={hasSearched ? outcomeText : ''} />
      {/* Stands below the results, too. By itself, because another tab only changes the outcome. */}
      <Announcement text={hasSearched ? urgencyText : ''} />
      {searchTerm ? (
        <SearchResults
          isLoading={isLoading}
          hasFailed={hasFailed}
          items={items}
          tracking={tracking}
          cardFeedbackEnabled={cardFeedbackEnabled}
          handleOpenContent={handleOpenContent}
          onHandleMessageCareTeam={onHandleMessageCareTeam}
          onHandleSupportRequest={onHandleSupportRequest}
        />
      ) : (
        <SearchTerms recentTerms={recentTerms} onPick={handleSearch} />
      )}
    </View>
  )
}

export const ZeltoAssistantContent = withZelto(AssistantContent)
