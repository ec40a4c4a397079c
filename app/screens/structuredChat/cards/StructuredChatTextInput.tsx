import { useMessageText } from '@zelto/components/text/useMessageText'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { messages } from '@zelto/translations/messages'
import { useContext } from 'react'
import { isElementSelected } from '../../../components/chat/isElementSelected'
import { PATextInput } from '../../../components/inputs/PATextInput'
import { StructuredChatRowContext } from './StructuredChatRowContext'

export const StructuredChatTextInput = ({ id }: { id: string }) => {
  const { choice, inputs, setInput } = useContext(StructuredChatRowContext)
  return (
    <PATextInput
      placeholder={useMessageText(messages.structuredChatInput)}
      editable={isElementSelected(choice) === undefined}
      value={inputs[id] ?? ''}
      onChangeText={text => setInput(id, text)}
      returnKeyType="done"
      onSubmitEditing={hideKeyboard}
    />
  )
}
