import { SyncIcon } from '@zelto/icons/generatedSvgIcons'
import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { type ComponentProps, useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'

const TURN_MS = 1500
const MAX_STOP_MS = 750

interface Props {
  svgProps?: ComponentProps<typeof SyncIcon>
  isAnimated: boolean
}

/**
 * The icon for a sync, which turns while `isAnimated` is true. Then it goes on to half a turn or to a full one, and stops: in
 * both positions it looks the same. It never turns for people who have reduced motion on their phone.
 */
export const RotatingSyncIcon = ({ svgProps, isAnimated }: Props) => {
  /** From 0 to 1. */
  const [turn] = useState(() => new Animated.Value(0))
  const startedAt = useRef<number>(undefined)

  useEffect(() => {
    const turnTo = (toValue: number, duration: number) =>
      Animated.timing(turn, { toValue, duration, easing: Easing.linear, useNativeDriver: hasNativeDriver })

    const isMotionReduced = !animationDuration(TURN_MS)
    if (isMotionReduced) return
    if (isAnimated) {
      startedAt.current = Date.now()
      const turning = Animated.loop(turnTo(1, TURN_MS))
      turning.start()
      return () => turning.stop()
    }

    const hasTurned = startedAt.current !== undefined
    if (!hasTurned) return
    // The native driver doesn't tell JavaScript how far the icon has turned, so the time has to tell it.
    const fraction = ((Date.now() - startedAt.current!) % TURN_MS) / TURN_MS
    turn.setValue(fraction)
    // The later in its turn, the less time the icon has left. So it may slow down or speed up for the rest of the way.
    const stopping = turnTo(fraction > 0.5 ? 1 : 0.5, MAX_STOP_MS * (1 - fraction))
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
