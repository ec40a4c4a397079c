import { Input } from '@zelto/components/forms/Input'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { saveButtonDescriptor } from './descriptors'
import { type EditorProps, InputScreen } from './InputScreen'

export const PersonalGoalScreen = ({ value, disableSave, changeValue }: EditorProps) => {
  const [goal, setGoal] = useState(value)
  return (
    <InputScreen
      inputElement={
        <Input
          isThick
          multiline
          numberOfLines={3}
          accessibilityLabel={useMessageText(messages.patientProfileGoal)}
          placeholderMessage={messages.patientProfileGoalPlaceholder}
          value={goal}
          onChangeText={setGoal}
        />
      }
      buttonLabel={saveButtonDescriptor}
      disableSave={disableSave}
      onPress={() => changeValue(goal)}
    />
  )
}
