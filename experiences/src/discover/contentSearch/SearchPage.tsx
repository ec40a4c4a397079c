/*
 * Turns the state of one content search into a page: a spinner, popular searches or a list of
 * cards. The search state comes in as props and picks of a popular search go back up through
 * `onSearchChange`, so the page holds no state of its own. Once loading ends, an effect logs the
 * outcome, and screen readers hear it from an announcement that is drawn beside the content.
 */
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { Announcement } from '@zelto/platform/announcements/Announcement'
import { messages } from '@zelto/translations/messages'
import { useContext, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { type OpenContent } from '../ContentItem'
import { ContentList } from '../ContentList'
import { ListCard } from '../ListCard'
import { PopularSearches } from './PopularSearches'
import { trackClickedResult, trackViewedResults } from './searchEvents'
import { UrgencyAnnouncement } from './UrgencyAnnouncement'
import { type ContentSearch } from './useContentSearch'

const styles = StyleSheet.create({ spinner: { marginTop: 15 } })

interface Props extends Pick<
  ContentSearch,
  'isLoadingSearchResults' | 'hasFailed' | 'search' | 'searchResults' | 'onSearchChange'
> {
  isCompact?: boolean
  handleOpenContent: OpenContent
}

/**
 * The results of a search. Without results it offers popular searches. After a failed search it does the same, but doesn't
 * say that nothing was found. The parent component tells the person about the failure: `useContentSearch` passes the error to
 * its `captureException`.
 */
export const SearchPage = ({
  isCompact = false,
  isLoadingSearchResults: isLoading,
  hasFailed,
  search,
  searchResults,
  onSearchChange,
  handleOpenContent,
}: Props) => {
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const count = searchResults.length
  // An empty field also ends loading with no hits and no failure. Without the test of `search`,
  // opening the page would already say that nothing was found.
  const hasSucceeded = !isLoading && !hasFailed && search !== ''
  const hasFoundNothing = hasSucceeded && count === 0
  const outcomeText = useMessageText(
    count ? { message: messages.searchResultsFound, values: { count } } : messages.noSearchResults,
  )
  // Loading is true from the first key until the results are in, so half-typed words aren't
  // logged. A repeated search for the same text is logged again, because `isLoading` changes in
  // between.
  useEffect(() => {
    if (!isLoading && search) trackViewedResults(analyticsClient, search, count)
  }, [analyticsClient, isLoading, search, count])

  const renderContent = () => {
    // This has to come first: while the person types, `searchResults` can still belong to the
    // earlier text.
    if (isLoading)
      return (
        <View style={styles.spinner}>
          <Spinner />
        </View>
      )
    if (!count)
      return (
        <PopularSearches
          hasSearched={search !== ''}
          hasNoResults={hasFoundNothing}
          {...{ analyticsClient, onSearchChange }}
        />
      )
    return (
      <ContentList
        items={searchResults}
        renderCard={(item, index) => (
          <ListCard
            item={item}
            index={index}
            isCompact={isCompact}
            analyticsClient={analyticsClient}
            onOpenContent={(id, type) => {
              // `ListCard` has already logged its own click, with the rank. This second event adds
              // the words that were searched for.
              trackClickedResult(analyticsClient, item, search)
              handleOpenContent(id, type)
            }}
          />
        )}
      />
    )
  }
  return (
    <>
      <Announcement text={hasSucceeded ? outcomeText : ''} />
      <UrgencyAnnouncement
        search={search}
        isLoading={isLoading}
        isShown={!isLoading && !count && search !== ''}
      />
      {renderContent()}
    </>
  )
}
