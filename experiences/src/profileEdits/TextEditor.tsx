/*
 * Keeps the typed text in its own state and reports it in two ways: `onType` gets each change at
 * once, and `changeValue` gets the text when the button is pressed. Screens can replace the input
 * through `Field`.
 */
import { Input, type InputProps } from '@zelto/components/forms/Input'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ComponentType, useState } from 'react'
import { saveButtonDescriptor } from './descriptors'
import { type EditorProps, InputScreen } from './InputScreen'

interface Props extends EditorProps, Pick<InputProps, 'placeholderMessage' | 'multiline' | 'numberOfLines'> {
  /** Read by screen readers, since the field has no visible label. */
  title: MessageDescriptor
  /** The text field. */
  Field?: ComponentType<InputProps>
}

/** An editor for a single line or paragraph. */
export const TextEditor = ({
  title,
  Field = Input,
  value,
  disableSave,
  changeValue,
  onType,
  ...field
}: Props) => {
  // Only the first `value` counts, so a parent that renders again doesn't overwrite what the
  // person has typed.
  const [text, setText] = useState(value)
  return (
    <InputScreen
      inputElement={
        <Field
          isThick
          accessibilityLabel={useMessageText(title)}
          value={text}
          onChangeText={typed => {
            setText(typed)
            onType?.(typed)
          }}
          {...field}
        />
      }
      buttonLabel={saveButtonDescriptor}
      disableSave={disableSave}
      onPress={() => changeValue(text)}
    />
  )
}
