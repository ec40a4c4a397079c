import { Picker } from '@react-native-picker/picker'
import { type Ref } from 'react'
import {
  type AccessibilityProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { platformName } from '../name'

export interface PickerOption<Value extends string | number> {
  label: string
  value: Value
}

export interface OptionPickerProps<Value extends string | number> extends AccessibilityProps {
  /** Its name for screen readers. On Android also the title of the dialog with the options. */
  prompt: string
  options: readonly PickerOption<Value>[]
  /** If no option has this value, none is selected. */
  value: Value | undefined
  /** Stands above the options while none is selected. It can't be chosen. */
  placeholder?: string
  onChange: (value: Value, index: number) => void
  disabled?: boolean
  /** When the list of options opens and closes. In a browser: when the control gets and loses the focus. */
  onFocus?: () => void
  onBlur?: () => void
  style?: StyleProp<ViewStyle>
  /** The font and colour of the options. */
  optionStyle?: TextStyle
  /** On Android `focus` opens the dialog. */
  ref?: Ref<{ focus: () => void }>
}

const styles = StyleSheet.create({
  select: {
    minHeight: 50,
    paddingLeft: 12,
    // The browser puts its arrow next to the border, whatever the padding.
    borderStyle: 'solid',
    borderColor: 'transparent',
    borderWidth: 0,
    borderRightWidth: 12,
    backgroundColor: 'transparent',
  },
})

/** The system's own control for one of several options: a wheel on iOS, a dialog on Android, a menu in the browser. */
export const OptionPicker = <Value extends string | number>({
  prompt,
  options,
  value,
  placeholder = '',
  onChange,
  disabled = false,
  style,
  optionStyle,
  ref,
  ...rest
}: OptionPickerProps<Value>) => {
  // Browsers turn values into texts, so the items are known by their index.
  const selected = options.findIndex(option => option.value === value)
  const choose = (index: number) => {
    const option = options[index]
    if (option) onChange(option.value, Number(index))
  }
  return (
    <View style={style}>
      <Picker
        accessibilityLabel={prompt}
        {...rest}
        ref={ref as Ref<Picker<number>>}
        prompt={prompt}
        enabled={!disabled}
        selectedValue={selected}
        onValueChange={choose}
        style={platformName === 'web' && [styles.select, optionStyle]}
        itemStyle={optionStyle}
      >
        {selected < 0 && <Picker.Item value={-1} label={placeholder} enabled={false} style={optionStyle} />}
        {options.map(({ label }, index) => (
          <Picker.Item key={index} value={index} label={label} style={optionStyle} />
        ))}
      </Picker>
    </View>
  )
}
