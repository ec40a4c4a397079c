import { StyleSheet, Text } from 'react-native'

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
})

/** Makes a screen reader say each new text, after what it is saying. Nothing is seen. */
export const Announcement = ({ text }: { text: string }) => (
  <Text role="status" style={styles.unseen}>
    {text}
  </Text>
)
