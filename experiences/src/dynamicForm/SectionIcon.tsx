/*
 * Mounting starts a single timed animation that drives the height of a clipping box around the
 * children, and unmounting stops it.
 */
import { animationDuration } from '@zelto/platform/animationDuration'
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'

/**
 * The margins of the icon, 24 and 12, count towards this, which leaves 96 for the icon itself. The
 * box cuts off what is taller.
 */
const HEIGHT = 132

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', marginTop: 14, overflow: 'hidden' },
  icon: { marginTop: 24, marginBottom: 12 },
})

/** Shows the icon of a section by an animation: the space for it grows from nothing. */
export const SectionIcon = ({ children }: { children: ReactNode }) => {
  // Made once by the initializer, so that a new render doesn't set the height back to 0.
  const [height] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // The native driver can't animate layout properties such as the height.
    const unfold = Animated.timing(height, {
      toValue: HEIGHT,
      duration: animationDuration(300),
      useNativeDriver: false,
    })
    unfold.start()
    return () => unfold.stop()
  }, [height])
  return (
    <Animated.View style={[styles.box, { height }]}>
      <View style={styles.icon}>{children}</View>
    </Animated.View>
  )
}
