/*
 * Stacks three circles around an icon: a plain one that casts the shadow, one with the gradient,
 * and a slightly darker one inside it. The task type decides the icon and the colours, and every
 * measure of the circles and the icon follows from `size`.
 */
import { Gradient } from '@zelto/platform/gradient'
import { Colors } from '@zelto/theme/colors'
import { getTaskCardGradient, Gradients } from '@zelto/theme/gradients'
import { withOpacity, mixColors } from '@zelto/theme/mixColors'
import { createElement, memo } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { getBiomarkerIcon } from '../../components/pictures/getBiomarkerIcon'

const styles = StyleSheet.create({
  shadow: {
    shadowOffset: { width: 0, height: 5 },
    shadowRadius: 8,
    shadowOpacity: 0.2,
    shadowColor: Colors.black,
    elevation: 5,
  },
  centred: { alignItems: 'center', justifyContent: 'center' },
})

const round = (size: number): ViewStyle => ({ width: size, height: size, borderRadius: size / 2 })

interface Props {
  /** The type of the reading's task, such as "weight_measurement". */
  name: string
  size?: number
  /**
   * Comes last on the outer circle, so it can override the size and colour there, but not in the
   * inner circles. A new object on each render defeats `memo`.
   */
  style?: StyleProp<ViewStyle>
}

/** The icon for a kind of reading, on a circle in the colours of that kind. */
export const BiomarkerDroplet = memo(({ name, size = 60, style }: Props) => {
  const { start, end } = getTaskCardGradient(name)
  // With the default size of 60, the icon is 40 wide and the darker circle 56.4, which leaves a
  // rim of 1.8.
  const iconSize = (2 / 3) * size
  return (
    <View style={[styles.shadow, round(size), { backgroundColor: end }, style]}>
      <Gradient
        colors={{ start: end, end: start }}
        angle={Gradients.angle}
        style={[styles.centred, round(size)]}
      >
        <View style={[styles.centred, round(0.94 * size), { backgroundColor: 'rgba(0, 0, 0, 0.15)' }]}>
          {createElement(getBiomarkerIcon(name), {
            width: iconSize,
            height: iconSize,
            fill: withOpacity(end, 0.1),
            stroke: mixColors(start, Colors.white, 0.15),
          })}
        </View>
      </Gradient>
    </View>
  )
})
