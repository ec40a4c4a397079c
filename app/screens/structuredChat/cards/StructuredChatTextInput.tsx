import { useMessageText } from '@zelto/components/text/useMessageText'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { messages } from '@zelto/translations/messages'
import { useContext } from 'react'
import { StyleSheet } from 'react-native'
import { PATextInput } from '../../../components/inputs/PATextInput'
import { StructuredChatRowContext } from './StructuredChatRowContext'

const styles = StyleSheet.create({ emptyAndDisabled: { opacity: 0.5 } })

/**
 * A text field of a card. The buttons of the card send its text. Once one of them was chosen, no other can be pressed, so the
 * field is disabled, too.
 */
export const StructuredChatTextInput = ({ id }: { id: string }) => {
  const { choice, inputs, setInput } = useContext(StructuredChatRowContext)
  const text = inputs[id] ?? ''
  const isDisabled = choice !== 'open'
  return (
    <PATextInput
      placeholder={useMessageText(messages.structuredChatInput)}
      editable={!isDisabled}
      value={text}
      onChangeText={typed => setInput(id, typed)}
      returnKeyType="done"
      onSubmitEditing={hideKeyboard}
      style={isDisabled && !text && styles.emptyAndDisabled}
    />
  )
}
