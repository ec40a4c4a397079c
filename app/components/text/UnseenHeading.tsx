import { AppText } from '@zelto/theme/AppText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
})

/** Names a screen for screen readers, if it shows no heading. */
export const UnseenHeading = ({ message }: { message: MessageDescriptor }) => (
  <AppText accessibilityRole="header" message={message} style={styles.unseen} />
)
