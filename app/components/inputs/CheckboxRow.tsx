import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ComponentProps } from 'react'
import { type StyleProp, StyleSheet, TouchableHighlight, View, type ViewStyle } from 'react-native'
import SpacedStack from '../layout/SpacedStack'
import AnimatedCheckbox from './AnimatedCheckbox'
import InputLabel from './InputLabel'

const styles = StyleSheet.create({
  touchable: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Sizes.TOUCHABLE_INPUT_HEIGHT,
  },
  row: { flexDirection: 'row', justifyContent: 'flex-start', alignItems: 'center', width: '100%' },
  content: { flex: 1 },
  padded: { paddingHorizontal: Sizes.GUTTER_SIZE },
  label: { flex: 1, marginLeft: -6, color: Colors.carbonGray900 },
})

interface Props {
  label?: string
  message?: MessageDescriptor
  /** Gets the new state. The row keeps none: the caller has to pass it back as `isChecked`. */
  onSelect: (isChecked: boolean) => void
  isChecked?: boolean
  padded?: boolean
  style?: StyleProp<ViewStyle>
  underlayColor?: string
  labelProps?: ComponentProps<typeof InputLabel>
}

const CheckboxRow = ({
  label,
  message,
  onSelect,
  isChecked = false,
  padded = false,
  style,
  underlayColor = 'transparent',
  labelProps,
}: Props) => (
  <TouchableHighlight
    accessibilityRole="button"
    accessibilityState={{ checked: isChecked }}
    {...{ 'aria-pressed': isChecked }}
    underlayColor={underlayColor}
    onPress={() => onSelect(!isChecked)}
    style={styles.touchable}
  >
    <View style={[styles.row, padded && styles.padded, style]}>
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
  </TouchableHighlight>
)

export default CheckboxRow
