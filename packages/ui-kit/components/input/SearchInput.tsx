import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { useState } from 'react'
import { type ColorToken } from '../../core/tokens'
import { FieldButton } from './FieldButton'
import { BoxedInput, TextInputBase, type TextInputProps } from './TextInputBase'

interface Props extends Omit<TextInputProps, 'onFocus' | 'onBlur' | 'beforeIcon' | 'afterIcon'> {
  onClearPress?: () => void
}

const iconColor = (isFocused: boolean, disabled?: boolean): ColorToken => {
  if (disabled) return 'gray500'
  return isFocused ? 'blueBase' : 'gray900'
}

export const SearchInput = ({ onClearPress = noop, ...field }: Props) => {
  const { disabled } = field
  const [isFocused, setFocused] = useState(false)
  return (
    <BoxedInput
      {...field}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      before={<TextInputBase.Icon name="search" stroke={iconColor(isFocused, disabled)} />}
      after={<FieldButton name="remove-circle" label={messages.clearSearch} onPress={onClearPress} />}
    />
  )
}
