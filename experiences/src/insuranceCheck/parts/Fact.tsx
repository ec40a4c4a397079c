import { useMessageText } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { BLANK, Paragraph, Strong, Value } from './Paragraph'

interface Props {
  label: MessageDescriptor
  value: string | undefined
}

/** A label and its value in one line, such as "First Name: Taylor". */
export const Fact = ({ label, value = '' }: Props) => {
  const name = `${useMessageText(label)}:`
  return (
    <Paragraph>
      <Strong>{name}</Strong>
      {BLANK}
      <Value>{value}</Value>
    </Paragraph>
  )
}
