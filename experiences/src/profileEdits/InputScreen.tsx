import { Button } from '@zelto/components/buttons/Button'
import { useTheme } from '@zelto/components/styled'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { View } from 'react-native'

/** The properties of all editors for a field of the profile. */
export interface EditorProps<Value = string> {
  /** The value with which the editor opens. Later ones are ignored. */
  value: Value
  disableSave?: boolean
  /** Called with the new value when the person presses the button. */
  changeValue: (value: Value) => void
  /** Called with the unsaved value while the person types. */
  onType?: (value: Value) => void
}

interface Props {
  inputElement: ReactNode
  buttonLabel: MessageDescriptor
  disableSave?: boolean
  onPress: () => void
}

/** The layout of all editors: the field, and below it the button. */
export const InputScreen = ({ inputElement, buttonLabel, disableSave, onPress }: Props) => {
  const { standardSpacingMedium } = useTheme()
  return (
    <View
      style={{
        gap: standardSpacingMedium,
        marginTop: standardSpacingMedium,
        marginHorizontal: standardSpacingMedium,
      }}
    >
      {inputElement}
      <Button
        intent="secondary"
        labelMessage={buttonLabel}
        labelStyle={{ fontSize: 16 }}
        disabled={disableSave}
        onPress={onPress}
      />
    </View>
  )
}
