import { NumberInput } from '@zelto/platform/textSelection'
import { plainDigits } from '@zelto/utils/numbers'
import { type Ref, useRef, useState } from 'react'
import { type TextInput, type TextInputChangeEvent, type TextInputProps } from 'react-native'
import { changeMasked } from './changeMasked'
import { digitsOf, type Mask, showMasked } from './mask'

interface Props extends Omit<TextInputProps, 'onChangeText'> {
  mask: Mask
  /**
   * Passing this property makes the field a controlled one, even if it is `undefined`: the value of a form is undefined until
   * something is typed, and again after a reset, and the field has to be empty then. A field without the property keeps its
   * text itself, and begins with `defaultValue`.
   */
  value?: string
  /** Called with the text in the format of the mask, and with the text as it was typed. */
  onChangeText?: (text: string, typedText: string) => void
  /** Called at the same time, but only with the text in the format of the mask. */
  onAccept?: (text: string) => void
  ref?: Ref<TextInput>
}

/** The position of the cursor after a change. On phones the event has it, in browsers the element. */
const cursorOf = ({ nativeEvent }: TextInputChangeEvent) => {
  const { selection, target } = nativeEvent as {
    selection?: { end: number }
    target?: { selectionEnd?: number }
  }
  return selection?.end ?? target?.selectionEnd
}

/**
 * A text field for digits in a fixed format, such as a phone number. It only adds the separators. Digits that don't fit the mask
 * stand there without them, so every form has to refuse them.
 */
export const MaskedTextInput = ({
  mask,
  onAccept,
  onChange,
  onChangeText,
  onSelectionChange,
  ...field
}: Props) => {
  const [uncontrolledText, setUncontrolledText] = useState(field.defaultValue)
  const isControlled = 'value' in field
  const shownText = showMasked(mask, (isControlled ? field.value : uncontrolledText) ?? '')

  const cursorAfterTyping = useRef<number>(undefined)
  /** Where the cursor has to be moved to. Undefined again as soon as it is there, so that the person can move it. */
  const [selection, setSelection] = useState<{ start: number; end: number }>()

  const changeText = (typedText: string) => {
    const changed = changeMasked(mask, {
      previous: shownText,
      typed: plainDigits(typedText),
      cursor: cursorAfterTyping.current,
    })
    cursorAfterTyping.current = undefined
    // Where the mask has changed the typed text, the system doesn't know the right place for the cursor.
    const isAsTyped = changed.text === typedText
    setSelection(isAsTyped ? undefined : { start: changed.cursor, end: changed.cursor })

    if (changed.text === shownText) return
    setUncontrolledText(changed.text)
    onAccept?.(changed.text)
    onChangeText?.(changed.text, typedText)
  }

  return (
    <NumberInput
      // By default, only a whole number is selected, or one with too many digits.
      selectTextOnFocus={digitsOf(shownText).length >= digitsOf(mask.pattern).length}
      {...field}
      defaultValue={undefined}
      value={shownText}
      selection={selection}
      // React Native calls `onChange` right before `onChangeText`, which doesn't get the position of the cursor.
      onChange={event => {
        cursorAfterTyping.current = cursorOf(event)
        onChange?.(event)
      }}
      onChangeText={changeText}
      onSelectionChange={event => {
        // Phones report the cursor right after each key, before the new place for it is rendered. That place has to stay.
        setSelection(newest => (newest === selection ? undefined : newest))
        onSelectionChange?.(event)
      }}
    />
  )
}
