import { platformName } from '@zelto/platform/name'
import { keepColors } from '@zelto/theme/keepColors'
import { Palette } from '@zelto/theme/palette'
import { Sizes } from '@zelto/theme/sizes'
import { Theme } from '@zelto/theme/theme'
import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { springTo } from '../layout/moveTo'

const size = Sizes.ACCESSORY_SIZE

const styles = StyleSheet.create({
  square: { width: size, height: size },
  box: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Palette.white,
    borderWidth: Sizes.ACCESSORY_BORDER_WIDTH,
    borderColor: Theme.inputBorderColor,
    borderRadius: Sizes.CHECKBOX_BORDER_RADIUS,
  },
  fill: {
    ...StyleSheet.absoluteFill,
    ...keepColors,
    backgroundColor: Theme.accessoryCheckedBg,
    borderRadius: Sizes.CHECKBOX_BORDER_RADIUS,
  },
  bar: { position: 'absolute', width: size / 8, borderRadius: 5, backgroundColor: Palette.white },
  shortBar: { left: size / 4, top: size / 2.3, height: size / 3, transform: [{ rotate: '-45deg' }] },
  longBar: { left: size / 2, bottom: size / 4, height: size / 2, transform: [{ rotate: '225deg' }] },
})

const fadeAndScale = (value: Animated.Value) => ({ opacity: value, transform: [{ scale: value }] })

interface Props {
  isChecked?: boolean
  accessibilityHint?: string
}

/**
 * The square of a checkbox, without a label. The row around it handles the presses.
 *
 * Screen readers find a checkbox here, too. A row that is itself the control for them has to hide the square (`aria-hidden`), as
 * `CheckboxRow` does.
 */
const AnimatedCheckbox = ({ isChecked = false, accessibilityHint }: Props) => {
  // Both go from 0 (unchecked) to 1 (checked).
  const [fill] = useState(() => new Animated.Value(isChecked ? 1 : 0))
  const [mark] = useState(() => new Animated.Value(isChecked ? 1 : 0))
  // Nothing moves on mounting, since both values have their targets then. After unchecking, `mark` goes back to 0 although the mark
  // is no longer rendered: otherwise the next check would show it without an animation.
  useEffect(() => {
    const change = Animated.parallel(
      isChecked
        ? [
            springTo(fill, 1, { tension: 100, friction: 6 }),
            springTo(mark, 1, { tension: 100, friction: 6.4, delay: 100 }),
          ]
        : [fill, mark].map(value => springTo(value, 0, { tension: 30, friction: 5 })),
    )
    change.start()
    return () => change.stop()
  }, [isChecked, fill, mark])
  return (
    <View pointerEvents="none" style={styles.square}>
      <View style={styles.box} />
      <Animated.View
        accessible
        // In a browser, a control must not contain another one, and the row around the square is one.
        accessibilityRole={platformName === 'web' ? undefined : 'checkbox'}
        aria-checked={isChecked}
        focusable={false}
        accessibilityHint={accessibilityHint}
        style={[styles.fill, fadeAndScale(fill)]}
      >
        {isChecked && (
          <Animated.View style={[styles.square, fadeAndScale(mark)]}>
            <View style={[styles.bar, styles.shortBar]} />
            <View style={[styles.bar, styles.longBar]} />
          </Animated.View>
        )}
      </Animated.View>
    </View>
  )
}

export default AnimatedCheckbox
