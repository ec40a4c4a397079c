import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type ComponentProps } from 'react'

interface Props extends Omit<ComponentProps<typeof TessorBody>, 'children'> {
  message: ZeltoIntlMessage
}

/** A paragraph of the pages about labs. Other properties change the look of the text. */
export const LabParagraph = ({ message, ...look }: Props) => (
  <TessorBody size={16} weight="light" lineHeightMultiplier={1.4} {...look}>
    {useMessageText(message)}
  </TessorBody>
)
