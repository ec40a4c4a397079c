import { PhoneInput } from '@zelto/components/forms/maskedInputs'
import { messages } from '@zelto/translations/messages'
import { phoneExampleDescriptor } from './descriptors'
import { type EditorProps } from './InputScreen'
import { TextEditor } from './TextEditor'

export const PhoneScreen = (props: EditorProps) => (
  <TextEditor
    {...props}
    Field={PhoneInput}
    title={messages.patientProfilePhone}
    placeholderMessage={phoneExampleDescriptor}
  />
)
