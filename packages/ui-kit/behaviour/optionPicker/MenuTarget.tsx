import { OptionPicker } from '@zelto/platform/optionPicker'
import { StyleSheet, View } from 'react-native'
import { type PickerTargetProps } from './PickerButton'

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, opacity: 0 },
  // Safari zooms in on controls with a smaller font.
  select: { flex: 1, minHeight: 0, fontSize: 16, cursor: 'pointer' },
})

/**
 * For browsers, which open the menu of a `<select>` only when that element itself is pressed. So an invisible `<select>`
 * covers the look of the field.
 */
export const MenuTarget = <Value extends string | number>(props: PickerTargetProps<Value>) => {
  const { testID, doneLabel: _, children, ...picker } = props
  return (
    <View testID={testID}>
      <View aria-hidden>{children}</View>
      <OptionPicker {...picker} style={styles.cover} optionStyle={styles.select} />
    </View>
  )
}
