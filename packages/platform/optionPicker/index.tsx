import { Picker } from '@react-native-picker/picker'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { platformName } from '../name'

interface Props<Value extends string> {
  /** Its name for screen readers. On Android also the title of the dialog with the options. */
  prompt: string
  options: { label: string; value: Value }[]
  value: Value
  onChange: (value: Value) => void
  style?: StyleProp<ViewStyle>
  /** The font and colour of the options. */
  optionStyle?: TextStyle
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
export const OptionPicker = <Value extends string>({
  prompt,
  options,
  value,
  onChange,
  style,
  optionStyle,
}: Props<Value>) => (
  <View style={style}>
    <Picker
      prompt={prompt}
      accessibilityLabel={prompt}
      selectedValue={value}
      onValueChange={onChange}
      style={platformName === 'web' && [styles.select, optionStyle]}
      itemStyle={optionStyle}
    >
      {options.map(option => (
        <Picker.Item key={option.value} {...option} style={optionStyle} />
      ))}
    </Picker>
  </View>
)
