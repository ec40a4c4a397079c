/*
 * Animates a row of dots in an endless loop. Each dot has an animated opacity that is created once
 * and kept for as long as the component is mounted. The effect builds one timeline from these
 * values, starts it after mounting and stops it on unmounting.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { INCOMING_CHAT_PLACEHOLDER_ANIM_DURATION as PULSE_MS } from '../../actions/structuredChat/pacing'

const DOT_COUNT = 3
const DIMMED_OPACITY = 0.4
/** How long all dots are dimmed before the first one lights up again. */
const PAUSE_MS = 2 * PULSE_MS

/**
 * Each dot has a left margin, and the negative margin of the row cancels that of the first dot.
 */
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

/** Shows that the bot is typing, by three dots that light up one after the other. They don't move if the phone reduces motion. */
export const IncomingChatPlaceholder = () => {
  // The initializer runs on the first render only. New values on a later render would restart the
  // effect and make the dots jump.
  const [opacities] = useState(() =>
    Array.from({ length: DOT_COUNT }, () => new Animated.Value(DIMMED_OPACITY)),
  )
  useEffect(() => {
    // A duration of zero means reduced motion. The dots then all stay at the dimmed opacity they
    // began with.
    const isMotionReduced = !animationDuration(PULSE_MS)
    if (isMotionReduced) return undefined

    const fade = (dot: Animated.Value, toValue: number) =>
      Animated.timing(dot, {
        toValue,
        duration: PULSE_MS,
        easing: Easing.ease,
        useNativeDriver: hasNativeDriver,
      })
    // Each dot starts one pulse after the one before, so it lights up while its neighbour fades.
    // With three dots, the last waits 2 pulses and needs 2 more, so this part takes 4 pulses. With
    // the pause of 2, a round takes 6.
    const pulses = opacities.map((dot, index) =>
      Animated.sequence([Animated.delay(index * PULSE_MS), fade(dot, 1), fade(dot, DIMMED_OPACITY)]),
    )
    const animation = Animated.loop(Animated.sequence([Animated.parallel(pulses), Animated.delay(PAUSE_MS)]))
    animation.start()
    // Without this the loop would go on after the row has been replaced by the text.
    return () => animation.stop()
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
