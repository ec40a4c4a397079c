import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { findMessage } from './formRules'

interface Props {
  /** The keys of the messages, one for each paragraph. */
  texts: readonly string[]
  /** The values for placeholders and tags in the messages. */
  values?: Record<string, unknown>
  /** The space above each paragraph. */
  spacing: number
}

const Description = ({ text, values, spacing }: Omit<Props, 'texts'> & { text: string }) => (
  <TessorBody size="small" lineHeightMultiplier={1.4} style={{ marginTop: spacing }}>
    {useMessageText(findMessage(text), values)}
  </TessorBody>
)

/** The paragraphs below the heading of a page or a section. */
export const Descriptions = ({ texts, ...rest }: Props) =>
  // The same text may appear twice, and the order never changes.
  texts.map((text, index) => <Description key={index} text={text} {...rest} />)
