import { Button } from '@zelto/components/buttons/Button'
import { useTheme } from '@zelto/components/styled'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { View } from 'react-native'

/** What all editors of a field get. */
export interface EditorProps<Value = string> {
  /** What the editor starts with. */
  value: Value
  disableSave?: boolean
  /** Called by the button with the new value. */
  changeValue: (value: Value) => void
  /** Gets what stands in a text field after each change. */
  onType?: (value: Value) => void
}

interface Props {
  /** The field. */
  inputElement: ReactNode
  buttonLabel: MessageDescriptor
  disableSave?: boolean
  onPress: () => void
}

/** A field, and below it the button that saves what it has. */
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
