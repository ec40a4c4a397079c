import { device } from '@zelto/platform/device'
import { hasNativeDriver } from '@zelto/platform/name'
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, StyleSheet, useWindowDimensions } from 'react-native'
import { ConfettiPiece } from './ConfettiPiece'

const GIB = 1024 ** 3
const SHOWN_MS = 4000

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10000, pointerEvents: 'none' },
})

export interface ConfettiOverlayProps {
  isVisible: boolean
  /** Called when the confetti has faded out, but not when it was hidden before. */
  onAnimationComplete?: (result: Animated.EndResult) => void
  /** How far the screen has been scrolled: the confetti stays in view. */
  scrollPosition?: Animated.Value
  statusBarHeight?: number
  /** Of the area in which it falls. Without them it is that of the window. */
  constrainedWidth?: number
  constrainedHeight?: number
  /** Draws fewer pieces. */
  performant?: boolean
}

/** 100 pieces for each GiB of memory, up to a limit. */
const countPieces = (limit: number) => Math.ceil(Math.min(limit, (100 * (device.totalMemory || GIB)) / GIB))

const Confetti = ({
  onAnimationComplete,
  scrollPosition,
  statusBarHeight = 0,
  constrainedWidth,
  constrainedHeight,
  performant = false,
}: Omit<ConfettiOverlayProps, 'isVisible'>) => {
  const window = useWindowDimensions()
  const [count] = useState(() => countPieces(performant ? 75 : 200))
  const [progress] = useState(() => new Animated.Value(0))
  const onComplete = useEffectEvent((result: Animated.EndResult) => onAnimationComplete?.(result))
  useEffect(() => {
    const run = Animated.timing(progress, {
      toValue: 1,
      duration: SHOWN_MS,
      useNativeDriver: hasNativeDriver,
    })
    run.start(result => result.finished && onComplete(result))
    return () => run.stop()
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

/** Confetti that falls over its parent for four seconds. */
export const ConfettiOverlay = ({ isVisible, ...confetti }: ConfettiOverlayProps) =>
  isVisible && <Confetti {...confetti} />
