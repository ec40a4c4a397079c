import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { getTaskCardGradient } from '@zelto/theme/gradients'
import { withOpacity, mixColors } from '@zelto/theme/mixColors'
import { type MessageDescriptor } from '@zelto/translations/message'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ComponentProps } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { BiomarkerDroplet } from './BiomarkerDroplet'

const GAP = 12

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: '50%', right: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  label: { flexShrink: 1, textShadowOffset: { width: 0, height: 4 }, textShadowRadius: 12 },
})

interface Props {
  label: MessageDescriptor
  /** The type of the reading's task, such as "weight_measurement". It decides about the icon and the colours. */
  task: string
  height: number
  onPress: () => void
  /** The animated opacity and position. */
  style: ComponentProps<typeof Animated.View>['style']
}

/** An item of the menu: a round icon in the middle of the window, and the label to the right of it. */
export const AddMenuItem = ({ label, task, height, onPress, style }: Props) => {
  const { start, end } = getTaskCardGradient(task)
  return (
    <Animated.View style={[styles.place, { marginLeft: -height / 2 }, style]}>
      <PressTarget pressedOpacity={0.7} style={[styles.row, { minHeight: height }]} onPress={onPress}>
        <BiomarkerDroplet name={task} size={height} />
        <AppText
          bold
          allowFontScaling={false}
          message={label}
          style={[
            styles.label,
            { color: start, textShadowColor: withOpacity(mixColors(end, Colors.black, 0.8), 0.45) },
          ]}
        />
      </PressTarget>
    </Animated.View>
  )
}
