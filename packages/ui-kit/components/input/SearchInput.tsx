import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { useState } from 'react'
import { type ColorToken } from '../../core/tokens'
import { BoxedInput } from './BoxedInput'
import { FieldButton } from './FieldButton'
import { FieldIcon } from './fieldParts'
import { type TextInputProps } from './TextInputBase'

interface Props extends Omit<TextInputProps, 'onFocus' | 'onBlur' | 'beforeIcon' | 'afterIcon'> {
  /** Called by the button in the field. The caller empties the text. */
  onClearPress?: () => void
}

const iconColor = (isFocused: boolean, disabled?: boolean): ColorToken => {
  if (disabled) return 'gray500'
  return isFocused ? 'blueBase' : 'gray900'
}

/** A text field for a search, with a button that clears it. */
export const SearchInput = ({ onClearPress = noop, ...field }: Props) => {
  const [isFocused, setFocused] = useState(false)
  return (
    <BoxedInput
      {...field}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      before={<FieldIcon name="search" stroke={iconColor(isFocused, field.disabled)} />}
      after={<FieldButton name="remove-circle" label={messages.clearSearch} onPress={onClearPress} />}
    />
  )
}
