/*
 * Explains the A1c in a modal, as a header with paragraphs below it. The two constants hold
 * ready-made props, which callers spread into `A1cInfo`.
 */
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import ModalHeader from '../../../components/text/ModalHeader'

const styles = StyleSheet.create({ paragraph: { marginBottom: Space[4] } })

interface Props {
  header: MessageDescriptor
  /**
   * Shown in this order. The message's `id` is the React key, so a message may occur only once.
   */
  paragraphs: MessageDescriptor[]
}

/** An explanation, as the content of a modal. */
export const A1cInfo = ({ header, paragraphs }: Props) => (
  <View>
    <ModalHeader headerMessage={header} />
    {paragraphs.map(paragraph => (
      <AppText key={paragraph.id} message={paragraph} style={styles.paragraph} />
    ))}
  </View>
)

/**
 * Opened by the help button in `A1cEstimation`.
 */
export const A1C_DEFINITION: Props = { header: messages.a1cQuestion, paragraphs: [messages.a1cDefinition] }
/**
 * Opened by the link at the end of `A1cData`.
 */
export const A1C_ACCURACY: Props = {
  header: messages.a1cAccuracy,
  paragraphs: [messages.a1cAccuracyData, messages.a1cAccuracyLab],
}
