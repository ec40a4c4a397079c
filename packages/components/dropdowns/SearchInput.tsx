/*
 * Draws a search field whose text belongs to the caller. Each typed text goes out through
 * `onChangeText` and must come back as `value`, which also decides whether the clear button is
 * there. Clearing goes the same way as typing, with an empty text, and then reports through
 * `onClear`. Cancelling is separate: it leaves the text alone, hides the keyboard and tells the
 * caller.
 */
import { CloseSymbol, SearchIcon } from '@zelto/icons/svgIconsIndex'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useImperativeHandle, useRef } from 'react'
import { type TextInput, View } from 'react-native'
import { Button } from '../buttons/Button'
import { Input, type InputProps } from '../forms/Input'
import { Row } from '../layout/layout'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'

const ClearButton = ({ onPress }: { onPress: () => void }) => {
  const theme = useTheme()
  return (
    <PressTarget
      accessibilityLabel={useMessageText(messages.clearSearch)}
      onPress={onPress}
      hitSlop={10}
      style={{
        width: 20,
        height: 20,
        marginRight: 10,
        borderRadius: 10,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: theme.searchInputCloseBackgroundColor,
      }}
    >
      <CloseSymbol style={{ color: theme.searchInputCloseColor, fontSize: 10 }} />
    </PressTarget>
  )
}

/**
 * Both are required here: the field shows just the text it is given, and the clear button depends
 * on it.
 */
export interface SearchInputProps extends Omit<InputProps, 'value' | 'onChangeText'> {
  value: string
  onChangeText: (text: string) => void
  /** Called after the person has emptied the field with its button. */
  onClear?: () => void
  /** Adds the button "Cancel" after the field. */
  showCancel?: boolean
  /**
   * Has no effect without `showCancel`.
   */
  onCancelPress?: () => void
}

/** A text field for a search, with a button that empties it. */
export const SearchInput = ({
  value,
  onChangeText,
  onClear,
  showCancel = false,
  onCancelPress,
  inputRef,
  style,
  ...field
}: SearchInputProps) => {
  const input = useRef<TextInput>(null)
  // Gives the caller the same element that `clear` uses. React attaches the refs of children
  // before this runs, so `current` is filled by then.
  useImperativeHandle(inputRef, () => input.current!, [])
  const clear = () => {
    onChangeText('')
    // The clear button disappears once `value` is empty, and in a browser the focus would be lost
    // with it.
    input.current?.focus()
    // Runs before the next render, so after clearing "ala" the `value` of this render is still
    // "ala".
    onClear?.()
  }
  return (
    <Row style={{ flex: 1, columnGap: 8 }}>
      <Input
        returnKeyType="search"
        maxFontSizeMultiplier={1.3}
        {...field}
        {...{ value, onChangeText }}
        inputRef={input}
        style={[{ backgroundColor: useTheme().searchInputBackgroundColor }, style]}
        wrapperStyle={{ flexShrink: 1 }}
        leftComponent={
          <View style={{ marginLeft: 12 }}>
            <SearchIcon color={designTokens.primitives.color.carbonGray600} />
          </View>
        }
        rightComponent={value === '' ? undefined : <ClearButton onPress={clear} />}
      />
      {showCancel && (
        <Button
          appearance="link"
          intent="secondary"
          labelMessage={messages.cancel}
          onPress={() => {
            // Not left to the caller: the keyboard also goes away if there is no `onCancelPress`.
            hideKeyboard()
            onCancelPress?.()
          }}
        />
      )}
    </Row>
  )
}
