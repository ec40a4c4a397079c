/*
 * Edits the phone number with `TextEditor`, which draws a phone input here.
 */
import { type MaskedInputProps, PhoneInput } from '@zelto/components/forms/maskedInputs'
import { autofill } from '@zelto/platform/autofill'
import { messages } from '@zelto/translations/messages'
import { phoneExampleDescriptor } from './descriptors'
import { type EditorProps } from './InputScreen'
import { TextEditor } from './TextEditor'

/**
 * Defined outside the screen, because a component created during each render would be mounted anew
 * and lose the focus.
 */
const OwnPhoneInput = (props: MaskedInputProps) => <PhoneInput {...autofill('phone')} {...props} />

export const PhoneScreen = (props: EditorProps) => (
  <TextEditor
    {...props}
    Field={OwnPhoneInput}
    title={messages.patientProfilePhone}
    placeholderMessage={phoneExampleDescriptor}
  />
)
