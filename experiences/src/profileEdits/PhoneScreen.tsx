import { PhoneInput } from '@zelto/components/forms/maskedInputs'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { phoneExampleDescriptor, saveButtonDescriptor } from './descriptors'
import { type EditorProps, InputScreen } from './InputScreen'

export const PhoneScreen = ({ value, disableSave, changeValue }: EditorProps) => {
  const [phone, setPhone] = useState(value)
  return (
    <InputScreen
      inputElement={
        <PhoneInput
          isThick
          accessibilityLabel={useMessageText(messages.patientProfilePhone)}
          placeholderMessage={phoneExampleDescriptor}
          value={phone}
          onChangeText={setPhone}
        />
      }
      buttonLabel={saveButtonDescriptor}
      disableSave={disableSave}
      onPress={() => changeValue(phone)}
    />
  )
}
