import { useMessageText } from '@zelto/components/text/useMessageText'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { messages } from '@zelto/translations/messages'
import { useContext } from 'react'
import { StyleSheet } from 'react-native'
import { isElementSelected } from '../../../components/chat/isElementSelected'
import { PATextInput } from '../../../components/inputs/PATextInput'
import { StructuredChatRowContext } from './StructuredChatRowContext'

const styles = StyleSheet.create({ closed: { opacity: 0.5 } })

/** Once an action of the card was chosen, what is typed would go nowhere. */
export const StructuredChatTextInput = ({ id }: { id: string }) => {
  const { choice, inputs, setInput } = useContext(StructuredChatRowContext)
  const value = inputs[id] ?? ''
  const isOpen = isElementSelected(choice) === undefined
  return (
    <PATextInput
      placeholder={useMessageText(messages.structuredChatInput)}
      editable={isOpen}
      value={value}
      onChangeText={text => setInput(id, text)}
      returnKeyType="done"
      onSubmitEditing={hideKeyboard}
      style={!isOpen && !value && styles.closed}
    />
  )
}
