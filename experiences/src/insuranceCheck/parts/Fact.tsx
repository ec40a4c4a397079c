import { useMessageText } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { Paragraph, Strong } from './Paragraph'

interface Props {
  label: MessageDescriptor
  value: string | undefined
}

/** A line such as "First Name: Taylor". */
export const Fact = ({ label, value = '' }: Props) => {
  const name = `${useMessageText(label)}:`
  const fact = ` ${value}`
  return (
    <Paragraph>
      <Strong>{name}</Strong>
      {fact}
    </Paragraph>
  )
}
