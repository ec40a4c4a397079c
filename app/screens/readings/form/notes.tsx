/*
 * Shows two centred texts, one below the other, of which only the second reacts to a press. It
 * keeps no state, and the caller's `onPress` decides what the link does.
 */
import { AppText } from '@zelto/theme/AppText'
import { FontSize } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  help: { alignItems: 'center', gap: Space[2] },
  text: { fontSize: FontSize[5], textAlign: 'center' },
})

/**
 * `isLinkBold` and `testID` apply to the link alone, so a test that finds the id can press it.
 */
interface HelpProps {
  message: MessageDescriptor
  linkMessage: MessageDescriptor
  isLinkBold?: boolean
  onPress: () => void
  testID?: string
}

/** A question such as "Issues with syncing your meter?" with a link to the answer below it. */
export const HelpNote = ({ message, linkMessage, isLinkBold = false, onPress, testID }: HelpProps) => (
  <View style={styles.help}>
    <AppText message={message} style={styles.text} />
    <AppText
      type="link"
      bold={isLinkBold}
      message={linkMessage}
      testID={testID}
      style={styles.text}
      onPress={onPress}
    />
  </View>
)
