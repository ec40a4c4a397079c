import { type AnalyticsClient } from '@zelto/components/context/clients'
import { Body, Heading3, Label } from '@zelto/components/text/textFamily'
import { hideKeyboard, scrollBehavior } from '@zelto/platform/keyboard'
import { designTokens } from '@zelto/tokens/designTokens'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/messages'
import { ScrollView, StyleSheet } from 'react-native'
import { PopularSearchOption } from './PopularSearchOption'
import { trackClickedPopularSearch } from './searchEvents'

const POPULAR_SEARCHES = [
  messages.mealPlan,
  messages.snacks,
  messages.vegetables,
  messages.ketones,
  messages.breakfast,
]

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: 'center', paddingHorizontal: 20, paddingBottom: 32 },
  noResults: {
    ...getFontFamilyAndWeight('Standard', '500'),
    color: designTokens.primitives.color.carbonGray700,
    marginBottom: 12,
  },
  urgency: { marginBottom: 12, fontSize: 16, lineHeight: 22, textAlign: 'center' },
  text: { textAlign: 'center' },
})

interface Props {
  /** Whether a search has just ended without results. It may have been a call for help, so the emergency number is shown. */
  hasSearched: boolean
  /** Whether the search has found nothing, and hasn't failed. A heading then says so. */
  hasNoResults: boolean
  analyticsClient?: AnalyticsClient
  /** Called with the words that the person has picked. */
  onSearchChange: (text: string) => void
}

/** Words that many people search for, each with a button that searches for it. */
export const PopularSearches = ({ hasSearched, hasNoResults, analyticsClient, onSearchChange }: Props) => (
  <ScrollView {...scrollBehavior()} style={styles.page} contentContainerStyle={styles.content}>
    {hasNoResults && <Heading3 message={messages.noSearchResults} style={styles.noResults} />}
    {hasSearched && <Label message={messages.chatUrgency} style={styles.urgency} />}
    <Body message={messages.tryPopularSearches} style={styles.text} />
    {POPULAR_SEARCHES.map(message => (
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
