import { Input } from '@zelto/components/forms/Input'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { saveButtonDescriptor } from './descriptors'
import { type EditorProps, InputScreen } from './InputScreen'

export const PreferredNameScreen = ({ value, disableSave, changeValue }: EditorProps) => {
  const [name, setName] = useState(value)
  return (
    <InputScreen
      inputElement={
        <Input
          isThick
          accessibilityLabel={useMessageText(messages.patientProfilePreferredName)}
          placeholderMessage={messages.patientProfileNamePlaceholder}
          value={name}
          onChangeText={setName}
        />
      }
      buttonLabel={saveButtonDescriptor}
      disableSave={disableSave}
      onPress={() => changeValue(name)}
    />
  )
}
