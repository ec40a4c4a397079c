import {
  trackClickedAssistantSubmitQuery,
  trackClickedAssistantTabNavFilter,
} from '@zelto/components/analytics/assistantEvents'
import { type AnalyticsClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { Announcement } from '@zelto/platform/announcements/Announcement'
import { scrollBehavior } from '@zelto/platform/keyboard'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { type OpenContent } from '../discover/ContentItem'
import { NavControls } from '../discover/NavControls'
import { Feedback } from './Feedback'
import { ResultList } from './ResultList'
import { ALL_TAB, COMMUNITY_TAB, generateZeltoAssistantNavItems, resultsUnder } from './resultTabs'
import { SearchTerms } from './SearchTerms'
import { useAssistantSearch } from './useAssistantSearch'
import { useLasting } from './useLasting'
import { type ClientStore, useRecentSearches } from './useRecentSearches'
import {
  type FallbackActions,
  ZeltoAssistantContentFallbackActions,
} from './ZeltoAssistantContentFallbackActions'

const SUBMIT_DELAY_MS = 1000

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { borderBottomWidth: 2, borderBottomColor: designTokens.primitives.color.carbonGray300 },
  spinner: { marginTop: 15 },
  nothing: { flexGrow: 1, padding: 20 },
  footer: { paddingHorizontal: 20, paddingVertical: 32 },
})

interface Props extends FallbackActions {
  /** The host keeps it. */
  searchTerm: string
  handleSearch: (term: string) => void
  handleOpenContent: OpenContent
  /** Where the assistant was opened. */
  parentComponentName: string
  zeltoClientStore: ClientStore
  /** When the search was last asked for. Asking again repeats one that has failed. */
  submittedAt?: number
  captureException: (error: unknown) => void
  cardFeedbackEnabled: boolean
  chatMessagesEnabled: boolean
  gqlClient: GraphQLClient
  analyticsClient: AnalyticsClient
  zeltoId: string
}

/** Changes whenever the term has become empty: the tabs then scroll back to the first one. */
const useTabReset = (searchTerm: string) => {
  const [reset, setReset] = useState({ searchTerm, isOdd: false })
  if (reset.searchTerm !== searchTerm)
    setReset({ searchTerm, isOdd: searchTerm ? reset.isOdd : !reset.isOdd })
  return reset.isOdd
}

/** What the assistant has found, or what it may be asked. */
const AssistantContent = ({
  searchTerm,
  handleSearch,
  handleOpenContent,
  parentComponentName,
  zeltoClientStore,
  cardFeedbackEnabled,
  chatMessagesEnabled,
  analyticsClient,
  onHandleMessageCareTeam,
  onHandleSupportRequest,
  ...search
}: Props) => {
  const { isLoading, hasFailed, resultTabs, allSearchResults } = useAssistantSearch(searchTerm, search)
  const { term, resultId, results } = allSearchResults
  const recentTerms = useRecentSearches(zeltoClientStore, search.zeltoId, results.length ? term : undefined)

  const [tab, setTab] = useState(/community/i.test(parentComponentName) ? COMMUNITY_TAB : ALL_TAB)
  const navItems = generateZeltoAssistantNavItems(results, resultTabs, chatMessagesEnabled)
  const selected = navItems.find(({ message }) => message.id === tab)
  if (!selected) setTab(ALL_TAB)
  const items = resultsUnder(tab, results, chatMessagesEnabled)

  const facts = { analyticsClient, activeTab: parentComponentName, queryText: searchTerm, resultId }
  const tabFacts = { ...facts, tabNavFilter: tab }
  useLasting(term, SUBMIT_DELAY_MS, queryText => trackClickedAssistantSubmitQuery({ ...facts, queryText }))
  const selectTab = (id: string) => {
    if (id === tab) return
    setTab(id)
    trackClickedAssistantTabNavFilter({ ...facts, tabNavFilter: id })
  }

  const outcome = useMessageText(
    hasFailed
      ? messages.somethingWentWrong
      : { message: messages.searchResultsFound, values: { count: items.length } },
  )
  const actions = { facts: tabFacts, onHandleMessageCareTeam, onHandleSupportRequest }
  const renderResults = () => {
    if (isLoading)
      return (
        <View style={styles.spinner}>
          <Spinner />
        </View>
      )
    if (items.length)
      return (
        <ResultList
          items={items}
          facts={tabFacts}
          cardFeedbackEnabled={cardFeedbackEnabled}
          handleOpenContent={handleOpenContent}
          footer={
            <View style={styles.footer}>
              <ZeltoAssistantContentFallbackActions
                {...actions}
                mainText={messages.notGettingAnswerYouNeed}
              />
            </View>
          }
        />
      )
    return (
      <ScrollView {...scrollBehavior()} style={styles.page} contentContainerStyle={styles.nothing}>
        {hasFailed ? (
          <ZeltoAssistantContentFallbackActions
            {...actions}
            imageType="error"
            mainText={messages.somethingWentWrong}
            subText={messages.tryAgainOrSearchSomethingElseSorry}
          />
        ) : (
          <ZeltoAssistantContentFallbackActions
            {...actions}
            imageType="empty"
            mainText={messages.noSearchResults}
            subText={messages.trySearchingSomethingElse}
          />
        )}
      </ScrollView>
    )
  }
  return (
    <View style={styles.page}>
      <Feedback />
      <View style={styles.tabs}>
        <NavControls
          navItems={navItems}
          selectedNavItem={selected ?? navItems[0]!}
          onChangeTab={selectTab}
          isCompact
          resetNavBar={useTabReset(searchTerm)}
        />
      </View>
      <Announcement text={searchTerm && !isLoading ? outcome : ''} />
      {searchTerm ? renderResults() : <SearchTerms recentTerms={recentTerms} onPick={handleSearch} />}
    </View>
  )
}

export const ZeltoAssistantContent = withZelto(AssistantContent)
