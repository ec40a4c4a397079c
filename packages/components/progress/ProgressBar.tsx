/*
 * Moves one animated value towards `current` and derives both the width and the colour of the fill
 * from it, so that the two stay in step. The bar fills from 0 when it appears, and later changes
 * go on from where it stands. `useProgressRole` gets the target numbers, not the animated ones.
 */
import { animationDuration } from '@zelto/platform/animationDuration'
import { useEffect, useState } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useProgressRole } from './useProgressRole'

const FILL_MS = 400

const styles = StyleSheet.create({
  track: { width: '90%', height: 8, borderRadius: 100, backgroundColor: '#E6E8EB' },
  fill: { height: '100%', borderRadius: 100 },
})

export interface ProgressBarProps {
  /** From 0 to `total`. */
  current: number
  /** At least 1. */
  total: number
  colorInProgress?: string
  colorComplete?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** A bar that shows how many steps are done. The last step changes its colour. */
export const ProgressBar = ({
  current,
  total,
  colorInProgress = '#23AFFF',
  colorComplete = '#00AC47',
  style,
  testID,
}: ProgressBarProps) => {
  const [value] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // The native driver can't animate a width, so this runs in JavaScript.
    const fill = Animated.timing(value, {
      toValue: current,
      duration: animationDuration(FILL_MS),
      useNativeDriver: false,
    })
    fill.start()
    return () => fill.stop()
  }, [value, current])
  const width = value.interpolate({ inputRange: [0, total], outputRange: ['0%', '100%'] })
  // With a `total` of 5, the colour stays the same up to 4 and blends into the final one between 4
  // and 5.
  const backgroundColor = value.interpolate({
    inputRange: [0, total - 1, total],
    outputRange: [colorInProgress, colorInProgress, colorComplete],
  })
  return (
    <View {...useProgressRole(current, total)} testID={testID} style={[styles.track, style]}>
      <Animated.View style={[styles.fill, { width, backgroundColor }]} />
    </View>
  )
}
