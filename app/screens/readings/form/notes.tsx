import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { FontSize } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'
import { READING_LIMITS } from '../../../readings/limits'

const styles = StyleSheet.create({
  help: { alignItems: 'center', gap: Space[2] },
  text: { fontSize: FontSize[5], textAlign: 'center' },
})

/**
 * A note below a field, such as what to type if the meter shows no number. The message can use `READING_LIMITS` as its values.
 */
export const FieldNote = ({ message }: { message: MessageDescriptor }) => (
  <AppText type="explanatory" alignment="center">
    {useMessageText(message, READING_LIMITS)}
  </AppText>
)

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
