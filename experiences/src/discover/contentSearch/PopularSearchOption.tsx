import { Button } from '@zelto/components/buttons/Button'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'

interface Props {
  message: MessageDescriptor
  onSearchChange: (text: string) => void
}

/** A button with a popular search. It searches for the words on the button, in the person's language. */
export const PopularSearchOption = ({ message, onSearchChange }: Props) => {
  const text = useMessageText(message)
  return (
    <Button
      appearance="link"
      intent="secondary"
      labelMessage={message}
      onPress={() => onSearchChange(text)}
      style={{ marginTop: 12 }}
    />
  )
}
