/*
 * Lays out an icon beside a column with a heading and a paragraph, whose texts the caller supplies
 * as message descriptors.
 */
import { Heading4 } from '@zelto/components/text/textFamily'
import { CircularPhoneActionEmailIcon } from '@zelto/icons/handDrawn/insurance'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'
import { Paragraph } from './Paragraph'
import { StyledBlueBox } from './StyledBlueBox'

/**
 * The column of texts prefers a width of 300 but may shrink, so in a narrow box the texts wrap
 * instead of overflowing.
 */
const styles = StyleSheet.create({
  texts: { flexShrink: 1, gap: 8, width: 300 },
  text: { maxWidth: 350 },
})

interface Props {
  headingText: MessageDescriptor
  messageText: MessageDescriptor
}

/** A light blue box with an icon, a heading and a text. */
export const HintBox = ({ headingText, messageText }: Props) => (
  <StyledBlueBox direction="row">
    <View>
      <CircularPhoneActionEmailIcon />
    </View>
    <View style={styles.texts}>
      <Heading4 message={headingText} />
      <Paragraph message={messageText} style={styles.text} />
    </View>
  </StyledBlueBox>
)
