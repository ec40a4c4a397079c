/*
 * Turns message descriptors into translated cards that wrap over several centred rows.
 */
import { ChicletCard } from '@zelto/components/labels/ChicletCard'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16, marginTop: 16 },
})

/**
 * A component of its own, since `useMessageText` is a hook: called inside the `map`, the number of
 * hook calls would change with the number of labels.
 */
const Card = ({ label }: { label: MessageDescriptor }) => <ChicletCard>{useMessageText(label)}</ChicletCard>

/** A list of reasons or conditions, each on a small card. */
export const LabelCards = ({ labels }: { labels: MessageDescriptor[] }) => (
  <View style={styles.cards}>
    {labels.map(label => (
      <Card key={label.id} label={label} />
    ))}
  </View>
)
