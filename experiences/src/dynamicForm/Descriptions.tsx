import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { findMessage } from './formRules'

interface Props {
  /** The keys of the texts. */
  texts: readonly string[]
  values?: Record<string, unknown>
  spacing: number
}

const Description = ({ text, values, spacing }: Omit<Props, 'texts'> & { text: string }) => (
  <TessorBody size="small" lineHeightMultiplier={1.4} style={{ marginTop: spacing }}>
    {useMessageText(findMessage(text), values)}
  </TessorBody>
)

/** The paragraphs under a heading. */
export const Descriptions = ({ texts, ...rest }: Props) =>
  // Texts may repeat, and their order never changes.
  texts.map((text, index) => <Description key={index} text={text} {...rest} />)
