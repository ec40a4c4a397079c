/*
 * Translates a message, with its values if it has any, and shows it as small body text with space
 * above.
 */
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type ZeltoIntlMessage } from '@zelto/translations/message'

export const Paragraph = ({ message }: { message: ZeltoIntlMessage }) => (
  <TessorBody size="small" lineHeightMultiplier={1.5} style={{ marginTop: 16 }}>
    {useMessageText(message)}
  </TessorBody>
)
