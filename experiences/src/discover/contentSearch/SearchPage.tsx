import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { Body, Heading3 } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { Announcement } from '@zelto/platform/announcements/Announcement'
import { hideKeyboard, scrollBehavior } from '@zelto/platform/keyboard'
import { designTokens } from '@zelto/tokens/designTokens'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/messages'
import { useContext, useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { type OpenContent } from '../ContentItem'
import { ContentList } from '../ContentList'
import { ListCard } from '../ListCard'
import { PopularSearchOption } from './PopularSearchOption'
import { trackClickedPopularSearch, trackClickedResult, trackViewedResults } from './searchEvents'
import { type ContentSearch } from './useContentSearch'

const POPULAR = [
  messages.mealPlan,
  messages.snacks,
  messages.vegetables,
  messages.ketones,
  messages.breakfast,
]

const styles = StyleSheet.create({
  page: { flex: 1 },
  spinner: { marginTop: 15 },
  popular: { alignItems: 'center', paddingHorizontal: 20, paddingBottom: 32 },
  centred: { textAlign: 'center' },
  nothing: {
    ...getFontFamilyAndWeight('Standard', '500'),
    color: designTokens.primitives.color.carbonGray700,
    marginBottom: 12,
  },
})

interface Props extends Pick<
  ContentSearch,
  'isLoadingSearchResults' | 'hasFailed' | 'search' | 'searchResults' | 'onSearchChange'
> {
  isCompact?: boolean
  handleOpenContent: OpenContent
}

/** What was found, or else what others search for. */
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
  const hasEnded = !isLoading && !hasFailed && search !== ''
  const outcome = useMessageText(
    count ? { message: messages.searchResultsFound, values: { count } } : messages.noSearchResults,
  )
  useEffect(() => {
    if (!isLoading && search) trackViewedResults(analyticsClient, search, count)
  }, [analyticsClient, isLoading, search, count])

  const renderContent = () => {
    if (isLoading)
      return (
        <View style={styles.spinner}>
          <Spinner />
        </View>
      )
    if (count)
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
                trackClickedResult(analyticsClient, item, search)
                handleOpenContent(id, type)
              }}
            />
          )}
        />
      )
    return (
      <ScrollView {...scrollBehavior()} style={styles.page} contentContainerStyle={styles.popular}>
        {hasEnded && <Heading3 message={messages.noSearchResults} style={styles.nothing} />}
        <Body message={messages.tryPopularSearches} style={styles.centred} />
        {POPULAR.map(message => (
          <PopularSearchOption
            key={message.id}
            message={message}
            onSearchChange={text => {
              trackClickedPopularSearch(analyticsClient, text)
              hideKeyboard()
              onSearchChange(text)
            }}
          />
        ))}
      </ScrollView>
    )
  }
  return (
    <>
      <Announcement text={hasEnded ? outcome : ''} />
      {renderContent()}
    </>
  )
}
