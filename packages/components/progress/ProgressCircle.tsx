import { Circle, type CircleProps, Svg } from '@zelto/platform/drawing'
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { useProgressRole } from './useProgressRole'

// Animated adds `collapsable`, which a browser's circle doesn't know.
const AnimatedCircle = Animated.createAnimatedComponent((circle: CircleProps) => (
  <Circle {...circle} {...{ collapsable: undefined }} />
))

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  // A circle begins at three o'clock, the ring at twelve.
  ring: { ...StyleSheet.absoluteFill, transform: [{ rotate: '-90deg' }] },
})

const disc = (radius: number, backgroundColor: string) => ({
  width: 2 * radius,
  height: 2 * radius,
  borderRadius: radius,
  backgroundColor,
})

export interface ProgressCircleProps {
  radius: number
  percent: number
  color?: string
  /** Of the part of the ring that isn't filled yet. */
  shadowColor?: string
  /** Inside the ring. */
  bgColor?: string
  /** How thick the ring is. */
  borderWidth?: number
  /** In milliseconds. With 0 the ring shows its value at once. */
  animationTime?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A ring that fills clockwise, around its children. */
export const ProgressCircle = ({
  radius,
  percent,
  color,
  shadowColor,
  bgColor,
  borderWidth = 4,
  animationTime = 1000,
  style,
  children,
}: ProgressCircleProps) => {
  const theme = useTheme()
  const shown = Math.min(Math.max(percent, 0), 100)
  const [value] = useState(() => new Animated.Value(animationTime ? 0 : shown))
  useEffect(() => {
    const fill = Animated.timing(value, {
      toValue: shown,
      duration: animationTime,
      easing: Easing.linear,
      useNativeDriver: false,
    })
    fill.start()
    return () => fill.stop()
  }, [value, shown, animationTime])

  const thickness = borderWidth || 2
  const length = 2 * Math.PI * (radius - thickness / 2)
  return (
    <View style={[style, styles.disc, disc(radius, shadowColor ?? theme.emptyProgressCircle)]}>
      <View {...useProgressRole(shown, 100)} style={styles.ring}>
        <Svg width={2 * radius} height={2 * radius} fill="none">
          <AnimatedCircle
            cx={radius}
            cy={radius}
            r={radius - thickness / 2}
            stroke={color ?? theme.buttonSecondaryBackgroundColor}
            strokeWidth={thickness}
            strokeDasharray={`${length}`}
            strokeDashoffset={value.interpolate({ inputRange: [0, 100], outputRange: [length, 0] })}
          />
        </Svg>
      </View>
      <View style={[styles.disc, disc(radius - thickness, bgColor ?? theme.defaultBackground)]}>
        {children}
      </View>
    </View>
  )
}
