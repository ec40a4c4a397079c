import { Pressable, StyleSheet, View } from 'react-native'
import { callArrowHandlers } from '../../backButton'
import { MIN_TOUCH_TARGET } from '../constants'
import { pop } from '../shell'

const styles = StyleSheet.create({
  button: {
    minWidth: MIN_TOUCH_TARGET,
    minHeight: MIN_TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
  // A rotated square with only two of its borders.
  arrow: {
    width: 12,
    height: 12,
    marginLeft: 6,
    borderLeftWidth: 2.5,
    borderBottomWidth: 2.5,
    transform: [{ rotate: '45deg' }],
  },
})

/**
 * The arrow in the top bar that removes a screen from its stack. Before that, it leads back through the pages of a form, as the
 * back button of Android does.
 */
export const BackButton = ({
  screenId,
  color,
  label,
}: {
  screenId: string
  color?: string
  label?: string
}) => (
  <Pressable
    role="button"
    aria-label={label}
    testID="top-bar-back"
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    onPress={() => {
      if (!callArrowHandlers()) void pop(screenId)
    }}
  >
    <View style={[styles.arrow, { borderColor: color }]} />
  </Pressable>
)
