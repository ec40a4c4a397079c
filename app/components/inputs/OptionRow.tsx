import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space[4], paddingVertical: Space[4] },
  texts: { flex: 1 },
})

export interface OptionRowProps {
  label?: string
  /** Shown instead of `label`. */
  labelMessage?: MessageDescriptor
  description?: string
  /** Shown instead of `description`. */
  descriptionMessage?: MessageDescriptor
  onSelect: () => void
  isChecked?: boolean
  underlayColor?: string
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** A row of a list of options. `accessory` is the drawing on its left that shows whether the option is selected. */
const OptionRow = ({
  accessory,
  label,
  labelMessage,
  description,
  descriptionMessage,
  onSelect,
  isChecked = false,
  underlayColor = 'transparent',
  testID,
  style,
}: OptionRowProps & { accessory: ReactNode }) => {
  const labelText = useMessageText(labelMessage) || label
  const descriptionText = useMessageText(descriptionMessage) || description
  return (
    <PressTarget aria-pressed={isChecked} testID={testID} onPress={onSelect}>
      {({ pressed }) => (
        <View style={[styles.row, style, pressed && { backgroundColor: underlayColor }]}>
          {/* For screen readers the whole row is the option. */}
          <View aria-hidden>{accessory}</View>
          <View style={styles.texts}>
            <AppText bold>{labelText}</AppText>
            {!!descriptionText && <AppText type="explanatory">{descriptionText}</AppText>}
          </View>
        </View>
      )}
    </PressTarget>
  )
}

export default OptionRow
