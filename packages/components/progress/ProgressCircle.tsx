import { animationDuration } from '@zelto/platform/animationDuration'
import { Circle, type CircleProps, Svg } from '@zelto/platform/drawing'
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { useProgressRole } from './useProgressRole'

// `Animated` adds the property `collapsable`, which the SVG circle of a browser doesn't know.
const AnimatedCircle = Animated.createAnimatedComponent((circle: CircleProps) => (
  <Circle {...circle} {...{ collapsable: undefined }} />
))

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  // An SVG circle starts at three o'clock. Turned back by a quarter, the ring starts at twelve.
  ring: { ...StyleSheet.absoluteFill, transform: [{ rotate: '-90deg' }] },
})

const discStyle = (radius: number, backgroundColor: string) => ({
  width: 2 * radius,
  height: 2 * radius,
  borderRadius: radius,
  backgroundColor,
})

export interface ProgressCircleProps {
  radius: number
  /** Values below 0 or above 100 count as 0 and 100. */
  percent: number
  /** The colour of the filled part of the ring. */
  color?: string
  /** The colour of the rest of the ring. */
  shadowColor?: string
  /** The colour inside the ring. */
  bgColor?: string
  /** The thickness of the ring. 0 counts as 2, so that the progress always shows. */
  borderWidth?: number
  /** How long a change takes, in milliseconds. With 0 there is no animation. */
  animationTime?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A ring around its children, which fills clockwise. */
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
  const shownPercent = Math.min(Math.max(percent, 0), 100)
  const fillMs = animationDuration(animationTime)
  const [value] = useState(() => new Animated.Value(fillMs ? 0 : shownPercent))
  useEffect(() => {
    const fill = Animated.timing(value, {
      toValue: shownPercent,
      duration: fillMs,
      easing: Easing.linear,
      useNativeDriver: false,
    })
    fill.start()
    return () => fill.stop()
  }, [value, shownPercent, fillMs])

  const thickness = borderWidth || 2
  // The ring is a single dash as long as the circle. The offset hides the part that isn't filled yet.
  const length = 2 * Math.PI * (radius - thickness / 2)
  return (
    <View style={[style, styles.disc, discStyle(radius, shadowColor ?? theme.emptyProgressCircle)]}>
      <View {...useProgressRole(shownPercent, 100)} style={styles.ring}>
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
      <View style={[styles.disc, discStyle(radius - thickness, bgColor ?? theme.defaultBackground)]}>
        {children}
      </View>
    </View>
  )
}
