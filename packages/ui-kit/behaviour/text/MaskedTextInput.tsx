import { plainDigits } from '@zelto/utils/numbers'
import { type Ref, useRef, useState } from 'react'
import { TextInput, type TextInputChangeEvent, type TextInputProps } from 'react-native'
import { changeMasked, type Mask, showMasked } from './mask'

interface Props extends Omit<TextInputProps, 'onChangeText'> {
  mask: Mask
  /** Called with the text in the format of the mask, and as it was typed. */
  onChangeText?: (text: string, typed: string) => void
  /** Called, like `onChangeText`, with each text that the mask accepts. */
  onAccept?: (text: string) => void
  ref?: Ref<TextInput>
}

/** The cursor after a change: phones have it in the event, browsers in the element. */
const cursorOf = ({ nativeEvent }: TextInputChangeEvent) => {
  const { selection, target } = nativeEvent as {
    selection?: { end: number }
    target?: { selectionEnd?: number }
  }
  return selection?.end ?? target?.selectionEnd
}

/** A text field that accepts only what fits its mask, and reports the text in the format of the mask. */
export const MaskedTextInput = ({
  mask,
  onAccept,
  onChange,
  onChangeText,
  onSelectionChange,
  ...rest
}: Props) => {
  const [typedText, setTypedText] = useState(rest.defaultValue)
  const text = showMasked(mask, ('value' in rest ? rest.value : typedText) ?? '')
  const cursor = useRef<number>(undefined)
  const [selection, setSelection] = useState<{ start: number; end: number }>()

  const change = (typed: string) => {
    const changed = changeMasked(mask, text, plainDigits(typed), cursor.current)
    cursor.current = undefined
    // If the mask has changed the typed text, the platform would misplace the cursor.
    setSelection(changed.text === typed ? undefined : { start: changed.cursor, end: changed.cursor })
    if (changed.text === text) return
    setTypedText(changed.text)
    onAccept?.(changed.text)
    onChangeText?.(changed.text, typed)
  }

  return (
    <TextInput
      {...rest}
      defaultValue={undefined}
      value={text}
      selection={selection}
      onChange={event => {
        cursor.current = cursorOf(event)
        onChange?.(event)
      }}
      onChangeText={change}
      onSelectionChange={event => {
        setSelection(undefined)
        onSelectionChange?.(event)
      }}
    />
  )
}
