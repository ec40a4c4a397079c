import { ZMCheck, ZMError, ZMWarning } from '@zelto/icons/handDrawnIcons'
import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'

const SIZE = 64
const SHRINKING_MS = 650

/** The icons with their distances from the top right corner of the ring. */
const ICONS = {
  check: { Icon: ZMCheck, left: -23, top: -22 },
  warning: { Icon: ZMWarning, left: -9, top: -40 },
  error: { Icon: ZMError, left: -18, top: -27 },
}
export type StatusIconName = keyof typeof ICONS

const styles = StyleSheet.create({
  icon: { position: 'absolute', width: SIZE, height: SIZE, overflow: 'hidden' },
})

interface Movement {
  isCheck: boolean
  isAppearing: boolean
  checkDuration: number
}

/** Moves `visibility` to 1 for an icon that appears, and to 0 for one that disappears. */
const createAnimation = (
  visibility: Animated.Value,
  { isCheck, isAppearing, checkDuration }: Movement,
): Animated.CompositeAnimation => {
  const target = { toValue: isAppearing ? 1 : 0, useNativeDriver: hasNativeDriver }
  if (isCheck)
    return Animated.timing(visibility, {
      ...target,
      duration: animationDuration(checkDuration),
      easing: Easing.linear,
    })

  // `animationDuration` returns 0 for people who have turned on "reduce motion". A spring has no duration that could be 0, so for
  // them the icon appears by the animation below.
  const isMotionReduced = animationDuration(SHRINKING_MS) === 0
  if (isAppearing && !isMotionReduced) return Animated.spring(visibility, { ...target, friction: 3 })
  return Animated.timing(visibility, {
    ...target,
    duration: animationDuration(SHRINKING_MS),
    easing: Easing.out(Easing.elastic(2)),
  })
}

interface Props {
  /** Without a name, the icon disappears. */
  name?: StatusIconName
  /** The width of the ring. */
  circleWidth: number
  /** How long a check mark takes to appear, in milliseconds. */
  checkDuration: number
}

/**
 * An icon at the edge of the ring, which says how a step has ended. A check mark is uncovered from the left, and the other
 * icons grow to their size. If another icon follows, the previous one disappears first.
 */
export const StatusIcon = ({ name, circleWidth, checkDuration }: Props) => {
  /** The icon on the screen. As long as it differs from `name`, it is disappearing. */
  const [visibleName, setVisibleName] = useState<StatusIconName>()
  if (!visibleName && name) setVisibleName(name)
  const [visibility] = useState(() => new Animated.Value(0))
  const isCheck = visibleName === 'check'

  useEffect(() => {
    if (!visibleName) return
    const isAppearing = name === visibleName
    const animation = createAnimation(visibility, { isCheck, isAppearing, checkDuration })
    animation.start(({ finished }) => {
      const hasDisappeared = finished && !isAppearing
      if (hasDisappeared) setVisibleName(name)
    })
    return () => animation.stop()
  }, [name, visibleName, isCheck, visibility, checkDuration])

  if (!visibleName) return null
  const { Icon, left, top } = ICONS[visibleName]
  const slideFrom = (start: number) => ({
    transform: [{ translateX: visibility.interpolate({ inputRange: [0, 1], outputRange: [start, 0] }) }],
  })
  // The elastic end of the animation goes below 0, where the icon would appear mirrored.
  const scale = visibility.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolateLeft: 'clamp' })
  // The frame of a check mark slides in from the left, and the check mark inside it from the right. So it seems to stand still
  // while it is uncovered.
  return (
    <Animated.View
      aria-hidden
      pointerEvents="none"
      style={[
        styles.icon,
        { left: circleWidth + left, top },
        isCheck ? slideFrom(-SIZE) : { transform: [{ scale }] },
      ]}
    >
      <Animated.View style={isCheck && slideFrom(SIZE)}>
        <Icon />
      </Animated.View>
    </Animated.View>
  )
}
