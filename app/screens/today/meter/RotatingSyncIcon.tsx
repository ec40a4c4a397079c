import { SyncIcon } from '@zelto/icons/generatedSvgIcons'
import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { type ComponentProps, useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'

const TURN_MS = 1500
const STOP_MS = 750

const turnTo = (turn: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(turn, { toValue, duration, easing: Easing.linear, useNativeDriver: hasNativeDriver })

interface Props {
  svgProps?: ComponentProps<typeof SyncIcon>
  isAnimated: boolean
}

/** Turns while it is animated. Turned by half, it looks the same, so it comes to rest there or at the start. */
export const RotatingSyncIcon = ({ svgProps, isAnimated }: Props) => {
  const [turn] = useState(() => new Animated.Value(0))
  const startedAt = useRef<number>(undefined)
  useEffect(() => {
    // With reduced motion it stands still.
    if (!animationDuration(TURN_MS)) return
    if (isAnimated) {
      startedAt.current = Date.now()
      const turning = Animated.loop(turnTo(turn, 1, TURN_MS))
      turning.start()
      return () => turning.stop()
    }
    if (!startedAt.current) return
    // The native driver doesn't tell how far it has turned.
    const fraction = ((Date.now() - startedAt.current) % TURN_MS) / TURN_MS
    turn.setValue(fraction)
    const stopping = turnTo(turn, fraction > 0.5 ? 1 : 0.5, STOP_MS * (1 - fraction))
    stopping.start(({ finished }) => finished && turn.setValue(0))
    return () => stopping.stop()
  }, [isAnimated, turn])
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] })
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <SyncIcon {...svgProps} />
    </Animated.View>
  )
}
