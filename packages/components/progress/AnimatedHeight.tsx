import { animationDuration } from '@zelto/platform/animationDuration'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { Animated } from 'react-native'

interface Props {
  /** The least height after the animation. */
  minHeight?: number
  /**
   * The greatest height after the animation. Higher children stick out below, so the caller has to measure them and pass
   * their height.
   */
  maxHeight?: number
  /** Called once the children are completely visible. */
  completionCallback?: () => void
  children?: ReactNode
}

/** A box that grows from no height when it appears, and fades its children in. By default, it ends up 100 high. */
export const AnimatedHeight = ({ minHeight = 100, maxHeight = 100, completionCallback, children }: Props) => {
  // Both go from 0 to 1.
  const [growth] = useState(() => new Animated.Value(0))
  const [opacity] = useState(() => new Animated.Value(0))

  const onComplete = useEffectEvent(() => completionCallback?.())
  useEffect(() => {
    const animate = (value: Animated.Value, duration: number) =>
      Animated.timing(value, { toValue: 1, duration: animationDuration(duration), useNativeDriver: false })
    const animation = Animated.stagger(animationDuration(100), [animate(growth, 400), animate(opacity, 300)])
    animation.start(({ finished }) => finished && onComplete())
    return () => animation.stop()
  }, [growth, opacity])

  return (
    <Animated.View
      style={{
        width: '100%',
        minHeight: Animated.multiply(growth, minHeight),
        maxHeight: Animated.multiply(growth, maxHeight),
        opacity,
      }}
    >
      {children}
    </Animated.View>
  )
}
