/*
 * Edits the three texts of a contact as one object. Typing replaces the object in the state, an
 * effect then hands it to `onType`, and the button hands the latest one to `changeValue`.
 */
import { Input } from '@zelto/components/forms/Input'
import { PhoneInput } from '@zelto/components/forms/maskedInputs'
import { useTheme } from '@zelto/components/styled'
import { messages } from '@zelto/translations/messages'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { phoneExampleDescriptor, saveButtonDescriptor } from './descriptors'
import { type EditorProps, InputScreen } from './InputScreen'

export interface EmergencyContactValue {
  name: string
  phone: string
  relationship: string
}

/** An editor for the person whom the programme calls in an emergency. */
export const EmergencyContactScreen = ({
  value,
  disableSave,
  changeValue,
  onType,
}: EditorProps<EmergencyContactValue>) => {
  const { standardSpacingMedium } = useTheme()
  // Keeps the object of the first render. The effect below compares by identity, so a parent that
  // builds an equal `value` again on each render doesn't cause a false change.
  const [initialContact] = useState(value)
  const [contact, setContact] = useState(initialContact)
  // An effect, so that `onType` gets the changes of all fields, even if several change at once.
  useEffect(() => {
    // At first both are the same object, so merely opening the editor reports nothing.
    if (contact !== initialContact) onType?.(contact)
  }, [contact, initialContact, onType])

  const field = (name: keyof EmergencyContactValue) => ({
    isLarge: true,
    isThick: true,
    value: contact[name],
    // Builds on the latest state. If name and phone change at once, the second call would
    // otherwise start from the old contact and lose the name.
    onChangeText: (text: string) => setContact(current => ({ ...current, [name]: text })),
  })
  return (
    <InputScreen
      inputElement={
        <View style={{ gap: standardSpacingMedium }}>
          <Input
            {...field('name')}
            labelMessage={messages.patientProfileContactNameLabel}
            placeholderMessage={messages.patientProfileContactNameExample}
          />
          <Input
            {...field('relationship')}
            labelMessage={messages.patientProfileContactRelationshipLabel}
            placeholderMessage={messages.patientProfileRelationshipExample}
          />
          <PhoneInput
            {...field('phone')}
            labelMessage={messages.patientProfileContactPhoneLabel}
            placeholderMessage={phoneExampleDescriptor}
          />
        </View>
      }
      buttonLabel={saveButtonDescriptor}
      disableSave={disableSave}
      onPress={() => changeValue(contact)}
    />
  )
}
