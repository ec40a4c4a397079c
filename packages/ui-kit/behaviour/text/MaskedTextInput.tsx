import { plainDigits } from '@zelto/utils/numbers'
import { type Ref, useRef, useState } from 'react'
import { TextInput, type TextInputChangeEvent, type TextInputProps } from 'react-native'
import { changeMasked } from './changeMasked'
import { type Mask, showMasked } from './mask'

interface Props extends Omit<TextInputProps, 'onChangeText'> {
  mask: Mask
  /**
   * The text, if the caller keeps it. `undefined` is an empty text, too: leave the property out entirely for a field that
   * keeps its text itself.
   */
  value?: string
  /** Called with the text in the format of the mask, and with the text as it was typed. */
  onChangeText?: (text: string, typedText: string) => void
  /** Called at the same time, but only with the text in the format of the mask. */
  onAccept?: (text: string) => void
  ref?: Ref<TextInput>
}

/** The cursor after a change. Phones tell it in the event, browsers in the element. */
const cursorOf = ({ nativeEvent }: TextInputChangeEvent) => {
  const { selection, target } = nativeEvent as {
    selection?: { end: number }
    target?: { selectionEnd?: number }
  }
  return selection?.end ?? target?.selectionEnd
}

/**
 * A text field for digits in a fixed format, such as a phone number. Digits that don't fit the mask are ignored, and
 * separators appear by themselves.
 */
export const MaskedTextInput = ({
  mask,
  onAccept,
  onChange,
  onChangeText,
  onSelectionChange,
  ...field
}: Props) => {
  const [ownText, setOwnText] = useState(field.defaultValue)
  const isTextKeptByCaller = 'value' in field
  const shownText = showMasked(mask, (isTextKeptByCaller ? field.value : ownText) ?? '')

  const cursorAfterTyping = useRef<number>(undefined)
  /** Where the cursor has to be moved to, until that has happened. */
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
    setOwnText(changed.text)
    onAccept?.(changed.text)
    onChangeText?.(changed.text, typedText)
  }

  return (
    <TextInput
      {...field}
      defaultValue={undefined}
      value={shownText}
      selection={selection}
      // React Native calls `onChange` right before `onChangeText`, which doesn't tell the cursor.
      onChange={event => {
        cursorAfterTyping.current = cursorOf(event)
        onChange?.(event)
      }}
      onChangeText={changeText}
      onSelectionChange={event => {
        setSelection(undefined)
        onSelectionChange?.(event)
      }}
    />
  )
}
