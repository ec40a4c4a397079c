import { animationDuration } from '@zelto/platform/animationDuration'
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated } from 'react-native'

export interface ToastSlideProps {
  /** Called when the toast has slid out: after its time, or after a press on its close button. */
  handleClose: (result: Animated.EndResult) => void
  /** How long the toast stays, in milliseconds. Without it, it stays until it is closed. */
  timeoutDuration?: number
  /** How far below the edge the toast starts and ends. It has to be at least its height, so that nothing of it shows. */
  height: number
  /** How far above the edge the toast stops. */
  slideEndPosition: number
  /** How long it takes to slide in or out, in milliseconds. */
  animationDuration?: number
}

/** Slides a toast in, and out again when its time is over or `close` is called. Returns its distance from the edge. */
export const useToastSlide = ({
  handleClose,
  timeoutDuration,
  height,
  slideEndPosition,
  animationDuration: slideMs = 1000,
}: ToastSlideProps) => {
  const [isClosing, setClosing] = useState(false)
  const [bottom] = useState(() => new Animated.Value(-height))

  const onClosed = useEffectEvent(handleClose)
  useEffect(() => {
    const slide = Animated.timing(bottom, {
      toValue: isClosing ? -height : slideEndPosition,
      duration: animationDuration(slideMs),
      useNativeDriver: false,
    })
    slide.start(result => isClosing && result.finished && onClosed(result))
    return () => slide.stop()
  }, [bottom, isClosing, height, slideEndPosition, slideMs])

  useEffect(() => {
    if (!timeoutDuration) return undefined
    const timer = setTimeout(() => setClosing(true), timeoutDuration)
    return () => clearTimeout(timer)
  }, [timeoutDuration])

  return { bottom, close: () => setClosing(true) }
}
