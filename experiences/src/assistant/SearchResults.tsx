/*
 * Chooses what stands under the tabs: a spinner, the list of results, or a page without results.
 * The checks run in that order, so a failure is shown only if there are no items. The actions for
 * people who need more help appear in both of the latter cases, as the footer of the list or as
 * the whole page.
 */
import { Spinner } from '@zelto/components/progress/Spinner'
import { scrollBehavior } from '@zelto/platform/keyboard'
import { messages } from '@zelto/translations/messages'
import { ScrollView, StyleSheet, View } from 'react-native'
import { type ContentItem, type OpenContent } from '../discover/ContentItem'
import { ResultList } from './ResultList'
import { type TrackingContext } from './TrackingContext'
import {
  type FallbackActions,
  ZeltoAssistantContentFallbackActions,
} from './ZeltoAssistantContentFallbackActions'

const styles = StyleSheet.create({
  spinner: { marginTop: 15 },
  page: { flex: 1 },
  // The illustration has an empty edge. With more space above it, small phones wouldn't show the first button below.
  noResults: { flexGrow: 1, paddingHorizontal: 20, paddingBottom: 20 },
  footer: { paddingHorizontal: 20, paddingVertical: 32 },
})

interface Props extends FallbackActions {
  isLoading: boolean
  hasFailed: boolean
  items: ContentItem[]
  tracking: TrackingContext
  cardFeedbackEnabled: boolean
  handleOpenContent: OpenContent
}

/** The results under the selected tab. Below them, or if there are none, people can ask the care team or the support. */
export const SearchResults = ({
  isLoading,
  hasFailed,
  items,
  tracking,
  cardFeedbackEnabled,
  handleOpenContent,
  ...fallbackActions
}: Props) => {
  // Comes first, so that items still passed in from before aren't shown while a search runs.
  if (isLoading)
    return (
      <View style={styles.spinner}>
        <Spinner />
      </View>
    )

  // The rest properties are just the two optional callbacks. One that the parent leaves out stays
  // undefined here, so the default in `ZeltoAssistantContentFallbackActions` takes effect.
  const fallback = { tracking, ...fallbackActions }
  // An empty tab counts as having no results, even if other tabs have some.
  if (items.length)
    return (
      <ResultList
        items={items}
        tracking={tracking}
        cardFeedbackEnabled={cardFeedbackEnabled}
        handleOpenContent={handleOpenContent}
        footer={
          <View style={styles.footer}>
            <ZeltoAssistantContentFallbackActions {...fallback} mainText={messages.notGettingAnswerYouNeed} />
          </View>
        }
      />
    )

  // The content grows to the height of the page if it is short, and scrolls if it is taller, as on
  // small phones.
  return (
    <ScrollView {...scrollBehavior()} style={styles.page} contentContainerStyle={styles.noResults}>
      {hasFailed ? (
        <ZeltoAssistantContentFallbackActions
          {...fallback}
          imageType="error"
          mainText={messages.somethingWentWrong}
          subText={messages.tryAgainOrSearchSomethingElseSorry}
        />
      ) : (
        <ZeltoAssistantContentFallbackActions
          {...fallback}
          imageType="empty"
          mainText={messages.noSearchResults}
          subText={messages.trySearchingSomethingElse}
        />
      )}
    </ScrollView>
  )
}
