import { SimpleBulletedListItem } from '@zelto/components/content/List'
import { Link } from '@zelto/components/links/Link'
import { Callout } from '@zelto/components/notices/Callout'
import { useTheme } from '@zelto/components/styled'
import { Body, BodyLight } from '@zelto/components/text/textFamily'
import { InfoIcon } from '@zelto/icons/handDrawnIcons'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'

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
  item: { flexShrink: 1 },
  place: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  link: { fontSize: 16 },
})

/** What personal notes are for, where they are found, and who reads them. */
export const PersonalNoteInfo = ({ navigateToHistory }: { navigateToHistory: () => void }) => {
  const theme = useTheme()
  return (
    <View style={styles.page}>
      <BodyLight message={messages.noteDescription} />
      <View style={styles.list}>
        <Body message={messages.noteInfoListHeader} />
        {SUGGESTIONS.map(suggestion => (
          <SimpleBulletedListItem key={suggestion.id}>
            <BodyLight message={suggestion} style={styles.item} />
          </SimpleBulletedListItem>
        ))}
      </View>
      <View style={styles.place}>
        <BodyLight message={messages.noteHowToFind} />
        <Link message={messages.noteNavigationLink} style={styles.link} onPress={navigateToHistory} />
      </View>
      <Callout
        intent="info"
        icon={InfoIcon}
        description={messages.noteDisclaimer}
        style={{ borderWidth: 1, borderColor: theme.calloutInfoFontColor }}
      />
    </View>
  )
}
