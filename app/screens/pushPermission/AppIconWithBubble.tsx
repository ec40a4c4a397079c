/*
 * Draws the icon with a round counter on its corner, which springs from nothing to full size after
 * a delay. The whole picture is hidden from screen readers.
 */
import { Animation } from '@zelto/theme/animation'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { useEffect, useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { springTo } from '../../components/layout/moveTo'

/**
 * The offsets of -14 are half the bubble's 28, so its centre sits on the icon's top right corner.
 * That holds as long as the parent doesn't stretch the wrapper beyond 80.
 */
const styles = StyleSheet.create({
  icon: { width: 80, height: 80, borderRadius: 18 },
  bubble: {
    position: 'absolute',
    top: -14,
    right: -14,
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.ironRed700,
  },
})

const BUBBLE_DELAY_MS = 1.5 * Animation.ANIM_DURATION_SLOW
const UNREAD = 2

/** The app's icon as it looks on the phone once two messages have come. */
export const AppIconWithBubble = () => {
  // Kept in state so that later renders go on with the same animated value.
  const [scale] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const spring = springTo(scale, 1, { speed: 4, bounciness: 15, delay: BUBBLE_DELAY_MS })
    spring.start()
    return () => spring.stop()
  }, [scale])
  return (
    <View aria-hidden>
      <Image source={require('../../static/images/zelto-app-icon.png')} style={styles.icon} />
      <Animated.View style={[styles.bubble, { transform: [{ scale }] }]}>
        <AppText bold color="white" allowFontScaling={false}>
          {UNREAD}
        </AppText>
      </Animated.View>
    </View>
  )
}
