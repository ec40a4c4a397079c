import { Badge } from '@zelto/components/labels/Badge'
import { animationDuration } from '@zelto/platform/animationDuration'
import { Animation } from '@zelto/theme/animation'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useEffect, useState } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'

const SIZE = 12

/** The dot beside a tab that has unread messages. The dot grows when it appears, and shrinks when it disappears. */
export const AnimatedBadge = ({ isVisible, style }: { isVisible: boolean; style?: StyleProp<ViewStyle> }) => {
  const [scale] = useState(() => new Animated.Value(isVisible ? 1 : 0))
  useEffect(() => {
    const animation = Animated.timing(scale, {
      toValue: isVisible ? 1 : 0,
      duration: animationDuration(Animation.ANIM_DURATION_SLOW),
      // The native driver can't animate the width.
      useNativeDriver: false,
    })
    animation.start()
    return () => animation.stop()
  }, [scale, isVisible])
  // `scale` changes only how large the dot looks. The width changes with it, so that the tab's text moves aside for the dot.
  const width = Animated.multiply(scale, SIZE)
  return (
    <Animated.View
      {...(isVisible && { role: 'img', 'aria-label': intlFormatMessage(messages.unreadMessages) })}
      style={[{ width, transform: [{ scale }] }, style]}
    >
      <Badge color="pink" size={SIZE} />
    </Animated.View>
  )
}
