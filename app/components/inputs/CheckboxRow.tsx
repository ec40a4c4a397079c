/*
 * Draws a checkbox and its label as one pressable row. A press hands the opposite of `isChecked`
 * to `onSelect`, and the new value then travels back through the props to `AnimatedCheckbox`,
 * which animates the change. `PressTarget` tells the function inside it whether the row is being
 * pressed, and that decides on the background.
 */
import { platformName } from '@zelto/platform/name'
import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'
import { type MessageDescriptor } from '@zelto/translations/message'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ComponentProps } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import SpacedStack from '../layout/SpacedStack'
import AnimatedCheckbox from './AnimatedCheckbox'
import InputLabel from './InputLabel'

const styles = StyleSheet.create({
  touchable: { flex: 1, flexDirection: 'row', minHeight: Sizes.TOUCHABLE_INPUT_HEIGHT },
  disabled: { opacity: 0.5 },
  row: { flexDirection: 'row', justifyContent: 'flex-start', alignItems: 'center', width: '100%' },
  content: { flex: 1 },
  padded: { paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
  label: { flex: 1, marginLeft: -6, color: Colors.carbonGray900 },
})

interface Props {
  /**
   * Shown only without a `message`, since `InputLabel` drops its children when it gets one.
   */
  label?: string
  message?: MessageDescriptor
  /** Gets the new state. The row keeps none: the caller has to pass it back as `isChecked`. */
  onSelect: (isChecked: boolean) => void
  /**
   * If left out, the row counts as unchecked, and each press reports `true`.
   */
  isChecked?: boolean
  disabled?: boolean
  padded?: boolean
  style?: StyleProp<ViewStyle>
  /**
   * The background during a press. `style` comes later in the array, so a background colour given
   * there covers this one.
   */
  underlayColor?: string
  /**
   * Spread after `message`, so a `message` in here replaces the row's own. Its `style` is added
   * after that of the label, but its children lose to `label`.
   */
  labelProps?: ComponentProps<typeof InputLabel>
}

const CheckboxRow = ({
  label,
  message,
  onSelect,
  isChecked = false,
  disabled = false,
  padded = false,
  style,
  underlayColor = 'transparent',
  labelProps,
}: Props) => (
  <PressTarget
    // Only a browser has a word for a button that stays pressed.
    {...{ [platformName === 'web' ? 'aria-pressed' : 'aria-checked']: isChecked }}
    disabled={disabled}
    pressedOpacity={0.85}
    onPress={() => onSelect(!isChecked)}
    style={[styles.touchable, disabled && styles.disabled]}
  >
    {({ pressed }) => (
      <View
        style={[styles.row, pressed && { backgroundColor: underlayColor }, padded && styles.padded, style]}
      >
        <SpacedStack flexDirection="row" style={styles.content}>
          {/* For screen readers the whole row is the checkbox. */}
          <View aria-hidden>
            <AnimatedCheckbox isChecked={isChecked} />
          </View>
          <InputLabel message={message} {...labelProps} style={[styles.label, labelProps?.style]}>
            {label}
          </InputLabel>
        </SpacedStack>
      </View>
    )}
  </PressTarget>
)

export default CheckboxRow
