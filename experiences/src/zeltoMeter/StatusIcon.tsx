import { ZMCheck, ZMError, ZMWarning } from '@zelto/icons/handDrawnIcons'
import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'

const SIZE = 64
const SHRINK_MS = 650

/** From the top right corner of the ring. */
const ICONS = {
  check: { Icon: ZMCheck, left: -23, top: -22 },
  warning: { Icon: ZMWarning, left: -9, top: -40 },
  error: { Icon: ZMError, left: -18, top: -27 },
}
export type StatusIconName = keyof typeof ICONS

const styles = StyleSheet.create({
  icon: { position: 'absolute', width: SIZE, height: SIZE, overflow: 'hidden' },
})

interface Props {
  /** Without a name the icon disappears. */
  name?: StatusIconName
  /** How wide the ring is. */
  circleWidth: number
  /** How long a check takes to appear. */
  checkSpeed: number
}

/** Stands at the edge of the ring, and says how a step has ended. An icon disappears before the next one appears. */
export const StatusIcon = ({ name, circleWidth, checkSpeed }: Props) => {
  const [shown, setShown] = useState<StatusIconName>()
  const [presence] = useState(() => new Animated.Value(0))
  if (!shown && name) setShown(name)
  const isCheck = shown === 'check'
  useEffect(() => {
    if (!shown) return
    const isComing = name === shown
    const change = { toValue: isComing ? 1 : 0, useNativeDriver: hasNativeDriver }
    const isSpring = isComing && !isCheck && animationDuration(SHRINK_MS) > 0
    const movement = isSpring
      ? Animated.spring(presence, { ...change, friction: 3 })
      : Animated.timing(presence, {
          ...change,
          duration: animationDuration(isCheck ? checkSpeed : SHRINK_MS),
          easing: isCheck ? Easing.linear : Easing.out(Easing.elastic(2)),
        })
    movement.start(({ finished }) => finished && !isComing && setShown(name))
    return () => movement.stop()
  }, [name, shown, isCheck, presence, checkSpeed])

  if (!shown) return null
  const { Icon, left, top } = ICONS[shown]
  const slide = (from: number) => ({
    transform: [{ translateX: presence.interpolate({ inputRange: [0, 1], outputRange: [from, 0] }) }],
  })
  const grow = {
    transform: [
      { scale: presence.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolateLeft: 'clamp' }) },
    ],
  }
  // A check is uncovered from the left: its frame slides in, and the check against it.
  return (
    <Animated.View
      aria-hidden
      pointerEvents="none"
      style={[styles.icon, { left: circleWidth + left, top }, isCheck ? slide(-SIZE) : grow]}
    >
      <Animated.View style={isCheck && slide(SIZE)}>
        <Icon />
      </Animated.View>
    </Animated.View>
  )
}
