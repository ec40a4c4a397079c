import { useMessageText } from '@zelto/components/text/useMessageText'
import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { INCOMING_CHAT_PLACEHOLDER_ANIM_DURATION as PULSE_MS } from '../../actions/structuredChat/pacing'

const DOTS = [0, 1, 2]
const REST_OPACITY = 0.4
/** The time from the last dot to the next first one. */
const PAUSE_MS = 2 * PULSE_MS

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', alignItems: 'center', height: 40, marginLeft: -Space[3] },
  dot: {
    width: Space[4],
    height: Space[4],
    borderRadius: Space[4],
    marginLeft: Space[3],
    backgroundColor: Colors.carbonGray700,
  },
})

/** Three dots that light up one after the other: the bot is typing. With reduced motion they stand still. */
export const IncomingChatPlaceholder = () => {
  const [opacities] = useState(() => DOTS.map(() => new Animated.Value(REST_OPACITY)))
  useEffect(() => {
    if (!animationDuration(PULSE_MS)) return undefined
    const fade = (dot: Animated.Value, toValue: number) =>
      Animated.timing(dot, {
        toValue,
        duration: PULSE_MS,
        easing: Easing.ease,
        useNativeDriver: hasNativeDriver,
      })
    const pulses = opacities.map((dot, index) =>
      Animated.sequence([Animated.delay(index * PULSE_MS), fade(dot, 1), fade(dot, REST_OPACITY)]),
    )
    const movement = Animated.loop(Animated.sequence([Animated.parallel(pulses), Animated.delay(PAUSE_MS)]))
    movement.start()
    return () => movement.stop()
  }, [opacities])
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={useMessageText(messages.structuredChatTyping)}
      style={styles.dots}
    >
      {opacities.map((opacity, index) => (
        <Animated.View key={index} style={[styles.dot, { opacity }]} />
      ))}
    </View>
  )
}
