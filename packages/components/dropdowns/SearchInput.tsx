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

interface ClearProps {
  onPress: () => void
}

const ClearButton = ({ onPress }: ClearProps) => {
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

export interface SearchInputProps extends Omit<InputProps, 'value' | 'onChangeText'> {
  value: string
  onChangeText: (text: string) => void
  /** Its button has emptied the field. */
  onClear?: () => void
  /** Shows a button that ends the search. */
  showCancel?: boolean
  onCancelPress?: () => void
}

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
  useImperativeHandle(inputRef, () => input.current!, [])
  const clear = () => {
    onChangeText('')
    input.current?.focus()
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
            hideKeyboard()
            onCancelPress?.()
          }}
        />
      )}
    </Row>
  )
}
