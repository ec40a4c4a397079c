/*
 * Lays out a heading and a list of translated paragraphs on a centered card. Each paragraph gets
 * the same link to the support, so callers pass plain messages without values.
 */
import { Card } from '@zelto/components/cards/Card'
import { TessorBody } from '@zelto/components/text/tessorText'
import { Heading2 } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet } from 'react-native'
import { linkToSupport } from '../linkTo'

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 672,
    marginTop: 40,
    marginBottom: 10,
    marginHorizontal: 'auto',
    padding: 30,
  },
  heading: { marginBottom: 20, textAlign: 'center' },
  paragraph: { marginVertical: 8 },
})

const values = { supportEmailLink: linkToSupport }

/**
 * A component of its own, so that the hook runs once per paragraph and not in a loop whose length
 * may change.
 */
const Paragraph = ({ message }: { message: MessageDescriptor }) => (
  <TessorBody size="small" lineHeightMultiplier={1.5} style={styles.paragraph}>
    {useMessageText(message, values)}
  </TessorBody>
)

interface Props {
  heading: MessageDescriptor
  /**
   * The `id` of a message is the key of its paragraph, so a message must not occur twice in the
   * list.
   */
  paragraphs: MessageDescriptor[]
}

/** A page of terms, on a white card. */
export const TermsPage = ({ heading, paragraphs }: Props) => (
  <Card style={styles.card}>
    <Heading2 message={heading} style={styles.heading} />
    {paragraphs.map(paragraph => (
      <Paragraph key={paragraph.id} message={paragraph} />
    ))}
  </Card>
)
