import { device } from '@zelto/platform/device'
import { hasNativeDriver } from '@zelto/platform/name'
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, StyleSheet, useWindowDimensions } from 'react-native'
import { ConfettiPiece } from './ConfettiPiece'

const BYTES_PER_GIB = 1024 ** 3
/** How long the confetti is visible. Its pieces fall again and again meanwhile. */
const DURATION_MS = 4000

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10000, pointerEvents: 'none' },
})

export interface ConfettiOverlayProps {
  isVisible: boolean
  /** Called when the confetti has faded out by itself, but not if the caller hides it before. */
  onAnimationComplete?: (result: Animated.EndResult) => void
  /** How far the screen is scrolled. The confetti moves along, so that it stays in view. */
  scrollPosition?: Animated.Value
  statusBarHeight?: number
  /** The size of the area in which the confetti falls. Without it, this is the whole window. */
  constrainedWidth?: number
  constrainedHeight?: number
  /** Shows fewer pieces, for a screen that has to render much else. */
  performant?: boolean
}

/** Slow phones show fewer pieces: 100 for each GiB of memory. */
const countPieces = (maximum: number) => {
  const memoryInGib = (device.totalMemory || BYTES_PER_GIB) / BYTES_PER_GIB
  return Math.ceil(Math.min(maximum, 100 * memoryInGib))
}

const Confetti = ({
  onAnimationComplete,
  scrollPosition,
  statusBarHeight = 0,
  constrainedWidth,
  constrainedHeight,
  performant: hasFewPieces = false,
}: Omit<ConfettiOverlayProps, 'isVisible'>) => {
  const window = useWindowDimensions()
  const [count] = useState(() => countPieces(hasFewPieces ? 75 : 200))
  const [progress] = useState(() => new Animated.Value(0))
  const onComplete = useEffectEvent((result: Animated.EndResult) => onAnimationComplete?.(result))
  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: DURATION_MS,
      useNativeDriver: hasNativeDriver,
    })
    animation.start(result => result.finished && onComplete(result))
    return () => animation.stop()
  }, [progress])
  return (
    <Animated.View
      testID="confetti"
      aria-hidden
      style={[
        styles.layer,
        {
          marginTop: -statusBarHeight,
          opacity: progress.interpolate({ inputRange: [0, 0.05, 0.95, 1], outputRange: [0, 1, 1, 0] }),
          transform: scrollPosition && [{ translateY: scrollPosition }],
        },
      ]}
    >
      {Array.from({ length: count }, (_, index) => (
        <ConfettiPiece
          key={index}
          index={index}
          width={constrainedWidth || window.width}
          height={constrainedHeight || window.height}
        />
      ))}
    </Animated.View>
  )
}

/** Confetti that falls in front of its parent for four seconds. */
export const ConfettiOverlay = ({ isVisible, ...confetti }: ConfettiOverlayProps) =>
  isVisible && <Confetti {...confetti} />
