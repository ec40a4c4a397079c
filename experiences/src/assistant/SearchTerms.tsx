/*
 * Lists search terms as link buttons, in one group for the recent terms and one for the popular
 * ones. It keeps no state: a pressed term goes to `onPick`, and the parent has to turn it into the
 * new search term.
 */
import { Button } from '@zelto/components/buttons/Button'
import { Heading4 } from '@zelto/components/text/textFamily'
import { hideKeyboard, scrollBehavior } from '@zelto/platform/keyboard'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { ScrollView, StyleSheet, View } from 'react-native'

/** English in every language. */
const POPULAR_SEARCH_TERMS = [
  'Keto bread',
  'Weight',
  'Dessert',
  'Ketones',
  'Salad',
  'Glucose',
  'Pizza',
  'Cravings',
]

/**
 * A term's text is only 20 high, but its button takes at least 36, which makes it easier to hit.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 24, padding: 20, paddingBottom: 32 },
  group: { alignItems: 'flex-start', gap: 4 },
  heading: { ...getFontFamilyAndWeight('Standard', '600'), fontSize: 16, lineHeight: 20 },
  term: { minHeight: 36 },
  termText: { ...getFontFamilyAndWeight('Standard', '500'), fontSize: 16, lineHeight: 20, textAlign: 'left' },
})

interface GroupProps {
  heading: MessageDescriptor
  terms: string[]
  onPick: (term: string) => void
}

/**
 * The terms serve as keys, so they must be unique within a group. The same term may appear in both
 * groups, because each has its own list of children.
 */
const Group = ({ heading, terms, onPick }: GroupProps) => (
  <View style={styles.group}>
    <Heading4 message={heading} style={styles.heading} />
    {terms.map(term => (
      <Button
        key={term}
        appearance="link"
        intent="secondary"
        labelMessage={term}
        style={styles.term}
        labelStyle={styles.termText}
        onPress={() => {
          // The keyboard goes away first, so that it doesn't cover the results of the picked term.
          hideKeyboard()
          onPick(term)
        }}
      />
    ))}
  </View>
)

interface Props extends Pick<GroupProps, 'onPick'> {
  /**
   * If this is empty, the whole group is left out, with its heading.
   */
  recentTerms: string[]
}

/** Suggested search terms: the person's own recent ones, and popular ones. Pressing a term searches for it. */
export const SearchTerms = ({ recentTerms, onPick }: Props) => (
  <ScrollView {...scrollBehavior()} style={styles.page} contentContainerStyle={styles.content}>
    {recentTerms.length > 0 && (
      <Group heading={messages.recentSearches} terms={recentTerms} onPick={onPick} />
    )}
    <Group heading={messages.popularSearches} terms={POPULAR_SEARCH_TERMS} onPick={onPick} />
  </ScrollView>
)
