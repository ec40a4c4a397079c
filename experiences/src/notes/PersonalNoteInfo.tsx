/*
 * Renders a static help page: a description, a bulleted list of suggestions, a sentence with a
 * pressable link to the history, and a notice. The texts come from translated messages and the
 * colours set here from the theme. The link is the only action the page defines, and it just calls
 * the handler that the parent passes.
 */
import { SimpleBulletedListItem } from '@zelto/components/content/List'
import { Callout } from '@zelto/components/notices/Callout'
import { useTheme } from '@zelto/components/styled'
import { Body, BodyLight } from '@zelto/components/text/textFamily'
import { InfoIcon } from '@zelto/icons/handDrawnIcons'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'

/**
 * JSX drops whitespace that contains a line break, so a plain gap before the nested link would
 * vanish.
 */
const SPACE = ' '

/**
 * The list shows these in this order. Each `id` is also the React key, so a message may appear
 * only once.
 */
const SUGGESTIONS = [
  messages.noteSuggestionSpike,
  messages.noteSuggestionStable,
  messages.noteSuggestionExercise,
  messages.noteSuggestionMedication,
  messages.noteSuggestionTracking,
]

const styles = StyleSheet.create({
  page: { gap: 20, padding: 20 },
  list: { gap: 8 },
  text: { flexShrink: 1, lineHeight: 24 },
})

/** Explains to patients what personal notes are for, where to find them, and who can read them. */
export const PersonalNoteInfo = ({ navigateToHistory }: { navigateToHistory: () => void }) => {
  // The theme is known only during rendering, so colours that depend on it are set here and not in
  // `styles`.
  const theme = useTheme()
  // The colour of `BodyLight` is too pale for whole paragraphs.
  const paragraph = [styles.text, { color: theme.textHelperTextColor }]
  return (
    <View style={styles.page}>
      <BodyLight message={messages.noteDescription} style={paragraph} />
      <View style={styles.list}>
        <Body message={messages.noteInfoListHeader} style={styles.text} />
        {SUGGESTIONS.map(suggestion => (
          <SimpleBulletedListItem key={suggestion.id}>
            <BodyLight message={suggestion} style={paragraph} />
          </SimpleBulletedListItem>
        ))}
      </View>
      <BodyLight message={messages.noteHowToFind} style={paragraph}>
        {SPACE}
        <Body
          {...textPress(navigateToHistory)}
          message={messages.noteNavigationLink}
          style={{ color: theme.textLinkColor, textDecorationLine: 'underline' }}
        />
      </BodyLight>
      <Callout
        intent="info"
        icon={InfoIcon}
        description={messages.noteDisclaimer}
        style={{ borderWidth: 1, borderColor: theme.calloutInfoFontColor }}
      />
    </View>
  )
}
